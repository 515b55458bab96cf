using System.Text.Json;
using System.Text.Json.Nodes;
using Driftward.Content;

namespace Driftward.Driver;

/// <summary>
/// Loads the database on its own, with the values that a test depends on pinned, so that retuning the tables cannot break it.
/// Use it inside <see cref="Fresh.Run"/>:
/// <c>new DataFixture().Constant("TOWERKEY_MAX", 3).Row("Hero_Red", new { healthPoint = 100 }).Load()</c>.
/// A whole game takes one through <see cref="GameSetup.Tables"/>.
/// </summary>
public sealed class DataFixture
{
    private readonly JsonObject tables = JsonNode.Parse(GameData.ReadResource("gde_data"))!.AsObject();

    public DataFixture Constant(string key, float value) => Row(key, new { Value = value });

    /// <summary>Overwrites the cells of a row that <paramref name="cells"/> names.</summary>
    public DataFixture Row(string key, object cells)
    {
        var row = tables.SelectMany(table => table.Value!.AsArray()).FirstOrDefault(row => (string?)row!["key"] == key);
        Overwrite(row ?? throw new ArgumentException($"There is no row '{key}'.", nameof(key)), cells);
        return this;
    }

    /// <summary>Overwrites those cells in every row of a table.</summary>
    public DataFixture Rows(string schema, object cells)
    {
        foreach (var row in tables[schema]!.AsArray()) Overwrite(row!, cells);
        return this;
    }

    /// <summary>Replaces a table's rows. Each has a key that no other table uses; cells left out come from the first real row.</summary>
    public DataFixture Table(string schema, params object[] rows)
    {
        var model = tables[schema]![0]!;
        tables[schema] = new JsonArray([.. rows.Select(cells => Overwrite(model.DeepClone(), cells))]);
        return this;
    }

    /// <summary>Makes only the rows current, so that one can be built beside a running game's database.</summary>
    public void Parse() => GameData.Parse(tables.ToJsonString());

    /// <summary>Makes the database and its texts current, without what needs pools: hero skills, figures and level designs.</summary>
    public DataBase_Manager Load()
    {
        Parse();
        var database = DatabaseContent.Build(Scenes.Lasting);
        var content = database.dataToolManagerClass;
        foreach (var hero in content.heroDataToolDic.Values)
            (hero.activeSkillClassArr, hero.passiveSkillClassArr) = ([], []);
        foreach (var step in database.GetLoadSteps_Func(0).Concat(database.hero.GetLoadSteps_Func(content.heroDataToolDic)))
            step();
        database.equipment.Init_Func(content.equipOptionDataClass);
        database.Node.Add(new LocalizationSystem_Manager()).Init_Func(0);
        return database;
    }

    private static JsonNode Overwrite(JsonNode row, object cells)
    {
        foreach (var (column, value) in JsonSerializer.SerializeToNode(cells)!.AsObject())
        {
            if (!row.AsObject().ContainsKey(column))
                throw new ArgumentException($"The row '{row["key"]}' has no column '{column}'.", nameof(cells));
            row[column] = value?.DeepClone();
        }

        return row;
    }
}
