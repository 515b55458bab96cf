using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;

namespace Driftward.Game;

/// <summary>Picks the point where the caster's target stands, or else the nearest enemy, with a second way for neither.</summary>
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
        // A hero has no target under a move order, or when it fell during the wind-up.
        if (!callerIFs.TryGetTarget_Func(out var target))
            target = SkillData_FocusTarget_Character.AtRank(callerIFs, targetAlly, Ranking.Nearest, 0);
        if (target is not null) return [target.GetBonePos_Func(BoneType.Hitted)];
        return [secondWay == SecondWay.Random ? RandomPoint : callerIFs.GetBonePos_Func(startPosOffsetCharBone) + Vector2.UnitY];
    }
}
