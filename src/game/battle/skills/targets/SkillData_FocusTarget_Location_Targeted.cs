namespace Driftward.Game;

/// <summary>Picks the point where the caster's target stands, with a second choice for when there is none.</summary>
public sealed class SkillData_FocusTarget_Location_Targeted : SkillData_FocusTarget_Location
{
    public SecondWay secondWay = SecondWay.Random;

    public enum SecondWay
    {
        StraitUp = 0,
        Random = 1,
    }

    protected override Vector2[] GetTargetPosArr_Override_Func(IFieldSearchable callerIFs)
    {
        if (callerIFs.TryGetTarget_Func(out var target)) return [target.GetBonePos_Func(BoneType.Hitted)];
        return [secondWay == SecondWay.Random ? RandomPoint : callerIFs.GetBonePos_Func(startPosOffsetCharBone) + Vector2.UnitY];
    }
}
