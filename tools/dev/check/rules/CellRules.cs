/*
 * Reads chosen cells by schema and column name and checks that they hold a usable value. Three
 * lists drive Check: Numbers must be above 0, Lists must have an entry, and Choices must be blank,
 * True or False. For each column RequireAll goes over the schema's rows as Cells, a row type that
 * takes the column as an argument, so one loop serves all the tables named here.
 */
namespace Driftward.Dev;

/// <summary>The cells that nothing works without are filled in.</summary>
public sealed class CellRules : ContentRules
{
    /// <summary>
    /// A cell is covered by adding its column here. The nameof expressions work as column names, so
    /// a row property must be spelled like the column that it stands for.
    /// </summary>
    private static readonly (string Schema, string[] Columns)[] Numbers =
    [
        (HeroRow.Schema, [nameof(HeroRow.attackDamage), nameof(HeroRow.attackRange)]),
        (HeroGradeRow.Schema, [nameof(HeroGradeRow.GradeRate), nameof(HeroGradeRow.maxLv)]),
        (MonsterRow.Schema, [nameof(MonsterRow.attackDamage), nameof(MonsterRow.attackRange), nameof(MonsterRow.moveSpeed)]),
        (WorldBossRow.Schema, [nameof(WorldBossRow.healthPoint), nameof(WorldBossRow.attackDamage)]),
        (StageRow.Schema, [nameof(StageRow.monsterLv)]),
        (TowerFireRow.Schema, [nameof(TowerFireRow.monsterLv)]),
        (DungeonEquipRow.Schema, [nameof(DungeonEquipRow.monsterLv)]),
        (LvUpCostRow.Schema, [nameof(LvUpCostRow.Gold), nameof(LvUpCostRow.Meat)]),
        (EquipUpCostRow.Schema, [nameof(EquipUpCostRow.scrollValue)]),
        (PassRow.Schema, [nameof(PassRow.freeRewardQuantity), nameof(PassRow.passRewardQuantity)]),
        (QuestRow.Schema, [nameof(QuestRow.rewardPoint)]),
        (QuestRewardRow.Schema, [nameof(QuestRewardRow.conditionQuestPoint)]),
        (QuestAchieveRow.Schema, [nameof(QuestAchieveRow.rewardValue1)]),
    ];

    /// <summary>
    /// These cells hold lists, and one entry is enough to pass; what the entries say is not looked
    /// at here.
    /// </summary>
    private static readonly (string Schema, string Column)[] Lists =
    [
        (WorldBossRow.Schema, nameof(WorldBossRow.patternList)), (LevelDesignRow.Schema, nameof(LevelDesignRow.levelDesignList)),
        (QuestRewardRow.Schema, nameof(QuestRewardRow.rewardDataArr)), (EquipRow.Schema, nameof(EquipRow.optionCategoryArr)),
    ];

    /// <summary>Blank means the usual way of standing.</summary>
    private static readonly (string Schema, string[] Columns)[] Choices =
    [
        (HeroRow.Schema, [nameof(HeroRow.isFallBackAttackRange), nameof(HeroRow.isStandingToNextSide)]),
        (MonsterRow.Schema, [nameof(MonsterRow.isFallBackAttackRange), nameof(MonsterRow.isStandingToNextSide)]),
    ];

    public override void Check()
    {
        // Each column makes its own pass over the table, so a row with two bad cells is reported
        // twice, once under each column.
        foreach (var (schema, columns) in Numbers)
            foreach (string column in columns)
                RequireAll(schema, row => row.Number(column) > 0, $"{column} must be above 0");
        foreach (var (schema, column) in Lists)
            RequireAll(schema, row => row.Count(column) > 0, $"{column} is empty");
        // The match is exact, so "true" in lower case is reported.
        foreach (var (schema, columns) in Choices)
            foreach (string column in columns)
                RequireAll(schema, row => row.Text(column) is "" or "True" or "False", $"{column} must be True or False");
    }

    /// <summary>
    /// The predicate carries the column in its closure, and the row goes along with the problem
    /// text, so a report can tell which row failed.
    /// </summary>
    private void RequireAll(string schema, Func<Cells, bool> holds, string problem)
    {
        foreach (var row in GameData.Rows(schema, key => new Cells(key)))
            Require(holds(row), row, problem);
    }

    private sealed class Cells(string key) : DataRow(key)
    {
        public float Number(string column) => ReadFloat(column);

        public int Count(string column) => ReadList(column).Count;

        public string Text(string column) => ReadText(column);
    }
}
