/*
 * Waits for a target before each tap, and clears the way to it meanwhile. Both forms of Tap,
 * Settle and ReturnToShip all rest on WaitFor, which plays battles, follows the tutorial and
 * closes pop-ups until its condition holds. When its turns run out it throws a DriverException,
 * which ends the sitting and is logged by Sit as a hang.
 */
namespace Driftward.Dev;

// Tapping at a person's pace, and finding the way back to the ship from anywhere.
public sealed partial class Bot
{
    /// <summary>Seconds.</summary>
    private const double TapTime = .4, ReadingTime = 3, GlanceTime = .2;

    /// <summary>
    /// With nothing to tap, 300 turns of GlanceTime make 60 seconds; with a tap in each they make
    /// at least 120.
    /// </summary>
    private const int MostTurns = 300;

    /// <summary>What opens by itself or stands between an act and the next, the frontmost first.</summary>
    private static readonly string[] Interruptions =
    [
        "LevelUp/Outside", "Review/Okay", "Welcome", "RewardPopUp/Outside", "Offers/Close", "StoneUse/Stone", "Learn",
        "SkillLearned/Outside", "EvolutionDone",
    ];

    /// <summary>
    /// Kept apart from Interruptions, which WaitFor taps during any wait: an errand at work in the
    /// inventory would otherwise have it closed.
    /// </summary>
    private static readonly string[] WaysBack =
    [
        "Victory/Lobby", "Defeat/Lobby", "EquipUpgrade/Close", "CloseEquipment", "HeroInfo/Back", "Inventory/Close", "Quests/Close",
        "BattlePass/Back", "Tower/Back", "VaultFloors/Back",
    ];

    private static UI_TutorialSystem_Manager Tutorial => UI_TutorialSystem_Manager.Instance;

    private void Tap(string target, double seconds = TapTime)
    {
        WaitFor(() => game.CanTap(target) || game.Sees(target) && IsInOpenList(Sight.Find(target).First()), target);
        game.Tap(target);
        game.Wait(seconds);
    }

    private void Tap(Node node)
    {
        WaitFor(() => Sight.TapPoint(node) is not null || IsInOpenList(node), node.Path);
        game.Tap(node);
        game.Wait(TapTime);
    }

    /// <summary>
    /// Lets Tap accept an entry that is scrolled out of sight, as long as the list around it can be
    /// tapped.
    /// </summary>
    private static bool IsInOpenList(Node node) => node.Parent?.GetAbove<ScrollView>() is { } list && Sight.TapPoint(list.Node) is not null;

    private static IEnumerable<T> Shown<T>() where T : Component => Sight.Nodes.Select(node => node.Get<T>()).OfType<T>();

    /// <summary>Taps what is ready until nothing is, looking again each time since lists reorder.</summary>
    private void TapAll(Func<IEnumerable<Node>> ready)
    {
        // The turn limit of WaitFor cannot catch a button that stays ready after its tap, because
        // each single wait succeeds. This deadline does, ten minutes on, whatever is left of the
        // sitting.
        var deadline = game.Now + Sitting;
        while (ready().FirstOrDefault() is { } node)
        {
            if (game.Now > deadline) throw new DriverException($"Taps on {node.Path} do nothing.");
            Tap(node);
            Settle();
        }
    }

    private void Settle() => WaitFor(() => !Interruptions.Any(game.Sees) && !game.Sees("Gacha"), "the pop-ups to end");

    /// <summary>
    /// The way on closes an open screen first, and turns to the lobby tab only when there was none
    /// to close and another tab is showing.
    /// </summary>
    private void ReturnToShip() => WaitFor(
        () => !Tutorial.IsTutorialing && UI_BottomMenu_Manager.Instance.IsMainLobby_Func() && game.CanTap("MainLobby/Adventure"),
        "the ship",
        () => game.TryTap(WaysBack) || !UI_BottomMenu_Manager.Instance.IsMainLobby_Func() && game.TryTap("MainLobbyTab"));

    /// <summary>Deals with whatever comes up meanwhile, battles included.</summary>
    private void WaitFor(Func<bool> condition, string what, Func<bool>? tryWayOn = null)
    {
        // The condition is tested before the limit and before any wait, so one that already holds
        // costs no time.
        for (int turn = 0; !condition(); turn++)
        {
            if (turn == MostTurns) throw new DriverException($"Nothing leads to {what}.");
            if (IsInBattle) PlayBattle();
            // The first of these that acts ends the turn. The caller's way on comes last, so that
            // it does not leave a screen that a lesson or a pop-up still needs.
            bool hasTapped = TryRead() || game.TryTap(Interruptions) || game.TryWelcomeHeroes() || tryWayOn?.Invoke() == true;
            game.Wait(hasTapped ? TapTime : GlanceTime);
        }
    }

    private bool TryRead()
    {
        if (!Tutorial.IsTutorialing) return false;
        // The pause comes before the step: with a dialogue up, a followed step takes 3 seconds
        // here and .4 more in WaitFor.
        game.Wait(game.Sees("Tutorial/Dialogue") ? ReadingTime : TapTime);
        return game.TryFollowTutorial();
    }
}
