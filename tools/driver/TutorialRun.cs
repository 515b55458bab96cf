using System.Runtime.CompilerServices;
using Driftward.Content;

namespace Driftward.Driver;

/// <summary>
/// Taps what the tutorial points at, and between its groups sails on. From the second world on the monsters are struck down as they come,
/// since this player does nothing to grow.
/// </summary>
public sealed class TutorialRun(GameDriver game)
{
    private const double TurnSeconds = .25;
    private const int MostTurns = 20_000;

    /// <summary>The way on from every screen that a lesson or a battle ends in, the frontmost first.</summary>
    private static readonly string[] Ways =
    [
        "Offers/Close", "Victory/Lobby", "HeroInfo/Back", "Tower/Back", "VaultFloors/Back",
        "BattlePrepare/Enter", "MainLobby/Adventure", "MainLobbyTab",
    ];

    /// <summary>Whether every group is done but the epilogue, which comes weeks after them.</summary>
    public static bool AreLessonsOver => UI_TutorialSystem_Manager.Instance.tutorialData.groupClassArr
        .All(group => group.groupID == TutorialGroups.Epilogue || UserSystem_Manager.Instance.tutorial.IsClearTuto_Func(group.groupID));

    public static TutorialData_Group? Running => UI_TutorialSystem_Manager.Instance is { } runner ? GroupOf(runner) : null;

    /// <summary>Whether the running group would end with the next tap.</summary>
    public static bool IsAtLastTap => Running?.stepClassArr.Skip(StepOf(UI_TutorialSystem_Manager.Instance) + 1)
        .All(step => step.actionClass is not (TutorialData_Action_Dialogue or TutorialData_Action_Focusing)) == true;

    public void PlayUntil(Func<bool> isDone, Action? beforeTap = null)
    {
        game.UntilAboard();
        for (int turn = 0; !isDone(); turn++)
        {
            if (turn == MostTurns || game.Sees("Defeat")) throw new DriverException("The tutorial does not get on.");
            if (Running is null) SailOn();
            else if (!UI_Loading_Manager.Instance.IsActivate) Follow(beforeTap);
            game.TryUntil(isDone, TurnSeconds);
        }
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "currentTutoGroupClass")]
    private static extern ref TutorialData_Group? GroupOf(UI_TutorialSystem_Manager runner);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "currentStepID")]
    private static extern ref int StepOf(UI_TutorialSystem_Manager runner);

    private void Follow(Action? beforeTap)
    {
        beforeTap?.Invoke();
        game.TryFollowTutorial();
    }

    private void SailOn()
    {
        if (!Battlefield.IsFighting)
            _ = game.TryWelcomeHeroes() || game.TryTap(Ways);
        else if (game.Record.userAdventureData.currentWorldID > 0)
            foreach (var monster in FieldSystem_Manager.Instance.GetMonsterClassArr_Func().Where(monster => monster.IsCollderEnable))
                monster.OnDeath_Func(null);
    }
}
