/*
 * Holds the hero, grade and level-cost tables and derives stats from them. Loading runs as a
 * series of steps: clear, add each hero, then publish the hero list and read the growth tables. HP
 * and attack grow by level, then take a star bonus and a grade rate; defence takes the star bonus
 * alone. Power merges damage per second with the HP a hero is worth behind its defence. The
 * formulas also read the battle and skill tables through Instance, so those must be ready before a
 * stat is asked for.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Heroes, their grades and level costs, and the formulas for their stats.</summary>
    public sealed partial class Hero
    {
        /// <summary>A hero that reaches further than this counts as ranged in the power figure.</summary>
        private const float LongestShortRange = 4;

        public static readonly HeroJob[] AllHeroJobArr = [HeroJob.Melee, HeroJob.Ranged, HeroJob.Tank, HeroJob.Support];

        private readonly Dictionary<HeroType, HeroData> heroDataDic = [];
        /// <summary>
        /// Filled by AddHero alongside heroDataDic, and cleared with it, so that the two list the
        /// same heroes.
        /// </summary>
        private readonly Dictionary<ElementalType, List<HeroType>> heroTypeListInElementalTypeDic = [];
        private Dictionary<HeroGrade, HeroGradeData> gradeDataDic = [];
        private LvUpCostRow[] lvUpCostDataList = [];
        /// <summary>
        /// Weights of the power figure, read once in LoadGrowth; GetPower_Func uses these copies
        /// and not the tuning table.
        /// </summary>
        private float hpAdjust, dmgAdjust, powerAdjust;

        public static HeroType[] AllHeroTypeArr { get; private set; } = [];
        public static HeroType[] GetAllHeroTypeArr => AllHeroTypeArr;
        public static HeroGrade[] AllHeroGradeArr { get; private set; } = [];
        public static int MaxGradeID => 4;

        /// <summary>The last level that has a row.</summary>
        public int HighestLv => lvUpCostDataList.Length;

        /// <summary>One step for each hero, as each brings the pools of its skills.</summary>
        public IEnumerable<Action> GetLoadSteps_Func(Dictionary<HeroType, DataTool_HeroData_Script> heroDataToolDic)
        {
            // Shared by the steps below, which must therefore run in the order they are yielded
            // and once per load.
            List<HeroType> heroTypes = [];
            // Clearing is itself a step, so asking for the steps leaves the loaded tables
            // untouched until the first one runs.
            yield return () =>
            {
                heroDataDic.Clear();
                heroTypeListInElementalTypeDic.Clear();
            };
            foreach (var key in GameData.Keys(HeroRow.Schema))
                yield return () => heroTypes.AddNewItem_Func(AddHero(new HeroRow(key), heroDataToolDic));
            yield return () =>
            {
                // Published after the last hero is added, so readers of the static list don't see
                // it half filled.
                AllHeroTypeArr = [.. heroTypes];
                LoadGrowth();
            };
        }

        public HeroData GetHeroData_Func(HeroType heroType) => heroDataDic.Required(heroType);

        public List<HeroType>? GetHeroTypeList_Func(ElementalType elementalType) =>
            heroTypeListInElementalTypeDic.GetValue_Func(elementalType);

        public HeroGradeData GetHeroGradeData_Func(HeroGrade heroGrade) => gradeDataDic.Required(heroGrade);

        public float GetGradeBonusValue_Func(HeroGrade heroGrade) => GetHeroGradeData_Func(heroGrade).GradeRate;

        /// <summary>None after the highest grade.</summary>
        public HeroGrade GetEvolutionGrade_Func(HeroGrade heroGrade) => heroGrade switch
        {
            HeroGrade.Normal or HeroGrade.Rare or HeroGrade.Epic or HeroGrade.Legend or HeroGrade.Myth => heroGrade + 1,
            HeroGrade.Normal_Plus => HeroGrade.Rare,
            HeroGrade.Rare_Plus => HeroGrade.Epic,
            HeroGrade.Epic_Plus => HeroGrade.Legend,
            HeroGrade.Legend_Plus => HeroGrade.Myth,
            _ => HeroGrade.None,
        };

        /// <summary>The cost of the level after this one.</summary>
        public LvUpCostRow GetLvUpCostData_Func(int currentLv) => lvUpCostDataList[currentLv - 1];

        /// <summary>All that was spent to reach a level.</summary>
        public LvCostData GetLvRefundValue_Func(int currentLv)
        {
            // Row 0 is the cost of going from level 1 to 2, so level 4 sums the first three rows.
            // Level 1 takes no rows, and the totals start from 0.
            var paid = lvUpCostDataList.Take(currentLv - 1).ToArray();
            int Total(Func<LvUpCostRow, int> cost) => paid.Select(cost).Aggregate(0, Saturating.Add);
            return new LvCostData(Total(row => row.Gold), Total(row => row.Meat), Total(row => row.Star));
        }

        /// <summary>
        /// Uses the card portrait, whichever screen asks.
        /// </summary>
        public Sprite? GetHeroSprite_Func(HeroType heroType, HeroGrade heroGrade) =>
            GetHeroData_Func(heroType).GetPortraitData_Func(heroGrade, UI_HeroPortrait_Script.PortraitType.Card)?.sprite;

        public Sprite? GetHeroSprite_Func(UserData_Hero userHeroData) => GetHeroSprite_Func(userHeroData.heroType, userHeroData.heroGrade);

        public Sprite? GetHeroSprite_Func(BaseHeroData baseHeroData) => GetHeroSprite_Func(baseHeroData.heroType, baseHeroData.heroGrade);

        /// <summary>
        /// Null for a grade that GetSdaData_Func does not know.
        /// </summary>
        public SkeletonData? GetSDA_Func(HeroType heroType, HeroGrade heroGrade) => GetSdaData_Func(heroType, heroGrade)?.sda;

        public SkeletonData? GetSDA_Func(UserData_Hero userHeroData) => GetSDA_Func(userHeroData.heroType, userHeroData.heroGrade);

        public HeroData.SdaData? GetSdaData_Func(HeroType heroType, HeroGrade heroGrade) =>
            GetHeroData_Func(heroType).GetSdaData_Func(heroGrade);

        /// <summary>
        /// Compound growth by level from the row's base HP; Graded then applies star bonus and
        /// grade and cuts to a whole number.
        /// </summary>
        public int GetHp_Func(HeroType heroType, int lv, HeroGrade heroGrade) => Graded(
            StatGrowth.Compound(GetHeroData_Func(heroType).healthPoint, lv, Define_HERO_HP_INCREASERATE, Define_HERO_HP_POW),
            lv, heroGrade);

        public int GetDmg_Func(HeroType heroType, int lv, HeroGrade heroGrade) => Graded(
            StatGrowth.Compound(GetHeroData_Func(heroType).attackDamage, lv, Define_HERO_ATK_INCREASERATE, Define_HERO_ATK_POW),
            lv, heroGrade);

        /// <summary>
        /// Linear growth with the star bonus and no grade, so evolving a hero leaves its defence as
        /// it was. The cast drops the fraction.
        /// </summary>
        public int GetDef_Func(HeroType heroType, int lv) =>
            (int)(StatGrowth.Linear(GetHeroData_Func(heroType).defencePoint, lv, Define_HERO_ARMOR_INCREASERATE) * StarBonus(lv));

        /// <summary>The damage it takes to bring a hero down through its defence.</summary>
        public float GetHpWorth_Func(float totalHp, float defRate) => totalHp / (1 - defRate);

        /// <summary>
        /// Average damage per second over critical and normal hits. Damage 100, critical chance
        /// 0.2, critical multiplier 2 and interval 2 give (40 + 80) / 2 = 60. The chance is a
        /// fraction and the multiplier covers the whole hit, not just the extra. The interval must
        /// be above 0.
        /// </summary>
        public float GetDPS_Func(float totalDmg, float totalCritPer, float totalCritDmg, float totalAtkInterval) =>
            (totalDmg * totalCritPer * totalCritDmg + (1 - totalCritPer) * totalDmg) / totalAtkInterval;

        public float GetDPS_Func(HeroType heroType, float dmg)
        {
            // Chance and interval belong to the hero, while the critical multiplier is one tuning
            // value shared by all heroes.
            var row = GetHeroData_Func(heroType);
            return GetDPS_Func(dmg, row.critPer, Tuning.Value(Define_CRIT_DMG), row.attackInterval);
        }

        /// <summary>
        /// Initialize works out HP, attack and defence and passes them to the overload below. That
        /// overload must not call back here, or the two would never end.
        /// </summary>
        public int GetPower_Func(HeroType heroType, int lv, HeroGrade heroGrade) => BaseStatData.Initialize(heroType, heroGrade, lv).power;

        /// <summary>From given totals; the level and grade play no part.</summary>
        public int GetPower_Func(HeroType heroType, int lv, HeroGrade heroGrade, int def, int hp, int dmg) =>
            GetPower_Func(GetHpWorth_Func(hp, Instance.battle.GetDefRate_Func(def)), GetDPS_Func(heroType, dmg), heroType);

        public int GetPower_Func(float hpWorth, float dps, HeroType heroType)
        {
            // The test is strict: a range of exactly 4 still counts as short and keeps the factor
            // 1.
            var rangeFactor = GetHeroData_Func(heroType).attackRange > LongestShortRange ? powerAdjust : 1;
            // With weights of 2 for damage and 0.5 for HP, a dps of 60 and an hpWorth of 1000 give
            // 120 + 500 = 620, before the range factor.
            return (int)(rangeFactor * (dmgAdjust * dps + hpAdjust * hpWorth));
        }

        private static float StarBonus(int lv) => Instance.skill.GetSkillUnlockData_Func(lv).starBonusRate;

        /// <summary>
        /// The fraction is cut once, after both multipliers. A stat of 10.9 with star bonus 1.5 and
        /// grade rate 2 gives 32.7, so 32; cutting the stat first would give 30.
        /// </summary>
        private int Graded(float stat, int lv, HeroGrade heroGrade) => (int)(GetGradeBonusValue_Func(heroGrade) * (StarBonus(lv) * stat));

        private HeroType AddHero(HeroRow row, Dictionary<HeroType, DataTool_HeroData_Script> heroDataToolDic)
        {
            var heroType = row.ReadEnum<HeroType>(nameof(row.heroType));
            // The type is read from the row first because it is needed to find the hero's content,
            // from which the full HeroData is built.
            var heroData = heroDataToolDic.ContentFor(heroType, row.key).GenerateHeroData_Func(row);
            heroDataDic.Add_Func(heroType, heroData);
            // The list for an element is created when its first hero arrives.
            heroTypeListInElementalTypeDic.GetOrNew(heroData.elementalType).AddNewItem_Func(heroType);
            return heroType;
        }

        private void LoadGrowth()
        {
            // Costs are looked up by position, level - 1, and HighestLv is the row count, so the
            // rows must run in level order from level 1 without gaps.
            lvUpCostDataList = GameData.Rows(LvUpCostRow.Schema, key => new LvUpCostRow(key));
            var grades = GameData.Rows(HeroGradeRow.Schema, key => new HeroGradeData(key));
            gradeDataDic = grades.IndexBy(row => row.heroGrade);
            // Keeps the order of the grade rows.
            AllHeroGradeArr = [.. grades.Select(row => row.heroGrade)];
            hpAdjust = Tuning.Value(Define_POWER_CAL_HP);
            dmgAdjust = Tuning.Value(Define_POWER_CAL_ATK);
            powerAdjust = Tuning.Value(Define_POWER_CAL_RANGE);
        }
    }
}
