using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>The C library's heap, which holds pictures, textures and the work of the synthesiser.</summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>Linux's would otherwise keep, for every thread, as much as the largest block that the thread has ever freed.</summary>
    public static unsafe void GiveBackLargeBlocks()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out nint libc) || !NativeLibrary.TryGetExport(libc, "mallopt", out nint export)) return;
        var set = (delegate* unmanaged<int, int, int>)export;
        set(MapThreshold, 512 * 1024);
        set(TrimThreshold, 2 * 1024 * 1024);
    }
}
