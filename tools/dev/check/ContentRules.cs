namespace Driftward.Dev;

/// <summary>The rules of one area. Deriving from this is all that it takes to be run by <see cref="ContentCheck"/>.</summary>
public abstract class ContentRules
{
    /// <summary>True to be run in a new player's lobby, with pools and screens; otherwise only the database is loaded.</summary>
    public virtual bool NeedsGame => false;

    public List<string> Problems { get; } = [];

    protected static DataBase_Manager Data => DataBase_Manager.Instance;
    protected static DataTool_Manager_Script Authored => Data.dataToolManagerClass;

    public abstract void Check();

    protected static float Constant(string key) => Data.define.GetValue_Func(key);

    protected void Require(bool holds, string file, object key, string problem)
    {
        if (!holds)
            Problems.Add($"{file}: {key}: {problem}");
    }

    protected void Require(bool holds, DataRow row, string problem) => RequireOfRow(holds, row.key, problem);

    /// <summary>Reports under the file that the row of that key comes from.</summary>
    protected void RequireOfRow(bool holds, string key, string problem)
    {
        if (!holds)
            Require(false, FileOfRow(key), key, problem);
    }

    /// <summary>The row names keys that another table must have.</summary>
    protected void RequireKeys(DataRow row, string schema, params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Require(GameData.Keys(schema).Contains(key), row, $"'{key}' is not in {FileOf(schema)}");
    }

    protected void RequireTexts(DataRow row, params IEnumerable<string> keys) => RequireKeys(row, LocalizeRow.Schema, keys);

    /// <summary>Reports whatever the work throws or logs.</summary>
    protected void Try(string file, object key, Action work) => ContentCheck.Attempt($"{file}: {key}", Problems, work);

    internal static string FileOfRow(string key) => FileOf(GameData.Schemas.First(schema => GameData.Keys(schema).Contains(key)));

    /// <summary>Where a designer changes the rows of a table.</summary>
    protected static string FileOf(string schema) => schema == LocalizeRow.Schema
        ? "assets/text/en.txt"
        : Assets.List("data", ".table").FirstOrDefault(name => IsNamedAfter(name, schema)) is { } table
            ? $"assets/data/{table}.table"
            : "assets/data/progression" + schema switch
            {
                WorldRow.Schema => "/worlds.table",
                TowerFireRow.Schema or TowerIceRow.Schema or TowerGrassRow.Schema => "/towers.table",
                LvUpCostRow.Schema or EquipUpCostRow.Schema => "/curves.table",
                _ => "",
            };

    private static bool IsNamedAfter(string table, string schema) =>
        Path.GetFileName(table).Replace("-", "").Equals(schema, StringComparison.OrdinalIgnoreCase);
}
