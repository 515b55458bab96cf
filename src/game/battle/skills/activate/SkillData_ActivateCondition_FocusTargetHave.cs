/*
 * Runs the attached character search for the owner at each check and compares the number of
 * characters found with a minimum.
 */
namespace Driftward.Game;

/// <summary>Holds while a character search finds enough targets.</summary>
public sealed class SkillData_ActivateCondition_FocusTargetHave : SkillData_ActivateCondition
{
    public required SkillData_FocusTarget_Character skillData_FocusTarget_Character;
    public int targetNum = 1;

    public override ActivateCondition GetActivateCondition => ActivateCondition.FocusTargetHave;

    /// <summary>
    /// A search that returns null makes the comparison false, so the condition then fails even with
    /// a targetNum of 0.
    /// </summary>
    public override bool CheckCondition_Func() => skillData_FocusTarget_Character.GetSearchableArr_Func(Owner)?.Length >= targetNum;
}
