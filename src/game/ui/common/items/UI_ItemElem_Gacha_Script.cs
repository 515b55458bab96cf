/*
 * Builds an icon for a possible prize from an item type, a ready-made quantity text and a chance.
 * Activate_Func bypasses Activate_CommonItem_Func, so no item or quantity is stored.
 */
namespace Driftward.Game;

/// <summary>Shows an item that may be won, with its chance. It holds no item.</summary>
public sealed class UI_ItemElem_Gacha_Script : UI_ItemElem_Common_Script
{
    /// <summary>
    /// Below 0, so it fails the test that shows the chance, just as 0 does.
    /// </summary>
    private const float NoChance = -1;

    public required Node percentGroupObj;
    public required Label percentTmp;

    private float percent = NoChance;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_Gacha;

    /// <param name="percent">From 0, which shows no chance, to 1.</param>
    public static UI_ItemElem_Gacha_Script Activate_Func(
        ItemType itemType, string quantityStr, float percent, Node parentTrf, float scale = 1)
    {
        var elem = (UI_ItemElem_Gacha_Script)Spawn_Func(PoolingType.UI_ItemElem_Gacha, parentTrf, scale);
        // Must come before SetCommonItem_Func, which reads the chance to show or hide its group.
        elem.SetPercent_Func(percent);
        elem.SetCommonItem_Func(DataOf(itemType));
        elem.SetTxt_Func(quantityStr);
        elem.Activate_Func();
        return elem;
    }

    /// <summary>
    /// Rewrites the text only; the group's visibility changes with the next SetCommonItem_Func.
    /// </summary>
    public void SetPercent_Func(float percent)
    {
        this.percent = percent;
        percentTmp.Text = percent.GetPercentStr_Func();
    }

    public override void Deactivate_Func(bool isInit = false, bool isReturnPool = true)
    {
        percent = NoChance;
        base.Deactivate_Func(isInit, isReturnPool);
    }

    protected override void SetCommonItem_Func(ItemData itemData)
    {
        base.SetCommonItem_Func(itemData);
        // A chance of 0.05 shows the group, while 0 hides it.
        percentGroupObj.Shown = percent > 0;
    }
}
