/*
 * Opens and closes the inventory window and passes tab choices on to the content behind each tab.
 * Init_Func has to run first, as it publishes the instance and gives each tab its index and the
 * shared tap callback. A tap sends that index to tabWhichOne, which works on the TabCouple, and
 * the TabCouple switches its button and its content together.
 */
namespace Driftward.Game;

/// <summary>All that the player holds, with a tab for items and one for equipment.</summary>
public sealed class UI_Inventory_Manager : Component
{
    public static UI_Inventory_Manager Instance = null!;

    public required Node groupObj;
    public required Label titleTmp, closeDescTmp;
    public required TabCouple[] tabCoupleArr;

    private readonly WhichOne<TabCouple> tabWhichOne = new();

    public void Init_Func()
    {
        Instance = this;
        for (int i = 0; i < tabCoupleArr.Length; i++) tabCoupleArr[i].Init_Func(i, CallDel_Tap_Func);
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        // A second call while the window is open would jump back to tab 0, so it is ignored.
        if (groupObj.Shown) return;

        groupObj.Shown = true;
        CallDel_Tap_Func(0);
        SetLanguage_Func();
    }

    public void Deactivate_Func()
    {
        tabWhichOne.SelectCancel_Func();
        groupObj.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIInventory, languageType);
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace, languageType);
        foreach (var tab in tabCoupleArr) tab.SetLanguage_Func(languageType);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    private void CallDel_Tap_Func(int tabID) => tabWhichOne.Selected_Func(tabCoupleArr[tabID]);

    /// <summary>A tab and its content, which is built anew whenever the tab is chosen.</summary>
    public sealed class TabCouple(UI_CommonTab_Script tapClass, UI_InventoryGroup_Script invenGroupClass) : IWhichOne
    {
        public void Init_Func(int id, Action<int> callback)
        {
            tapClass.Init_Func(id, callback);
            invenGroupClass.Init_Func();
        }

        public void Selected_Func(bool repeat)
        {
            // Building the content again without deactivating it would create the icons and
            // subscriptions a second time, so a repeated choice changes nothing.
            if (repeat) return;

            tapClass.Selected_Func(repeat);
            invenGroupClass.Actiavte_Func();
        }

        public void SelectCancel_Func()
        {
            tapClass.SelectCancel_Func();
            // Deactivation also ends what the content holds, such as the item tab's quantity
            // subscriptions.
            invenGroupClass.Deactivate_Func();
        }

        public void SetLanguage_Func(LanguageType languageType) => tapClass.SetLanguage_Func(languageType);
    }
}
