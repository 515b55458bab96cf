namespace Driftward.Platform;

/// <summary>The measures of the fonts that text is drawn in.</summary>
public interface ITypeface
{
    /// <summary>A character's width, as a fraction of the text size.</summary>
    float Advance(int codePoint);
}
