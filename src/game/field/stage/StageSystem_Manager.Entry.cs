/*
 * Entering a stage runs in two steps. EnterStage_Func collects the settings and rewards, resets
 * the state shared with the other stage code, starts the timer and lets EnterStage_Cor build the
 * first field, place the party and open the banner. Play is still held at that point;
 * StageEnterDone_Func opens the field, switches the router to playing and hands out the party
 * buff. The reward list filled here is kept until the victory screen takes it, and is emptied when
 * the stage is left.
 */
using BubbleType = Driftward.Game.UI_ItemElem_Bubble_Script.BubbleType;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

// Entering a stage: its settings and rewards, its first field, the party and the banner.
public sealed partial class StageSystem_Manager
{
    /// <summary>
    /// Filled while the entry settings are looked up and cleared in ExitStage_Cor, so a retry
    /// starts from an empty list and does not pay twice.
    /// </summary>
    private readonly List<RewardData> rewardDataList = [];
    /// <summary>
    /// The index is the party slot and the value the hero's key. It is kept through the stage
    /// because a retry enters again with the same party.
    /// </summary>
    private Party party;

    public void EnterStage_Func(string stageDataKey, Party deploiedHeroData, StageType stageType)
    {
        // Looking up the settings also adds the rewards, so this runs once per entry.
        var enterData = GetEnterStageData_Func(stageDataKey, stageType);
        (this.stageDataKey, this.stageType, party, monsterLv) = (stageDataKey, stageType, deploiedHeroData, enterData.monsterLv);
        (currentStageFieldClass, stageFieldIdOrder, isStageEnd) = (null, -1, false);
        // The timer can start this early because Timer_Cor takes off time only while the router is
        // playing, so loading and the banner cost the player nothing.
        timerCor = Coroutine_C.StartCoroutine_Func(Timer_Cor(enterData.stageTime));
        UserSystem_Manager.Instance.stage.SetDeployHero_Func(deploiedHeroData);
        StartRoutine(EnterStage_Cor(enterData));
    }

    /// <summary>Starts play when the chapter banner is through.</summary>
    public void StageEnterDone_Func()
    {
        // The stage can be left while the banner is still up; play must not start in it then.
        if (isStageEnd) return;
        Field.Activate_Func();
        Router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        Router.Notify_StageEvent_Func(FieldSystem_Manager.StageEvent.Enter);
        GivePartyBuff();
    }

    private IEnumerator EnterStage_Cor(EnterStageData enterData)
    {
        // The field has to exist first, because placing a hero asks it for the spawn point of the
        // slot.
        NextField_Func(0);
        UI_HeroSkillController_Manager.Instance.Activate_Func();
        // A slot without a positive key is empty and is skipped, but the others keep their own
        // number: with keys 0, 12, 15 the heroes stand on spawn points 1 and 2.
        for (int slot = 0; slot < party.Length; slot++)
            if (party[slot] > 0) PlacementUserHero_Func(party[slot], slot).SetOrder_OnEvent_Func();
        UI_Stage_Manager.Instance.Activate_Func(stageDataKey, stageType);
        CameraSystem_Manager.Instance.EnterStage_Func(stageType);
        yield return Coroutine_C.GetWaitForSeconds_Cor(.1f);

        Router.Activate_Func(this, Field.CenterPos.Y, isSetStrongerHero: true);
        SoundSystem_Manager.Instance.PlayBgm_Func(enterData.worldType, enterData.worldGrade);
        UI_Loading_Manager.Instance.OnLoadingClose_Func(null);
        UI_ChapterEnter_Manager.Instance.Activate_Func(stageDataKey, stageType);
    }

    /// <summary>
    /// Runs after the party is placed, since it goes through the heroes in the roster. Without a
    /// buff grade for this party nothing happens; otherwise one value raises both damage and
    /// maximum health.
    /// </summary>
    private void GivePartyBuff()
    {
        if (!UserSystem_Manager.Instance.battle.TryGetPartyBuff_Func(out int grade, party)) return;
        float value = DataBase_Manager.Instance.battle.GetPartyBuffValue_Func(grade);
        StatData[] stats = [new(CharStatType.Damage, value), new(CharStatType.HpMax, value)];
        foreach (var hero in GetHeroClassArr_Func())
        {
            var buff = Abnormal_Script.Take<Abnormal_Function_StatChanger_Script>(
                AbnormalType.Common_StatChanger, changer => changer.SetData_Func(stats));
            // The infinite finish condition keeps the buff from running out, and each hero takes a
            // condition of its own from the pool.
            var never = FieldPool.Take<Abnormal_FinishCondition_Script>(PoolingType.Abnormal_FinishCondition_Infinite);
            buff.Activate_Func(hero, never, isActivateIcon: false, isActivateTxt: true, null);
        }
    }

    /// <summary>Also fills the reward list.</summary>
    private EnterStageData GetEnterStageData_Func(string key, StageType type) => type switch
    {
        StageType.Normal => PrepareNormalStage(DataBase_Manager.Instance.stage.GetStageData_Func(key)),
        StageType.InfiniteTower => PrepareTowerFloor(DataBase_Manager.Instance.stage.GetTowerData_Func(key)),
        StageType.EquipDungeon => PrepareDungeonFloor(DataBase_Manager.Instance.stage.GetEquipDungeonData_Func(key)),
        _ => default,
    };

    private EnterStageData PrepareNormalStage(StageData stage)
    {
        // Gold and meat are the stage's rate per minute times a tuned number of minutes: 60
        // minutes at 5 gold each give 300.
        int minutes = Tuning.Count(GameDataKeys.Define_STAGECLEAR_REWARD_TIME);
        rewardDataList.Add(RewardData.Generate_Func(ItemType.Gold, minutes * stage.goldPerMin));
        rewardDataList.Add(RewardData.Generate_Func(ItemType.Meat, minutes * stage.meatPerMin));
        // A stage without gems gets no entry at all, rather than one with quantity 0.
        if (stage.gemReward > 0) rewardDataList.Add(RewardData.Generate_Func(ItemType.Diamond, stage.gemReward));
        return InCurrentWorld(stage.monsterLv, DataBase_Manager.Instance.battle.normalStageTime);
    }

    private EnterStageData PrepareTowerFloor(InfiniteTowerData floor)
    {
        rewardDataList.AddRange(floor.rewardDataArr.Select(item => RewardData.Generate_Func(item)));
        int reached = UserSystem_Manager.Instance.stage.GetCurrentDungeonFloor_Func(StageType.InfiniteTower, floor.GetElementalType_Func());
        // One-time rewards are added only from the floor reached onwards: with 7 reached, floor 7
        // offers them and floor 6 does not.
        if (floor.floorID >= reached)
            rewardDataList.AddRange(floor.rewardDataArr_Once.Select(item => RewardData.Generate_Func(item, BubbleType.Once)));
        return new EnterStageData(floor.monsterLv, DataBase_Manager.Instance.battle.infiniteTowerTime, floor.worldType, floor.worldGrade);
    }

    private EnterStageData PrepareDungeonFloor(EquipDungeonData floor)
    {
        // Rewards that yield no base item are left out of the list.
        foreach (var reward in floor.rewardDataTotalArr)
            if (reward.TryGetBaseItemData_Func(out var item)) rewardDataList.Add(RewardData.Generate_Func(item));
        return InCurrentWorld(floor.monsterLv, Tuning.Value(GameDataKeys.Define_DUNGEONEQUIP_BATTLETIME));
    }

    /// <summary>
    /// For stages whose look follows the player's current world; a tower floor brings its world
    /// type and grade in its own data.
    /// </summary>
    private static EnterStageData InCurrentWorld(int monsterLv, float stageTime)
    {
        var world = UserSystem_Manager.Instance.stage.GetCurrentWorldData_Func();
        return new EnterStageData(monsterLv, stageTime, world.worldType, world.worldGrade);
    }

    /// <summary>What a stage is played with. The time is in seconds.</summary>
    public readonly record struct EnterStageData(int monsterLv, float stageTime, WorldType worldType, int worldGrade);

    /// <summary>One reward of a victory. The bubble marks a first clear's or an advertisement's reward.</summary>
    public record struct RewardData(BubbleType bubbleType, ItemType itemType, int quantity)
    {
        public static RewardData Generate_Func(ItemType itemType, int quantity, BubbleType bubbleType = BubbleType.None) =>
            new(bubbleType, itemType, quantity);

        public static RewardData Generate_Func(DataBase_Manager.Item.BaseItemData item, BubbleType bubbleType = BubbleType.None) =>
            new(bubbleType, item.itemType, item.quantity);
    }
}
