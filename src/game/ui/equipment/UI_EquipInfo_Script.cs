/*
 * Fills a pooled panel with one piece's record and passes its button presses on. Callers open it
 * through the static Activate_Func, which takes a panel from the pool, sets the buttons, fills in
 * the data and then listens for level changes. Deactivate_Func undoes this and gives the panel
 * back, so a caller must drop its reference afterwards. SetData_Func refills an open panel in
 * full, while Sync_Func redraws just what follows the level. Button presses go to one static
 * observer shared by all panels, and then to the panel's own follow-up, such as opening the
 * upgrade screen.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BtnState = Driftward.Game.UI_EquipInfo_Script.ButtonData.BtnState;

namespace Driftward.Game;

/// <summary>The panel of one owned piece of equipment: its stats, its options and up to two buttons.</summary>
public sealed partial class UI_EquipInfo_Script : Component, IPooler
{
    public required Node iconGroupTrf;
    public required Label nameTmp, gradeTmp, lvTmp, jobTmp, dmgTmp, hpTmp, skillTmp;
    public required LocalizationSystem_Manager.LczData skillLczData;
    public required Label[] optionDescTmpArr;
    /// <summary>Left, then right.</summary>
    public required ButtonData[] buttonDataArr;

    /// <summary>
    /// Static, so a listener gets the state of the button but not which panel or piece it came
    /// from. It has to work that out from its own data.
    /// </summary>
    private static readonly Observer_Action<BtnState> btnStateObs = new();

    private UI_ItemElem_Equip_Script? icon;

    /// <summary>
    /// Decides the two buttons through the switch in Activate_Func. Simple has no case of its own
    /// there and ends up without a button, as None does.
    /// </summary>
    public enum InfoType { None = 0, WaitForChoise = 10, Armed = 20, OnlyDismantle = 30, Simple = 40, OnlyDisarmed = 50 }

    public InfoType GetInfoType { get; private set; }
    /// <summary>
    /// Is -1 while the panel is closed. The level callback and the button actions rely on it naming
    /// the shown piece.
    /// </summary>
    public int UserEquipKey { get; private set; } = -1;

    /// <summary>Hears the buttons of every panel.</summary>
    public static void Subscribe_Func(Action<BtnState> del) => btnStateObs.Subscribe_Func(del);

    public static void Unsubscribe_Func(Action<BtnState> del) => btnStateObs.Unsubscribe_Func(del);

    public static UI_EquipInfo_Script Activate_Func(InfoType infoType, int userEquipKey, Node parentTrf, bool isElemAniPlay = true)
    {
        var panel = ScreenPool.Take<UI_EquipInfo_Script>(PoolingType.UI_EquipInfo, parentTrf);
        panel.Activate_Func(infoType, userEquipKey, isElemAniPlay);
        return panel;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    /// <summary>
    /// Also runs on a panel that is already open, for instance after an enhancement. It leaves the
    /// buttons and the subscription as they are.
    /// </summary>
    public void SetData_Func(int userEquipKey, bool isElemAniPlay, bool isEquiped)
    {
        UserEquipKey = userEquipKey;
        var piece = OwnedEquip(userEquipKey);
        var row = piece.GetEquipData_Func();
        (nameTmp.Text, gradeTmp.Text, jobTmp.Text) = (row.GetNameLcz_Func(), row.GetGradeLcz_Func(), Texts.GetLcz_Func(row.heroJob));
        nameTmp.Color = gradeTmp.Color = Data.ui.GetHeroGradeColor_Func(row.equipGrade);
        skillLczData.SetLcz_Func();

        // A refill would otherwise leave the former icon under the same parent next to the new
        // one.
        icon?.Deactivate_Func();
        icon = piece.GetSpawnEquipElemClass_Func(iconGroupTrf, isEquiped: isEquiped, isAniPlay: isElemAniPlay);
        // Has to come after the icon is made, because Sync_Func writes the level on it without a
        // null check.
        Sync_Func(piece);
    }

    public void Deactivate_Func()
    {
        // A panel resting in the pool must not react to level changes, and its next opening
        // subscribes again.
        User.equipment.Unsubscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        icon?.Deactivate_Func();
        (icon, GetInfoType, UserEquipKey) = (null, InfoType.None, -1);
        ScreenPool.Return(PoolingType.UI_EquipInfo, this);
    }

    public void SelectBtn_Func(BtnState btnState)
    {
        // Listeners run first and may close this panel, which resets UserEquipKey to -1. The
        // Upgrade and Dismantle branches read the key after that, so a listener must leave the
        // panel open for those two states.
        btnStateObs.Notify_Func(btnState);
        if (btnState is BtnState.Armed or BtnState.Disarmed) PlaySfx(SoundDataTable.SfxType.Equip_Equipment);
        else if (btnState == BtnState.Upgrade) UI_EquipUpgrade_Manager.Instance.Activate_Func(UserEquipKey);
        else if (btnState == BtnState.Dismantle) UI_EquipDismantle_Manager.Instance.Activate_Func(UserEquipKey);
    }

    public void CallBtn_Func(bool isRight) => SelectBtn_Func(buttonDataArr[isRight ? 1 : 0].GetBtnStage);

    public void CallBtn_OptionInfo_Func() => UI_EquipOptionInfo_Manager.Instance.Actiavte_Func();

    private static string Line(string lczKey, string value) =>
        $"{Lcz.Text(lczKey)} {RichText_C.GetColor_Func(value, Data.ui.HighlightColor)}";

    private void Activate_Func(InfoType infoType, int userEquipKey, bool isElemAniPlay)
    {
        GetInfoType = infoType;
        // The left button takes the first state. A WaitForChoise panel thus offers Armed on the
        // left and Dismantle on the right, while OnlyDismantle leaves the right one at None.
        var (left, right) = infoType switch
        {
            InfoType.WaitForChoise => (BtnState.Armed, BtnState.Dismantle),
            InfoType.Armed => (BtnState.Disarmed, BtnState.Upgrade),
            InfoType.OnlyDismantle => (BtnState.Dismantle, BtnState.None),
            InfoType.OnlyDisarmed => (BtnState.Disarmed, BtnState.None),
            _ => (BtnState.None, BtnState.None),
        };
        buttonDataArr[0].Activate_Func(left);
        buttonDataArr[1].Activate_Func(right);
        SetData_Func(userEquipKey, isElemAniPlay, isEquiped: infoType == InfoType.Armed);
        // Comes last, so that a callback finds both the key and the icon in place.
        User.equipment.Subscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
    }

    /// <summary>All that depends on the level.</summary>
    private void Sync_Func(UserData_Equipment piece)
    {
        var stat = piece.GetDefaultStat_Func();
        icon!.SetLv_Func(piece.equipLv);
        // Just the current level is highlighted. Level 5 of 20 gives the label, a coloured 5 and
        // then a plain "/20".
        lvTmp.Text = $"{Line(Localize_Status_Lv, $"{piece.equipLv}")}/{piece.GetMaxLv_Func()}";
        dmgTmp.Text = Line(Localize_Status_ATK, $"+{stat.dmg.ToString_Func()}");
        hpTmp.Text = Line(Localize_Status_HP, $"+{stat.hp.ToString_Func()}");
        skillTmp.Text = stat.skill > 0 ? Line(Localize_UIEquipmentOptionStat, $"+{stat.skill.GetPercentStr_Func()}") : "";

        // Lines are blanked first because the loop below stops at the shorter of the two arrays.
        // With four lines and two options, the last two would keep the text of the piece shown
        // before.
        foreach (var line in optionDescTmpArr) line.Text = "";
        foreach (var (line, option) in optionDescTmpArr.Zip(piece.optionDataArr))
            line.Text = Data.equipment.GetOptionData_Func(option.optionKey)?.GetLczDesc_Func(option.bonusValue, stat.skill) ?? "";
    }

    private void CallDel_OnEquipLvChanged_Func(int userEquipKey, int equipLv)
    {
        // Level changes of other pieces arrive here too. The record is read again because the
        // stats and option texts change along with the level.
        if (userEquipKey == UserEquipKey) Sync_Func(OwnedEquip(userEquipKey));
    }
}
