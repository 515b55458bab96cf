namespace Driftward.DataBuild;

/// <summary>A mistake in a table or text file.</summary>
public sealed class SourceException(string place, string message) : Exception(message)
{
    /// <summary>The file, followed by the line in parentheses when there is one.</summary>
    public string Place { get; } = place;
}
