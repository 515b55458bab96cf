/*
 * Shows one dungeon with its title, keys and lock, and opens its floors on a tap. The lock is
 * worked out from the player's current world on each read, so it is not stored. Activate_Func
 * draws the entry and connects the key counter, whose callback drives the notice mark;
 * Deactivate_Func disconnects it.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>A dungeon in the list, with its keys, and a lock until the player has reached its world.</summary>
public abstract class UI_DungeonElem_Script : Component
{
    public required Parts parts;

    /// <summary>The constant that says how many worlds must be cleared.</summary>
    public required string defineKey_UnlockWorld;

    public abstract StageType GetStageType { get; }
    public BaseStageData GetBaseDungeonData => BaseStageData.Generate_Func(this);
    public ItemType GetKeyItemType => EnumChange.GetDungeonKeyItemType_Func(GetBaseDungeonData);

    protected abstract string Title { get; }

    private int ConditionWorldID => Tuning.Count(defineKey_UnlockWorld);
    /// <summary>
    /// With a condition of 3, the entry is locked at world ids 0 to 2 and opens at 3.
    /// </summary>
    private bool IsLock => User.stage.GetCurrentWorldID_Func() < ConditionWorldID;

    /// <summary>
    /// The sprite becomes null when there is no colour data for the dungeon.
    /// </summary>
    public void Init_Func() =>
        parts.iconImg.Sprite = Data.ui.GetInfiniteTowerColorData_Func(GetBaseDungeonData)?.dungeonListElem_mainSprite;

    public void Activate_Func()
    {
        SetLanguage_Func();
        parts.lockSystemClass.groupObj.Shown = IsLock;
        // Reports at once whether a key is held, so the notice mark is right from the start.
        parts.towerKeyClass.Activate_Func(GetBaseDungeonData, CallDel_OnKeyHave_Func);
    }

    public void Deactivate_Func() => parts.towerKeyClass.Deactivate_Func();

    public void SetLanguage_Func()
    {
        parts.titleTmp.Text = Title;
        if (!IsLock) return;
        // World ids start at 0, so a condition of 3 names the world with id 2, the last one to
        // clear. The return above spares open entries this lookup.
        var world = Data.world.GetWorldData_Func(ConditionWorldID - 1);
        parts.lockSystemClass.descTmp.Text = Lcz.Format(GameDataKeys.Localize_UIUnlock1, UI_StagePorgress_Manager.GetWorldStr_Func(world));
    }

    /// <summary>
    /// Reads the lock and the quantity directly, so it does not depend on the entry being active.
    /// </summary>
    public bool IsNoticeOn_Func() => !IsLock && User.item.GetItemQuantity_Func(GetKeyItemType) > 0;

    public void CallBtn_Func()
    {
        if (IsLock)
        {
            Toast(UI_Toast_Manager.ToastType.UnlockContentCondition, ConditionWorldID.ToString_Func());
            return;
        }

        // Hands over the floor the player has reached, with isClearFloor false because a tap does
        // not follow a victory.
        int floorID = User.stage.GetCurrentDungeonFloor_Func(GetBaseDungeonData);
        UI_Dungeon_Manager.Instance.SelectedDungeon_Func(GetStageType, GetBaseDungeonData.elementalType, isClearFloor: false, floorID);
    }

    private void CallDel_OnKeyHave_Func(bool isHave) => parts.noticeMarkClass.SetState_Func(isHave);

    /// <summary>The widgets of an entry, which are the same for every dungeon.</summary>
    public sealed record Parts(
        Image iconImg, Label titleTmp, UI_DungeonKey_Script towerKeyClass, LockSystem lockSystemClass, UI_NoticeMark_Script noticeMarkClass,
        TutorialData_A_FocusingTarget.TargetClassData targetClassData);

    /// <summary>The cover of a locked entry, and its text.</summary>
    public sealed record LockSystem(Node groupObj, Label descTmp);
}
