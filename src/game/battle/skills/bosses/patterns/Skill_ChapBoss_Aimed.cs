namespace Driftward.Game;

/// <summary>A pattern that shows its aim with a shape on the ground before it strikes.</summary>
public abstract class Skill_ChapBoss_Aimed : Skill_ChapBoss_Script
{
    protected const float FollowThroughSeconds = .5f;

    public required Skill_ChapBoss_Warning_Static warningClass;

    public override void Init_Func()
    {
        warningClass.Init_Func();
        base.Init_Func();
    }

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        warningClass.Deactivate_Func();
        base.Deactivate_Func(isDeactivateImmediately);
    }

    protected IEnumerator Aim_Cor(Vector2 point, float seconds)
    {
        subscribedCharClass.SetDirection_Func(point);
        warningClass.Activate_Func(point);
        return warningClass.Fill_Cor(seconds);
    }
}
