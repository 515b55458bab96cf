using System.Globalization;

namespace Driftward.Platform;

/// <summary>
/// The player's number format. Only what is printed for the player asks for it: the program itself runs in the invariant culture, so
/// that data, saves, logs and events read the same on every machine.
/// </summary>
public static class Locale
{
    public static NumberFormatInfo Numbers { get; private set; } = NumberFormatInfo.InvariantInfo;

    /// <summary>The culture that the system writes numbers in. Ask before <see cref="Adopt"/>.</summary>
    public static CultureInfo OfSystem()
    {
        // Linux desktops set the formats apart from the language, and .NET reads only the language.
        if (Environment.GetEnvironmentVariable("LC_ALL") is { Length: > 0 }
            || Environment.GetEnvironmentVariable("LC_NUMERIC") is not { Length: > 0 } name) return CultureInfo.CurrentCulture;
        try { return CultureInfo.GetCultureInfo(name.Split('.', '@')[0].Replace('_', '-'), predefinedOnly: true); }
        catch (CultureNotFoundException) { return CultureInfo.InvariantCulture; }
    }

    /// <summary>Takes the culture's number format for the player, and makes every thread invariant.</summary>
    public static void Adopt(CultureInfo culture)
    {
        var numbers = (NumberFormatInfo)culture.NumberFormat.Clone();
        numbers.NumberGroupSeparator = Drawable(numbers.NumberGroupSeparator);
        numbers.NumberDecimalSeparator = Drawable(numbers.NumberDecimalSeparator);
        numbers.NegativeSign = Drawable(numbers.NegativeSign);
        Numbers = NumberFormatInfo.ReadOnly(numbers);
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
    }

    /// <summary>
    /// Digits are always Latin and run left to right, so Arabic separators give way to theirs and direction marks go. A space must not
    /// end a line.
    /// </summary>
    private static string Drawable(string sign) =>
        string.Concat(sign.Where(letter => char.GetUnicodeCategory(letter) != UnicodeCategory.Format))
            .Replace('\u066C', ',').Replace('\u066B', '.').Replace(' ', '\u00A0');
}
