namespace Driftward.Game;

/// <summary>Something that must hold for a triggered group to start.</summary>
public abstract class TutorialData_Condition
{
    public enum ConditionType { None = 0, ClearTuto = 10, ClearStage = 20, HaveItem = 30, HaveHero = 40, OnLobby = 50 }

    public abstract ConditionType GetConditionType { get; }

    public abstract bool IsConditionDone_Func();
}
