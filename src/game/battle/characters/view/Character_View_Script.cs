/*
 * Puts a character's skeleton, shadow and helpers behind one component that is reused through a
 * pool. Init_Func runs once, finds the clips and bones and builds the helpers for turning, colour
 * and height. After that each life runs from Activate_Func to Deactivate_Func, which clears what
 * the life left behind and returns the view to its pool. Clips are chosen by animation type, and
 * the type now playing is worked out from the skeleton's current clip together with the last type
 * asked for.
 */
namespace Driftward.Game;

/// <summary>The pooled body of a character: its clips, bones, facing, height above its shadow, tints and flashes.</summary>
public partial class Character_View_Script : Component, IPooler, FieldSystem_Manager.SortingOrderController.IControlledSortingOrder,
    Character_View_Script.ICharacterBone, Character_View_Script.ReserveDirectionChange.IView
{
    public required string idleAniName, moveAniName, damagedAniName, deathAniName;
    public required string[] attackAniNameArr;

    /// <summary>On a node of its own under the view, which is lifted while the shadow stays.</summary>
    public required Skeleton skeletonAnimation;

    public required SpriteView shadowSRend;

    /// <summary>How far a crown rises above the overhead bone, in world units.</summary>
    public float crownHeight;

    /// <summary>Its size against a common figure's.</summary>
    public float bulk = 1;

    private readonly Observer_Action<PoseClip> doneAniObsClass = new();
    /// <summary>
    /// Holds just the bones that the battle data knows by name. The bone getters fall back to the
    /// view's node for the others.
    /// </summary>
    private readonly Dictionary<BoneType, string> boneDic = [];
    private PoseClip[] idleAniArr = [], moveAniArr = [], attackAniArr = [], damagedAniArr = [], deathAniArr = [];
    /// <summary>
    /// The type last started by PlayAni_Func. It goes stale when a queued idle clip takes over, so
    /// read it through GetCurrentAniType_Func.
    /// </summary>
    private AnimationType currentAniState;
    private ReserveDirectionChange reserveDirectionChangeClass = null!;
    private ColorControl colorControlClass = null!;
    private BodyShadowControl bodyShadowControl = null!;

    public enum PhysiqueGrade
    {
        None = 0,
        Small = 10,
        Medium = 20,
        Large = 30,
    }

    /// <summary>Something whose bones can be followed.</summary>
    public interface ICharacterBone
    {
        Vector2 GetBonePos_Func(BoneType boneType);

        float GetBoneRot_Func(BoneType boneType);
    }

    /// <summary>
    /// Changes as soon as a turn is asked for, so it can be ahead of the side that the skeleton
    /// still shows.
    /// </summary>
    public bool IsCharDirLeft => reserveDirectionChangeClass.IsCharDirLeft;

    public float DefaultHeight => bodyShadowControl.DefaultHeight;

    private static DataBase_Manager.Battle Battle => DataBase_Manager.Instance.battle;

    public void InitializedByPoolingSystem() => Init_Func(0);

    /// <summary>
    /// Run it once per instance: a second run would subscribe to Completed again and report each
    /// finished clip twice.
    /// </summary>
    public virtual void Init_Func(int layer)
    {
        skeletonAnimation.Completed += CallAni_AniDone_Func;
        // The idle clips come first, because Init_GetAni_Func hands them out for an empty list of
        // names.
        idleAniArr = Init_GetAni_Func(idleAniName);
        moveAniArr = Init_GetAni_Func(moveAniName);
        attackAniArr = Init_GetAni_Func(attackAniNameArr);
        damagedAniArr = Init_GetAni_Func(damagedAniName);
        deathAniArr = Init_GetAni_Func(deathAniName);
        // A skeleton without a figure has no bones to map, and names unknown to the battle data
        // are skipped.
        foreach (var boneName in skeletonAnimation.Figure?.Bones.Keys ?? [])
        {
            if (DataBase_Manager.Battle.TryGetBoneType_Func(boneName, out var boneType))
                boneDic.Add_Func(boneType, boneName);
        }

        reserveDirectionChangeClass = new(this);
        colorControlClass = new(skeletonAnimation);
        // Reads the body's height and the shadow's scale as their rest values, so neither may have
        // been changed before this.
        bodyShadowControl = new(skeletonAnimation.Node, shadowSRend);
        Deactivate_Func(isInit: true, PoolingType.None, isControlledSortingOrder: true);
    }

    public void Spawn_Func(Node charTrf)
    {
        Node.SetParent(charTrf, keepWorld: false);
        Node.LocalPosition = Vector2.Zero;
    }

    public void Activate_Func(bool isControlledSortingOrder)
    {
        Node.Shown = true;
        if (isControlledSortingOrder)
            FieldSystem_Manager.Instance.sortingOrderController.Subscribe_Func(this);
        // Cleared before playing, because PlayAni_Func returns early for a body that still counts
        // as idling.
        skeletonAnimation.Clear();
        PlayAni_Func(AnimationType.Idle, isLoop: true);
        reserveDirectionChangeClass.Activate_Func();
        // An earlier life may have ended with the shadow faded out.
        SetShadow_Func(1);
    }

    /// <summary>
    /// Pass the same isControlledSortingOrder as to Activate_Func, or the sorting controller would
    /// keep a view that is back in its pool.
    /// </summary>
    public void Deactivate_Func(bool isInit, PoolingType poolingType, bool isControlledSortingOrder)
    {
        doneAniObsClass.UnsubscribeAll_Func();
        Node.Shown = false;
        // At initialisation nothing has been tinted, lifted or taken from a pool, so hiding the
        // node is enough.
        if (isInit)
            return;

        colorControlClass.Deactive_Func();
        bodyShadowControl.SetHeight_Func(0);
        if (isControlledSortingOrder)
            FieldSystem_Manager.Instance.sortingOrderController.Unsubscribe_Func(this);
        // The return comes last, so that the resets above are done before the view can be taken
        // again.
        PoolingSystem_Manager.Instance.Despawn_Func(poolingType, this);
    }

    /// <summary>The type that is playing already is not restarted. Idling follows every clip that is played once, except a death.</summary>
    /// <param name="clip">Null picks one of the type's clips.</param>
    public void PlayAni_Func(AnimationType aniType, bool isLoop = false, float aniSpeed = 1, PoseClip? clip = null)
    {
        // The type is compared first, so even an explicit clip is ignored while its type is
        // playing. If no clip is found, the running one goes on with its speed unchanged.
        if (aniType == GetCurrentAniType_Func() || (clip ??= GetAniArr_Func(aniType).GetRandItem_Func()) is null)
            return;

        skeletonAnimation.Speed = aniSpeed;
        skeletonAnimation.Play(clip, isLoop);
        currentAniState = aniType;
        // The choice goes by type and not by isLoop. Spawn, Idle and Move queue nothing either, so
        // whoever plays them decides what comes next.
        if (aniType is not (AnimationType.Spawn or AnimationType.Idle or AnimationType.Move or AnimationType.Death))
            skeletonAnimation.Enqueue(idleAniArr.GetRandItem_Func(), loop: true);
    }

    /// <summary>
    /// The clip is tested before the stored type. After an attack the queued idle clip is current
    /// while currentAniState still says Attack, and the answer is Idle. An attack that borrows the
    /// idle clips for want of names also counts as Idle.
    /// </summary>
    public AnimationType GetCurrentAniType_Func() => skeletonAnimation.Current switch
    {
        null => AnimationType.None,
        var clip when Array.IndexOf(idleAniArr, clip) >= 0 => AnimationType.Idle,
        _ => currentAniState,
    };

    /// <summary>
    /// Types without an array here, such as Spawn, go to the subclass hook. In the base class that
    /// hook is empty, so they need an explicit clip.
    /// </summary>
    public PoseClip[] GetAniArr_Func(AnimationType aniType) => aniType switch
    {
        AnimationType.Idle => idleAniArr,
        AnimationType.Move => moveAniArr,
        AnimationType.Attack => attackAniArr,
        AnimationType.Damaged => damagedAniArr,
        AnimationType.Death => deathAniArr,
        _ => GetOverrideAni_Func(aniType),
    };

    public SkeletonData GetSDA_Func() => new(skeletonAnimation.Figure, skeletonAnimation.Skin, skeletonAnimation.Clips);

    public Skeleton GetAnimationState_Func() => skeletonAnimation;

    /// <summary>
    /// Lasts until PlayAni_Func next starts a clip, which sets its own speed, 1 by default.
    /// </summary>
    public void SetAniSpeed_Func(float speed) => skeletonAnimation.Speed = speed;

    /// <summary>
    /// Searches the clips in order, so a name that several clips use gives the event of the first.
    /// </summary>
    public PoseClip.Event? GetAniEvtData_Func(string eventName) =>
        skeletonAnimation.Clips.SelectMany(clip => clip.Events).FirstOrDefault(clipEvent => clipEvent.Name == eventName);

    /// <summary>Hears of every completed clip and of every loop end, until the view returns to its pool.</summary>
    public void Subscribe_DoneAni_Func(Action<PoseClip> callback) => doneAniObsClass.Subscribe_Func(callback);

    public void Unsubscribe_DoneAni_Func(Action<PoseClip> callback) => doneAniObsClass.Unsubscribe_Func(callback);

    public Vector2 GetBonePos_Func(BoneType boneType) => GetBonePos_Func(boneType, isWorldPos: true);

    /// <param name="isWorldPos">False measures from the feet, as if the figure faced left.</param>
    public Vector2 GetBonePos_Func(BoneType boneType, bool isWorldPos)
    {
        if (!boneDic.TryGetValue(boneType, out var bone))
            return isWorldPos ? Node.Position : Vector2.Zero;

        // The crown height is added to world positions alone. For local ones, multiplying by
        // ScaleX undoes the mirroring: a bone that reads -0.5 while ScaleX is -1 comes out as 0.5.
        return isWorldPos
            ? skeletonAnimation.BonePosition(bone).GetUp_Func(boneType == BoneType.Overhead ? crownHeight : 0)
            : skeletonAnimation.LocalBonePosition(bone) * new Vector2(skeletonAnimation.ScaleX, 1);
    }

    public float GetBoneRot_Func(BoneType boneType) =>
        boneDic.TryGetValue(boneType, out var bone) ? skeletonAnimation.BoneRotation(bone) : Node.Rotation;

    public void SetDirection_Func(bool isCharDirLeft, bool isImmediateChange = false) =>
        reserveDirectionChangeClass.SetDirection_Func(isCharDirLeft, isImmediateChange);

    /// <summary>The node that is lifted.</summary>
    public Node GetBodyTrf_Func() => skeletonAnimation.Node;

    public float GetBodyLocalPos_Func() => GetBodyTrf_Func().LocalPosition.Y;

    public void SetBodyHeight_Func(float height) => bodyShadowControl.SetHeight_Func(height);

    public void OnShadowResize_Func(bool isOn) => bodyShadowControl.OnShadowResize_Func(isOn);

    public void SetShadow_Func(float alpha) => bodyShadowControl.SetFade_Func(alpha);

    /// <summary>
    /// The shadow stays invisible afterwards, until SetShadow_Func or the next activation brings it
    /// back.
    /// </summary>
    public void OnShadowFade_Func(float time) => StartRoutine(bodyShadowControl.ShadowFade_Cor(time));

    public void ActivateAdditionalColor_Func(Color color, int layerID) => colorControlClass.ActivateAdditionalColor_Func(color, layerID);

    public void DeactivateAdditionalColor_Func(int layerID) => colorControlClass.DeactivateAdditionalColor_Func(layerID);

    /// <summary>Flashes white, whatever the colour, and fades back.</summary>
    public void SetColorAndRestore_Func(Color color, float restoreTime, float fillPhaseValue) =>
        colorControlClass.SetColorAndRestore_Func(restoreTime, fillPhaseValue);

    /// <summary>
    /// The flash peaks at damagedColorDeepPer halfway through damageColorTime.
    /// </summary>
    public void OnDamagedColor_Func() => colorControlClass.OnPingPongColor_Func(Battle.damageColorTime, Battle.damagedColorDeepPer);

    public float GetPosY_Func() => Node.Position.Y;

    public void SetSortingOrder_Func(int order) => skeletonAnimation.Order = order;

    /// <summary>
    /// Asked for the types that GetAniArr_Func has no array for. An empty answer means that there
    /// is no clip to pick.
    /// </summary>
    protected virtual PoseClip[] GetOverrideAni_Func(AnimationType aniType) => [];

    /// <summary>No names at all stand for the idle clips.</summary>
    protected PoseClip[] Init_GetAni_Func(params string[] names) =>
        names.Length == 0 ? idleAniArr : [.. names.Select(skeletonAnimation.Find).OfType<PoseClip>()];

    private void CallAni_AniDone_Func(PoseClip clip) => doneAniObsClass.Notify_Func(clip);
}
