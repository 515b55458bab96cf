/*
 * Leads a character through its life, from the pool to the field and back. Init_Func joins the
 * components to their owner, a subclass calls Spawn_Func with a view, and SpawnDone_Func switches
 * on the body, colliders and behaviour tree. OnDeath_Func switches them off and hands over to
 * deathClass, and DeathDone_Func clears the components and gives the view back. IsAlive and
 * isOnField mark the stage: both are true in life, only isOnField while dying, and neither in the
 * pool.
 */
namespace Driftward.Game;

/// <summary>A pooled hero or monster: one component for each concern, and a view that it borrows for one life.</summary>
public abstract partial class Character_Script : Component, IPooler, IFieldSearchable, Projectile_Script.IShooter
{
    /// <summary>Everybody on the field, the dying included.</summary>
    public static readonly List<Character_Script> CharClassList = [];

    /// <summary>
    /// Whoever creates the character must fill in these required fields. A new CharacterComponent
    /// also has to go into the array in Init_Func, or it never learns its owner there.
    /// </summary>
    public required BehaviourTree behaviorTree;
    public required NavAgent_Script navAgent;
    public required CircleCollider thisCol, feetCol;
    public required Character_Spawn spawnClass;
    public required Character_Search searchClass;
    public required Character_Move moveClass;
    public required Character_Target targetClass;
    public required Character_Attack attackClass;
    public required Character_Damaged damagedClass;
    public required Character_Mana manaClass;
    public required Character_AbnormalCondition abnormalConditionClass;
    public required Character_Death deathClass;

    protected ElementalType elementalType;

    private Character_Idle idleClass = null!;
    /// <summary>
    /// Stays true through the death clip, which is why PlayAni_Func and GetBonePos_Func go by this
    /// rather than by IsAlive.
    /// </summary>
    private bool isOnField;

    public abstract string CharName { get; }

    public abstract CharacterType CharType { get; }

    public bool IsAlive { get; private set; }

    public int CharLv { get; protected set; }

    public float AttackRange { get; protected set; }

    public Character_Footwork FootworkClass { get; private set; } = null!;

    public static void DeactivateAll_Func()
    {
        // Walks a copy, since a foreach over the list itself would throw if a death led to someone
        // being added or removed. The characters stay listed until the Clear below takes them all
        // out at once.
        foreach (var character in CharClassList.ToArray())
            character.OnDeath_Func(null, isImmediately: true, isListOut: false);
        CharClassList.Clear();
    }

    /// <summary>
    /// Take the group after Spawn_Func: before the first spawn ViewClass is null, and another life
    /// may bring another view.
    /// </summary>
    public static CharBehaviorGroup GetCharBehaviorGroup_Func(Character_Script owner) => new(
        owner, owner.ViewClass, owner.idleClass, owner.spawnClass, owner.searchClass, owner.moveClass, owner.targetClass,
        owner.attackClass, owner.damagedClass, owner.deathClass);

    public void InitializedByPoolingSystem() => Init_Func(0);

    public virtual void Init_Func(int layer)
    {
        navAgent.Init_Func();
        // The agent and FootworkClass share this one object, so replace both together.
        navAgent.footwork = FootworkClass = new(this);
        // Works before there is a view, because only switching on places the collider by the
        // view's bones.
        SetCollderEnable_Func(false);
        idleClass = Init_Idle_Func();
        CharacterComponent[] components =
            [spawnClass, searchClass, moveClass, targetClass, attackClass, damagedClass, manaClass, deathClass];
        foreach (var component in components)
            component.Init_Func(this);
        abnormalConditionClass.Init_Func(this);
        Node.Shown = false;
    }

    public virtual void SpawnDone_Func()
    {
        ViewClass.Activate_Func(isControlledSortingOrder: true);
        attackClass.Activate_Func();
        navAgent.Activate_Func();
        // Needs the view of this life, since the collider is placed by its Hitted bone.
        SetCollderEnable_Func(true);
        OnShadowResize_Func(false);
        NotifyHpChanged();
        // Comes last, so that the tree finds the view, attack and agent already activated.
        behaviorTree.Enabled = true;
    }

    public void OnDeath_Func(IFieldSearchable? killer) => OnDeath_Func(killer, isImmediately: false, isListOut: true);

    public void OnDeath_Immediately_Func() => OnDeath_Func(null, isImmediately: true, isListOut: true);

    /// <summary>A character that is dying already can only be hurried, and one that is back in its pool is left there.</summary>
    /// <param name="isImmediately">Skips the death clip.</param>
    /// <param name="isListOut">False leaves an immediate death in <see cref="CharClassList"/>.</param>
    public virtual void OnDeath_Func(IFieldSearchable? killer, bool isImmediately, bool isListOut)
    {
        if (!isOnField || !(IsAlive || isImmediately))
            return;

        // Cleared before the rest, so that whatever runs below already finds the character dead:
        // OnHeal_Func returns, and PlayAni_Func lets nothing but a death clip through.
        IsAlive = false;
        SetCollderEnable_Func(false);
        navAgent.Deactivate_Func();
        behaviorTree.Enabled = false;
        searchClass.SetSearchableState_Func(false);
        abnormalConditionClass.OnDeath_Func(isImmediately);
        deathClass.OnDeath_Func(isImmediately, killer, isListOut);
    }

    public virtual void DeathDone_Func(bool isImmediately, bool isListOut)
    {
        // Cleared first, so that an OnDeath_Func called during the cleaning up returns at its
        // first check and doesn't start a second death.
        isOnField = false;
        StopRoutines();
        moveClass.Reset_Func();
        targetClass.ClearTarget_Func();
        attackClass.DeathDone_Func();
        damagedClass.DeathDone_Func();
        manaClass.DeathDone_Func();
        deathClass.DeathDone_Func(isImmediately);
        // Follows the components, which may still need the view while they clean up. ViewClass
        // goes on pointing to the returned view, so check that the character is on the field
        // before relying on it.
        ViewClass.Deactivate_Func(isInit: false, GetViewPoolingType_Func(), isControlledSortingOrder: true);
        if (isListOut)
            CharClassList.Remove_Func(this);
    }

    public abstract FieldSearchableType GetType_Func();

    public abstract Character_View_Script.PhysiqueGrade GetPhysiqueGrade_Func();

    public abstract PoolingType GetViewPoolingType_Func();

    public bool IsAlive_Func() => IsAlive;

    public Vector2 GetPos_Func() => Node.Position;

    public Node GetTrf_Func() => Node;

    public ElementalType GetElementalType_Func() => elementalType;

    public void Subscribe_Death_Func(Action<IFieldSearchable> callback) => deathClass.Subscribe_Func(callback);

    public void Unsubscribe_Death_Func(Action<IFieldSearchable> callback) => deathClass.RemoveSubscribe_Func(callback);

    public override string ToString() => CharName;

    /// <summary>
    /// Runs within Init_Func, before the other components have their owner and before any view is
    /// borrowed, so an override can't use either yet.
    /// </summary>
    protected virtual Character_Idle Init_Idle_Func() => new(this);

    /// <summary>Puts the character on the field. The subclass has set its stats, element and normal attack by now.</summary>
    protected void Spawn_Func(Character_View_Script view, Vector2 spawnPos, float height)
    {
        (IsAlive, isOnField, ViewClass) = (true, true, view);
        // ViewClass is set by now, which SetBodyHeight_Func below depends on.
        view.Spawn_Func(Node);
        spawnClass.Spawn_Func();
        searchClass.SetSearchableState_Func(true);
        attackClass.Spawn_Func();
        manaClass.Spawn_Func();
        deathClass.Spawn_Func();
        // An origin of 1 makes these three plain multipliers: without changers they read 1, and a
        // changer of .25 makes 1.25.
        manaBonusClass.SetOriginValue_Func(1);
        healPowerClass.SetOriginValue_Func(1);
        healBonusClass.SetOriginValue_Func(1);
        spawnClass.OnSpawn_Func(spawnPos);
        SetBodyHeight_Func(height);
        // Joins the list last, so that a walk over it meets the character with its view, stats and
        // place already set.
        CharClassList.AddNewItem_Func(this);
    }

    /// <summary>What a behaviour tree works with, as it stood when the group was taken.</summary>
    public readonly record struct CharBehaviorGroup(
        Character_Script charClass, Character_View_Script viewClass, Character_Idle idleClass, Character_Spawn spawnClass,
        Character_Search searchClass, Character_Move moveClass, Character_Target targetClass, Character_Attack attackClass,
        Character_Damaged damagedClass, Character_Death deathClass);
}
