namespace Driftward.Dev;

/// <summary>The benchmark's figures by name, in the order in which they were taken.</summary>
internal sealed class Results : OrderedDictionary<string, double>
{
    public void Note(string name, double value) => this[name] = Math.Round(value, value < 10 ? 3 : 1);
}
