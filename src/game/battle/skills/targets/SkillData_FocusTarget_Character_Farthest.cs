using static Driftward.Game.SkillData_FocusTarget_Character;

namespace Driftward.Game;

/// <summary>Picks the farthest character of a side, or the second farthest, and so on.</summary>
public sealed class SkillData_FocusTarget_Character_Farthest : SkillData_FocusTarget
{
    public TargetAlly targetAlly = TargetAlly.Enemy;
    public int farthestOrderId;

    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Character;

    public override IFieldSearchable?[] GetSearchableArr_Func(IFieldSearchable callerIFs) =>
        [AtRank(callerIFs, targetAlly, TargetConditionType.Farthest, farthestOrderId)];
}
