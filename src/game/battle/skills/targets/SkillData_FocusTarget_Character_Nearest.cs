using static Driftward.Game.SkillData_FocusTarget_Character;

namespace Driftward.Game;

/// <summary>Picks the nearest character of a side, or the second nearest, and so on.</summary>
public sealed class SkillData_FocusTarget_Character_Nearest : SkillData_FocusTarget
{
    public TargetAlly targetAlly = TargetAlly.Enemy;
    public int nearestOrderId;

    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Character;

    public override IFieldSearchable?[] GetSearchableArr_Func(IFieldSearchable callerIFs) =>
        [AtRank(callerIFs, targetAlly, TargetConditionType.Nearest, nearestOrderId)];
}
