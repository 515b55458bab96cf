/*
 * Runs the way out and the way back as one coroutine, a step per frame, so the base class's
 * Deactivate_Func can stop the flight on either.
 */
namespace Driftward.Game;

/// <summary>Flies out to its aim and back to the shooter, where it arrives.</summary>
public sealed class Projectile_Movement_Boomerang_Script : Projectile_Movement_Script
{
    public float moveSpeed = 10;
    public bool isLookAt, isGuidedTarget, isGuidedShooter;

    public override void Activate_Func(Vector2 startPos, Vector2 targetPos)
    {
        base.Activate_Func(startPos, targetPos);
        StartRoutine(Movement_Cor());
    }

    private IEnumerator Movement_Cor()
    {
        for (var isOut = false; !isOut;)
        {
            if (isGuidedTarget)
                FollowTarget();
            isOut = Advance(startPos, targetPos, moveSpeed, isLookAt);
            yield return null;
        }

        // Lets those touched at the turn be hit again on the way back. Penetration used up on the
        // way out is not refilled.
        projectileClass.triggerClass?.MeetAnew_Func();
        var returnPos = projectileClass.ShooterPos;
        for (var isBack = false; !isBack;)
        {
            if (isGuidedShooter)
                returnPos = projectileClass.ShooterPos;
            isBack = Advance(targetPos, returnPos, moveSpeed, isLookAt);
            yield return null;
        }

        projectileClass.ArrivedProjectile_Func();
    }
}
