namespace Driftward.Game;

/// <summary>Walks a character to a point, or up to a target in the manner that its row asks for.</summary>
public class Character_Move : CharacterComponent
{
    private const float FallBackShare = .75f, BesideShare = .9f;
    private const float RightAngle = 90, LeftAngle = 270;

    /// <summary>
    /// A character faces where the next stretch of its path leads, if that is this far aside. Were it to face where it is heading in this
    /// step, every swerve would turn the figure round.
    /// </summary>
    private const float Stretch = 3, LeastAside = .7f;

    private readonly Observer_Action<bool> arriveDoneObserver = new();
    private readonly Action<bool> moveDoneDel;
    private IFieldSearchable? iTarget;
    private ArriveOffsetDir arriveOffsetDir = ArriveOffsetDir.None;
    private bool isFallBackAttackRange;

    public Character_Move() => moveDoneDel = MoveDone_Func;

    /// <summary>The side of the target on which the character means to stand.</summary>
    public enum ArriveOffsetDir { Left = 0, None = 1, Right = 2 }

    public bool IsMoveState { get; private set; }

    public bool IsStandingToNextSide { get; private set; }

    public Vector2 ArrivePos { get; private set; }

    /// <summary>Whether the target lies to the left or right, within the battle angle of the horizontal.</summary>
    public static bool CheckBeside_Func(Vector2 position, Vector2 targetPos) =>
        Math.Abs(position.GetAngle_Func(targetPos) - (position.X < targetPos.X ? RightAngle : LeftAngle)) <= Battle.battleAngle;

    public void SetData_Func(bool isFallBackAttackRange, bool isStandingToNextSide) =>
        (this.isFallBackAttackRange, IsStandingToNextSide) = (isFallBackAttackRange, isStandingToNextSide);

    /// <param name="isCheckedVaildPos">The point is taken as it is, even off the walkable ground.</param>
    public void SetMoveState_Func(Vector2 arrivePos, bool isCheckedVaildPos)
    {
        iTarget = null;
        ArrivePos = isCheckedVaildPos ? arrivePos : FieldSystem_Manager.Instance.GetValidPos_Func(arrivePos);
        SetMoveState_Func();
    }

    public void SetMoveState_Func(IFieldSearchable target)
    {
        iTarget = target;
        SetMoveState_Func();
    }

    /// <summary>Sets off for the destination that it had last.</summary>
    public void SetMoveState_Func()
    {
        IsMoveState = true;
        charClass.PlayAni_Move_Func();
    }

    public void Move_Func()
    {
        if (charClass.IsAbnormalFunctionState_Func(AbnormalFunctionType.Unmovable))
            return;

        // An agent that is sent to the very point where it stands reports nothing.
        var outcome = iTarget is null ? null : Approach(iTarget);
        if (outcome is not null || ArrivePos == CharPos)
        {
            MoveDone_Func(outcome ?? true);
            return;
        }

        var agent = charClass.navAgent;
        var aside = agent.GetPointAhead_Func(Stretch).X - CharPos.X;
        if (Math.Abs(aside) > LeastAside)
            charClass.SetDirection_Func(isLeft: aside < 0);
        charClass.PlayAni_Move_Func();
        agent.SetDestination_Func(ArrivePos, moveDoneDel);
    }

    public void MoveDone_Func(bool isArrive) => MoveDone_Func(isArrive, isTargetOrderChange: true);

    public virtual void MoveDone_Func(bool isArrive, bool isTargetOrderChange)
    {
        if (!isArrive && isTargetOrderChange && iTarget is not null)
            charClass.AddTarget_Func(iTarget);
        Reset_Func();
        arriveDoneObserver.Notify_Func(isArrive);
    }

    /// <summary>Ends the move from outside, as a hit does.</summary>
    public virtual void Interrupt_Func(bool isTargetOrderChange) => MoveDone_Func(isArrive: false, isTargetOrderChange);

    public void Reset_Func()
    {
        (iTarget, IsMoveState, arriveOffsetDir) = (null, false, ArriveOffsetDir.None);
        charClass.navAgent.Stop();
    }

    public void SetMoveSpeed_Func(float speed) => charClass.navAgent.maxSpeed = Math.Max(0, speed);

    public void Subscribe_MoveDone_Func(Action<bool> callback) => arriveDoneObserver.Subscribe_Func(callback);

    public void Remove_MoveDone_Func(Action<bool> callback) => arriveDoneObserver.Unsubscribe_Func(callback);

    public virtual bool CheckFallBackAttackRange_Func(IFieldSearchable target) => isFallBackAttackRange;

    public virtual bool CheckStandingToNextSide_Func(IFieldSearchable target) => IsStandingToNextSide;

    /// <summary>Decides where to walk now. Null while the approach goes on; else whether it ends in arrival.</summary>
    private bool? Approach(IFieldSearchable target)
    {
        if (!target.IsAlive_Func())
            return true;

        var targetPos = target.GetPos_Func();
        var range = charClass.GetAttackRange_Func(target);
        if (CharPos.GetDistance_Func(targetPos) > range)
        {
            ArrivePos = targetPos;
        }
        else if (CheckFallBackAttackRange_Func(target))
        {
            var fallBackPos = targetPos.GetCircumferencePos_Func(FallBackShare * range, targetPos.GetAngle_Func(CharPos));
            ArrivePos = FieldSystem_Manager.Instance.GetValidPos_Func(fallBackPos);
        }
        else if (!CheckStandingToNextSide_Func(target) || CheckBeside_Func(CharPos, targetPos))
        {
            return true;
        }
        else if (arriveOffsetDir == ArriveOffsetDir.None)
        {
            var isLeftNearer = CharPos.X < targetPos.X;
            if (!TryChooseSide(isLeftNearer, targetPos, range) && !TryChooseSide(!isLeftNearer, targetPos, range))
                return false;
        }

        return null;
    }

    private bool TryChooseSide(bool isLeft, Vector2 targetPos, float range)
    {
        var angle = (isLeft ? LeftAngle : RightAngle) + Random_C.Random_Func(-Battle.battleAngle, Battle.battleAngle);
        var point = targetPos.GetCircumferencePos_Func(BesideShare * range, angle);
        if (!FieldSystem_Manager.Instance.GetNavMapClass_Func().CheckPointIsValid_Func(point))
            return false;

        (arriveOffsetDir, ArrivePos) = (isLeft ? ArriveOffsetDir.Left : ArriveOffsetDir.Right, point);
        return true;
    }
}
