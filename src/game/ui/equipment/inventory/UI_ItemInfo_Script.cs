/*
 * Shows an item's texts beside an icon with the owned quantity. Activate_Func creates the icon and
 * Deactivate_Func gives it up, so each opening needs a close before the next. The consumable panel
 * extends the opening and shares the closing.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Says what an item is.</summary>
public class UI_ItemInfo_Script : Component
{
    public required Node groupObj, itemElemGroupTrf;
    public required Label titleTmp, categoryTmp, descTmp, okayBtnTmp;

    private UI_ItemElem_Common_Script? itemElemClass;

    public void Init_Func() => Deactivate_Func();

    public virtual void Activate_Func(ItemData itemData)
    {
        groupObj.Shown = true;
        titleTmp.SetLcz_Func(itemData.NameLocalizeKey);
        categoryTmp.SetLcz_Func(itemData.itemCategoryLczKey);
        descTmp.SetLcz_Func(itemData.DescLocalizeKey);
        okayBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIOkay);

        int owned = User.item.GetItemQuantity_Func(itemData.itemType);
        itemElemClass = UI_ItemElem_Common_Script.Activate_Func(itemData.itemType, owned, itemElemGroupTrf);
    }

    public void Deactivate_Func()
    {
        itemElemClass?.Deactivate_Func();
        // Forgetting the icon keeps a second close from deactivating it again.
        itemElemClass = null;
        groupObj.Shown = false;
    }

    public void CallBtn_Close_Func() => Deactivate_Func();
}
