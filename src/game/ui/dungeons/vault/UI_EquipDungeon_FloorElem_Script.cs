/*
 * Draws a floor of the equipment dungeon as locked or unlocked and sends its buttons to the owning
 * screen. Init_Func binds the row once to its screen and floor, and Activate_Func can then run at
 * each opening to repaint it. The lock image doubles as the row's record of being locked.
 */
using static Driftward.Game.ScreenServices;
using BtnType = Driftward.Game.DataBase_Manager.UI.BtnType;

namespace Driftward.Game;

/// <summary>One floor in the list of the equipment dungeon.</summary>
public sealed class UI_EquipDungeon_FloorElem_Script : Component
{
    public required Label floorTmp, costTmp, enterTmp;
    public required Node unlockGroupObj, lockImgObj;
    public required Image bgImg, titleBgImg, strokeImg, floorInfoBtnImg, dungeonEnterBtnImg;

    private UI_EquipDungeon_Script equipDungeonClass = null!;
    private int floorID;

    /// <summary>
    /// Must run before the other methods, which use both fields. The name counts from 1, so floor 0
    /// becomes Depth1.
    /// </summary>
    public void Init_Func(UI_EquipDungeon_Script equipDungeonClass, int floorID) =>
        (this.equipDungeonClass, this.floorID, Node.Name) = (equipDungeonClass, floorID, $"Depth{floorID + 1}");

    public void Activate_Func(bool isUnlock)
    {
        (bgImg.Color, titleBgImg.Color, strokeImg.Color) = Data.ui.GetEquipDungeonElemData_Func(isUnlock);
        floorInfoBtnImg.Sprite = dungeonEnterBtnImg.Sprite = Data.ui.GetBtnSprite_Func(isUnlock ? BtnType.Blue : BtnType.Gray);
        (unlockGroupObj.Shown, lockImgObj.Shown) = (isUnlock, !isUnlock);
        costTmp.Text = StringBuilder_C.Multiple + Data.stage.equipDungeon_EnterCost;
        SetLanguage_Func();
    }

    public void SetLanguage_Func()
    {
        floorTmp.Text = UI_Dungeon_Manager.GetFloorStr_Func(StageType.EquipDungeon, floorID);
        enterTmp.SetLcz_Func(GameDataKeys.Localize_UIChallange);
    }

    public void CallBtn_Enter_Func()
    {
        // Reads the state that Activate_Func left in the lock image, so hiding that image by other
        // means would let the player try to enter. A locked floor only gives a toast.
        if (lockImgObj.Shown) Toast(UI_Toast_Manager.ToastType.EquipDungeon_TryEnterLockDungeon);
        else equipDungeonClass.EnterDungeon_Func(floorID);
    }

    /// <summary>
    /// Has no lock check, so the player can look at the rewards of a floor not yet reached.
    /// </summary>
    public void CallBtn_ShowFloorInfo_Func() => equipDungeonClass.ShowFloorInfo_Func(floorID);
}
