/*
 * Fills a new Record from a preset in five steps, which Init_Func runs one after the other: plain
 * state, items and equipment, heroes, stage and tower progress, and timed packages. The steps
 * write to Record directly or go through the managers on Instance, so both must exist before the
 * call. The item and equipment calls pass isSave: false.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>Applies a preset to a new record, before the other managers index it.</summary>
    public sealed class SetUserData
    {
        public void Init_Func(TestUserData testUserData)
        {
            ApplyState(testUserData);
            ApplyBelongings(testUserData);
            ApplyHeroes(testUserData);
            ApplyAdventure(testUserData);
            ApplyOffers(testUserData);
        }

        private static void ApplyState(TestUserData preset)
        {
            var now = TimeSystem_Manager.Now;
            Record.version = preset.version;
            Record.isPrologueDone = preset.isPrologueClear;
            Record.isPrivacyPolicy = preset.isPrivacyPolicy;
            // Puts the time back by the preset's idle time: with 2 hours and 30 minutes at noon,
            // idleRewardTime becomes 9:30.
            Record.userIdleData.idleRewardTime = now - preset.GetIdleTime_Func();
            Record.TimeWarpUsedTime = now;
            Record.gachaCount = preset.gachaCount;
            Record.noEpicCnt = preset.noEpicGachaCount;
            Record.userTutorialData.clearTutoGroupIdList.AddRange(preset.clearTutoGroupArr);
            Record.languageID = preset.languageType == LanguageType.None
                ? UserData.DeviceLanguageID
                : EnumChange.GetEnumID_Func(preset.languageType);
        }

        private static void ApplyBelongings(TestUserData preset)
        {
            // The list is emptied before Init_Func runs and the quantities are set after it, so
            // earlier entries do not carry over.
            Record.itemDataList.Clear();
            Instance.item.Init_Func();
            foreach (var (itemType, quantity) in preset.testItemDataArr) Instance.item.SetItem_Func(itemType, quantity, isSave: false);

            foreach (var (equipType, level, given) in preset.testEquipDataArr)
            {
                // Null and an empty array both fail the pattern and lead to generated options.
                var options = given is { Length: > 0 } ? given : UserData_Equipment.GenerateOptionDataArr_Func(equipType);
                Record.equipmentData.AddEquip_Func(equipType, isSave: false, options, level);
            }
        }

        private static void ApplyHeroes(TestUserData preset)
        {
            foreach (var (heroType, heroGrade, level) in preset.testClassArr)
            {
                // The first incomplete row ends the list instead of being skipped: levels 10, 0
                // and 5 give one hero, and the third row is not read.
                if (heroType == HeroType.None || heroGrade == HeroGrade.None || level <= 0) break;
                Hero.GenerateUserHeroData_Func(new(heroType, heroGrade), level);
            }

            Instance.hero.Sort_Func();
        }

        private static void ApplyAdventure(TestUserData preset)
        {
            var adventure = Record.userAdventureData;
            adventure.currentWorldID = preset.currentWorldOrder;
            adventure.currentStageID = preset.currentStageOrder;
            // The position in the preset is the slot; slots past its end keep what the record
            // holds.
            foreach (var (slot, key) in preset.deployHeroDataArr.Index()) adventure.deploiedHeroData_normalStage[slot] = key;

            CopyTower(preset.fireTowerData, adventure.fireTowerData);
            CopyTower(preset.iceTowerData, adventure.iceTowerData);
            CopyTower(preset.grassTowerData, adventure.grassTowerData);
        }

        private static void CopyTower(UserData.InfiniteTowerData from, UserData.InfiniteTowerData to)
        {
            to.currentFloorID = from.currentFloorID;
            to.deploiedHeroData = from.deploiedHeroData;
        }

        private static void ApplyOffers(TestUserData preset)
        {
            // The remaining time counts from now: 3600 seconds end one hour after this call.
            foreach (var (packageKey, seconds) in preset.testPackageDataAr)
                Record.frontPackageData.Generate_Func(packageKey, TimeSystem_Manager.Now.AddSeconds(seconds), out _);

            Instance.monetization.SetPackageSort_Func();
        }
    }
}
