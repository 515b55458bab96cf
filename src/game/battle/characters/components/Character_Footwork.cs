namespace Driftward.Game;

/// <summary>The small steps with which fighters make room for each other, as far as they can still reach their targets.</summary>
public sealed class Character_Footwork(Character_Script charClass) : NavAgent_Script.IFootwork
{
    /// <summary>The share of the range that is easy reach. It lies beyond the point to which a character falls back.</summary>
    private const float ReachShare = .86f;

    /// <summary>How far inside its reach a shuffle keeps, so that it does not set the character walking.</summary>
    private const float Slack = .05f;

    /// <summary>How far ahead the ground must be free for a character to go closer.</summary>
    private const float NextStep = .3f;

    public bool IsInTheWay => charClass.IsCollderEnable;

    private Vector2 CharPos => charClass.GetPos_Func();

    /// <summary>Whether the target is well within range, or within range and across ground that bars the way to it.</summary>
    public bool CheckReach_Func(IFieldSearchable target)
    {
        var (position, targetPos) = (CharPos, target.GetPos_Func());
        return position.CheckClose_Func(targetPos, GetReach(target))
            || (position.CheckClose_Func(targetPos, charClass.GetAttackRange_Func(target))
                && !FieldSystem_Manager.Instance.GetNavMapClass_Func().CheckPointIsValid_Func(
                    position + (targetPos - position).Limited(NextStep)));
    }

    public Vector2 GetLeashedPos_Func(Vector2 point)
    {
        if (!charClass.CanWalk)
            return CharPos;
        if (charClass.moveClass.IsMoveState || !charClass.TryGetTarget_Func(out var target))
            return point;

        var targetPos = target.GetPos_Func();
        point = targetPos + (point - targetPos).Limited(Math.Max(GetReach(target) - Slack, CharPos.GetDistance_Func(targetPos)));
        var isBesideLost = charClass.moveClass.CheckStandingToNextSide_Func(target) && !Character_Move.CheckBeside_Func(point, targetPos);
        return isBesideLost ? CharPos : point;
    }

    /// <summary>Only those who fall back walk on once they are in range; the others halt at its edge.</summary>
    private float GetReach(IFieldSearchable target) =>
        charClass.GetAttackRange_Func(target) * (charClass.moveClass.CheckFallBackAttackRange_Func(target) ? ReachShare : 1);
}
