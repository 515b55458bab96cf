using System.Globalization;

namespace Driftward.DataBuild;

/// <summary>Straight lines between points written as "position:value", level before the first and after the last.</summary>
public sealed class KeyCurve
{
    private readonly List<(double Position, double Value)> points = [];

    public KeyCurve(string source, string name, IEnumerable<string> written)
    {
        foreach (var point in written)
        {
            if (point.Split(':') is not [var x, var y]
                || !double.TryParse(x, CultureInfo.InvariantCulture, out var position)
                || !double.TryParse(y, CultureInfo.InvariantCulture, out var value)
                || (points.Count > 0 && position <= points[^1].Position))
                throw new SourceException(source, $"Curve '{name}': '{point}' is not a position:value after the point before it.");
            points.Add((position, value));
        }

        if (points.Count == 0)
            throw new SourceException(source, $"Curve '{name}' has no points.");
    }

    /// <summary>The position of the last point, which is how long a table that follows this curve is.</summary>
    public int End => (int)points[^1].Position;

    public double At(double position)
    {
        var next = points.FindIndex(point => point.Position >= position);
        if (next <= 0)
            return points[next == 0 ? 0 : ^1].Value;

        var (from, to) = (points[next - 1], points[next]);
        return double.Lerp(from.Value, to.Value, (position - from.Position) / (to.Position - from.Position));
    }

    /// <summary>The value as a whole number of at most three significant digits, which is easier on a player's eye.</summary>
    public int Whole(double position, double factor = 1)
    {
        var value = At(position) * factor;
        var unit = value < 1000 ? 1 : Math.Pow(10, Math.Floor(Math.Log10(value)) - 2);
        return checked((int)(Math.Round(value / unit, MidpointRounding.AwayFromZero) * unit));
    }
}
