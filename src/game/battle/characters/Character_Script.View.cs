namespace Driftward.Game;

// What the rest of the game asks of a character's body.
public abstract partial class Character_Script
{
    /// <summary>The body of the present life, or of the last one.</summary>
    public Character_View_Script ViewClass { get; private set; } = null!;

    public bool IsCollderEnable => thisCol.Enabled;

    /// <summary>How far the body is above the ground; nothing once the character has left the field.</summary>
    public float BodyHeight => Node.Shown ? ViewClass.GetBodyLocalPos_Func() - ViewClass.DefaultHeight : 0;

    public void PlayAni_Func(AnimationType aniType, bool isLoop = false, float aniSpeed = 1) =>
        PlayAni_Func(aniType, isLoop, aniSpeed, null);

    /// <summary>Nothing replaces a death clip, as only its end returns the character to its pool; and the frozen keep still.</summary>
    /// <param name="clip">Null picks one of the type's clips.</param>
    public void PlayAni_Func(AnimationType aniType, bool isLoop, float aniSpeed, PoseClip? clip)
    {
        if (IsAlive)
            ViewClass.PlayAni_Func(aniType, isLoop, IsAbnormalFunctionState_Func(AbnormalFunctionType.PauseAnimation) ? 0 : aniSpeed, clip);
        else if (isOnField && aniType == AnimationType.Death)
            ViewClass.PlayAni_Func(aniType, isLoop, aniSpeed, clip);
    }

    public virtual void PlayAni_Move_Func() => PlayAni_Func(CanWalk ? AnimationType.Move : AnimationType.Idle, isLoop: true);

    public Skeleton GetAnimationState_Func() => ViewClass.GetAnimationState_Func();

    public PoseClip[] GetAniArr_Func(AnimationType aniType) => ViewClass.GetAniArr_Func(aniType);

    public AnimationType GetCurrentAniState_Func() => ViewClass.GetCurrentAniType_Func();

    public PoseClip.Event? GetAniEvtData_Func(string eventName) => ViewClass.GetAniEvtData_Func(eventName);

    /// <summary>Whether the clip is one of those that the character plays for this type.</summary>
    public bool CheckCallAni_Func(PoseClip clip, AnimationType aniType) => Array.IndexOf(GetAniArr_Func(aniType), clip) >= 0;

    public void SetAniSpeed_Func(float speed) => ViewClass.SetAniSpeed_Func(speed);

    public void Subscribe_DoneAni_Func(Action<PoseClip> callback) => ViewClass.Subscribe_DoneAni_Func(callback);

    public void Unsubscribe_DoneAni_Func(Action<PoseClip> callback) => ViewClass.Unsubscribe_DoneAni_Func(callback);

    public Vector2 GetBonePos_Func(BoneType boneType) => isOnField ? ViewClass.GetBonePos_Func(boneType) : GetPos_Func();

    public float GetBoneRot_Func(BoneType boneType) => ViewClass.GetBoneRot_Func(boneType);

    public Vector2 GetFirePos_Func() => GetBonePos_Func(BoneType.FirePos);

    public Character_View_Script.ICharacterBone GetCharBone_Func() => ViewClass;

    public Node GetBodyTrf_Func() => ViewClass.GetBodyTrf_Func();

    public float GetDefaultHeight_Func() => ViewClass.DefaultHeight;

    public void SetBodyHeight_Func(float height) => ViewClass.SetBodyHeight_Func(height);

    public void OnShadowFade_Func(float time) => ViewClass.OnShadowFade_Func(time);

    public void OnShadowResize_Func(bool isOn) => ViewClass.OnShadowResize_Func(isOn);

    public void ActivateAdditionalColor_Func(Color color, int layerID) => ViewClass.ActivateAdditionalColor_Func(color, layerID);

    public void DeactivateAdditionalColor_Func(int layerID) => ViewClass.DeactivateAdditionalColor_Func(layerID);

    public void SetColorAndBase_Func(Color color, float baseTime, float fillPhaseValue) =>
        ViewClass.SetColorAndRestore_Func(color, baseTime, fillPhaseValue);

    public void OnDamagedColor_Func() => ViewClass.OnDamagedColor_Func();

    public bool GetLookDir_Func() => ViewClass.IsCharDirLeft;

    public void SetDirection_Func(bool isLeft, bool isImmediateChange = false)
    {
        if (isLeft == ViewClass.IsCharDirLeft)
            return;

        ViewClass.SetDirection_Func(isLeft, isImmediateChange);
        PlaceCollider();
    }

    public void SetDirection_Func(Character_Script other) => SetDirection_Func(other.GetPos_Func());

    public void SetDirection_Func(Vector2 point) => SetDirection_Func(point.X < GetPos_Func().X);

    public void SetCollderEnable_Func(bool isOn)
    {
        if (isOn)
            PlaceCollider();
        thisCol.Enabled = feetCol.Enabled = isOn;
    }

    /// <param name="movePos">Where it comes down; zero for where it stands.</param>
    public void OnAirBorne_Func(float height, float duration, Vector2 movePos = default, Action<List<IFieldSearchable>>? callback = null) =>
        SkillData_Function_AirBorne.AirBorne_Func(
            this, movePos == Vector2.Zero ? GetPos_Func() : movePos, height, duration, callback, true);

    private void PlaceCollider() =>
        thisCol.Offset = ViewClass.GetBonePos_Func(BoneType.Hitted, isWorldPos: false) * new Vector2(ViewClass.IsCharDirLeft ? 1 : -1, 1);
}
