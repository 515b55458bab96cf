/*
 * Joins the common character with what only heroes have, over lives that reuse the same object.
 * Init_Func wires the helpers, then each life runs from Spawn_Func, which loads the player's
 * record and the hero's data row, through SpawnDone_Func, which starts orders, skills and
 * equipment, to OnDeath_Func, which stops what must not outlast it. DeathDone_Func finally clears
 * the identity. Bag, item pickup and submission are reached through short forwarding methods.
 */
namespace Driftward.Game;

/// <summary>One of the player's heroes on a field, with its skills, equipment, orders and bag.</summary>
public sealed partial class Hero_Script : Character_Script
{
    /// <summary>
    /// Set anew at each spawn, so a value given through SetSubmitValue_Func lasts for one life at
    /// most.
    /// </summary>
    private const int SubmitValuePerStep = 10;
    private const float BeginnerBonusSeconds = 999;

    public required Hero_Skill skillClass;
    public required Hero_Order orderClass;
    public required Hero_Trigger triggerClass;
    public required Hero_Equipment equipmentClass;

    private readonly Hero_Bag bagClass = new();
    /// <summary>
    /// Shares the hero's bag object, so both see the same contents at any time.
    /// </summary>
    private Hero_Submit submitClass = null!;
    private Hero_PickUp pickUpClass = null!;

    public override string CharName => HeroType.ToString();

    public override CharacterType CharType => CharacterType.Hero;

    public HeroType HeroType { get; private set; }

    public HeroGrade HeroGrade { get; private set; }

    public int GetHeroPower { get; private set; }

    /// <summary>The hero's key in the player's record; -1 between lives.</summary>
    public int UserHeroKey { get; private set; } = -1;

    /// <summary>No walk or attack replaces a skill's clip, as the skill waits for its events.</summary>
    public bool IsPlayingSkill => GetCurrentAniState_Func() >= AnimationType.Hero_ActiveSkill_1;

    /// <summary>
    /// Has to run before the first spawn, which already uses submitClass. The hero components
    /// receive the hero here, typed as Hero_Script.
    /// </summary>
    public override void Init_Func(int layer)
    {
        base.Init_Func(layer);
        submitClass = new(this, bagClass);
        pickUpClass = new(this);
        foreach (var component in (HeroComponent[])[skillClass, orderClass, triggerClass, equipmentClass])
            component.Init_Func(this);
    }

    /// <summary>
    /// The key must belong to a hero in the player's record, as the lookup is taken to succeed. The
    /// steps build on one another, and the common spawn comes last so that it finds a complete
    /// hero.
    /// </summary>
    public void Spawn_Func(Vector2 spawnPos, int userHeroKey)
    {
        var record = UserSystem_Manager.Instance.hero.GetUserHeroData_Func(userHeroKey)!;
        var row = DataBase_Manager.Instance.hero.GetHeroData_Func(record.heroType);
        (UserHeroKey, HeroType, HeroGrade, CharLv) = (userHeroKey, record.heroType, record.heroGrade, record.level);
        (AttackRange, elementalType) = (row.attackRange, row.elementalType);
        // Follows the assignment of type, grade and level, because the hero's power is worked out
        // from them.
        SetStats(record);
        moveClass.SetData_Func(row.isFallBackAttackRange, row.isStandingToNextSide);
        SetSubmitValue_Func(SubmitValuePerStep);
        SubscribeSkill_NormalAttack_Func(row.normalAtkType, row.normalAttackCount, row.projectileType);
        // The view is chosen by type and grade, so it too can be taken only once these are set.
        Spawn_Func(FieldPool.Take<Character_View_Script>(GetViewPoolingType_Func()), spawnPos, height: 0);
    }

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        // Puts the order back to waiting, so that the new life does not start under an order state
        // from the last one.
        orderClass.Activate_Func();
        skillClass.SpawnDone_Func();
        equipmentClass.SpawnDone_Func(UserHeroKey);
        // Only in the world with ID 0 does a hero get the energy bonus. It is a timed stat change
        // of 999 seconds, a little over 16 minutes, given anew at each spawn.
        if (UserSystem_Manager.Instance.stage.GetCurrentWorldID_Func() == 0)
        {
            var bonus = Tuning.Value(GameDataKeys.Define_BEGINNER_ENERGY_BONUS);
            Abnormal_Script.Activate_StatChange_Func(this, BeginnerBonusSeconds, false, false, [new(CharStatType.EnergyBonus, bonus)]);
        }
    }

    /// <summary>
    /// Skills, equipment and submission end before the common death runs, while the hero still has
    /// its key and type.
    /// </summary>
    public override void OnDeath_Func(IFieldSearchable? killer, bool isImmediately, bool isListOut)
    {
        skillClass.OnDeath_Func();
        equipmentClass.OnDeath_Func();
        submitClass.Reset_Func();
        base.OnDeath_Func(killer, isImmediately, isListOut);
    }

    public override void DeathDone_Func(bool isImmediately, bool isListOut)
    {
        // The identity is cleared only after the base call, since steps of the death still need
        // it: the tombstone takes the key, and the view's pooling type comes from type and grade.
        base.DeathDone_Func(isImmediately, isListOut);
        (HeroType, HeroGrade, UserHeroKey) = (HeroType.None, HeroGrade.None, -1);
    }

    public override void PlayAni_Move_Func()
    {
        // Character_Move asks for the walking clip at every step, so without this check a moving
        // hero would cut its skill short.
        if (!IsPlayingSkill)
            base.PlayAni_Move_Func();
    }

    public override FieldSearchableType GetType_Func() => FieldSearchableType.Hero;

    public override Character_View_Script.PhysiqueGrade GetPhysiqueGrade_Func() => Character_View_Script.PhysiqueGrade.Medium;

    public override PoolingType GetViewPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(HeroType, HeroGrade);

    /// <summary>
    /// Hands out the hero's own objects, not copies, so what a behaviour tree does to the bag or
    /// the orders takes effect on the hero.
    /// </summary>
    public HeroBehaviorGroup GetHeroBehaviorGroup_Func() => new(bagClass, submitClass, orderClass);

    public Skill_Hero_Active_Script? GetHeroActiveSkill_Func() => skillClass.ActiveSkillClass;

    /// <summary>
    /// The observer belongs to skillClass, not to a single life, and nothing in this class drops a
    /// callback at death; whoever subscribes also has to unsubscribe.
    /// </summary>
    public void Subscribe_KillBySkill_Func(Action callback) => skillClass.killBySkillObsClass.Subscribe_Func(callback);

    public void Unsubscribe_KillBySkill_Func(Action callback) => skillClass.killBySkillObsClass.Unsubscribe_Func(callback);

    public void Notify_KillBySkill_Func() => skillClass.killBySkillObsClass.Notify_Func();

    public bool BagEmpty_Func(bool isGold) => bagClass.IsEmpty_Func(isGold);

    public void CollectFieldItem_Func(bool isGold, int value) => bagClass.CollectItem_Func(isGold, value);

    /// <summary>
    /// Despite the name it sets gold or wood, as the flag says, and replaces the amount where
    /// CollectFieldItem_Func adds to it.
    /// </summary>
    public void SetBagGold_Func(bool isGold, int value) => bagClass.SetValue_Func(isGold, value);

    public int GetBagGold_Func(bool isGold) => bagClass.GetHaveValue_Func(isGold);

    /// <summary>
    /// With 25 in the bag and steps of 10, successive calls take 10, 10 and 5; the next one returns
    /// false with 0 taken.
    /// </summary>
    public bool TryTakeGoldInBag_Func(bool isGold, int submitValue, out int takeValue) =>
        bagClass.TryTakeContentsInBag_Func(isGold, submitValue, out takeValue);

    public void SetSubmitValue_Func(int bagGoldMax) => submitClass.SetSubmitValue_Func(bagGoldMax);

    public void CallTrigger_Func(Collider collider) => pickUpClass.OnTrigger_Func(collider);

    /// <summary>A developer's hook: a plain hit of the given size from nobody.</summary>
    public void Test_Damage_Func(string text) => OnDamaged_Func(text.ToInt(), null, DamagePrintType.NormalHit);

    /// <summary>
    /// A hit breaks off a submission under way, whoever the attacker is and before the damage is
    /// dealt.
    /// </summary>
    protected internal override void BeforeDamaged_Func(IFieldSearchable? attacker) => submitClass.Reset_Func();

    private void SetStats(UserData_Hero record)
    {
        const UserData_Hero.StatType total = UserData_Hero.StatType.Total;
        // The three totals are read once because they are used twice, for the base stats and for
        // the power.
        var (healthPoint, defence, damage) = (record.GetHp_Func(total), record.GetDef_Func(total), record.GetDmg_Func(total));
        SetBaseStats_Func(healthPoint, defence, damage);
        moveSpeedClass.SetOriginValue_Func(record.GetMoveSpeed_Func(total));
        attackIntervalClass.SetOriginValue_Func(record.GetAtkInterval_Func(total));
        critPerClass.SetOriginValue_Func(record.GetCritPer_Func(total));
        critDmgClass.SetOriginValue_Func(record.GetCritDmg_Func(total));
        // Defence comes before health here, the reverse of SetBaseStats_Func, so mind the order
        // when changing either call.
        GetHeroPower = DataBase_Manager.Instance.hero.GetPower_Func(HeroType, CharLv, HeroGrade, defence, healthPoint, damage);
    }

    /// <summary>What a hero's behaviour tree works with besides the common components.</summary>
    public readonly record struct HeroBehaviorGroup(Hero_Bag bagClass, Hero_Submit submitClass, Hero_Order orderClass);
}
