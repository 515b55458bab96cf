namespace Driftward.Game;

/// <summary>The icon of a box that holds some hours of idle rewards.</summary>
public sealed class UI_ItemElem_TimeBox_Script : UI_ItemElem_Common_Script
{
    public required Label timeTmp;

    public override ItemElemType GetItemElemType => ItemElemType.TimeBox;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_TimeBox;

    /// <returns>Null for a quantity of nothing that is not to be shown.</returns>
    public static UI_ItemElem_TimeBox_Script? Activate_Func(
        ItemType itemType, int quantity, Node parentTrf, float scale = 1, bool emptyQuantity = false) =>
        (UI_ItemElem_TimeBox_Script?)Activate_Func(itemType, quantity, parentTrf, scale, emptyQuantity, ItemCategory.Box);

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None) =>
        timeTmp.Text =
            EnumChange.GetTimeBoxTimer_Func(GetItemType, EnumChange.TimeBoxTimerType.Hour) + Lcz.Text(GameDataKeys.Localize_Hour);

    protected override void SetCommonItem_Func(ItemData itemData)
    {
        base.SetCommonItem_Func(itemData);
        SetLanguage_Func();
    }
}
