/*
 * Drives a Skeleton from AnimationType values by way of clip names. TryPlay starts a clip and
 * queues the idle one behind it, and the Completed event turns the end of the spawn or death clip
 * into a key for the view. The state is read from the clip that is current, not only from the last
 * request, because the queue moves on to idle without a call to TryPlay.
 */
namespace Driftward.Game;

/// <summary>A unit that is a cut-out figure. After any clip it returns to its idle one.</summary>
public sealed class Abnormal_Summon_View_Skeleton
    : Abnormal_Summon_View_Script.ViewRenderer, Character_View_Script.ReserveDirectionChange.IView
{
    public required Skeleton skeletonAnimation;
    public string spawnAniName = "", idleAniName = "", attackAniName = "", damagedAniName = "", deathAniName = "";

    private readonly Dictionary<BoneType, string> boneNames = [];
    private Character_View_Script.ReserveDirectionChange reserveDirectionChangeClass = null!;

    public override void Init_Func(Abnormal_Summon_View_Script view)
    {
        base.Init_Func(view);
        // Subscribed once for the life of the component, not once per spawn; a second Init_Func
        // would make each clip end report twice.
        skeletonAnimation.Completed += CallDel_Complete_Func;
        // Bones that the battle data does not know are left out, and their types fall back to the
        // node's place; if two names map to one BoneType, the later one wins.
        foreach (var name in skeletonAnimation.Figure?.Bones.Keys ?? [])
        {
            if (DataBase_Manager.Battle.TryGetBoneType_Func(name, out var boneType))
                boneNames[boneType] = name;
        }

        reserveDirectionChangeClass = new(this);
    }

    public override void Spawn_Func()
    {
        base.Spawn_Func();
        // Empties the figure so that its state reads None; otherwise a clip left from an earlier
        // life could match the requested type, and TryPlay would not start it.
        skeletonAnimation.Clear();
        reserveDirectionChangeClass.Activate_Func();
    }

    public Skeleton GetAnimationState_Func() => skeletonAnimation;

    public override AnimationType GetCurrentAniType_Func() => skeletonAnimation.Current switch
    {
        null => AnimationType.None,
        var clip when clip.Name == idleAniName => AnimationType.Idle,
        _ => currentAniState,
    };

    public override Vector2 GetBonePos_Func(BoneType boneType) =>
        boneNames.TryGetValue(boneType, out var name) ? skeletonAnimation.BonePosition(name) : base.GetBonePos_Func(boneType);

    public override float GetBoneRot_Func(BoneType boneType) =>
        boneNames.TryGetValue(boneType, out var name) ? skeletonAnimation.BoneRotation(name) : base.GetBoneRot_Func(boneType);

    public override void SetDirection_Func(bool isCharDirLeft, bool isImmediateChange) =>
        reserveDirectionChangeClass.SetDirection_Func(isCharDirLeft, isImmediateChange);

    public override void SetSortingOrder_Func(int layer) => skeletonAnimation.Order = layer + viewClass.LayerOffset;

    protected override bool TryPlay(AnimationType aniType, bool isLoop)
    {
        // A request for the type that is already current succeeds without a restart, so an Attack
        // asked for during an Attack clip lets the first one play on.
        if (aniType == GetCurrentAniType_Func())
            return true;
        if (skeletonAnimation.Find(GetAniName(aniType)) is not { } clip)
            return false;

        currentAniState = aniType;
        skeletonAnimation.Play(clip, isLoop);
        skeletonAnimation.Enqueue(skeletonAnimation.Find(idleAniName), loop: true);
        return true;
    }

    private string GetAniName(AnimationType aniType) => aniType switch
    {
        AnimationType.Spawn => spawnAniName,
        AnimationType.Idle => idleAniName,
        AnimationType.Attack => attackAniName,
        AnimationType.Damaged => damagedAniName,
        AnimationType.Death => deathAniName,
        _ => "",
    };

    private void CallDel_Complete_Func(PoseClip clip)
    {
        if (clip.Name == spawnAniName)
            viewClass.CallAni_Func(Abnormal_Summon_View_Script.SpawnDone);
        else if (clip.Name == deathAniName)
            viewClass.CallAni_Func(Abnormal_Summon_View_Script.DeactivateDone);
    }
}
