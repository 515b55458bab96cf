/*
 * Shows a piece next to its enhanced form and waits for an answer. The enhancing itself is left to
 * UI_EquipUpgrade_Manager, which is called when the player agrees. Activate_Func adds icons to a
 * list that Deactivate_Func closes.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Asks before a piece is enhanced, showing it beside what it becomes.</summary>
public sealed class UI_EquipEnhance_Script : Component
{
    public required Node groupObj, currentElemGroupTrf, enhancedElemGroupTrf;
    public required LocalizationSystem_Manager.LczData[] lczDataArr;

    private readonly List<UI_ItemElem_Equip_Script> icons = [];

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(int userEquipKey)
    {
        groupObj.Shown = true;
        foreach (var text in lczDataArr) text.SetLcz_Func();

        var piece = OwnedEquip(userEquipKey);
        icons.Add(piece.GetSpawnEquipElemClass_Func(currentElemGroupTrf, isEquiped: true, isAniPlay: false));
        // A piece with no enhanced type shows only its present form. Otherwise the second icon
        // changes the type but keeps the level: a level 7 piece is shown at level 7.
        if (EnumChange.TryGetEquipType_Enhance_Func(piece.equipType, out var enhancedType))
            icons.Add(UI_ItemElem_Equip_Script.Activate_Func(enhancedType, piece.equipLv, enhancedElemGroupTrf));
    }

    public void Deactivate_Func()
    {
        icons.CloseAll(icon => icon.Deactivate_Func());
        groupObj.Shown = false;
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_Enhance_Func()
    {
        // The pop-up is closed first, so it is gone by the time the upgrade screen reacts.
        Deactivate_Func();
        UI_EquipUpgrade_Manager.Instance.OnEnhance_Func();
    }
}
