namespace Driftward.Game;

/// <summary>Decides where a projectile's flight starts, how it travels and when it arrives.</summary>
public abstract class Projectile_Movement_Script : Component
{
    /// <summary>The bone of a character that is aimed at when the flight starts.</summary>
    public BoneType hittedPos = BoneType.Hitted;

    protected Projectile_Script projectileClass = null!;
    protected Vector2 startPos, targetPos;

    private IFieldSearchable? iTarget;

    protected Node Body => projectileClass.Node;

    public virtual void Init_Func(Projectile_Script projectileClass) => this.projectileClass = projectileClass;

    public void Activate_Func(Vector2 startPos, IFieldSearchable iTarget)
    {
        this.iTarget = iTarget;
        Activate_Func(startPos, GetAimPos(iTarget, hittedPos));
    }

    public virtual void Activate_Func(Vector2 startPos, Vector2 targetPos) =>
        (this.startPos, this.targetPos, Body.Position) = (startPos, targetPos, startPos);

    /// <summary>Nothing of this flight may reach the next one.</summary>
    public virtual void Deactivate_Func()
    {
        iTarget = null;
        StopRoutines();
    }

    /// <summary>False without a target, or once it has died: its object may soon stand elsewhere as somebody new.</summary>
    public bool TryGetTargetPos_Func(out Vector2 tagetPos)
    {
        if (iTarget?.IsAlive_Func() == false)
            iTarget = null;
        tagetPos = iTarget is null ? Vector2.Zero : GetAimPos(iTarget, BoneType.Hitted);
        return iTarget is not null;
    }

    /// <summary>Moves one step along the heading from one point to another.</summary>
    /// <returns>Whether the projectile is now farther from the first point than the second is.</returns>
    protected bool Advance(Vector2 from, Vector2 to, float speed, bool isLookAt)
    {
        Body.Position += (to - from).Normalized() * speed * Time.Delta;
        if (isLookAt)
            Body.LookAt_Func(to);
        return Vector2.Distance(from, to) < Vector2.Distance(from, Body.Position);
    }

    protected void FollowTarget()
    {
        if (TryGetTargetPos_Func(out var position))
            targetPos = position;
    }

    private static Vector2 GetAimPos(IFieldSearchable target, BoneType bone) =>
        target is Character_Script ? target.GetBonePos_Func(bone) : target.GetPos_Func();
}
