/*
 * Answers a target request with a fresh one-element array holding the caller, so no search runs.
 */
namespace Driftward.Game;

/// <summary>Picks the caster.</summary>
public sealed class SkillData_FocusTarget_Self : SkillData_FocusTarget
{
    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Self;

    public override IFieldSearchable?[] GetSearchableArr_Func(IFieldSearchable callerIFs) => [callerIFs];
}
