using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>Silent samples to work on. A piece needs tens of megabytes, which the collected heap would be slow to give back.</summary>
internal sealed unsafe class Tape(int length) : IDisposable
{
    private readonly void* memory = NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    public Span<float> Samples => new(memory, length);

    public void Dispose() => NativeMemory.Free(memory);
}
