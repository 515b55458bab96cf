namespace Driftward.Game;

/// <summary>A projectile that is a cut-out figure. Each hit event of its clip is an area hit, and the clip's end ends the flight.</summary>
public sealed class Projectile_View_Skeleton_Script : Projectile_View_Script
{
    public required Skeleton skeletonAnimation;
    public required string[] playAniNameArr;
    public int playAniID;

    public override ViewType GetViewType => ViewType.Skeleton;

    public override void Init_Func(Projectile_Script projectileClass)
    {
        base.Init_Func(projectileClass);
        skeletonAnimation.Emitted += aniEvent =>
        {
            if (aniEvent.Value == DataBase_Manager.Battle.OnAttackEvent)
                projectileClass.TryOnDamage_Func();
        };
        skeletonAnimation.Completed += clip =>
        {
            if (clip.Name == playAniNameArr[playAniID])
                projectileClass.Deactivate_Func();
        };
    }

    public void PlayAni_Func()
    {
        Node.Shown = true;
        skeletonAnimation.Play(playAniNameArr[playAniID]);
    }

    public override void Deactivate_Func(bool isInit)
    {
        skeletonAnimation.Clear();
        Node.Shown = false;
        base.Deactivate_Func(isInit);
    }

    public override void SetSortingOrder_Func(int layer) => skeletonAnimation.Order = layer + layerOffset;
}
