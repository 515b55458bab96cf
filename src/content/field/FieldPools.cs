/*
 * Lists the pool entries of the four stage fields, the tombstone and the submitted item, then
 * appends those of the drifting islands and the stage map. The stage entries hand over a lambda,
 * so no field is built while the list is being put together.
 */
using static Driftward.Content.PoolCatalogue;

namespace Driftward.Content;

/// <summary>The pools of the stage fields and of the lobby's sea.</summary>
public static class FieldPools
{
    public static IEnumerable<PoolingData> Entries =>
    [
        Entry(PoolingType.FieldStage_Normal, () => Field(map => new Field_Stage_Normal_Script { navMap2DClass = map })),
        Entry(PoolingType.FieldStage_InfiniteTower, () => Field(map => new Field_Stage_InfiniteTower_Script { navMap2DClass = map })),
        Entry(PoolingType.FieldStage_EquipDungeon, () => Field(map => new Field_Stage_EquipDungeon_Script { navMap2DClass = map })),
        Entry(PoolingType.FieldStage_ChapBoss, () => Field(map => new Field_Stage_ChapBoss_Script
        {
            navMap2DClass = map, clearTutoGroup = TutorialGroups.Shop,
        })),
        Entry(PoolingType.Field_TombStone, FieldItems.Tombstone),
        Entry(PoolingType.Submit_Item, FieldItems.Load),
        .. DriftingIslands.Entries,
        .. StageMap.Entries,
    ];

    /// <summary>
    /// The node has to exist first, because the nav map is made for it. Only then can the field be
    /// created with that map already set.
    /// </summary>
    private static Node Field(Func<NavMap2D_Script, Field_Stage_Script> create)
    {
        var node = new Node("StageField");
        node.Add(create(FieldArt.NavMap(node)));
        return node;
    }
}
