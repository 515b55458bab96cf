namespace Driftward.Game;

/// <summary>Stands at its aim while a clip shows the fall; the clip's landing event is its arrival.</summary>
public sealed class Projectile_Movement_Meteor : Projectile_Movement_Script
{
    public required ClipPlayer anim;
    public float delayTime;

    public override void Activate_Func(Vector2 startPos, Vector2 targetPos)
    {
        base.Activate_Func(targetPos, targetPos);
        anim.DefaultClip?.Pose(0);
        StartRoutine(Fall_Cor());
    }

    public void CallAni_Landing_Func() => projectileClass.ArrivedProjectile_Func();

    private IEnumerator Fall_Cor()
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(delayTime);
        anim.Play(anim.DefaultClip);
    }
}
