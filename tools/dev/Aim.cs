namespace Driftward.Dev;

/// <summary>A measured figure, null when this run cannot tell it, and the range in which it should lie, if there is one.</summary>
internal sealed record Aim(
    string Measure, double? Result, double Least = double.NegativeInfinity, double Most = double.PositiveInfinity)
{
    private string Range => (double.IsFinite(Least), double.IsFinite(Most)) switch
    {
        (true, true) => $"aim: {Least} to {Most}",
        (true, false) => $"aim: {Least} at least",
        (false, true) => $"aim: {Most:0.###} at most",
        _ => "",
    };

    public static void Print(params IEnumerable<Aim> aims)
    {
        foreach (var aim in aims) Console.WriteLine(aim);
    }

    public override string ToString() =>
        $"{Measure,-39} {Result,8:0.###}   {Range}{(Result < Least || Result > Most ? ", missed" : "")}".TrimEnd();
}
