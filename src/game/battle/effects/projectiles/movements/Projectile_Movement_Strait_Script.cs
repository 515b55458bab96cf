namespace Driftward.Game;

/// <summary>Flies straight, and arrives in the step after it has passed its aim.</summary>
public sealed class Projectile_Movement_Strait_Script : Projectile_Movement_Script
{
    public float moveSpeed = 10;
    public bool isLookAt, isKeepLookAt, isGuided;

    /// <summary>Degrees a second, for a projectile that does not look at its aim.</summary>
    public float rotationSpeed;

    public override void Activate_Func(Vector2 startPos, Vector2 targetPos)
    {
        base.Activate_Func(startPos, targetPos);
        if (isLookAt)
            Body.LookAt_Func(targetPos);
        StartRoutine(Movement_Cor());
    }

    private IEnumerator Movement_Cor()
    {
        for (var isArrived = false; !isArrived;)
        {
            if (isGuided)
                FollowTarget();
            if (!isLookAt)
                Body.LocalRotation = (Body.LocalRotation + rotationSpeed * Time.Delta) % 360;
            isArrived = Advance(startPos, targetPos, moveSpeed, isKeepLookAt);
            yield return null;
        }

        projectileClass.ArrivedProjectile_Func();
    }
}
