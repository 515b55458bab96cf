namespace Driftward.Game;

/// <summary>A status effect on a summoner whose object stands on the field as a unit. It leaves only after its death clip.</summary>
public abstract partial class Abnormal_Summon_Script : Abnormal_Script, IFieldSearchable, Projectile_Script.IShooter
{
    public required SummonType summonType;
    public required Abnormal_Summon_View_Script viewClass;
    public required Abnormal_Summon_Spawn_Script spawnClass;
    public Abnormal_Summon_Idle_Floating_Script? idleClass;
    public EffectType spawnEffectClass, endEffectClass;
    public SoundDataTable.SfxType spawnSfxType, endSfxType;
    public CameraSystem_Manager.ShakeType spawnDoneShakeType, deactiveShakeType;

    protected Vector2 spawnPos;

    private bool isAlive, isDying;

    protected Abnormal_Summon_Script() => abnormalType = AbnormalType.Summon;

    public enum SummonType
    {
        None = 0,
        Shield_Normal = 10,
        Shield_Elite = 11,
        ScareCrow_Normal = 20,
        ScareCrow_Elite = 21,
        SnowMan = 30,
        FireSpirit_Normal = 100,
        FireSpirit_Elite = 101,
    }

    public SummonType GetSummonType => summonType;
    public bool IsShield => summonType is SummonType.Shield_Normal or SummonType.Shield_Elite;
    public Vector2 SummonPos => Node.Position;

    /// <summary>Gives a pooled unit its place and settings; does nothing when they are for another kind.</summary>
    public static void SetSummonAbnormal_Func(
        Abnormal_Script effect, Vector2 spawnPos, SkillData_Abnormal_Summon_Type settings,
        Vector2 spawnPosRandRange_Min = default, Vector2 spawnPosRandRange_Max = default)
    {
        if (effect is not Abnormal_Summon_Script unit || unit.summonType != settings.GetSummonType)
            return;

        var (min, max) = (spawnPosRandRange_Min, spawnPosRandRange_Max);
        if (min != Vector2.Zero || max != Vector2.Zero)
        {
            var offset = new Vector2(Random_C.Random_Func(min.X, max.X), Random_C.Random_Func(min.Y, max.Y));
            // At the shore it takes the summoner's other side.
            spawnPos += FieldSystem_Manager.Instance.GetNavMapClass_Func().CheckPointIsValid_Func(spawnPos + offset)
                ? offset
                : offset with { X = -offset.X };
        }

        unit.SetData_Summon_Func(spawnPos, settings);
    }

    public static void Activate_Summon_SnowMan_Func(
        Character_Script caller, Vector2 spawnPos, float dmgPer, float durationTime, float atkSpdUpValue)
    {
        var snowMan = FieldPool.Take<Abnormal_Script>(PoolingType.Abnormal_Summon_SnowMan);
        var settings = DataBase_Manager.Instance.skill.snowManData;
        settings.SetData_Func(dmgPer, atkSpdUpValue);
        SetSummonAbnormal_Func(snowMan, spawnPos, settings);
        snowMan.ActivateFor(caller, durationTime);
    }

    public override void Init_Func()
    {
        base.Init_Func();
        viewClass.Init_Func(this);
        spawnClass.Init_Func(this);
        idleClass?.Init_Func(this);
    }

    public void SetData_Summon_Func(Vector2 spawnPos, SkillData_Abnormal_Summon_Type settings)
    {
        this.spawnPos = spawnPos;
        SetData_Summon_Func(settings);
        // Only what floats can do without ground under it.
        if (idleClass is null)
            this.spawnPos = FieldSystem_Manager.Instance.GetValidPos_Func(this.spawnPos);
    }

    public sealed override void Activate_Func(
        Character_Script targetCharClass, Abnormal_FinishCondition_Script? finishConditionClass, bool isActivateIcon = true,
        bool isActivateTxt = true, SkillData_Function_Abnormal? afterAbnormalClass = null)
    {
        base.Activate_Func(targetCharClass, finishConditionClass, isActivateIcon, isActivateTxt, afterAbnormalClass);
        if (!IsRunning)
            return;

        isAlive = true;
        viewClass.Spawn_Func();
        spawnClass.Spawn_Func(spawnPos.X, spawnPos.Y);
        if (isAlive)
            idleClass?.Spawn_Func();
    }

    /// <summary>The spawn clip has ended; the kinds start their work here.</summary>
    public virtual void SpawnDone_Func()
    {
        CombatCue.Play(spawnEffectClass, spawnSfxType, this);
        CombatCue.Shake(spawnDoneShakeType);
    }

    public sealed override void Deactivate_Func(
        bool isInit = false, bool isImmediately = false, bool isOverLap = false, bool isByDeath = false, bool isListOut = true)
    {
        if (!isInit && !isOverLap && !IsRunning)
        {
            if (isDying && isImmediately)
                DeactivateDone_Func(isListOut);
            return;
        }

        (isDying, isAlive) = (isAlive, false);
        base.Deactivate_Func(isInit, isImmediately, isOverLap, isByDeath, isListOut);
        if (isDying)
            Die(isImmediately, isListOut);
        else
            DeativateDone_Func(isInit, isListOut);
    }

    /// <summary>Takes the dying unit off the field.</summary>
    public void DeactivateDone_Func(bool isListOut)
    {
        isDying = false;
        Vanish();
        PlayEndCues();
        viewClass.DeactivateDone_Func();
        DeativateDone_Func(isInit: false, isListOut);
    }

    public sealed override bool IsAnotherCallDeactivateDone_Func() => true;

    public sealed override PoolingType GetPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(summonType);

    /// <summary>The summoner, until the unit has left the field.</summary>
    public Character_Script GetSubscribeChar_Func() => subscribedCharClass!;

    public CharacterType GetTargetCharType_Func(TargetAlly targetAlly) =>
        EnumChange.GetTargetAlly_Func(GetSubscribeChar_Func(), targetAlly);

    public void PlayAni_Func(AnimationType aniType, bool isLoop = false) => viewClass.ViewRendererClass.PlayAni_Func(aniType, isLoop);

    public AnimationType GetCurrentAniType_Func() => viewClass.ViewRendererClass.GetCurrentAniType_Func();

    public Skeleton? GetAnimationState_Func() => viewClass.GetAnimationState_Func();

    public void SetDirection_Func(Vector2 lookDir, bool isImmediateChange) => SetDirection_Func(lookDir.X < SummonPos.X, isImmediateChange);

    public void SetDirection_Func(bool isLeft, bool isImmediateChange) =>
        viewClass.ViewRendererClass.SetDirection_Func(isLeft, isImmediateChange);

    /// <summary>Copies the settings, which are of the unit's own kind.</summary>
    protected abstract void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings);

    /// <summary>The unit has begun to die. Its own routines have been stopped.</summary>
    protected virtual void StopWork() { }

    /// <summary>The unit's last act, as it leaves the field.</summary>
    protected virtual void Vanish() { }

    protected List<Character_Script> FindAround(float radius, CharacterType side) => FindAround(SummonPos, radius, side);

    protected static List<Character_Script> FindAround(Vector2 centre, float radius, CharacterType side)
    {
        SkillData_FocusTarget.TryGetEffectedTarget_Func(centre, radius, out var found, side);
        return found;
    }

    /// <summary>The visual stays at its bone's last place, as the unit is about to leave.</summary>
    private void PlayEndCues()
    {
        CombatCue.Play(endSfxType);
        if (endEffectClass == EffectType.None) return;
        var visual = Effect_Script.Activate_Func(endEffectClass, SummonPos, isActive: false);
        visual.Activate_Func(GetBonePos_Func(visual.GetSpawnBoneType));
    }

    private void Die(bool isImmediately, bool isListOut)
    {
        StopRoutines();
        StopWork();
        idleClass?.Death_Func();
        CombatCue.Shake(deactiveShakeType);
        if (isImmediately)
        {
            DeactivateDone_Func(isListOut);
            return;
        }

        // A dying summoner may be hidden before the death clip ends, which would freeze the clip for good.
        if (isSetParentTargetChar)
            Node.SetParent(null);
        PlayAni_Func(AnimationType.Death);
    }
}
