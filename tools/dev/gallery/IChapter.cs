namespace Driftward.Dev;

/// <summary>Some pages of the gallery. Every class that implements this is found and shown in a game of its own.</summary>
public interface IChapter
{
    /// <summary>Begins the names of its files, and is what --only takes.</summary>
    string Name { get; }

    GameSetup Setup => new() { Record = Records.MidGame };

    void Show(Gallery gallery);
}
