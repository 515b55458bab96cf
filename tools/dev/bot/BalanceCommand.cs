/*
 * Fights battles through Trial and prints what came of them. With isEveryRow one fully grown party
 * tries each stage and floor, and every loss counts against the exit code. Otherwise parties of
 * equal grade and level are compared by how far Reach says they get, and only logged errors make
 * the run fail.
 */
namespace Driftward.Dev;

/// <summary>Measures what the bot cannot: the worth of each hero and element, and whether every stage and floor can be won.</summary>
public static class BalanceCommand
{
    private const HeroGrade Grade = HeroGrade.Epic;
    private const int Level = 80, DefeatsThatStop = 3;

    public static int Run(int seed, bool isEveryRow)
    {
        int lost = 0;
        GameDriver.PlayHere(Trial.Setup with { Seed = seed }, game =>
        {
            var trial = new Trial(game);
            if (isEveryRow) lost = FightEveryRow(trial);
            else CompareParties(trial);
        });
        if (LoggedErrors.Count > 0) Console.Error.WriteLine(LoggedErrors.Describe());
        return lost + LoggedErrors.Count == 0 ? 0 : 1;
    }

    private static int FightEveryRow(Trial trial)
    {
        trial.EnlistFullyGrown();
        List<Trial.Place> places = [.. Trial.Stages, .. Every.Value<ElementalType>().SelectMany(Trial.TowerFloors), .. Trial.VaultFloors];
        var lost = places.FindAll(place => trial.Fight(place) is null);
        Console.WriteLine(
            $"A fully grown party won {places.Count - lost.Count} of {places.Count}. {string.Join(' ', lost.Select(place => place.Key))}");
        return lost.Count;
    }

    private static void CompareParties(Trial trial)
    {
        var heroes = Every.Value<HeroType>().Select(DataBase_Manager.Instance.hero.GetHeroData_Func).ToList();
        int standard = Reach(trial, Trial.StandardParty, Trial.Stages);
        Console.WriteLine($"Stages won by {Grade} heroes of level {Level}, each in the place of its job. The standard party: {standard}");
        Console.WriteLine("Aim: no hero changes that by a quarter.");
        foreach (var hero in heroes.Where(hero => !Trial.StandardParty.Contains(hero.heroType)))
        {
            // The newcomer takes the place of the standard hero with the same job. First throws if
            // the standard party has nobody of that job.
            var replaced = heroes.First(other => other.heroJob == hero.heroJob && Trial.StandardParty.Contains(other.heroType));
            int reach = Reach(
                trial, [.. Trial.StandardParty.Select(type => type == replaced.heroType ? hero.heroType : type)], Trial.Stages);
            // The share is relative to the standard party: 50 stages against 40 print as +25%.
            Console.WriteLine($"{hero.heroType,-10} {reach,4} {(float)reach / standard - 1,5:+0%;-0%}");
        }

        Console.WriteLine($"Floors won by a party of one element in the towers of {string.Join(", ", Every.Value<ElementalType>())}");
        Console.WriteLine("Aim: each tower's best party is of the element that beats its own.");
        foreach (var element in heroes.GroupBy(hero => hero.elementalType))
        {
            HeroType[] party = [.. element.DistinctBy(hero => hero.heroJob).Select(hero => hero.heroType)];
            // The fights run only when the line below is joined, in the same order of towers as
            // the heading.
            var floors = Every.Value<ElementalType>().Select(tower => Reach(trial, party, Trial.TowerFloors(tower)));
            Console.WriteLine($"{element.Key,-10} {string.Join(' ', floors.Select(floor => $"{floor,4}"))}");
        }
    }

    /// <summary>How many places the party wins before one beats it several times running.</summary>
    private static int Reach(Trial trial, HeroType[] party, List<Trial.Place> places)
    {
        const int Stride = 10;
        trial.Enlist(party, Grade, Level);
        // Any stops at the first victory, so a place counts as lost only after three defeats in a
        // row.
        bool Wins(Trial.Place place) => Enumerable.Range(0, DefeatsThatStop).Any(_ => trial.Fight(place) is not null);

        // The easy start is only sampled.
        int start = Stride * Math.Max(0, places.Chunk(Stride).TakeWhile(run => Wins(run[^1])).Count() - 2);
        // Places before start count as won, though only every tenth was fought. If the 10th to the
        // 40th are won and the 50th is lost, start is 20 and fighting goes on from the 21st: a
        // fall at the 47th gives 20 + 26 = 46.
        return start + places.Skip(start).TakeWhile(Wins).Count();
    }
}
