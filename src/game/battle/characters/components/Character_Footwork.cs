namespace Driftward.Game;

/// <summary>The small steps of a fight, which keep the target within easy reach and on the side that the character faces.</summary>
public sealed class Character_Footwork(Character_Script charClass) : NavAgent_Script.IFootwork
{
    /// <summary>The share of the range that is easy reach. It lies beyond the point to which a character falls back.</summary>
    private const float ReachShare = .86f;

    /// <summary>How far inside its reach a shuffle keeps, so that it does not set the character walking.</summary>
    private const float Slack = .05f;

    /// <summary>How far ahead the target is wanted: in units by one who stands, as a share of its reach by one who walks up.</summary>
    private const float StandingLead = .7f, WalkingLeadShare = .6f;

    /// <summary>For a target that is farther behind than this, one who stands turns round.</summary>
    private const float LongestStepBack = 1.6f;

    /// <summary>How far behind a target on the same level may be, as when it has stepped onto the character's toes.</summary>
    private const float Underfoot = .4f;

    public bool IsInTheWay => charClass.IsCollderEnable;

    private Vector2 CharPos => charClass.GetPos_Func();

    private float Facing => charClass.GetLookDir_Func() ? -1 : 1;

    public bool CheckReach_Func(IFieldSearchable target) => CharPos.CheckClose_Func(target.GetPos_Func(), GetReach(target));

    /// <summary>Whether the target is so little behind that a step back spares a turn.</summary>
    public bool CheckStepBack_Func(IFieldSearchable target) =>
        charClass.CanWalk && GetLead(target) <= 0 && GetLead(target) > -LongestStepBack && !MustTurn(target);

    public float GetLean_Func()
    {
        if (!charClass.TryGetTarget_Func(out var target) || MustTurn(target))
            return 0;

        var lead = GetLead(target);
        if (!charClass.moveClass.IsMoveState)
            return lead > -LongestStepBack ? -Facing * Math.Clamp(1 - lead / StandingLead, 0, 1) : 0;

        // Less of it for one whose way leads backwards already.
        var most = Math.Clamp(.5f + .7f * Facing * charClass.navAgent.MovingDirection.X, 0, 1);
        return -Facing * Math.Clamp(2 * (WalkingLeadShare * GetReach(target) - lead), 0, most);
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

    /// <summary>How far the target lies to the side that the character faces.</summary>
    private float GetLead(IFieldSearchable target) => (target.GetPos_Func().X - CharPos.X) * Facing;

    /// <summary>
    /// The target is more behind than above or below. Of two who face the same way it is the monster that turns, or each would back
    /// past the other to the field's edge.
    /// </summary>
    private bool MustTurn(IFieldSearchable target) =>
        -GetLead(target) > Math.Abs(target.GetPos_Func().Y - CharPos.Y) + Underfoot
        || (target is Hero_Script hero && hero.GetLookDir_Func() == charClass.GetLookDir_Func());
}
