namespace Driftward.Tests;

/// <summary>Saves a rising count into the folder named by its argument until it is killed, printing each count once it is saved.</summary>
internal static class EndlessSaver
{
    public static void Main(string[] args)
    {
        using var file = new PreferenceFile(args[0]);
        var values = file.Load();
        values["ballast"] = new string('x', 200_000);
        for (int count = int.Parse(values.GetValueOrDefault("count", "0")) + 1; ; count++)
        {
            values["count"] = count.ToString();
            if (file.TrySave(values)) Console.WriteLine(count);
        }
    }
}
