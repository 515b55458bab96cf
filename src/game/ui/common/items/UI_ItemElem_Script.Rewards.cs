using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public abstract partial class UI_ItemElem_Script
{
    /// <summary>
    /// Turns one reward into the icons that show it; a reward of nothing gives none. Gacha items are drawn here, and drawn equipment
    /// is the player's at once, though saving it is left to the caller.
    /// </summary>
    public static List<UI_ItemElem_Script> Activate_Func(ItemType itemType, Node parentTrf, int quantity, float scale = 1) =>
        DataOf(itemType).itemCategory switch
        {
            ItemCategory.Wealth or ItemCategory.Stone or ItemCategory.Key or ItemCategory.Scroll or ItemCategory.Box =>
                ShowItem(itemType, parentTrf, quantity, scale),
            ItemCategory.Common when itemType == ItemType.UnknownHero => [ShowKnownHero(parentTrf, scale)],
            ItemCategory.Gacha => ShowDraws(itemType, parentTrf, quantity, scale),
            _ => [],
        };

    private static List<UI_ItemElem_Script> ShowItem(ItemType itemType, Node parentTrf, int quantity, float scale) =>
        UI_ItemElem_Common_Script.Activate_Func(itemType, quantity, parentTrf, scale) is { } elem ? [elem] : [];

    private static UI_ItemElem_Hero_Script ShowKnownHero(Node parentTrf, float scale)
    {
        var heroType = User.hero.GetUnlockHeroTypeList_Func().GetRandItem_Func();
        return UI_ItemElem_Hero_Script.Activate_Func(heroType, HeroGrade.Epic, parentTrf, scale);
    }

    private static List<UI_ItemElem_Script> ShowDraws(ItemType itemType, Node parentTrf, int quantity, float scale)
    {
        var gachas = Data.gacha;
        var gacha = gachas.GetGachaData_Func(gachas.GetGachaDataKey_Func(itemType)!, GachaData.PoolCategory.None)!;
        return gacha.poolCategory switch
        {
            GachaData.PoolCategory.Scroll =>
                ShowItem(GachaSystem_Manager.Instance.GetGachaItemResult_Func(gacha), parentTrf, quantity, scale),
            GachaData.PoolCategory.Weapon => GrantEquipment(gacha, parentTrf, quantity, scale),
            _ => [],
        };
    }

    private static List<UI_ItemElem_Script> GrantEquipment(GachaData gacha, Node parentTrf, int quantity, float scale)
    {
        var equipment = User.equipment;
        List<UI_ItemElem_Script> elems = [];
        for (int i = 0; i < quantity; i++)
        {
            var piece = equipment.AddEquip_Func(GachaSystem_Manager.Instance.GetGachaItemResult_Equip_Func(gacha), false, false, 1);
            elems.Add(UI_ItemElem_Equip_Script.Activate_Func(piece, parentTrf, scale, isShowInfoWhenSelected: true));
        }

        equipment.Sort_Func();
        return elems;
    }
}
