using System.Collections.Concurrent;

namespace Driftward.Platform;

/// <summary>A piece of music or an effect: a score under assets/sound.</summary>
public sealed class Sound
{
    private static readonly ConcurrentDictionary<string, Sound> Named = [];

    private Sound(string name) => Name = name;

    /// <summary>Every sound that has been asked for.</summary>
    public static IEnumerable<Sound> Requested => Named.Values;

    public string Name { get; }
    public string File => $"sound/{Name}.score";

    public static Sound Get(string name) => Named.GetOrAdd(name, static key => new Sound(key));

    public static Sound Get(string folder, Enum value) => Get($"{folder}/{AssetName.Of(value)}");

    public override string ToString() => Name;
}
