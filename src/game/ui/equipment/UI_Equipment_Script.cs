/*
 * Runs the equipment screen of one hero. Actiavte_Func builds the list and subscribes to the
 * shared panel buttons and to changes in the equipment, and Deactivate_Func reverses both. At rest
 * the worn piece's panel is in the bottom place. Choosing another piece moves that panel to the
 * top place, and DropChoice brings it back. Taking off and putting on share Disarm, and save once
 * when they are done.
 */
using static Driftward.Game.ScreenServices;
using BtnState = Driftward.Game.UI_EquipInfo_Script.ButtonData.BtnState;
using InfoType = Driftward.Game.UI_EquipInfo_Script.InfoType;

namespace Driftward.Game;

/// <summary>
/// Lists the equipment of a hero's job, to put on and take off. The chosen piece's panel sits at the bottom, and the worn piece's
/// moves up above it so that the two can be compared.
/// </summary>
public sealed partial class UI_Equipment_Script : Component
{
    public const float MoveDuration = .25f;

    public required Node groupObj;
    public required InfoData topControlData, bottomControlData;
    public required ScrollView scrollRect;
    public required Skeleton bodySG;
    public required Label labelTmp, nothingTmp;

    /// <summary>
    /// List entries by equipment key. Change notices use it to find their entry, and pieces missing
    /// from it are ignored.
    /// </summary>
    private readonly Dictionary<int, UI_EquipElem_Script> elemClassDic = [];
    private readonly WhichOne<UI_EquipElem_Script> elemWhichOne = new();
    private int userHeroKey = -1;

    /// <summary>
    /// Looks up what the hero's record says right now, so it changes as soon as the record does.
    /// Null if the hero wears nothing from this list.
    /// </summary>
    private UI_EquipElem_Script? ArmedElem => elemClassDic.GetValueOrDefault(OwnedHero(userHeroKey).userEquipKey);

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void Actiavte_Func(int userHeroKey)
    {
        groupObj.Shown = true;
        this.userHeroKey = userHeroKey;
        var hero = OwnedHero(userHeroKey);
        bodySG.ShowHero(hero.heroType, hero.heroGrade);
        labelTmp.SetLcz_Func(GameDataKeys.Localize_UIEquipable);

        // Upgrades leave the order alone, so that icons do not move under the finger.
        User.equipment.Sort_Func();
        if (User.equipment.TryGetUserEquipKey_Func(hero.GetHeroJob_Func(), out var keys))
        {
            foreach (int key in keys) elemClassDic[key] = UI_EquipElem_Script.Activate_Func(key, scrollRect.Content, SelectedElem_Func);
        }

        scrollRect.ShowFromTop();
        SyncNothing();
        // The worn piece starts out as the chosen one, so the screen opens in its resting state.
        if (ArmedElem is { } armed)
        {
            bottomControlData.Activate_Func(armed, InfoType.Armed, isElemAniPlay: true);
            elemWhichOne.Selected_Func(armed);
        }

        UI_EquipInfo_Script.Subscribe_Func(SelectedInfoBtn_Func);
        User.equipment.Subscribe_OnEquipRemoveObs_Func(CallDel_EquipRemove_Func);
        User.equipment.Subscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        User.equipment.Subscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // At start-up nothing has been opened or subscribed yet, so there is nothing to undo.
        if (!isInit)
        {
            topControlData.Deactivate_Func();
            bottomControlData.Deactivate_Func();
            foreach (var elem in elemClassDic.Values) elem.Deactivate_Func();

            UI_EquipInfo_Script.Unsubscribe_Func(SelectedInfoBtn_Func);
            User.equipment.Unsubscribe_OnEquipRemoveObs_Func(CallDel_EquipRemove_Func);
            User.equipment.Unsubscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
            User.equipment.Unsubscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
        }

        userHeroKey = -1;
        elemClassDic.Clear();
        elemWhichOne.ClearWhichOne_Func();
        groupObj.Shown = false;
    }

    public void SelectedElem_Func(UI_EquipElem_Script selectedElem)
    {
        // Tapping the worn piece, or the chosen one a second time, cancels the choice.
        if (selectedElem == ArmedElem || elemWhichOne.Compare_Func(selectedElem))
        {
            DropChoice();
            return;
        }

        elemWhichOne.Selected_Func(selectedElem);
        // With A worn, tapping B moves A's panel up and puts B below. Tapping C then finds B at
        // the bottom, so A stays up and C replaces B.
        if (bottomControlData.GetInfoType == InfoType.Armed) topControlData.Change_Func(bottomControlData);
        // The hero's own worn piece has been dealt with above, so an armed entry that gets here is
        // not this hero's. It is shown as Simple, without buttons.
        bottomControlData.Activate_Func(
            selectedElem, selectedElem.IsArmed ? InfoType.Simple : InfoType.WaitForChoise, isElemAniPlay: false);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    /// <summary>Back to the worn piece alone, or to nothing.</summary>
    private void DropChoice()
    {
        elemWhichOne.SelectCancel_Func();
        // If the hero wears nothing, the top place is empty and the bottom one becomes empty as
        // well. A panel of type Armed is already where it belongs.
        if (bottomControlData.GetInfoType != InfoType.Armed) bottomControlData.Change_Func(topControlData);
        if (ArmedElem is { } armed) elemWhichOne.Selected_Func(armed);
    }

    private void SelectedInfoBtn_Func(BtnState btnState)
    {
        // The notice does not name a piece. The bottom place is the only one that opens
        // WaitForChoise panels, so the piece to put on is found there.
        if (btnState == BtnState.Disarmed) TakeOff();
        else if (btnState == BtnState.Armed) PutOn(elemClassDic[bottomControlData.GetUserEquipKey]);
    }

    private void TakeOff()
    {
        // While another piece is being compared, the worn panel is at the top and Disarm closes
        // it. The choice at the bottom then stays open.
        if (bottomControlData.GetInfoType == InfoType.Armed)
        {
            bottomControlData.Deactivate_Func();
            elemWhichOne.SelectCancel_Func();
        }

        Disarm();
        Saving.AtOnce();
    }

    private void PutOn(UI_EquipElem_Script elem)
    {
        var hero = OwnedHero(userHeroKey);
        // The hero's grade must at least equal the piece's. The check comes before any change, so
        // a refusal leaves record and panels untouched.
        if (hero.heroGrade < OwnedEquip(elem.GetUserEquipKey).GetEquipGrade_Func())
        {
            Toast(UI_Toast_Manager.ToastType.Equip_NotEnoughGrade);
            return;
        }

        // Has to be read before Disarm, which clears it. The icon makes its entrance only if the
        // hero wore nothing before.
        bool wasArmed = hero.IsArmed;
        Disarm();
        User.hero.SetArmed_Func(userHeroKey, elem.GetUserEquipKey, isSave: false);
        elem.SetArmed_Func(true);
        bottomControlData.Activate_Func(elem, InfoType.Armed, isElemAniPlay: !wasArmed);
        Saving.AtOnce();
    }

    private void Disarm()
    {
        topControlData.Deactivate_Func();
        // Must run before the record changes, since ArmedElem finds the entry through the hero's
        // equipped key. In the other order the old entry would keep its armed mark.
        ArmedElem?.SetArmed_Func(false);
        User.hero.SetDisarmed_Func(userHeroKey, isSave: false);
    }

    private void SyncNothing() => nothingTmp.Text = elemClassDic.Count == 0 ? Lcz.Text(GameDataKeys.Localize_UIEquipmentNothing) : "";

    private void CallDel_EquipRemove_Func(int removeUserEquipKey)
    {
        if (!elemClassDic.Remove(removeUserEquipKey, out var elem)) return;

        // The entry has already left the dictionary, so DropChoice cannot select it again. Its
        // panel is closed before the entry itself is.
        DropChoice();
        elem.Deactivate_Func();
        SyncNothing();
    }

    /// <summary>
    /// The entry changes its level in place, without the list being sorted again.
    /// </summary>
    private void CallDel_OnEquipLvChanged_Func(int userEquipKey, int equipLv) =>
        elemClassDic.GetValueOrDefault(userEquipKey)?.SetLv_Func(equipLv);

    private void CallDel_OnEquipEnhance_Func(int userEquipKey, HeroGrade equipGrade)
    {
        elemClassDic.GetValueOrDefault(userEquipKey)?.SetData_Func();
        // Both places are asked, because the worn panel may be in either. The one with another key
        // does nothing.
        topControlData.SetData_Func(userEquipKey);
        bottomControlData.SetData_Func(userEquipKey);
    }
}
