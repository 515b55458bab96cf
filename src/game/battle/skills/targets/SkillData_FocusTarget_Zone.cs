namespace Driftward.Game;

/// <summary>Picks nobody: a zone finds its own targets.</summary>
public sealed class SkillData_FocusTarget_Zone : SkillData_FocusTarget
{
    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Zone;

    public override IFieldSearchable?[]? GetSearchableArr_Func(IFieldSearchable callerIFs) => null;
}
