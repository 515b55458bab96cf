using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Driftward.Game;

// Parsing and printing. Quantities are printed in the player's number format; the game data reads the same on every machine.
public static partial class Brumwick_Library
{
    public const string format0N0 = "{0:N0}";
    public const string format0N1 = "{0:N1}";
    public const string format0N2 = "{0:N2}";
    public const string format0N3 = "{0:N3}";
    public const string format0N4 = "{0:N4}";
    public const string formatHMS = "{0:00}:{1:00}:{2:00}";
    public const string formatMS = "{0:00}:{1:00}";
    public const string formatN0 = "N0";
    public const string FillZeroFormat = "D{0}";

    private static readonly string[] DecimalFormats = [format0N0, format0N1, format0N2, format0N3, format0N4];

    private static CultureInfo Culture => CultureInfo.InvariantCulture;

    /// <summary>An empty text is 0; any other text that is no integer throws.</summary>
    public static int ToInt(this string? text) => string.IsNullOrEmpty(text) ? 0 : int.Parse(text, Culture);

    public static float ToFloat(this string? text) => float.TryParse(text, Culture, out var value) ? value : 0;

    public static double ToDouble(this string? text) => double.TryParse(text, Culture, out var value) ? value : 0;

    public static byte ToByte(this string? text) => byte.TryParse(text, Culture, out var value) ? value : default;

    /// <summary>Only these four spellings count; "true" does not.</summary>
    public static bool ToBool(this string? text) => text is "True" or "TRUE" or "T" or "1";

    /// <summary>Ignores case; a text that names no value throws.</summary>
    public static T ToEnum<T>(this string text) where T : struct, Enum => Enum.Parse<T>(text, ignoreCase: true);

    public static T[] ToEnum<T>(this IEnumerable<string> texts) where T : struct, Enum => [.. texts.Select(text => text.ToEnum<T>())];

    public static int ToInt(this float value) => (int)value;

    public static int ToInt<T>(this T value) where T : struct, Enum => Unsafe.BitCast<T, int>(value);

    /// <summary>Halves go to the even neighbour.</summary>
    public static int GetPercent_Func(this float fraction) => (int)MathF.Round(fraction * 100f);

    public static string GetPercentStr_Func(this float fraction) => fraction.GetPercent_Func().ToString_Func() + StringBuilder_C.Percent;

    public static string ToString_Func(this int value) => value.ToString(formatN0, Locale.Numbers);

    /// <summary>Grouped by thousands, with at most four decimals.</summary>
    public static string ToString_Func(this float value, int pointNumber = 0) =>
        string.Format(Locale.Numbers, DecimalFormats[Math.Clamp(pointNumber, 0, DecimalFormats.Length - 1)], value);

    public static string ToString_Fill_Func(this int value, int fillZero) =>
        value.ToString(string.Format(Culture, FillZeroFormat, fillZero), Culture);

    public static string ToString_HMS_Func(int hour, int minute, int second, bool isContainHourInMinute = false) =>
        isContainHourInMinute ? ToString_HMS_Func(hour * 60 + minute, second) : string.Format(Culture, formatHMS, hour, minute, second);

    public static string ToString_HMS_Func(int minute, int second) => string.Format(Culture, formatMS, minute, second);

    /// <summary>Whole days are not shown. The hours fold into the minutes only when both flags are set.</summary>
    public static string ToString_HMS_Func(this TimeSpan span, bool isHideHour = false, bool isContainHourInMinute = true) =>
        ToString_HMS_Func(span.Hours, span.Minutes, span.Seconds, isHideHour && isContainHourInMinute);

    public static string ToString_HMS_Func(this DateTime time, bool isHideHour = false, bool isContainHourInMinute = true) =>
        time.TimeOfDay.ToString_HMS_Func(isHideHour, isContainHourInMinute);

    public static void RemoveAll_Func(this StringBuilder builder) => builder.Clear();
}
