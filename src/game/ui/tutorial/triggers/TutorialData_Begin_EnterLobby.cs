/*
 * Filters lobby entries by the battle's outcome and, after a victory, by whether the world was
 * cleared.
 */
namespace Driftward.Game;

/// <summary>The lobby has been entered, after a result if one is named.</summary>
public sealed class TutorialData_Begin_EnterLobby : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.EnterLobby;

    public enum OutcomeCondition { None = 0, Victory = 10, Defeat = 20 }

    public enum WorldClearCondition { None = 0, Clear = 10, Not = 20 }

    public OutcomeCondition outcomeCond;
    public WorldClearCondition worldClearCond;

    public bool CheckPass_Func(OutcomeCondition outcome, bool isWorldClear)
    {
        if (outcomeCond == OutcomeCondition.None) return true;
        if (outcome != outcomeCond) return false;
        // The world only matters after a victory. With isWorldClear true, Clear and None pass and
        // Not fails; with false, Not and None pass.
        return outcome != OutcomeCondition.Victory
            || worldClearCond != (isWorldClear ? WorldClearCondition.Not : WorldClearCondition.Clear);
    }
}
