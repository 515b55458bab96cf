namespace Driftward.Content;

/// <summary>Every pool that start-up creates, gathered from the areas that own the templates.</summary>
public static class PoolCatalogue
{
    public static IEnumerable<PoolingData> Entries =>
    [
        // Heroes, monsters and their views
        .. CharacterPools.Entries,

        // Skills and weapon options
        .. SkillPools.Entries,

        // Status effects, projectiles, zones and visual effects
        .. EffectPools.Entries,

        // The field and the lobby's sea
        .. FieldPools.Entries,

        // Common widgets
        .. CommonPools.Entries,

        // Battle screens
        .. BattlePools.Entries,

        // Hero and equipment screens
        .. HeroScreenPools.Entries,

        // Shop, quests and pass
        .. ShopPools.Entries,
    ];

    /// <param name="template">Builds one copy. The pooled component is the last <see cref="IPooler"/> added to its root.</param>
    /// <param name="preload">How many copies are built at start-up; more follow on demand.</param>
    public static PoolingData Entry(PoolingType key, Func<Node> template, int preload = 0) =>
        new() { poolingType = key, poolingObj = template, poolingNum = preload };

    public static PoolingSystem_Manager Build(Node parent)
    {
        var pools = parent.AddChild("Pools");
        var byIsView = Entries.ToLookup(entry => entry.poolingType.ToString().EndsWith("_View", StringComparison.Ordinal));

        // Idle screen elements lie outside every canvas, where they would be drawn on the field.
        Node UnseenGroup(string name) => pools.AddChild(new Node(name) { Opacity = 0 });

        return pools.Add(new PoolingSystem_Manager
        {
            poolingDataArr_CharView = [.. byIsView[true]],
            poolingDataArr = [.. byIsView[false]],
            heroGroupTrf = pools.AddChild("Heroes"),
            monsterGroupTrf = pools.AddChild("Monsters"),
            fieldGroupTrf = pools.AddChild("Field"),
            stageGroupTrf = pools.AddChild("Stages"),
            projectileGroupTrf = pools.AddChild("Projectiles"),
            effectGroupTrf = pools.AddChild("Effects"),
            skillGroupTrf = pools.AddChild("Skills"),
            warningGroupTrf = pools.AddChild("Warnings"),
            summonWayGroupTrf = pools.AddChild("SummonWays"),
            abnormalConditionGroupTrf = pools.AddChild("StatusEffects"),
            lobbyGroupTrf = pools.AddChild("Lobby"),
            zoneGroupTrf = pools.AddChild("Zones"),
            equipGroupTrf = pools.AddChild("Equipment"),
            uiGroupTrf = UnseenGroup("ScreenElements"),
            uiGroupTrf_StageIslandElem = UnseenGroup("StageIslands"),
        });
    }
}
