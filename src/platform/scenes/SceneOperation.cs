namespace Driftward.Platform;

/// <summary>A scene load or unload under way. One that throws never becomes done.</summary>
public sealed class SceneOperation
{
    private IEnumerator<float>? work;

    internal SceneOperation(IEnumerable<float> work) => this.work = work.GetEnumerator();

    public float Progress { get; private set; }
    public bool IsDone { get; private set; }

    internal bool Advance()
    {
        if (work is not { } running) return false;
        work = null;
        IsDone = !running.MoveNext();
        Progress = IsDone ? 1 : running.Current;
        if (!IsDone) work = running;
        return !IsDone;
    }
}
