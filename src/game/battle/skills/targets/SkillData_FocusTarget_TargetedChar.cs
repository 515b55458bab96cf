namespace Driftward.Game;

/// <summary>Picks the caster's current target, when that is a character.</summary>
public sealed class SkillData_FocusTarget_TargetedChar : SkillData_FocusTarget
{
    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Targeted;

    public override IFieldSearchable?[] GetSearchableArr_Func(IFieldSearchable callerIFs) =>
        [callerIFs.TryGetTarget_Func(out var target) ? target as Character_Script : null];
}
