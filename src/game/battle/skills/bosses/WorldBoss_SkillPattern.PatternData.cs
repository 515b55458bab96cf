/*
 * Pairs one rotation entry with a boss skill taken from the pool and decides, visit by visit,
 * whether that skill may fire. The constructor looks up the skill's row and binds the skill to the
 * boss; the rotation then calls TryOnPattern_Func at each visit, and Deactivate_Func when it drops
 * the entry.
 */
namespace Driftward.Game;

public sealed partial class WorldBoss_SkillPattern
{
    /// <summary>One entry of the rotation, with the pooled skill that it holds for the boss's life.</summary>
    public sealed class PatternData
    {
        private readonly Skill_ChapBoss_Script chapBossSkillClass;
        private readonly float hpRateCondition;
        private readonly int delayCount;

        /// <summary>Turns still to sit out; negative once a one-time pattern is spent.</summary>
        private int currentDelayCnt;

        public PatternData(WorldBoss_Script chapBossClass, WorldBossData.PatternBaseData patternBaseData)
        {
            var row = DataBase_Manager.Instance.skill.GetChapBossSkillData_Func(patternBaseData.skillID);
            chapBossSkillClass = PoolingSystem_Manager.Instance.GetChapBossSkill_Func(row.SkillType)!;
            chapBossSkillClass.Subscribed_ChapBoss_Func(chapBossClass, row, row.waitng);
            (hpRateCondition, delayCount) = (patternBaseData.hpRateCondition, patternBaseData.skillDelay);
            // A negative delay marks a one-time pattern; lifting it to 0 here makes that pattern
            // due from the start.
            currentDelayCnt = Math.Max(delayCount, 0);
        }

        public float HpRateCondition => hpRateCondition;
        public int CurrentDelayCnt => currentDelayCnt;
        public string SkillNameStr => chapBossSkillClass.GetSkillType.ToString();
        public Skill_ChapBoss_Script Skill => chapBossSkillClass;

        /// <summary>
        /// A visit with turns left uses one up, so a delay of 2 refuses twice and can fire on the
        /// third visit. A pattern that fails its hit point condition stays at 0 and is tested again
        /// on the next visit.
        /// </summary>
        public bool TryOnPattern_Func(float currentChapBossHpRate)
        {
            if (currentDelayCnt > 0)
            {
                currentDelayCnt--;
                return false;
            }

            if (currentDelayCnt < 0 || currentChapBossHpRate > hpRateCondition) return false;
            // A delay of 3 counts down from 3 again, while any negative delay becomes -1 and shuts
            // the pattern for good.
            currentDelayCnt = Math.Max(delayCount, -1);
            chapBossSkillClass.Activate_Func();
            return true;
        }

        public void Deactivate_Func(bool isImmediately) => chapBossSkillClass.Deactivate_Func(isImmediately);
    }
}
