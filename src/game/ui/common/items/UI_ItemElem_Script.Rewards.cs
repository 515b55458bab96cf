using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public abstract partial class UI_ItemElem_Script
{
    /// <summary>
    /// Turns one reward into the icons that show it; a reward of nothing gives none. Gacha items are drawn here, and drawn equipment
    /// is the player's at once, though saving it is left to the caller.
    /// </summary>
    public static List<UI_ItemElem_Script> Activate_Func(ItemType itemType, Node parentTrf, int quantity, float scale = 1)
    {
        var draws = GachaSystem_Manager.Instance;
        if (itemType == ItemType.UnknownHero)
            return [UI_ItemElem_Hero_Script.Activate_Func(draws.DrawKnownHero(), GachaSystem_Manager.KnownHeroGrade, parentTrf, scale)];
        if (draws.DrawItem(itemType) is not ItemType.None and var item)
            return UI_ItemElem_Common_Script.Activate_Func(item, quantity, parentTrf, scale) is { } elem ? [elem] : [];

        return DataOf(itemType).itemCategory == ItemCategory.Gacha
            && GachaSystem_Manager.GachaOf(itemType) is { poolCategory: GachaData.PoolCategory.Weapon } gacha
            ? GrantEquipment(gacha, parentTrf, quantity, scale)
            : [];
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
