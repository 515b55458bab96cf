namespace Driftward.Game;

/// <summary>Warns at its aim, then lets the skeletal view rise there. The view makes the hits and ends the flight.</summary>
public sealed class Projectile_Movement_Spawn_Script : Projectile_Movement_Script
{
    public float spawnDelayTime = 0.5f;

    private int endCount;

    public override void Activate_Func(Vector2 startPos, Vector2 targetPos)
    {
        base.Activate_Func(targetPos, targetPos);
        var flight = endCount;
        SkillData_Warning.Activate_CircleArea_Func(projectileClass.HitRange, targetPos, spawnDelayTime, false, () =>
        {
            if (flight == endCount)
                CallDel_Spawn_Func();
        });
    }

    public override void Deactivate_Func()
    {
        base.Deactivate_Func();
        endCount++;
    }

    public void CallDel_Spawn_Func() => (projectileClass.ViewClass as Projectile_View_Skeleton_Script)?.PlayAni_Func();
}
