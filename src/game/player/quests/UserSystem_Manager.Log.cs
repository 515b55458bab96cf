/*
 * Takes in the player's actions as they happen: a Set method typically raises its count in
 * Record.userLogData, passes the action to Quest and asks Saving for a save. Report and Count
 * bundle the last steps for plain and per-element actions, while grades and jobs are handled in
 * their own methods. The arrays are indexed by the ID that EnumChange gives for the enum value.
 * The Get methods read the same counts back and change nothing.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>Keeps the lifetime counts of the player's actions, and reports each action to the quests.</summary>
    public sealed class Log
    {
        /// <summary>
        /// Looked up in Record at each use, so no reference to an earlier record's counts is kept
        /// here.
        /// </summary>
        private static UserData_Log Counts => Record.userLogData;

        private static Quest Quests => Instance.quest;

        public void SetTakeIdleReward_Func()
        {
            Counts.takeIdleReward++;
            Report(LogType.TakeIdleReward, 1);
        }

        public void SetTimeWarp_Func()
        {
            Counts.timeWarp++;
            Report(LogType.TimeWarp, 1);
        }

        public void SetKillMonster_Func(MonsterGrade monsterGrade)
        {
            Counts.killMonsterArr[EnumChange.GetEnumID_Func(monsterGrade)]++;
            // This overload filters by grade and reaches quests only; achievements get nothing
            // from it.
            Quests.OnProgressQuestSlot_Func(LogType.KillMonster, monsterGrade, 1);
            Saving.Soon();
        }

        /// <summary>The record counts draws; the quests count heroes.</summary>
        public void SetHireHero_Func(int hireNum)
        {
            // A draw of ten heroes adds 1 here and reports 10.
            Counts.hireHero++;
            Report(LogType.HireHero, hireNum);
        }

        /// <summary>
        /// With isSave false the count and the report still happen; only the request for a save is
        /// affected.
        /// </summary>
        public void SetGetHero_Func(bool isSave = true)
        {
            Counts.getHero++;
            Report(LogType.GetHero, 1, isSave);
        }

        public void SetGetHeroGrade_Func(HeroGrade heroGrade, bool isSave = true)
        {
            Counts.getHeroGradeArr[EnumChange.GetEnumID_Func(heroGrade)]++;
            Quests.OnProgressQuestSlot_Func(LogType.GetHero_Grade, heroGrade, 1);
            Saving.Soon(isSave);
        }

        public void SetGetHeroElem_Func(ElementalType elemType, bool isSave = true) =>
            Count(Counts.getHeroElemArr, LogType.GetHero_Elem, elemType, 1, isSave);

        public void SetLvUpHero_Func()
        {
            // Read from the hero data as it stands, so a new level must be stored there before
            // this call to be seen.
            int highest = Instance.hero.GetHighestUserHeroLv_Func();
            Counts.lvUpHero++;
            Counts.highestHeroLv = Math.Max(Counts.highestHeroLv, highest);
            Report(LogType.LvUpHero, 1);
            // Hands over the level itself, not an increase, unlike the 1 reported for LvUpHero.
            Report(LogType.ReachedHeroLv, highest);
        }

        /// <summary>The record counts battles with exactly so many heroes of an element; the quests count "at least".</summary>
        public void SetBattleWithHero_Func(ElementalType elementalType, int heroNum)
        {
            // Adds up heroes, not battles: three heroes of the element add 3 to the count and
            // report 3.
            Count(Counts.battleWithHeroArr_Elemental, LogType.BattleWithHero_Elem, elementalType, heroNum);

            int id = EnumChange.GetEnumID_Func(elementalType);
            if (heroNum == 2) Counts.battleWithHero2Arr_Elemental[id]++;
            if (heroNum == 3) Counts.battleWithHero3Arr_Elemental[id]++;
            if (heroNum == 4) Counts.battleWithHero4Arr_Elemental[id]++;

            // These conditions overlap: three heroes report 1 for BattleWithHero2_Elem and 1 for
            // BattleWithHero3_Elem, but raise only the count for exactly three.
            if (heroNum >= 2) Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero2_Elem, elementalType, 1);
            if (heroNum >= 3) Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero3_Elem, elementalType, 1);
            if (heroNum >= 4) Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero4_Elem, elementalType, 1);
        }

        public void SetBattleWithHero_Func(HeroJob heroJob, int heroNum)
        {
            int id = EnumChange.GetEnumID_Func(heroJob);
            Counts.battleWithHeroArr_Job[id] += heroNum;
            if (heroNum == 2) Counts.battleWithHero2Arr_Job[id]++;
            // Takes three or more, where the element overload counts exactly three: four heroes of
            // one job add 4 to the total and 1 here.
            if (heroNum >= 3) Counts.battleWithHero3Arr_Job[id]++;

            Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero_Job, heroJob, heroNum);
            if (heroNum >= 2) Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero2_Job, heroJob, 1);
            if (heroNum >= 3) Quests.OnProgressQuestSlot_Func(LogType.BattleWithHero3_Job, heroJob, 1);
            Saving.Soon();
        }

        public void SetUseHeroStone_Func(int cnt)
        {
            Counts.useGradeHeroStone += cnt;
            Report(LogType.UseHeroStone, cnt);
        }

        public void SetUseHeroStone_Func(ElementalType elementalType, int cnt) =>
            Count(Counts.useElementalHeroStoneArr, LogType.UseHeroStone_Elem, elementalType, cnt);

        public void SetEnterTower_Func(ElementalType elementalType) => Count(Counts.enterTowerArr, LogType.EnterTower, elementalType, 1);

        /// <summary>
        /// Keeps no count and asks for no save; the value reported is the level reached, not a
        /// number of level-ups.
        /// </summary>
        public void SetUserLvUp_Func(int nextUserLv) => Report(LogType.UserLvUp, nextUserLv, isSave: false);

        public void SetUserPower_Func()
        {
            // Stored first, since the maximum and the report are both taken from it. After 500, a
            // drop to 450 leaves higherUserPower at 500 but reports 450.
            Counts.userPower = Instance.common.GetUserPower_Func();
            Counts.higherUserPower = Math.Max(Counts.higherUserPower, Counts.userPower);
            Report(LogType.ReachedUserPower, Counts.userPower);
        }

        public int GetEnterStage_Func() => Counts.enterStage;

        public int GetClearStage_Func() => Counts.clearStage;

        public int GetTakeIdleReward_Func() => Counts.takeIdleReward;

        public int GetTimeWarp_Func() => Counts.timeWarp;

        public int GetKillMonster_Func(MonsterGrade monsterGrade) => Counts.killMonsterArr[EnumChange.GetEnumID_Func(monsterGrade)];

        public int GetGetHero_Func() => Counts.getHero;

        public int GetEvolutionHero_Func() => Counts.evolutionHero;

        public int GetLvUpHero_Func() => Counts.lvUpHero;

        /// <summary>Battles with exactly two heroes of the element.</summary>
        public int GetBattleWithHero_Func(ElementalType elementalType) => At(Counts.battleWithHero2Arr_Elemental, elementalType);

        /// <summary>Stones of all grades share one count.</summary>
        public int GetUseHeroStone_Func(HeroGrade heroGrade) => Counts.useGradeHeroStone;

        public int GetUseHeroStone_Func(ElementalType elementalType) => At(Counts.useElementalHeroStoneArr, elementalType);

        public int GetEnterTower_Func(ElementalType elementalType) => At(Counts.enterTowerArr, elementalType);

        public int GetClearTower_Func(ElementalType elementalType) => At(Counts.clearTowerArr, elementalType);

        public int GetUserPower_Func() => Counts.userPower;

        public int GetHighestUserPower_Func() => Counts.higherUserPower;

        /// <summary>
        /// Returns a reference to the array's entry, so that Count can add to it in place and the
        /// getters can read it through the same lookup.
        /// </summary>
        private static ref int At(int[] byElement, ElementalType element) => ref byElement[EnumChange.GetEnumID_Func(element)];

        /// <summary>
        /// The array and the matching quests move by the same value. Only for actions where both
        /// count the same thing.
        /// </summary>
        private static void Count(int[] byElement, LogType logType, ElementalType element, int value, bool isSave = true)
        {
            At(byElement, element) += value;
            Quests.OnProgressQuestSlot_Func(logType, element, value);
            Saving.Soon(isSave);
        }

        /// <summary>
        /// Uses the overload without a filter, which reaches achievements as well as quests. It
        /// touches no count, so a caller that keeps one raises it itself.
        /// </summary>
        private static void Report(LogType logType, int value, bool isSave = true)
        {
            Quests.OnProgressQuestSlot_Func(logType, value);
            Saving.Soon(isSave);
        }
    }
}
