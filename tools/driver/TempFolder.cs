namespace Driftward.Driver;

/// <summary>A new empty folder that is deleted afterwards.</summary>
public sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("driftward-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
