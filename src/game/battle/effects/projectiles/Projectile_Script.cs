/*
 * Runs one pooled flight from launch to return. Activate_Func stores the launcher's data, readies
 * the parts, starts the movement and enters the projectile in the live list. Hits come in through
 * the TryOnDamage_Func overloads, where the target part chooses who is struck and OnDamage_Func
 * applies status effects, damage and push, records the result and calls the launcher back.
 * Deactivate_Func ends the flight, clears its data and gives everything borrowed back to the
 * pools. Status effects and a fire wall added with SetData_Func last for one flight.
 */
namespace Driftward.Game;

/// <summary>Carries one hit from a shooter to a target or a point. Its parts move it, find whom it hits and draw it.</summary>
public sealed partial class Projectile_Script : Component, IPooler, PluralHitData.IPluralHitData
{
    /// <summary>
    /// The flights now in the air. ActivateDone_Func enters them and Deactivate_Func takes them
    /// out.
    /// </summary>
    public static readonly List<Projectile_Script> ProjectileClassList = [];

    public required ProjectileType projectileType;
    public required Projectile_Movement_Script movementClass;
    public required Projectile_Target_Script targetClass;
    public Projectile_View_Script? viewClass;
    public Projectile_TriggerControl_Script? triggerClass;

    /// <summary>The attached effect follows the flight; the trigger effect plays where it hits or arrives.</summary>
    public EffectType baseAttachedEffectClass, baseTriggerEffectClass;

    public SoundDataTable.SfxType baseTriggerSfx;

    /// <summary>Splits the damage, for a kind that hits several times; 0 leaves it whole.</summary>
    public int dmgDivideCount;

    /// <summary>The on-hit status effects that every flight of this kind carries.</summary>
    public SkillData_FDW_Projectile_Abnormal[] abnormalSkillDataClassArr = [];

    public CameraSystem_Manager.ShakeType damageShakeType, arriveShakeType;

    private readonly List<Projectile_Abnormal_Script> projectileAbnormalClassList = [];
    /// <summary>
    /// Reset to default between flights, so the shooter is null then.
    /// </summary>
    private ActiveData flight;
    private int damage;
    private ElementalType shooterElemType;
    private Effect_WaitCall_Script? attachedEffectClass;
    private ExternalZoneData? zoneData;

    public interface IShooter
    {
        Vector2 GetFirePos_Func();
    }

    public static BoneType FireBone => BoneType.FirePos;

    public Projectile_View_Script? ViewClass => viewClass;

    /// <summary>Only during a flight.</summary>
    public Character_Script ShooterCharClass => flight.attackerCharClass;

    public Vector2 ShooterPos => ShooterCharClass.GetPos_Func();
    public float HitRange => targetClass.HitRange;

    public static Projectile_Script Activate_Func(ProjectileType projectileType, ActiveData data, IFieldSearchable iTarget)
    {
        var projectile = Take(projectileType);
        projectile.Activate_Func(data, iTarget);
        return projectile;
    }

    public static Projectile_Script Activate_Func(ProjectileType projectileType, ActiveData data, Vector2 targetPos)
    {
        var projectile = Take(projectileType);
        projectile.Activate_Func(data, targetPos);
        return projectile;
    }

    /// <summary>
    /// The list is handed to Drain, so isOutList is false and Deactivate_Func does not remove the
    /// projectile itself.
    /// </summary>
    public static void DeactivateAll_Func() => FieldPool.Drain(ProjectileClassList, static shot => shot.Deactivate_Func(isOutList: false));

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public PluralHitData.KeyType GetKeyType_Func() => PluralHitData.KeyType.Projectile;

    public void Init_Func()
    {
        // The parts get their link to this projectile before the first Deactivate_Func, which
        // already calls them.
        movementClass.Init_Func(this);
        viewClass?.Init_Func(this);
        triggerClass?.Init_Func(this);
        Deactivate_Func(isInit: true);
    }

    /// <summary>Adds an on-hit status effect to the coming flight.</summary>
    public void SetData_Func(SkillData_FDW_Projectile_Abnormal settings)
    {
        var child = FieldPool.Take<Projectile_Abnormal_Script>(
            PoolingSystem_Manager.GetPoolingType_ProjectileAbnormal_Func(settings.GetAbnormalType));
        child.Node.SetParent(Node);
        child.SetData_Func(this, settings);
        projectileAbnormalClassList.Add(child);
    }

    /// <summary>Makes the coming flight leave a fire wall where it ends.</summary>
    public void SetData_Func(ExternalZoneData zoneData)
    {
        // A pooled object is filled from the argument, so the one that is later activated and
        // returned to the pool is not the caller's.
        this.zoneData = FieldPool.Take<ExternalZoneData>(PoolingType.ZoneData_FireWall);
        this.zoneData.SetData_Func(zoneData);
    }

    public void Activate_Func(ActiveData data, IFieldSearchable iTarget)
    {
        // Launch goes first, so that damage, targets and status effects are ready when the
        // movement begins.
        Launch(data);
        movementClass.Activate_Func(data.firePos, iTarget);
        ActivateDone_Func();
    }

    public void Activate_Func(ActiveData data, Vector2 targetPos)
    {
        Launch(data);
        movementClass.Activate_Func(data.firePos, targetPos);
        ActivateDone_Func();
    }

    /// <summary>A hit on something that the trigger met.</summary>
    public bool TryOnDamage_Func(IFieldSearchable tryITarget, bool isFindNearTarget)
    {
        var isHit = targetClass.TryOnDamage_Func(tryITarget, out var targets, isFindNearTarget);
        if (isHit)
            OnDamage_Func(targets);
        return isHit;
    }

    /// <summary>A hit on what stands around the projectile.</summary>
    public bool TryOnDamage_Func()
    {
        var isHit = targetClass.TryOnDamage_Func(Node.Position, out var targets);
        if (isHit)
            OnDamage_Func(targets);
        return isHit;
    }

    public void ArrivedProjectile_Func()
    {
        // OnDamage_Func plays the trigger effect itself, so it is played here only when the
        // arrival hit nobody.
        if (!TryOnDamage_Func())
            PlayTriggerEffect();
        Deactivate_Func();
        CombatCue.Shake(arriveShakeType);
    }

    /// <summary>
    /// Ends the flight without a hit, a trigger effect or a shake, though a fire wall is still left
    /// behind.
    /// </summary>
    public void OnMoveStop_Func() => Deactivate_Func();

    /// <summary>Does nothing once the flight has ended.</summary>
    public void Deactivate_Func(bool isInit = false, bool isOutList = true)
    {
        // Node.Shown doubles as the mark of a running flight, so a second call cannot return the
        // projectile to its pool twice. Initialisation has to pass, since it sets the parts to
        // rest.
        if (!isInit && !Node.Shown)
            return;

        // Both are read out before the fields are reset, because the fire wall below still needs
        // its shooter.
        var (shooter, zone) = (ShooterCharClass, zoneData);
        (flight, zoneData) = (default, null);
        movementClass.Deactivate_Func();
        viewClass?.Deactivate_Func(isInit);
        triggerClass?.Deactivate_Func();
        attachedEffectClass?.Deactivate_Func();
        attachedEffectClass = null;
        ReturnStatusChildren();
        Node.Shown = false;
        if (isInit)
            return;

        // Placed before the return to the pool, while the node still stands where the flight
        // ended.
        zone?.Activate_Func(shooter, Node.Position, isReturnPool: true);
        PoolingSystem_Manager.Instance.Despawn_Func(projectileType, this);
        if (isOutList)
            ProjectileClassList.Remove(this);
    }

    /// <summary>The template's first on-hit settings of a type, if they are a <typeparamref name="T"/>.</summary>
    public T? GetProjectileAbnormalClass_Func<T>(AbnormalType type) where T : SkillData_FDW_Projectile_Abnormal =>
        Array.Find(abnormalSkillDataClassArr, settings => settings.GetAbnormalType == type) as T;

    private static Projectile_Script Take(ProjectileType type) =>
        FieldPool.Take<Projectile_Script>(PoolingSystem_Manager.GetPoolingType_Func(type));

    private void Launch(ActiveData data)
    {
        // A launcher without a callback never reads its records, and they are not the next shooter's.
        PluralHitData.TryClearList_Func(this);
        // Deactivate_Func ignores a hidden projectile, so the node is shown before any part
        // starts.
        Node.Shown = true;
        flight = data;
        // Each hit gets the rounded share: 100 split by 3 is 33 a hit. Exact halves go to the even
        // number, so 50 split by 4 is 12 and not 13.
        damage = dmgDivideCount == 0 ? data.damageValue : (int)MathF.Round((float)data.damageValue / dmgDivideCount);
        // Read once at launch, so a hit uses the element that the shooter had when it fired.
        shooterElemType = data.attackerCharClass.GetElementalType_Func();
        viewClass?.Activate_Func();
        triggerClass?.Activate_Func(data.penetrationNum);
        targetClass.Activate_Func(data.targetType);
        // These join any status effects that the launcher has already added for this flight.
        foreach (var settings in abnormalSkillDataClassArr)
            SetData_Func(settings);
    }

    private void ActivateDone_Func()
    {
        // Only an Effect_WaitCall_Script is remembered and ended with the flight. An effect of
        // another kind is started but not tracked.
        if (baseAttachedEffectClass != EffectType.None)
            attachedEffectClass = Effect_Script.Activate_Func(baseAttachedEffectClass, Node) as Effect_WaitCall_Script;
        ProjectileClassList.AddNewItem_Func(this);
    }

    private void OnDamage_Func(List<IFieldSearchable> targets)
    {
        // A copy of the struct, so that attacker, push and callback survive if a hit ends this
        // flight and resets the field.
        var data = flight;
        foreach (var target in targets)
        {
            // Counted by index, because a list that is cleared during the loop would make a
            // foreach throw.
            for (var i = 0; i < projectileAbnormalClassList.Count; i++)
                projectileAbnormalClassList[i].Activate_Func(target);
            target.OnDamaged_Func(damage, data.attackerCharClass, shooterElemType, out var realDmg, data.damagePrintType, 0);
            if (data.pushValue != 0)
                target.TryPush_Func(Node.Position, data.pushValue);
            // Records the damage that the target reports back, which may differ from what was
            // sent.
            PluralHitData.AddHitData_Func(this, target, realDmg);
        }

        // Called once per hit and not once per target, after the loop, so the records of all the
        // targets are there to read.
        data.onTriggerDel?.Invoke(this);
        PlayTriggerEffect();
        CombatCue.Shake(damageShakeType);
    }

    private void PlayTriggerEffect() => CombatCue.Play(baseTriggerEffectClass, baseTriggerSfx, Node.Position);

    private void ReturnStatusChildren()
    {
        foreach (var child in projectileAbnormalClassList)
        {
            // The link to this projectile is cut before the effect goes back under its own type,
            // so a pooled one holds no old flight.
            child.Deactive_Func();
            FieldPool.Return(PoolingSystem_Manager.GetPoolingType_ProjectileAbnormal_Func(child.GetAbnormalType), child);
        }

        projectileAbnormalClassList.Clear();
    }
}
