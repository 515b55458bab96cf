using SortingOrderController = Driftward.Game.FieldSystem_Manager.SortingOrderController;

namespace Driftward.Game;

/// <summary>A pooled visual on the field: elements that play at a point, on a node or on a bone, and may follow it.</summary>
public abstract class Effect_Script : Component, IPooler, ILateUpdated, SortingOrderController.IControlledSortingOrder
{
    public static readonly List<Effect_Script> EffectClassList = [];

    public required EffectType effectType;
    public required Effect_Element_Script[] elementClassArr;

    /// <summary>Holds the pieces that belong to a target's body. They go up with it, and the others stay on the ground.</summary>
    public required Node bodyTrf;

    /// <summary>Where it sits on a searchable; None is the feet.</summary>
    public BoneType boneType;

    public Vector2 offsetPos;
    public bool isFollowPos, isFollowRot, isFollowLookDir;

    /// <summary>Grows with the character that it is played on.</summary>
    public bool isFitToBody;

    public SoundDataTable.SfxType sfxType;

    private IFieldSearchable? iTarget;
    private Node? targetTrf;

    public enum EffectActivateType { None, Timer, OneShot, WaitCall }

    public abstract EffectActivateType GetEffectActivateType { get; }
    public EffectType EffectType => effectType;
    public PoolingType PoolingType => PoolingSystem_Manager.GetPoolingType_Func(effectType);
    public BoneType GetSpawnBoneType => boneType;

    private float Size => isFitToBody && iTarget is Character_Script bearer ? bearer.ViewClass.bulk : 1;

    /// <summary>The bones go up with the body by themselves, and only the feet stay down.</summary>
    private float Lift => boneType == BoneType.None && iTarget is Character_Script bearer ? bearer.BodyHeight : 0;

    private static SortingOrderController Sorting => FieldSystem_Manager.Instance.sortingOrderController;

    public static Effect_Script Activate_Func(EffectType effectType, IFieldSearchable iFs, bool isActive = true)
    {
        var effect = Take(effectType);
        if (isActive)
            effect.Activate_Func(iFs);
        return effect;
    }

    public static Effect_Script Activate_Func(EffectType effectType, Node targetTrf, bool isActive = true)
    {
        var effect = Take(effectType);
        if (isActive)
            effect.Activate_Func(targetTrf);
        return effect;
    }

    public static Effect_Script Activate_Func(EffectType effectType, Vector2 targetPos, bool isActive = true)
    {
        var effect = Take(effectType);
        if (isActive)
            effect.Activate_Func(targetPos);
        return effect;
    }

    /// <summary>The dust of a landing; null for a physique that has none.</summary>
    public static Effect_Script? Activate_Landing_Func(
        Character_View_Script.PhysiqueGrade physiqueGrade, Vector2 targetPos, bool isActive = true)
    {
        var dust = EnumChange.GetLandingEffectType_Func(physiqueGrade);
        return dust == EffectType.None ? null : Activate_Func(dust, targetPos, isActive);
    }

    public static void DeactivateAll_Func() => FieldPool.Drain(EffectClassList, static effect => effect.Deactivate_Func(isOutList: false));

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func()
    {
        foreach (var element in elementClassArr)
            element.Init_Func(ElementPlayDone_Func);
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func(IFieldSearchable iFs)
    {
        iTarget = iFs;
        ActivateDone_Func();
        Follow(isPlacing: true);
    }

    public void Activate_Func(Node targetTrf)
    {
        ActivateDone_Func();
        this.targetTrf = targetTrf;
        Follow(isPlacing: true);
    }

    public void Activate_Func(Vector2 targetPos)
    {
        ActivateDone_Func();
        SetPos_Func(targetPos, targetPos.Y);
    }

    /// <summary>Does nothing to an effect that has ended: the clean-up ends effects before it ends their owners.</summary>
    public virtual void Deactivate_Func(bool isInit = false, bool isOutList = true)
    {
        if (!isInit && !Node.Shown)
            return;

        foreach (var element in elementClassArr)
            element.Deactivate_Func();
        (iTarget, targetTrf) = (null, null);
        Node.Shown = false;
        if (isInit)
            return;

        FieldPool.Return(PoolingType, this);
        if (isOutList)
            EffectClassList.Remove(this);
    }

    public float GetPosY_Func() => Node.Position.Y;

    public void SetSortingOrder_Func(int layer)
    {
        foreach (var element in elementClassArr)
            element.SetSortingOrder_Func(layer);
    }

    void ILateUpdated.LateUpdate() => Follow(isPlacing: isFollowPos);

    protected virtual void ActivateDone_Func()
    {
        Node.Shown = true;
        Node.Rotation = 0;
        SetDir_Func(isAsDrawn: true);
        foreach (var element in elementClassArr)
            element.Activate_Func();
        CombatCue.Play(sfxType);
        EffectClassList.AddNewItem_Func(this);
    }

    protected virtual void ElementPlayDone_Func(Effect_Element_Script elementClass) { }

    private static Effect_Script Take(EffectType effectType) =>
        FieldPool.Take<Effect_Script>(PoolingSystem_Manager.GetPoolingType_Func(effectType));

    private void Follow(bool isPlacing)
    {
        if (iTarget is null && targetTrf is null)
            return;

        // An effect on a head sorts with its owner's feet.
        var feet = iTarget?.GetPos_Func() ?? targetTrf!.Position;
        if (isPlacing)
            SetPos_Func((iTarget?.GetBonePos_Func(boneType) ?? feet) + offsetPos, feet.Y);
        if (isFollowRot)
            SetRot_Func();
        if (isFollowLookDir)
            SetDir_Func(iTarget?.GetLookDir_Func() ?? targetTrf!.LocalScale.X > 0);
    }

    private void SetPos_Func(Vector2 position, float sortingY)
    {
        Node.Position = position;
        bodyTrf.Position = position.GetUp_Func(Lift);
        SetSortingOrder_Func(Sorting.GetSortingOrder_Func(sortingY));
    }

    private void SetRot_Func() => Node.Rotation = iTarget?.GetBoneRot_Func(boneType) ?? targetTrf!.Rotation;

    /// <summary>Effects are drawn facing left, as the figures are.</summary>
    private void SetDir_Func(bool isAsDrawn) => Node.LocalScale = new Vector2(isAsDrawn ? Size : -Size, Size);
}
