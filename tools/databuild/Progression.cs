/*
 * Computes the rows of the long tables by sampling named curves at each stage, floor or level
 * number. Tables is the entry point: it builds the worlds, stages, towers and cost tables, then
 * rejects any field that was dealt to none of them. Curve parses a curve on first use and keeps
 * it. Deal rotates through the level designs and remembers their turns in lastDealt and
 * dealtCount, so a second call to Tables would carry on the rotation where the first stopped.
 */
namespace Driftward.DataBuild;

/// <summary>Spells out the long tables (worlds, stages, towers, costs) from the short ones in assets/data/progression.</summary>
public sealed class Progression(string folder)
{
    private const int MostStages = 1000;
    private const int MostFields = 10;
    private const int EliteStageInterval = 4;
    private const int TowerMilestoneInterval = 10;
    private const int StarCostInterval = 10;
    /// <summary>
    /// The position here is the number that the weaponScrollGrade curve gives and the index into
    /// scrollsSpent, so reordering the grades changes which scrolls a level costs.
    /// </summary>
    private static readonly string[] ScrollGrades = ["Normal", "Rare", "Epic"];

    private readonly Table curves = TableFile.Read(Path.Combine(folder, "curves.table"));
    private readonly Table worlds = TableFile.Read(Path.Combine(folder, "worlds.table"));
    private readonly Table towers = TableFile.Read(Path.Combine(folder, "towers.table"));
    private readonly Table fields = TableFile.Read(Path.Combine(folder, "fields.table"));
    private readonly Dictionary<string, KeyCurve> curvesByName = [];
    private readonly Dictionary<string, int> lastDealt = [];
    private int dealtCount;

    public IEnumerable<Table> Tables()
    {
        // The array is filled at once, so all dealing is done before the check for fields without
        // a turn. A lazy sequence would make them all look idle.
        Table[] tables = [Worlds(), Stages(), .. towers.Rows.Select(Tower), HeroLevelCosts(), WeaponLevelCosts()];
        return fields.Rows.Find(field => !lastDealt.ContainsKey(field.Key)) is { } idle
            ? throw idle.Wrong("no stage or floor has a turn for its role between 'from' and 'until'.")
            : tables;
    }

    private Table Worlds()
    {
        var table = new Table(
            "World", worlds.Source, ["worldGrade:int", "worldType", "islandPathType", "monsterType", "nameLcz", "stageIdList:list"]);
        foreach (var (order, world) in worlds.Rows.Index())
        {
            var stageKeys = Enumerable.Range(1, StagesOf(world)).Select(stage => StageKey(order, stage)).ToArray();
            table.Add(world.Key, world.Get<int>("grade"), world.Get<string>("theme"), world.Get<string>("path"), world.Get<string>("boss"),
                world.Get<string>("name"), stageKeys);
        }

        return table;
    }

    private Table Stages()
    {
        var table = new Table("Stage", curves.Source,
        [
            "Index:int", "monsterLv:int", "goldPerMin:int", "meatPerMin:int", "expPerMin:int", "gemReward:int", "starPerMin:float",
            "stageIslandType", "monsterType", "levelDesignList:list",
        ]);
        var total = worlds.Rows.Sum(StagesOf);
        foreach (var (order, world) in worlds.Rows.Index())
        {
            var count = StagesOf(world);
            for (var stage = 1; stage <= count; stage++)
            {
                // The number runs on through all worlds, and the curves and Deal go by it: after a
                // first world of 10 stages, stage 3 of the second has number 13 and key Stage2_3.
                var number = table.Rows.Count + 1;
                var isBoss = stage == count;
                var isElite = stage % EliteStageInterval == 0;

                // The last stage of all can be replayed for ever, so it pays no diamonds.
                var gems = number == total ? 0 : Curve(isBoss ? "bossGems" : "stageGems").Whole(number);
                // The boss is tested first, so a world's last stage is a boss stage even when it
                // is also a fourth one, as stage 8 of 8 is.
                var island = isBoss ? "WorldBoss" : isElite ? "NormalB" : "NormalA";
                var boss = isBoss ? world.Get<string>("boss") : "";
                var fieldCount = Curve("stageFields").Step(number, 1, MostFields);
                // The last layout is chosen apart, so a stage of 3 fields deals 2 here and a stage
                // of 1 deals none. A boss layout is named after its boss and takes no turn from
                // Deal.
                var approach = Enumerable.Range(1, fieldCount - 1).Select(_ => Deal("Normal", number)).ToArray();
                string[] layouts = [.. approach, isBoss ? "Boss_" + boss : Deal(isElite ? "Elite" : "Normal", number)];
                // Add pairs cells with columns by position and checks neither count nor type, so
                // the order must match the heads above, and the rounded double must be cast to fit
                // its float column.
                table.Add(StageKey(order, stage), number, Curve("stageMonsterLv").Whole(number), Curve("goldPerMin").Whole(number),
                    Curve("meatPerMin").Whole(number), Curve("expPerMin").Whole(number), gems,
                    (float)Math.Round(Curve("starPerMin").At(number), 3), island, boss, layouts);
            }
        }

        return table;
    }

    private Table Tower(Table.Row tower)
    {
        var table = new Table(tower.Key, towers.Source,
        [
            "floorID:int", "ItemCount1:int", "ItemCount2:int", "ItemCount3:int", "monsterLv:int", "worldGrade:int",
            "Item1", "Item2", "Item3", "worldType", "levelDesign", "rewardDataArr_Once:list",
        ]);
        var themes = tower.Get<string[]>("themes");
        // Without a theme, the remainder by themes.Length below would divide by zero.
        if (themes.Length == 0)
            throw tower.Wrong("the tower needs a theme.");
        var supply = tower.Get<string>("supply");
        if (!curves.Rows.Exists(curve => curve.Key == "tower" + supply))
            throw tower.Wrong($"there is no curve 'tower{supply}' for its supply.");
        var level = Curve("towerMonsterLv");
        for (var floor = 1; floor <= level.End; floor++)
        {
            string[] firstClear = floor % TowerMilestoneInterval == 0
                ? [$"Diamond,{Curve("towerMilestoneGems").Whole(floor)}", $"Star,{Curve("towerMilestoneStars").Whole(floor)}"]
                : [$"Diamond,{Curve("towerGems").Whole(floor)}"];
            // Floors count from 1 in the key but from 0 in floorID. A theme lasts ten floors and
            // the list then starts over: with two themes, floors 1 to 10 and 21 to 30 share the
            // first.
            table.Add($"{tower.Key}_{floor}", floor - 1, Curve("towerGold").Whole(floor), Curve("tower" + supply).Whole(floor),
                Curve("towerStones").Whole(floor), level.Whole(floor), Curve("towerGrade").Step(floor, 0, Table.MostNumber),
                "Gold", supply, tower.Get<string>("stone"), themes[(floor - 1) / TowerMilestoneInterval % themes.Length],
                Deal("Tower", floor), firstClear);
        }

        return table;
    }

    private Table HeroLevelCosts()
    {
        var table = new Table("LvUpCost", curves.Source, ["Star:int", "Gold:int", "Meat:int"]);
        var gold = Curve("heroLvGold");
        for (var level = 1; level <= gold.End; level++)
        {
            // Stars are due in rows 9, 19, 29 and so on, each just before a multiple of ten.
            var stars = (level + 1) % StarCostInterval == 0 ? Curve("heroLvStars").Whole(level) : 0;
            table.Add($"HeroLv{level}", stars, gold.Whole(level), Curve("heroLvMeat").Whole(level));
        }

        return table;
    }

    private Table WeaponLevelCosts()
    {
        var table = new Table("EquipUpCost", curves.Source,
        [
            "itemType", "itemValue:int", "scrollGrade", "scrollValue:int", "upgradePer:float", "dismantleReward_Gold:int",
            "dismantleRewardDataArr:list",
        ]);
        var gold = Curve("weaponLvGold");
        var refund = Curve("weaponRefund");
        var goldSpent = 0L;
        var scrollsSpent = new long[ScrollGrades.Length];
        for (var level = 1; level <= gold.End; level++)
        {
            // The refund curve gives a share of what earlier levels cost, as this level's price is
            // added at the end of the loop. With 100 gold spent at level 1 and a share of 0.5 at
            // level 2, EquipLv1 gives back 0 and EquipLv2 gives back 50.
            var scrollsBack = ScrollGrades.Zip(scrollsSpent, (grade, spent) => (grade, count: refund.Whole(level, spent)))
                .Where(back => back.count > 0)
                .Select(back => $"{back.grade},{back.count}")
                .ToArray();
            var scrollGrade = Curve("weaponScrollGrade").Step(level, 0, ScrollGrades.Length - 1);
            var scrolls = Curve("weaponLvScrolls").Whole(level);
            table.Add($"EquipLv{level}", "Gold", gold.Whole(level), ScrollGrades[scrollGrade], scrolls,
                (float)Math.Round(Curve("weaponLvChance").At(level), 2), refund.Whole(level, goldSpent), scrollsBack);
            goldSpent += gold.Whole(level);
            scrollsSpent[scrollGrade] += scrolls;
        }

        return table;
    }

    private static int StagesOf(Table.Row world) => world.Get<int>("stages") is > 0 and <= MostStages and var stages
        ? stages
        : throw world.Wrong($"a world has from 1 to {MostStages} stages.");

    private static string StageKey(int worldOrder, int stage) => $"Stage{worldOrder + 1}_{stage}";

    /// <summary>Of the level designs of a role that suit this stage or floor, the one that has waited longest.</summary>
    private string Deal(string role, int number)
    {
        // A field not yet dealt counts as 0 and dealt ones from 1 up, so new fields go first, in
        // table order, and then the oldest turn: A, B, C, A. An 'until' of 0, which an empty cell
        // gives, sets no end. When no row fits, MinBy gives null and the error is thrown.
        var field = fields.Rows
            .Where(row => row.Get<string>("role") == role && row.Get<int>("from") <= number)
            .Where(row => row.Get<int>("until") == 0 || number <= row.Get<int>("until"))
            .MinBy(row => lastDealt.GetValueOrDefault(row.Key))
            ?? throw new SourceException(fields.Source, $"No {role} field suits stage or floor {number}.");
        lastDealt[field.Key] = ++dealtCount;
        return field.Key;
    }

    private KeyCurve Curve(string name)
    {
        if (curvesByName.TryGetValue(name, out var curve))
            return curve;

        var row = curves.Rows.Find(row => row.Key == name) ?? throw new SourceException(curves.Source, $"The curve '{name}' is missing.");
        return curvesByName[name] = new KeyCurve(row);
    }
}
