/*
 * Loads the skill tables and answers which skill level, text or icon applies. Init_Func must run
 * first; it indexes skills by key and also by type and level, and keeps the unlock rows in table
 * order. A hero's level leads through GetSkillUnlockData_Func to the active and passive skill
 * levels, and a skill level less 1 is then the id for GetSkillData_Func. Icons can be set later
 * through SetSkillSprite_Func, which writes them into the same rows that the look-ups return.
 */
using System.Diagnostics.CodeAnalysis;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The texts and icons of skills, the hero levels that raise them, and the chapter bosses' skill rows.</summary>
    public sealed class Skill
    {
        /// <summary>
        /// Sizes the array of levels kept for each skill type and bounds the check in Init_Func, so
        /// a table with a fifth level needs this raised first.
        /// </summary>
        public const int MaxSkillLv = 4;

        /// <summary>The layers that a skill's hit area looks at.</summary>
        public required Layers contactFilter;

        /// <summary>The ease of a jump's travel.</summary>
        public required Curve jumpCurve;

        /// <summary>Seconds between a snow man's attacks.</summary>
        public float snowManInterval = 2;

        /// <summary>The settings that every snow man summoned by a curse shares.</summary>
        public SkillData_Abnormal_Summon_SnowMan snowManData = null!;

        private Dictionary<string, WorldBossSkillData> worldBossSkillDataDic = [];
        private Dictionary<string, TargetTypeData> targetTypeDataDic = [];
        /// <summary>
        /// Level n of a type sits at index n - 1. A level without a row stays null, so readers must
        /// allow for gaps.
        /// </summary>
        private Dictionary<SkillType, SkillData?[]> skillDataArrByLvDic = [];
        private Dictionary<string, SkillData> skillDataDic = [];
        private SkillUnlockRow[] skillUnlockDataArr = [];

        public void Init_Func()
        {
            worldBossSkillDataDic = RowIndex.ByKey(WorldBossSkillRow.Schema, key => new WorldBossSkillData(key));
            targetTypeDataDic = RowIndex.ByKey(TargetTypeRow.Schema, key => new TargetTypeData(key));
            skillDataDic = RowIndex.ByKey(SkillRow.Schema, key => new SkillData(key));
            skillDataArrByLvDic = [];
            // Rows of type None are left out of the index by type, but can still be found by key.
            foreach (var row in skillDataDic.Values.Where(row => row.skillType != SkillType.None))
            {
                // Checked before the level is used as an index: level 0 would give -1 and level 5
                // would give 4, both outside the array of four.
                if (row.skillLv is < 1 or > MaxSkillLv)
                    throw row.Damaged(nameof(row.skillLv), $"A skill's level runs from 1 to {MaxSkillLv}.");
                // Adds the array for the first row of a type and leaves it alone for later ones,
                // so levels already stored are kept. If two rows share a type and level, the later
                // one takes the slot.
                skillDataArrByLvDic.TryAdd(row.skillType, new SkillData?[MaxSkillLv]);
                skillDataArrByLvDic[row.skillType][row.skillLv - 1] = row;
            }

            // The table must list its rows by rising unlockLv, because GetSkillUnlockData_Func
            // takes the last row that fits. With rows at 1, 5 and 10, a hero of level 7 gets the
            // row at 5.
            skillUnlockDataArr = GameData.Rows(SkillUnlockRow.Schema, key => new SkillUnlockRow(key));
            Abnormal_Summon_SnowMan.SnowManManager.Initialize();
            // Hangs the shared settings on a node under the manager's own, so Instance must be
            // available by the time Init_Func runs.
            snowManData = Instance.Node.AddChild("snowManData").Add(new SkillData_Abnormal_Summon_SnowMan());
        }

        /// <param name="id">The skill level - 1.</param>
        public SkillData? GetSkillData_Func(SkillType skillType, int id) => skillDataArrByLvDic.GetValueOrDefault(skillType)?[id];

        public SkillData GetSkillData_Func(string skillDataKey) => skillDataDic.Required(skillDataKey);

        /// <summary>The row in force at a hero level. Every level from 1 up has one; a lower one throws.</summary>
        public SkillUnlockRow GetSkillUnlockData_Func(int heroLv) =>
            Array.FindLast(skillUnlockDataArr, row => row.unlockLv <= heroLv) ?? throw new ArgumentOutOfRangeException(nameof(heroLv));

        /// <summary>
        /// Finds the row once and reads both levels from it. Like the overload below for Active and
        /// Passive, it throws for a hero level under the first row's.
        /// </summary>
        public void GetSkillLv_Func(int heroLv, out int actLv, out int psvLv)
        {
            var row = GetSkillUnlockData_Func(heroLv);
            (actLv, psvLv) = (row.activeLv, row.passiveLV);
        }

        /// <summary>
        /// Other skill types give -1 without looking up the hero level, so they do not throw for a
        /// level that is too low.
        /// </summary>
        public int GetSkillLv_Func(int heroLv, HeroSkillType heroSkillType) => heroSkillType switch
        {
            HeroSkillType.Active => GetSkillUnlockData_Func(heroLv).activeLv,
            HeroSkillType.Passive => GetSkillUnlockData_Func(heroLv).passiveLV,
            _ => -1,
        };

        /// <summary>What reaching exactly this hero level unlocks.</summary>
        public bool TryGetUnlockSkill_Func(int heroLv, out int unlockSkillLv, out HeroSkillType heroSkillType)
        {
            // Needs an exact match, unlike GetSkillUnlockData_Func. If a row unlocks both kinds,
            // the active skill is the one reported.
            var unlock = Array.Find(skillUnlockDataArr, row => row.unlockLv == heroLv);
            (heroSkillType, unlockSkillLv) = unlock switch
            {
                { activeUnlockLv: not 0 } => (HeroSkillType.Active, unlock.activeUnlockLv),
                { passiveUnlockLV: not 0 } => (HeroSkillType.Passive, unlock.passiveUnlockLV),
                _ => (HeroSkillType.None, 0),
            };
            // True means that the level has a row, not that a skill was unlocked: a row with both
            // unlock columns at 0 gives true with None and 0.
            return unlock is not null;
        }

        /// <summary>The hero level at which a skill reaches a level, or -1.</summary>
        public int GetSkillUnlockConditionLv_Func(HeroSkillType heroSkillType, int skillLv) =>
            Array.FindLast(skillUnlockDataArr, row => heroSkillType switch
            {
                HeroSkillType.Active => row.activeUnlockLv == skillLv,
                HeroSkillType.Passive => row.passiveUnlockLV == skillLv,
                _ => false,
            })?.unlockLv ?? -1;

        /// <summary>For the type None, false with the empty icon.</summary>
        public bool TryGetSkillIconSprite_Func(SkillType skillType, [NotNullWhen(true)] out SkillData.SpriteData? spriteData)
        {
            // The icon comes from the level 1 row, at index 0. A type with no such row gives null
            // and false, even if its higher levels have icons.
            spriteData = skillType == SkillType.None ? SkillData.SpriteData.EmptyData : GetSkillData_Func(skillType, 0)?.spriteData;
            return skillType != SkillType.None && spriteData is not null;
        }

        public void SetSkillSprite_Func(SkillType skillType, Sprite sprite, ElementalType elementalType)
        {
            if (skillType == SkillType.None)
                return;

            // One object is shared by the rows of all levels, so the icon is the same whichever
            // level is asked for. Gaps between levels are skipped, and a type without rows is left
            // alone.
            var spriteData = new SkillData.SpriteData(sprite, elementalType);
            foreach (var row in skillDataArrByLvDic.GetValue_Func(skillType) ?? [])
                row?.spriteData = spriteData;
        }

        public WorldBossSkillData GetChapBossSkillData_Func(string key) => worldBossSkillDataDic.Required(key);

        /// <summary>
        /// Goes through the monster tables, since a boss's patterns are stored with the boss. A
        /// monster without boss data throws instead of giving an empty list.
        /// </summary>
        public WorldBossData.PatternBaseData[] GetWorldBossPatternDataArr_Func(MonsterType monsterType) =>
            Instance.monster.GetWorldBossData_Func(monsterType)?.patternBaseDataArr
            ?? throw new ArgumentException($"{monsterType} is no chapter boss.", nameof(monsterType));

        public TargetTypeData GetTargetTypeData_Func(string key) => targetTypeDataDic.Required(key);
    }
}
