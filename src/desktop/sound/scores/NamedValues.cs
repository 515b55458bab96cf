namespace Driftward.Desktop;

/// <summary>The name=value words of one line. Each is taken once, so that a misspelt one is left over and can be reported.</summary>
internal sealed class NamedValues
{
    private readonly Dictionary<string, string> values = [];

    public NamedValues(IEnumerable<string> words)
    {
        foreach (var word in words)
        {
            if (word.Split('=') is not [var name, var value]) throw new FormatException($"'{word}' is not name=value");
            values[name] = value;
        }
    }

    public string Text(string name, string fallback) => values.Remove(name, out var value) ? value : fallback;

    public float Number(string name, float fallback = 0) => values.Remove(name, out var value) ? Notation.Number(value) : fallback;

    public float Positive(string name, float fallback) => values.Remove(name, out var value) ? Notation.Positive(value) : fallback;

    public void RejectLeftovers()
    {
        if (values.Count > 0) throw new FormatException($"there is no setting '{values.Keys.First()}'");
    }
}
