using System.Diagnostics;

namespace Driftward.Dev;

/// <summary>The <see cref="Tour"/> at its natural speed, then an hour of stages all over the map in the same process.</summary>
internal static class TourTrial
{
    private const double Megabyte = 1 << 20, HalfAnHour = 1800;
    private const int SlowestShown = 5;

    /// <summary>The hour is drawn only now and then, which meets the same pictures in a fraction of the time.</summary>
    private const int StepsBetweenFrames = 60;

    public static void Run(GameSetup watched, Results results) => GameDriver.PlayHere(watched with { Record = Tour.Prepare }, game =>
    {
        MeasureTour(game, results);
        results.Note("tourMb", Environment.WorkingSet / Megabyte);
        game.IsWatched = false;
        game.Stepped += _ =>
        {
            if (Time.StepCount % StepsBetweenFrames == 0) game.Window.Draw();
        };
        foreach (string name in (string[])["halfHourMb", "hourMb"])
        {
            PlayStages(game, until: Time.Real + HalfAnHour);
            results.Note(name, Environment.WorkingSet / Megabyte);
        }
        results.Note("peakMb", Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte);
    });

    private static void MeasureTour(GameDriver game, Results results)
    {
        var tour = new Tour(game);
        List<(string Place, double Milliseconds, bool LacksPictures)> frames = [];
        void Note(TimeSpan time) => frames.Add((tour.Place, time.TotalMilliseconds, game.Window.LacksPictures));
        game.Stepped += Note;
        tour.Walk();
        game.Stepped -= Note;

        var slowest = frames.OrderByDescending(frame => frame.Milliseconds).DistinctBy(frame => frame.Place).Take(SlowestShown).ToList();
        var late = frames.Where(frame => frame.LacksPictures).CountBy(frame => frame.Place).ToList();
        Console.WriteLine($"slowest frames: {string.Join(", ", slowest.Select(frame => $"{frame.Place} {frame.Milliseconds:0} ms"))}");
        Console.WriteLine($"frames that lacked a picture: {string.Join(", ", late.Select(place => $"{place.Key} {place.Value}"))}");
        results.Note("worstFrameMs", slowest[0].Milliseconds);
        results.Note("popInFrames", late.Sum(place => place.Value));
    }

    /// <summary>Each stage is in another world and fought by other heroes, so that far more art is met than in a player's hour.</summary>
    private static void PlayStages(GameDriver game, double until)
    {
        var (progress, heroes) = (game.Record.userAdventureData, game.Record.haveHeroDataList.DistinctBy(hero => hero.heroType).ToList());
        var party = progress.deploiedHeroData_normalStage;
        int worlds = DataBase_Manager.Instance.world.GetWorldDataArr_Func().Length;
        while (Time.Real < until)
        {
            int round = (int)Time.StepCount;
            (progress.currentWorldID, progress.currentStageID) = ((progress.currentWorldID + 1) % worlds, 0);
            for (int slot = 0; slot < party.Length; slot++) party[slot] = heroes[(round + slot) % heroes.Count].userHeroKey;
            var stage = UserSystem_Manager.Instance.stage.GetCurrentStageData_Func();
            Field_Lobby_Manager.Instance.ExitLobby_Func(stage.key, party, StageType.Normal);
            game.Wait(60);
            StageSystem_Manager.Instance.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.EnterLobby, default);
            game.Wait(20);
        }
    }
}
