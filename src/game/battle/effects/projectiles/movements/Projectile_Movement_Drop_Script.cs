/*
 * Leaves the fall to a tween on the projectile's body, whose end reports the arrival.
 */
namespace Driftward.Game;

/// <summary>Falls on its aim from above while a warning circle fills there.</summary>
public sealed class Projectile_Movement_Drop_Script : Projectile_Movement_Script
{
    public float dropHeight = 3, dropTime = 0.5f;

    private Tween? fall;

    public override void Activate_Func(Vector2 startPos, Vector2 targetPos)
    {
        base.Activate_Func(targetPos.GetUp_Func(dropHeight), targetPos);
        fall = Body.MoveTo(targetPos, dropTime).Eased(Ease.InQuad).OnDone(projectileClass.ArrivedProjectile_Func);
        SkillData_Warning.Activate_CircleArea_Func(projectileClass.HitRange, targetPos, dropTime, false, null);
    }

    public override void Deactivate_Func()
    {
        base.Deactivate_Func();
        // The base call stops only coroutines; a tween left running would still move the body and
        // report an arrival after the flight had ended.
        fall?.Kill();
    }
}
