namespace Driftward.Desktop;

/// <summary>Renders scores in the background and keeps the results. One that cannot be read is reported and stays silent.</summary>
public sealed class RecordingCache(Songbook songbook, Action<Exception> report)
{
    // A piece takes about 10 MB, as much as all the effects together. The lobby's and one other are what a player goes between.
    private const int PiecesKept = 2;

    private readonly Lock gate = new(), studio = new();
    private readonly Dictionary<string, Task<Recording?>> recordings = [];
    private readonly List<string> latestPieces = [];

    public Task<Recording?> Get(string name)
    {
        lock (gate)
        {
            if (Songbook.IsMusic(name)) MarkLatest(name);
            if (!recordings.TryGetValue(name, out var recording)) recordings[name] = recording = Task.Run(() => Render(name));
            return recording;
        }
    }

    /// <summary>Renders the effects and then some pieces, one after another, leaving the other cores to start-up.</summary>
    public async Task Prepare(params string[] pieces)
    {
        foreach (var name in songbook.Names.Where(name => !Songbook.IsMusic(name)).Concat(pieces)) await Get(name);
    }

    private void MarkLatest(string piece)
    {
        latestPieces.Remove(piece);
        latestPieces.Add(piece);
        if (latestPieces.Count <= PiecesKept) return;
        recordings.Remove(latestPieces[0]);
        latestPieces.RemoveAt(0);
    }

    // Never faults: the result is read on the device's thread, where an exception would end the game.
    private Recording? Render(string name)
    {
        try
        {
            if (!Songbook.IsMusic(name)) return songbook.Render(name);
            // One piece at a time, as each takes three times its own size while it is rendered.
            lock (studio) return songbook.Render(name);
        }
        catch (Exception fault)
        {
            report(fault);
            return null;
        }
    }
}
