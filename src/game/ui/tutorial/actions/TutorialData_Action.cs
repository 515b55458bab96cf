namespace Driftward.Game;

/// <summary>What one step of a group does.</summary>
public abstract class TutorialData_Action
{
    public enum ActionType { None = 0, Dialogue = 1, Focusing = 2, HeroGacha = 3, IngameBattlePause = 4, UiControl = 5 }

    public abstract ActionType GetActionType { get; }
}
