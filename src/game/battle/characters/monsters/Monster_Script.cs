/*
 * Ties a monster's components together and leads it through each pooled life. Init_Func links the
 * order component and builds the support one. Spawn_Func then sets level, kind, grade and stats,
 * fetches a view and hands over to the base spawn, and SpawnDone_Func drops any order left from
 * before. A hit leads through BeforeDamaged_Func to the call for help, and OnDeath_Monster_Func
 * ends the life and can pay the reward.
 */
namespace Driftward.Game;

/// <summary>A monster of a wave, a boarder of the ship, a summoned one or the chapter boss.</summary>
public class Monster_Script : Character_Script
{
    public required Monster_Order orderClass;

    public override string CharName => MonsterType.ToString();

    public override CharacterType CharType => CharacterType.Monster;

    public MonsterType MonsterType { get; private set; }

    public MonsterGrade MonsterGrade { get; private set; }

    /// <summary>What its drops are worth together.</summary>
    public int RewardGold { get; internal set; }

    /// <summary>How far its call for help carries.</summary>
    public float BattleSupportRange { get; private set; }

    /// <summary>
    /// Null until Init_Func has run, so that must come before any hit and before the tree's SetUp,
    /// which copies this reference.
    /// </summary>
    public Monster_BattleSupport BattleSupportClass { get; private set; } = null!;

    public Monster_Order OrderClass => orderClass;

    public override void Init_Func(int layer)
    {
        base.Init_Func(layer);
        BattleSupportClass = new(this);
        orderClass.Init_Func(this);
    }

    public virtual void Spawn_Func(MonsterType monsterType, int lv, Vector2 spawnPos, MonsterGrade monsterGrade, float height = 0)
    {
        // RewardGold goes back to 0 here, so a caller that wants drops of some worth must set it
        // after this call.
        var table = DataBase_Manager.Instance.monster;
        (CharLv, MonsterType, MonsterGrade, RewardGold) = (lv, monsterType, monsterGrade, 0);
        SetBaseStats_Func(
            table.GetHp_Func(lv, monsterType, monsterGrade),
            table.GetDef_Func(lv, monsterType, monsterGrade),
            table.GetDmg_Func(lv, monsterType, monsterGrade));
        critPerClass.SetOriginValue_Func(0);

        // A chapter boss fights by its patterns, and takes only its element from its kind.
        var isChapBoss = monsterGrade == MonsterGrade.ChapBoss;
        // A chapter boss reads the Normal row of its type, while its health, defence and damage
        // above were looked up under the ChapBoss grade.
        var row = table.GetMonsterData_Func(monsterType, isChapBoss ? MonsterGrade.Normal : monsterGrade);
        elementalType = row.elementalType;
        if (!isChapBoss)
            SetFightingStyle(row);

        // A pooled view may still carry a tint, so its colour is reset before the base spawn takes
        // it over.
        var view = PoolingSystem_Manager.Instance.Spawn_Func(monsterType, monsterGrade)!;
        view.SetColorAndRestore_Func(Color.White, DataBase_Manager.Instance.battle.whiteTime, 1);
        Spawn_Func(view, spawnPos, height);
    }

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        orderClass.CancelOrder_Func();
    }

    public void OnDeath_Monster_Func(bool isReward, IFieldSearchable? attacker = null, bool isImmediately = false)
    {
        OnDeath_Func(attacker, isImmediately, isListOut: true);
        // The cast needs deathClass to be a Monster_Death. A ChapBoss_Death answers the same call
        // by paying the whole sum at once, where the base version divides it among the coins.
        if (isReward)
            ((Monster_Death)deathClass).OnReward_Func(attacker);
    }

    public void SetOrder_OnEvent_Func(bool isClearTarget = true) => orderClass.SetOrder_EventState_Func(isClearTarget);

    public void SetOrder_OrderCancel_Func() => orderClass.CancelOrder_Func();

    /// <summary>Makes this monster answer a call for help.</summary>
    public void CallBattleSupport_Func(IFieldSearchable attacker) => BattleSupportClass.CalledBattleSupport_Func(attacker);

    public override FieldSearchableType GetType_Func() => FieldSearchableType.Monster;

    public override Character_View_Script.PhysiqueGrade GetPhysiqueGrade_Func() => EnumChange.GetPhysiqueGrade_Func(MonsterGrade);

    public override PoolingType GetViewPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(MonsterType, MonsterGrade);

    protected internal override void BeforeDamaged_Func(IFieldSearchable? attacker) => BattleSupportClass.CallNearMonster_Func(attacker);

    /// <summary>
    /// Skipped for a chapter boss. BattleSupportRange is set nowhere else, so it stays 0 on a body
    /// that has only ever been a chapter boss.
    /// </summary>
    private void SetFightingStyle(MonsterData row)
    {
        (AttackRange, BattleSupportRange) = (row.attackRange, row.supportBattleRange);
        moveClass.SetData_Func(row.isFallBackAttackRange, row.isStandingToNextSide);
        moveSpeedClass.SetOriginValue_Func(row.moveSpeed);
        attackIntervalClass.SetOriginValue_Func(row.attackInterval);
        // Each listed skill type gets its own subscription, and an empty array adds none.
        foreach (var skillType in row.skillTypeArr)
            SubscribeSkill_NormalAttack_Func(skillType, atkCnt: 1, row.projectileType);
    }
}
