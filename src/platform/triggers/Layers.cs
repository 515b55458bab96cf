/*
 * Gives each layer name a bit in order of first use, so that sets combine and compare as masks.
 */
namespace Driftward.Platform;

/// <summary>A set of collider layers. Layers are known by name.</summary>
public readonly record struct Layers(uint Bits)
{
    private static readonly List<string> Names = ["Default"];

    public static readonly Layers Default = new(1), All = new(uint.MaxValue);

    public static Layers Named(string name)
    {
        lock (Names)
        {
            // Names are not removed, so a name keeps its bit: the first new one has index 1 and
            // Bits 2.
            if (!Names.Contains(name)) Names.Add(name);
            return new Layers(1u << Names.IndexOf(name));
        }
    }

    public static Layers operator |(Layers a, Layers b) => new(a.Bits | b.Bits);

    public bool Meets(Layers other) => (Bits & other.Bits) != 0;
}
