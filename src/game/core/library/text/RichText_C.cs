/*
 * Builds label markup by plain concatenation, so tags already inside the text stay active and
 * calls can be nested.
 */
namespace Driftward.Game;

/// <summary>Wraps text in the tags that labels understand.</summary>
public static class RichText_C
{
    public const string BoldStart = "<b>";
    public const string BoldEnd = "</b>";
    public const string SizeStart = "<size=";
    public const string SizeEnd = "</size>";
    public const string ColorStart = "<color=#";
    public const string ColorEnd = "</color>";
    public const string StartCut = ">";

    public static string GetBold_Func(string text) => BoldStart + text + BoldEnd;

    public static string GetSize_Func(string text, int size) => $"{SizeStart}{size}{StartCut}{text}{SizeEnd}";

    /// <summary>
    /// Alpha is left out. Each channel takes two hex digits: 0.5 becomes 128 and prints 80, while
    /// 1.2 is clamped to FF.
    /// </summary>
    public static string GetColor_Func(string text, Color color) =>
        $"{ColorStart}{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}{StartCut}{text}{ColorEnd}";

    private static int ToByte(float channel) => Math.Clamp((int)MathF.Round(channel * 255), 0, 255);
}
