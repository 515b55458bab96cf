/*
 * Runs the screen of one tower, leaving the rows and the scrolling to ElemController and the keys
 * to keyClass and keyEarnAdClass. Init_Func must come first, because the controller reads the
 * element through this object. Rows send their clicks and the end of the leaving clip back here,
 * and this class passes them to the dungeon manager, the floor pop-up or the controller.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>The floors of one element's tower. After a victory the party is seen to climb to the next floor.</summary>
public sealed partial class UI_InfiniteTower_Script : Component
{
    public required Node groupObj, backBtnObj;
    public required Label titleTmp;
    public required UI_DungeonFloorInfo_InfiniteTower_Script floorInfoClass;
    public required ElemController elemControllerClass;
    public required UI_DungeonKey_Script keyClass;
    public required UI_KeyEarnAD_InfiniteTower_Script keyEarnAdClass;

    public ElementalType GetElementalType { get; private set; }

    private BaseStageData Tower => new(StageType.InfiniteTower, GetElementalType);

    public void Init_Func() => elemControllerClass.Init_Func(this);

    public void Activate_Func(ElementalType elementalType, bool isClearFloor, int standFloorID)
    {
        // Comes first, since Tower, the controller's floor count and the rows' colours are all
        // read from this element.
        GetElementalType = elementalType;
        (groupObj.Shown, backBtnObj.Shown) = (true, !isClearFloor);
        // The last argument is the first floor not yet won, which separates cleared, open and
        // locked rows.
        elemControllerClass.Activate_Func(isClearFloor, standFloorID, User.stage.GetCurrentDungeonFloor_Func(Tower));
        keyClass.Activate_Func(Tower);
        SetLanguage_Func();
        UI_TutorialSystem_Manager.Instance.OnBegin_EnterDungeon_Func(StageType.InfiniteTower, elementalType);
    }

    public void Deactivate_Func()
    {
        floorInfoClass.Deactivate_Func();
        keyEarnAdClass.Deactivate_Func();
        elemControllerClass.Deactivate_Func();
        keyClass.Deactivate_Func();
        groupObj.Shown = false;
    }

    public void EnterDungeon_Func(int floorID)
    {
        // A false result opens the pop-up for earning keys.
        if (!UI_Dungeon_Manager.Instance.EnterDungeon_Func(floorID, Data.stage.towerKeyCost))
            ActivateKeyEarnPopUp_Func();
        // Runs whichever way the entry went, and replaces a glide still under way.
        elemControllerClass.SetScrollSmooth_Func(floorID);
    }

    public void ShowFloorInfo_Func(int floorID) => floorInfoClass.Activate_Func(GetElementalType, floorID);

    public void HeroComingFloor_Func(int floorID) => elemControllerClass.SetStandFloor_Func(floorID);

    /// <summary>
    /// After a victory the back button is hidden from Activate_Func until the glide ends here, so
    /// the player can't leave through it in the middle of the climb.
    /// </summary>
    public void SmoothScrollDone_Func() => backBtnObj.Shown = true;

    public void ActivateKeyEarnPopUp_Func() => keyEarnAdClass.Activate_Func(Tower);

    public void SetLanguage_Func()
    {
        titleTmp.Text = Texts.GetLcz_InfiniteTowerName_Func(GetElementalType);
        elemControllerClass.SetLanguage_Func();
    }

    public void CallBtn_Back_Func() => UI_Dungeon_Manager.Instance.CloseFloorList_Func();

    public void CallBtn_KeyEarn_Func() => ActivateKeyEarnPopUp_Func();
}
