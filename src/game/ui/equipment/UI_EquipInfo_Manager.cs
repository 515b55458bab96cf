/*
 * Holds at most one info panel and lays it over the current screen. While the panel is open the
 * manager listens for pieces being removed, and Deactivate_Func ends that listening along with the
 * panel.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Shows one piece's panel over any screen, until it is closed or the piece is dismantled.</summary>
public sealed class UI_EquipInfo_Manager : Component
{
    public static UI_EquipInfo_Manager Instance = null!;

    public required Node groupObj, infoGroupTrf;

    private UI_EquipInfo_Script? infoClass;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        // Nothing has been subscribed yet at this point, so isInit skips the unsubscribing.
        Deactivate_Func(isInit: true);
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Actiavte_Func(int userEquipKey, UI_EquipInfo_Script.InfoType infoType)
    {
        groupObj.Shown = true;
        UI_Global_Manager.Instance.SetSibling_Func(true, Node);
        // A panel left from an earlier call is closed before its reference is replaced.
        infoClass?.Deactivate_Func();
        infoClass = UI_EquipInfo_Script.Activate_Func(infoType, userEquipKey, infoGroupTrf);
        User.equipment.Subscribe_OnEquipRemoveObs_Func(CallDel_RemoveEquip_Func);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) User.equipment.Unsubscribe_OnEquipRemoveObs_Func(CallDel_RemoveEquip_Func);
        infoClass?.Deactivate_Func();
        // Null is what marks the panel as closed for TryGetUserEquipKeyByInfo_Func.
        infoClass = null;
        groupObj.Shown = false;
    }

    public bool TryGetUserEquipKeyByInfo_Func(out int userEquipKey)
    {
        // With no panel the key is -1 and the result false.
        userEquipKey = infoClass?.UserEquipKey ?? -1;
        return infoClass is not null;
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    private void CallDel_RemoveEquip_Func(int userEquipKey)
    {
        // Removing some other piece leaves the panel open.
        if (TryGetUserEquipKeyByInfo_Func(out int shownKey) && shownKey == userEquipKey) Deactivate_Func();
    }
}
