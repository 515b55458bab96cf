using System.Globalization;

namespace Driftward.DataBuild;

/// <summary>Straight lines between points written as "position:value", level before the first and after the last.</summary>
public sealed class KeyCurve
{
    private const int LongestTable = 10_000;

    private readonly Table.Row row;
    private readonly List<(double Position, double Value)> points = [];

    public KeyCurve(Table.Row row)
    {
        this.row = row;
        foreach (var point in row.Get<string[]>("points"))
        {
            if (point.Split(':') is not [var x, var y] || !TryParse(x, out var position) || !TryParse(y, out var value)
                || (points.Count > 0 && position <= points[^1].Position))
                throw row.Wrong($"'{point}' is not a position:value after the point before it.");
            points.Add((position, value));
        }

        if (points.Count == 0)
            throw row.Wrong("the curve has no points.");
    }

    /// <summary>The position of the last point, which is how long a table that follows this curve is.</summary>
    public int End => Within(points[^1].Position, 1, LongestTable);

    public double At(double position)
    {
        var next = points.FindIndex(point => point.Position >= position);
        if (next <= 0)
            return points[next == 0 ? 0 : ^1].Value;

        var (from, to) = (points[next - 1], points[next]);
        return double.Lerp(from.Value, to.Value, (position - from.Position) / (to.Position - from.Position));
    }

    /// <summary>The value rounded down, which must lie within these limits.</summary>
    public int Step(double position, int least, int most) => Within(Math.Floor(At(position)), least, most);

    /// <summary>The value as a whole number of at most three significant digits, which is easier on a player's eye.</summary>
    public int Whole(double position, double factor = 1)
    {
        var value = At(position) * factor;
        var unit = value < 1000 ? 1 : Math.Pow(10, Math.Floor(Math.Log10(value)) - 2);
        return Within(Math.Round(value / unit, MidpointRounding.AwayFromZero) * unit, 0, Table.MostNumber);
    }

    private static bool TryParse(string text, out double number) =>
        double.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number) && double.IsFinite(number);

    private int Within(double value, int least, int most) => value >= least && value <= most
        ? (int)value
        : throw row.Wrong($"the curve comes to {value}, and must stay from {least} to {most}.");
}
