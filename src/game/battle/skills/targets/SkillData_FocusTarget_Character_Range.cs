/*
 * Finds the caller's chosen side with the circle query of the base class, centred on the caller.
 */
namespace Driftward.Game;

/// <summary>Picks every character of a side around the caster.</summary>
public sealed class SkillData_FocusTarget_Character_Range : SkillData_FocusTarget
{
    public TargetAlly targetAlly = TargetAlly.Enemy;
    public float radius = 1;

    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Character;

    public override IFieldSearchable?[] GetSearchableArr_Func(IFieldSearchable callerIFs)
    {
        var side = GetTargetCharType_Func(callerIFs, targetAlly);
        // The query takes None to mean both sides, so without this check a caller with no side
        // would hit everybody.
        if (side == CharacterType.None) return [];
        TryGetEffectedTarget_Func(callerIFs.GetPos_Func(), radius, out var characters, side);
        return [.. characters];
    }
}
