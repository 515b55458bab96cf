/*
 * Shows one piece of equipment, owned or merely previewed, and can draw new weapons for the
 * player. The static Activate_Func overloads lead to the first of them, which takes an icon from
 * the pool and hands it to Fill; SetData_Func calls Fill on an icon that already exists. The user
 * key decides what a selection can do: only a key above 0 lets the icon open the equipment's info.
 * Grant_Func adds drawn pieces to the player's equipment and returns their icons, leaving the save
 * to its caller.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The icon of a piece of equipment with its level.</summary>
public sealed class UI_ItemElem_Equip_Script : UI_ItemElem_BaseImage_Script, UI_GachaElem_Script.IGachaElem
{
    /// <summary>Shown while a hero wears the piece.</summary>
    public required Node equipStateObj;

    /// <summary>
    /// Only a wish: OpensInfo also asks for an owned piece.
    /// </summary>
    private bool isShowInfoWhenSelected;

    public override ItemElemType GetItemElemType => ItemElemType.Equip;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_Equipment;

    /// <summary>
    /// An icon that opens its info can be selected even where the base class would refuse.
    /// </summary>
    public override bool IsSelectable => base.IsSelectable || OpensInfo;

    /// <summary>
    /// Read from the marker itself, so SetArmed_Func changes the mark and this answer together.
    /// </summary>
    public bool IsArmed => equipStateObj.Shown;

    /// <summary>0 for a piece that the player does not own.</summary>
    public int GetUserEquipKey { get; private set; }

    public EquipmentType GetEquipType { get; private set; }

    public HeroGrade GetElemGrade { get; private set; }

    /// <summary>
    /// A preview has key 0 and opens nothing, even if its caller asked for the info.
    /// </summary>
    private bool OpensInfo => isShowInfoWhenSelected && GetUserEquipKey > 0;

    private static UserSystem_Manager.Equipment Owned => User.equipment;

    public static UI_ItemElem_Equip_Script Activate_Func(
        EquipmentType equipType, int lv, Node parentTrf, float scale = 1, bool isArmed = false,
        Action<UI_ItemElem_Script>? selectCallback = null,
        bool isAniPlay = true, int userEquipKey = 0, bool isShowInfoWhenSelected = false)
    {
        var elem = (UI_ItemElem_Equip_Script)Spawn_Func(PoolingType.UI_ItemElem_Equipment, parentTrf, scale, selectCallback);
        elem.Fill(equipType, lv, userEquipKey, isArmed, isAniPlay, isShowInfoWhenSelected);
        return elem;
    }

    public static UI_ItemElem_Equip_Script Activate_Func(
        UserData_Equipment userEquipData, Node parentTrf, float scale = 1, bool isArmed = false,
        Action<UI_ItemElem_Script>? selectCallback = null, bool isAniPlay = true, bool isShowInfoWhenSelected = false) =>
        Activate_Func(
            userEquipData.equipType, userEquipData.equipLv, parentTrf, scale, isArmed, selectCallback, isAniPlay,
            userEquipData.userEquipKey,
            isShowInfoWhenSelected);

    /// <summary>
    /// The key must be that of a piece the player owns, as the data found for it is read straight
    /// away.
    /// </summary>
    public static UI_ItemElem_Equip_Script Activate_Func(
        int userEquipKey, Node parentTrf, float scale = 1, bool isArmed = false, Action<UI_ItemElem_Script>? selectCallback = null,
        bool isAniPlay = true, bool isShowInfoWhenSelected = false) =>
        Activate_Func(
            Owned.GetUserEquipData_Func(userEquipKey)!, parentTrf, scale, isArmed, selectCallback, isAniPlay, isShowInfoWhenSelected);

    public static UI_ItemElem_Equip_Script Activate_AutoArmedCheck_Func(
        UserData_Equipment userEquipData, Node parentTrf, float scale = 1, Action<UI_ItemElem_Script>? selectCallback = null,
        bool isAniPlay = true) =>
        Activate_AutoArmedCheck_Func(userEquipData.userEquipKey, parentTrf, scale, selectCallback, isAniPlay);

    /// <summary>
    /// Looks up whether the piece is worn, so the caller need not pass isArmed.
    /// </summary>
    public static UI_ItemElem_Equip_Script Activate_AutoArmedCheck_Func(
        int userEquipKey, Node parentTrf, float scale = 1, Action<UI_ItemElem_Script>? selectCallback = null, bool isAniPlay = true) =>
        Activate_Func(userEquipKey, parentTrf, scale, Owned.IsArmed_Func(userEquipKey), selectCallback, isAniPlay);

    /// <summary>
    /// Draws the weapons that a gacha item stands for and shows them. They are the player's at once, though saving is left to the caller.
    /// Any other item gives none.
    /// </summary>
    public static List<UI_ItemElem_Equip_Script> Grant_Func(ItemType itemType, Node parentTrf, int quantity, float scale = 1)
    {
        // Both tests must pass: the item is of the gacha category, and its gacha draws from the
        // weapon pool. A gacha with another pool gives an empty list and adds nothing to the
        // player's equipment.
        if (DataOf(itemType).itemCategory != ItemCategory.Gacha
            || GachaSystem_Manager.GachaOf(itemType) is not { poolCategory: GachaData.PoolCategory.Weapon } gacha)
            return [];

        List<UI_ItemElem_Equip_Script> elems = [];
        // Each round is a separate draw: a quantity of 3 gives three pieces and three icons, and 0
        // gives an empty list.
        for (int i = 0; i < quantity; i++)
        {
            var piece = Owned.AddEquip_Func(GachaSystem_Manager.Instance.GetGachaItemResult_Equip_Func(gacha), false, false, 1);
            // The icon is built from the player's new entry, and its key is what allows the info
            // to open.
            elems.Add(Activate_Func(piece, parentTrf, scale, isShowInfoWhenSelected: true));
        }

        // Sorted once after the last piece, not after each draw.
        Owned.Sort_Func();
        return elems;
    }

    public void SetData_Func(int userEquipKey, bool isEquiped, bool isAniPlay = true, bool isShowInfoWhenSelected = false) =>
        SetData_Func(Owned.GetUserEquipData_Func(userEquipKey)!, isEquiped, isAniPlay, isShowInfoWhenSelected);

    /// <summary>
    /// Refills this icon in place, without taking another from the pool.
    /// </summary>
    public void SetData_Func(
        UserData_Equipment userEquipData, bool isEquiped, bool isAniPlay = true, bool isShowInfoWhenSelected = false) =>
        Fill(userEquipData.equipType, userEquipData.equipLv, userEquipData.userEquipKey, isEquiped, isAniPlay, isShowInfoWhenSelected);

    public void SetLv_Func(int lv) => SetTxt_Func(Lcz.Level(lv));

    public void SetArmed_Func(bool isOn) => equipStateObj.Shown = isOn;

    public override ItemCategory GetItemCategory_Func() => ItemCategory.Equipment;

    public override void Deactivate_Func(bool isInit = false, bool isReturnPool = true)
    {
        base.Deactivate_Func(isInit, isReturnPool);
        (GetEquipType, GetElemGrade) = (EquipmentType.None, HeroGrade.None);
    }

    /// <summary>
    /// The interface's method has no parameters, and a method with optional ones does not implement
    /// it, so this forwards with the defaults.
    /// </summary>
    void UI_GachaElem_Script.IGachaElem.Deactivate_Func() => Deactivate_Func();

    public override void CallBtn_Selected_Func()
    {
        base.CallBtn_Selected_Func();
        // Tested after the inherited handling, so it goes by the piece that the icon holds by
        // then.
        if (OpensInfo) UI_EquipInfo_Manager.Instance.Actiavte_Func(GetUserEquipKey, UI_EquipInfo_Script.InfoType.Simple);
    }

    /// <summary>
    /// The grade comes from the equipment's data, not from the caller. Activate_Func is called
    /// last, when level, worn mark and sprites already belong to the new piece.
    /// </summary>
    private void Fill(EquipmentType equipType, int lv, int userEquipKey, bool isArmed, bool isAniPlay, bool showsInfo)
    {
        var equipData = Data.equipment.GetEquipData_Func(equipType);
        (GetEquipType, GetElemGrade, GetUserEquipKey, isShowInfoWhenSelected) = (equipType, equipData.equipGrade, userEquipKey, showsInfo);
        SetLv_Func(lv);
        SetArmed_Func(isArmed);
        SetSprites(equipData.GetItemBgSprite_Func(), equipData.GetIconSprite_Func());
        Activate_Func(isAniPlay);
    }
}
