namespace Driftward.Dev;

/// <summary>Four seasoned heroes with skills against a crowd of mixed monsters. Nobody dies, so the crowd keeps its size.</summary>
internal static class BattleTrial
{
    private const int Minute = 60 * Time.StepsPerSecond;

    private static readonly MonsterType[] Kinds =
        [MonsterType.PinkSlime, MonsterType.Goblin, MonsterType.Bee, MonsterType.Mushroom, MonsterType.Bore];

    public static void RunSteps(Results results) => GameDriver.PlayHere(new GameSetup { Record = Prepare }, game =>
    {
        Stage(game);
        Reinforce(upTo: 20);
        // Unwatched steps come so fast that it takes minutes of them for the runtime to optimise what seconds of real play would.
        game.Step(5 * Minute);
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        var steps = Timings.Of(game, Minute);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        results.Note("stepMs", steps.Median);
        results.Note("bytesPerStep", allocated / Minute);

        Reinforce(upTo: 200);
        game.Wait(10);
        results.Note("stepMs200", Timings.Of(game, Minute / 2).Median);
    });

    public static void RunFrames(GameSetup watched, Results results) => GameDriver.PlayHere(watched with { Record = Prepare }, game =>
    {
        Stage(game);
        Reinforce(upTo: 20);
        var used = Environment.CpuUsage.TotalTime;
        var frames = Timings.Of(game, Minute / 2);
        results.Note("frameCpuMs", (Environment.CpuUsage.TotalTime - used).TotalMilliseconds / (Minute / 2));
        results.Note("frameMs", frames.Median);
        results.Note("frameP99Ms", frames.Percentile(99));
    });

    private static void Prepare(UserData record)
    {
        Records.MidGame(record);
        record.userAdventureData.currentWorldID = 4;
        record.userAdventureData.isIngameOption_AutoSkillUse = true;
    }

    private static void Stage(GameDriver game)
    {
        new Arena(game).Enter(game.Record.userAdventureData.deploiedHeroData_normalStage);
        // Healing would bring them back down to their own maximum.
        game.Stepped += _ => Arena.Heroes.ForEach(Arena.MakeUnkillable);
    }

    /// <summary>They come in a spiral round the middle of the field.</summary>
    private static void Reinforce(int upTo)
    {
        for (int i = Arena.Monsters.Count; i < upTo; i++)
        {
            var place = Vector2.UnitX.Rotated(137.5f * i) * (1.5f + 2f * i / upTo);
            Arena.MakeUnkillable(Arena.Spawn(place.X, place.Y, Kinds[i % Kinds.Length]));
        }
    }
}
