/*
 * Check goes through the world bosses, two screen clips, the dungeon list and the combat text
 * pools in one pass and reports what is missing. It reads live screens through their Instance, so
 * NeedsGame is true. RequireEvent serves the clip checks, so a flow that waits for a clip's event
 * is covered by one call there.
 */
namespace Driftward.Dev;

/// <summary>The battle and dungeon screens have their names and pools, and the clips that a flow waits for have their events.</summary>
public sealed class BattleScreenRules : ContentRules
{
    private const string Screens = "src/content/ui/battle", Dungeons = "src/content/ui/dungeons";

    public override bool NeedsGame => true;

    public override void Check()
    {
        foreach (var boss in Every.Value<MonsterType>().Select(Data.monster.GetWorldBossData_Func).OfType<WorldBossData>())
            RequireTexts(boss, UI_ChapBossStage_Manager.GetNameKey_Func(boss.monsterType));

        RequireEvent(UI_ChapterEnter_Manager.Instance.anim.DefaultClip, Screens, "the stage banner");
        RequireEvent(TowerScreen.Floor().Get<UI_InfiniteTower_FloorElem_Script>()!.clearAniClip, Dungeons, "the tower's climb");

        // Siblings are compared by index: the mark must come strictly before the lock's group, or
        // it would be drawn over it.
        foreach (var parts in UI_Dungeon_Manager.Instance.dungeonListClass.elemClassArr.Select(entry => entry.parts))
            Require(parts.noticeMarkClass.Node.SiblingIndex < parts.lockSystemClass.groupObj.SiblingIndex, Dungeons, parts.titleTmp.Text,
                "its red mark lies over its lock");

        foreach (var kind in Every.Value<DamagePrintType>())
        {
            // A kind with no pool entry yields a null clip, which RequireEvent reports too.
            var pool = CombatTexts.Entries.FirstOrDefault(entry => entry.poolingType == PoolingSystem_Manager.GetPoolingType_Func(kind));
            RequireEvent(pool?.poolingObj!().Get<ClipPlayer>()?.DefaultClip, Screens, $"the combat text {kind}");
        }
    }

    /// <summary>
    /// With a null clip the comparison is null &gt; 0, which is false, so a missing clip fails like
    /// one without events.
    /// </summary>
    private void RequireEvent(Clip? clip, string folder, string owner) =>
        Require(clip?.Events.Count > 0, folder, owner, "needs a clip with the event that ends it");
}
