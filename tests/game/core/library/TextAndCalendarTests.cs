/*
 * Checks how text becomes numbers, how numbers become text for the player, and how calendar
 * boundaries are found. Locale.Adopt sets the number format that the ToString_Func family writes
 * with, while parsing and plain interpolation keep to the invariant format. Tests that adopt a
 * locale or set environment variables therefore run inside Fresh.Run, and the pure functions are
 * called directly.
 */
using System.Globalization;

namespace Driftward.Tests;

public class TextAndCalendarTests
{
    [Fact]
    public void NumbersAreWrittenWithADecimalCommaButStillReadWithAPoint() => Fresh.Run(() =>
    {
        var numbers = new NumberFormatInfo { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };
        Locale.Adopt(new CultureInfo("") { NumberFormat = numbers });

        Assert.Equal([.5f, 0, 0], new[] { "0.5", "abc", null }.Select(text => text.ToFloat()));
        Assert.Equal(1.25, "1.25".ToDouble());
        Assert.Equal("1.234.567", 1234567.ToString_Func());
        // Seven decimals are asked for, but four are written.
        Assert.Equal("3,1416", 3.14159f.ToString_Func(7));
        // Halves go to the even neighbour: 12.5 becomes 12 and 37.5 becomes 38.
        Assert.Equal(["12%", "38%", "1.250%"], new[] { .125f, .375f, 12.5f }.Select(fraction => fraction.GetPercentStr_Func()));
        // 5.9 loses its fraction, while .44 and .96 are rounded to a tenth.
        Assert.Equal(["5", "0,4", "1,0"], new[] { 5.9f, .44f, .96f }.Select(StringBuilder_C.GetTensionTime_Func));
    });

    [Theory]
    [InlineData("sv-SE", "\u22121\u00A0234\u00A0567,5")]
    [InlineData("hi-IN", "-12,34,567.5")]
    [InlineData("ar-EG", "-1,234,567.5")]
    [InlineData("", "-1,234,567.5")]
    public void OnlyThePlayersNumbersFollowTheSystem(string culture, string expected) => Fresh.Run(() =>
    {
        const float Value = -1234567.5f;
        // The culture is also made current before it is adopted, so the plain interpolation below
        // shows that adopting leaves ordinary formatting invariant.
        Locale.Adopt(CultureInfo.CurrentCulture = new CultureInfo(culture));

        Assert.Equal(expected, Value.ToString_Func(1));
        Assert.Equal("-1234567.5 2030", $"{Value} {new DateTime(2030, 5, 15):yyyy}");
    });

    /// <summary>
    /// LC_ALL outranks LC_NUMERIC, but an empty LC_ALL counts as not set.
    /// </summary>
    [Theory]
    [InlineData("", "de_DE.UTF-8", ",")]
    [InlineData("", "C", ".")]
    [InlineData("en_US.UTF-8", "de_DE.UTF-8", ".")]
    public void TheSystemsFormatsMayDifferFromItsLanguage(string all, string numeric, string point) => Fresh.Run(() =>
    {
        Environment.SetEnvironmentVariable("LC_ALL", all);
        Environment.SetEnvironmentVariable("LC_NUMERIC", numeric);
        Assert.Equal(point, Locale.OfSystem().NumberFormat.NumberDecimalSeparator);
    });

    [Fact]
    public void ParsingIsStrictAboutTruthAndLenientAboutCase()
    {
        // Lower-case "true" and "t" are refused, and null reads as false.
        Assert.Equal(["True", "TRUE", "T", "1"], new[] { "True", "TRUE", "true", "T", "t", "1", null }.Where(text => text.ToBool()));
        Assert.Equal(ItemType.Gold, "gold".ToEnum<ItemType>());
        Assert.Throws<ArgumentException>(() => "silver".ToEnum<ItemType>());
        Assert.Throws<FormatException>(() => "1.5".ToInt());
    }

    /// <summary>
    /// The whole day is dropped in each case; folding gives 2 * 60 + 3 = 123 minutes.
    /// </summary>
    [Theory]
    [InlineData(false, true, "02:03:04")]
    [InlineData(true, false, "02:03:04")]
    [InlineData(true, true, "123:04")]
    public void HoursFoldIntoMinutesOnlyWithBothFlags(bool hidesHour, bool foldsHour, string expected) =>
        Assert.Equal(expected, new TimeSpan(1, 2, 3, 4).ToString_HMS_Func(hidesHour, foldsHour));

    /// <summary>
    /// 1 January 2024 is a Monday, so the second row shows that a moment exactly on a boundary
    /// moves on to the next one.
    /// </summary>
    [Theory]
    [InlineData("2023-12-31 23:59:59", "2024-01-01", "2024-01-01", "2024-01-01")]
    [InlineData("2024-01-01 00:00:00", "2024-01-02", "2024-01-08", "2024-02-01")]
    [InlineData("2024-01-31 08:00:00", "2024-02-01", "2024-02-05", "2024-02-01")]
    [InlineData("2024-02-28 12:00:00", "2024-02-29", "2024-03-04", "2024-03-01")]
    public void TheNextBoundariesLieStrictlyAhead(DateTime now, DateTime midnight, DateTime monday, DateTime month) => Assert.Equal(
        (midnight, monday, month),
        (now.GetMidNight_Func(), now.GetNextDayOfWeek_Func(DayOfWeek.Monday), now.GetNextBeginningOfMonth_Func()));

    [Fact]
    public void DaysAreAddedWithOrWithoutTheRestOfTheLast()
    {
        var now = new DateTime(2024, 2, 27, 8, 0, 0);
        // With the flag, the result is the midnight that ends 29 February.
        Assert.Equal((new DateTime(2024, 2, 29, 8, 0, 0), new DateTime(2024, 3, 1)),
            (now.GetAfterDay_Func(2), now.GetAfterDay_Func(2, true)));
    }

    /// <summary>
    /// Red 2 is capped at FF, and .5 * 255 = 127.5 rounds up to 80 in hexadecimal.
    /// </summary>
    [Fact]
    public void AColourTagRoundsItsChannelsAndLeavesAlphaOut() =>
        Assert.Equal("<color=#FF8000>Hi</color>", RichText_C.GetColor_Func("Hi", new Color(2, .5f, 0, .3f)));
}
