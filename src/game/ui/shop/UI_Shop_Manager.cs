/*
 * Runs the shop tab as a set of product groups. Init_Func works in two steps: layer 0 sets
 * Instance and prepares the format held by UI_ShopGroup_CP_Script, and any other layer initialises
 * the groups and files them by group type. Activate_Func and Deactivate_Func pass opening and
 * closing on to the groups and switch the music between shop and lobby. SyncEpicFixedValue_Func
 * and GetShopGroupClass_Func find a group through that dictionary.
 */
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;
using GroupType = Driftward.Game.UI_ShopGroup_Script.GroupType;

namespace Driftward.Game;

/// <summary>The shop's tab: a scroll of groups of products.</summary>
public sealed class UI_Shop_Manager : Component
{
    public static UI_Shop_Manager Instance = null!;

    public required Node groupObj;
    public required ScrollView scrollRect;
    public required UI_ShopGroup_Script[] shopGroupClassArr;

    /// <summary>
    /// Empty until Init_Func has run with a layer other than 0.
    /// </summary>
    private readonly Dictionary<GroupType, UI_ShopGroup_Script> shopGroupClassDic = [];

    public UI_ShopGroup_EquipGacha_Script? EquipGachaGroup => GetShopGroupClass_Func<UI_ShopGroup_EquipGacha_Script>(GroupType.EquipGacha);

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            UI_ShopGroup_CP_Script.FixedFormat.Init_Func();
            return;
        }

        foreach (var group in shopGroupClassArr)
        {
            group.Init_Func();
            shopGroupClassDic.Add_Func(group.GetGroupType, group);
        }

        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        scrollRect.Position = 1;
        foreach (var group in shopGroupClassArr) group.Activate_Func();
        SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Shop);
        SetLanguage_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // At setup the shop has not been open, so the groups, the menu mark and the music are left
        // alone.
        if (!isInit)
        {
            foreach (var group in shopGroupClassArr) group.Deactivate_Func();
            UI_BottomMenu_Manager.Instance.ClearMenuSelected_Func(UI_BottomMenu_Manager.MenuType.Shop);
            SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Lobby);
        }

        groupObj.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        foreach (var group in shopGroupClassArr) group.SetLanguage_Func(languageType);
    }

    /// <summary>Rewrites the line that counts down to the guaranteed Epic of that draw.</summary>
    public void SyncEpicFixedValue_Func(GachaType gachaType)
    {
        // Other draws map to None. A group that does not implement IFixedEpic is passed over by
        // the cast and the null check. UI_Gacha_Manager calls this with each deal.
        var groupType = gachaType switch
        {
            GachaType.ShopGachaCommonHero => GroupType.HeroGacha,
            GachaType.ShopGachaCommonEquip => GroupType.EquipGacha,
            _ => GroupType.None,
        };
        (shopGroupClassDic.GetValue_Func(groupType) as UI_ShopGroup_Script.IFixedEpic)?.SyncEpicFixedValue_Func();
    }

    /// <summary>
    /// Null also when the group is there but is not a T, so a wrong pairing of type and key looks
    /// like a missing group instead of throwing.
    /// </summary>
    public T? GetShopGroupClass_Func<T>(GroupType groupType) where T : UI_ShopGroup_Script =>
        shopGroupClassDic.GetValue_Func(groupType) as T;
}
