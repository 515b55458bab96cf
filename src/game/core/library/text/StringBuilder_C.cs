using System.Globalization;
using System.Text;

namespace Driftward.Game;

/// <summary>One shared text builder, and the separators and formats that the screens reuse.</summary>
public static class StringBuilder_C
{
    public const string LvPointAndBlank = "Lv. ";
    public const string Blank = " ";
    public const string CloneBetweenBlank = " : ";
    public const string PointAndBlank = ". ";
    public const string Percent = "%";
    public const string RichText_ColorEnd = "</COLOR>";
    public const string BracketLeft = "(";
    public const string BracketRight = ")";
    public const string Plus = "+";
    public const string Minus = "-";
    public const string Multiple = "X";
    public const string Slash = "/";
    public const string StringFormat_0 = "{0}";
    public const string StringFormat_1 = "{1}";
    public const string StringFormat_0_Blank_1 = "{0} {1}";
    public const string StringFormat_0_Blank_X_Blank_1 = "{0} X {1}";
    public const string Enter = "\n";
    public const string ON = "ON";
    public const string OFF = "OFF";
    public const string ExclamationMark = "!";
    public const string Dollor = "$";
    public const string Wave = "~";
    public const string Equal = "=";
    public const string Black_Equal_Black = " = ";
    public const string UnderScore = "_";
    public const string CommaBlank = ", ";
    public const string BracketFormat = "({0})";
    public const string BracketPlusFormat = "(+{0})";

    /// <summary>Shared by every caller on the main thread: empty it first, and finish before anybody else needs it.</summary>
    public static StringBuilder AccessCarefully { get; } = new(1024);

    public static string Append_Func(params ReadOnlySpan<string?> pieces) => string.Concat(pieces);

    /// <summary>Whole seconds, and tenths during the last one.</summary>
    public static string GetTensionTime_Func(float remainingSeconds) =>
        remainingSeconds >= 1 ? ((int)remainingSeconds).ToString(CultureInfo.InvariantCulture) : remainingSeconds.ToString_Func(1);
}
