/*
 * Loads the monsters, the world bosses and the monster of each group per world, and works out
 * stats for a level. Init_Func pairs each row with its content from the data tool, which then
 * generates the finished data object. The stat methods that take a type and a grade fetch the base
 * value through BaseStats and pass it to the static formula of the same name. Normal and Boss come
 * from one table and ChapBoss from another, and BaseStats hides that split.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Monsters and chapter bosses, and the formulas for their stats.</summary>
    public sealed class Monster
    {
        /// <summary>
        /// Two slots for each type, one for Normal and one for Boss, at the index that
        /// GetEnumID_Func gives the grade. A slot stays null if the table has no row for that form.
        /// </summary>
        private Dictionary<MonsterType, MonsterData[]> monsterDataArrDic = [];
        private Dictionary<MonsterType, WorldBossData> worldBossDataDic = [];
        private Dictionary<MonsterGroup, MonsterType[]> monsterGroupDataArrDic = [];

        /// <summary>
        /// The cast drops the fraction, so a result of 10.9 becomes 10.
        /// </summary>
        public static int GetHp_Func(int lv, int baseHp) =>
            (int)StatGrowth.Compound(baseHp, lv, Define_MONSTER_HP_INCREASE_RATE, Define_MONSTER_HP_POW);

        public static int GetDmg_Func(int lv, int baseDmg) =>
            (int)StatGrowth.Compound(baseDmg, lv, Define_MONSTER_ATK_INCREASE_RATE, Define_MONSTER_ATK_POW);

        public static int GetDef_Func(int lv, int baseDef) => (int)StatGrowth.Linear(baseDef, lv, Define_MONSTER_ARMOR_INCREASE_RATE);

        public void Init_Func(DataTool_Manager_Script dataTool)
        {
            // Serves both tables, so the world boss table must name its type column as the monster
            // table does.
            DataTool_Monster_Script ContentOf(DataRow row) =>
                dataTool.monsterDataToolDic.ContentFor(row.ReadEnum<MonsterType>(nameof(MonsterRow.monsterType)), row.key);

            monsterDataArrDic = [];
            foreach (var row in GameData.Rows(MonsterRow.Schema, key => new MonsterRow(key)))
            {
                var monster = ContentOf(row).GenerateMonsterData_Func(row);
                // The first row of a type creates the pair and the second finds it there.
                // Assigning a new array instead would lose the form that was stored first.
                monsterDataArrDic.TryAdd(monster.monsterType, new MonsterData[2]);
                monsterDataArrDic[monster.monsterType][EnumChange.GetEnumID_Func(monster.monsterGrade)] = monster;
            }

            worldBossDataDic = GameData.Rows(WorldBossRow.Schema, key => new WorldBossRow(key))
                .Select(row => ContentOf(row).GenerateWorldBossData_Func(row))
                .IndexBy(boss => boss.monsterType);
            // Copies the dictionary but not the arrays in it, which stay shared with the data
            // tool.
            monsterGroupDataArrDic = new(dataTool.monsterLDDataToolDic);
        }

        /// <summary>For the grades Normal and Boss.</summary>
        public MonsterData GetMonsterData_Func(MonsterType monsterType, MonsterGrade grade) =>
            monsterDataArrDic.Required(monsterType)[EnumChange.GetEnumID_Func(grade)];

        /// <summary>Null for a monster that ends no world.</summary>
        public WorldBossData? GetWorldBossData_Func(MonsterType monsterType) => worldBossDataDic.GetValueOrDefault(monsterType);

        /// <summary>
        /// A group without an entry gives None. A known group needs an array long enough for the
        /// index of the world type, or the access throws.
        /// </summary>
        public MonsterType GetMonsterType_Func(MonsterGroup monsterGroup, WorldType worldType) =>
            monsterGroupDataArrDic.GetValue_Func(monsterGroup)?[EnumChange.GetEnumID_Func(worldType)] ?? MonsterType.None;

        public int GetHp_Func(int lv, MonsterType monsterType, MonsterGrade monsterGrade) =>
            GetHp_Func(lv, BaseStats(monsterType, monsterGrade).Hp);

        public int GetDmg_Func(int lv, MonsterType monsterType, MonsterGrade monsterGrade) =>
            GetDmg_Func(lv, BaseStats(monsterType, monsterGrade).Dmg);

        public int GetDef_Func(int lv, MonsterType monsterType, MonsterGrade monsterGrade) =>
            GetDef_Func(lv, BaseStats(monsterType, monsterGrade).Def);

        /// <summary>
        /// The var pattern always matches and only names the row. A ChapBoss without a world boss
        /// row, or any other grade, falls to -1 for all three, and the callers put that -1 through
        /// the growth formula like any base stat.
        /// </summary>
        private (int Hp, int Dmg, int Def) BaseStats(MonsterType monsterType, MonsterGrade grade) => grade switch
        {
            MonsterGrade.Normal or MonsterGrade.Boss when GetMonsterData_Func(monsterType, grade) is var row =>
                (row.healthPoint, row.attackDamage, row.defencePoint),
            MonsterGrade.ChapBoss when worldBossDataDic.GetValue_Func(monsterType) is { } boss =>
                (boss.healthPoint, boss.attackDamage, boss.defencePoint),
            _ => (-1, -1, -1),
        };
    }
}
