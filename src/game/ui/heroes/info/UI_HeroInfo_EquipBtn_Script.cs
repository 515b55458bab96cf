/*
 * Shows one hero's equipment slot between Actiavte_Func and Deactivate_Func. When unlocked, it
 * holds at most one item element and listens to two sources: the hero record for a change of item,
 * and the equipment record for a new level or grade of the item worn. The first subscription lasts
 * as long as the slot is active, the others only as long as an item is shown.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The slot that shows what a hero wears and opens its equipment screen. It is locked in the first worlds.</summary>
public sealed class UI_HeroInfo_EquipBtn_Script : Component
{
    public required Node plusObj, lockGroupObj, equipElemTrf;
    public required Label unlockConditionTmp;
    public required UI_Equipment_Script equipmentClass;

    private UI_ItemElem_Equip_Script? equipElemClass;

    public int GetUserHeroKey { get; private set; } = -1;
    /// <summary>
    /// Is -1 without an item. Items shown have keys above 0, so a match with a real key also proves
    /// that equipElemClass is not null, which the handlers rely on.
    /// </summary>
    public int GetUserEquipKey => equipElemClass?.GetUserEquipKey ?? -1;

    /// <summary>World IDs count from 0, so this is also the number of the last world that must be cleared.</summary>
    private static int UnlockWorldID => Tuning.Count(GameDataKeys.Define_EQUIP_UNLOCK_WORLD);

    public void Init_Func()
    {
        equipmentClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    public void Actiavte_Func(int userHeroKey)
    {
        Node.Shown = true;
        GetUserHeroKey = userHeroKey;
        // With an UnlockWorldID of 2, worlds 0 and 1 are locked. The label then says 3, the world
        // to reach, while the toast says 2, the world to clear.
        bool isLocked = User.stage.GetCurrentWorldID_Func() < UnlockWorldID;
        (lockGroupObj.Shown, plusObj.Shown) = (isLocked, !isLocked);
        unlockConditionTmp.Text = $"{Lcz.Text(GameDataKeys.Localize_UIWorld)} {UnlockWorldID + 1}";
        // A locked slot shows no item and does not listen for changes.
        if (isLocked) return;

        ActivateEquipElem_Func(OwnedHero(userHeroKey).userEquipKey);
        User.hero.Subscribe_OnEquipChanged_Func(CallDel_OnEquipChanged_Func);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // At Init_Func there is neither an item nor a subscription to end.
        if (!isInit)
        {
            DeactivateEquipElem_Func();
            User.hero.Unsubscribe_OnEquipChanged_Func(CallDel_OnEquipChanged_Func);
        }

        GetUserHeroKey = -1;
        Node.Shown = false;
    }

    public void CallBtn_Selected_Func()
    {
        // The lock node's visibility, set by Actiavte_Func, serves as the state here.
        if (lockGroupObj.Shown) Toast(UI_Toast_Manager.ToastType.UnlockContentCondition, $"{UnlockWorldID}");
        else equipmentClass.Actiavte_Func(GetUserHeroKey);
    }

    private void ActivateEquipElem_Func(int userEquipKey)
    {
        // Clears the former item and its subscriptions first, so changing items neither leaves two
        // elements nor registers the handlers twice. A key of 0 or less means that nothing is
        // worn, and the slot stays empty.
        DeactivateEquipElem_Func();
        if (userEquipKey <= 0) return;

        equipElemClass = UI_ItemElem_Equip_Script.Activate_Func(userEquipKey, equipElemTrf, isArmed: true, isAniPlay: false);
        User.equipment.Subscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        User.equipment.Subscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
    }

    private void DeactivateEquipElem_Func()
    {
        equipElemClass?.Deactivate_Func();
        equipElemClass = null;
        User.equipment.Unsubscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        User.equipment.Unsubscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
    }

    private void CallDel_OnEquipChanged_Func(int userHeroKey, int userEquipKey)
    {
        // The notice comes with the key of the hero concerned, which may be another one than the
        // hero shown.
        if (userHeroKey == GetUserHeroKey) ActivateEquipElem_Func(userEquipKey);
    }

    private void CallDel_OnEquipLvChanged_Func(int userEquipKey, int equipLv)
    {
        if (userEquipKey == GetUserEquipKey) equipElemClass!.SetLv_Func(equipLv);
    }

    private void CallDel_OnEquipEnhance_Func(int userEquipKey, HeroGrade equipGrade)
    {
        if (userEquipKey == GetUserEquipKey) equipElemClass!.SetData_Func(userEquipKey, isEquiped: true, isAniPlay: false);
    }
}
