/*
 * Fills and opens the pop-up for one floor, while each subclass supplies the stage type, the
 * subtitle and the reward icons. Activate_Func asks the subclass for them and keeps the icons in a
 * list, which Deactivate_Func uses to close them again.
 */
namespace Driftward.Game;

/// <summary>The pop-up that shows a floor's element and what it pays.</summary>
public abstract class UI_DungeonFloorInfo_Script : Component
{
    public required Parts parts;

    private readonly List<UI_ItemElem_Script> itemElemClassList = [];

    public bool IsActivate => parts.groupObj.Shown;

    protected abstract StageType GetStageType { get; }

    public void Activate_Func(ElementalType elementalType, int floorID)
    {
        // Closes the icons of the floor shown before, so that opening another floor without
        // closing the pop-up does not mix their rewards.
        Deactivate_Func();
        parts.groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        parts.titleTmp.SetLcz_Func(GameDataKeys.Localize_UIDungeonInfo);
        parts.subtitleTmp.Text = GetSubtitle(elementalType);
        parts.floorTmp.Text = UI_Dungeon_Manager.GetFloorStr_Func(GetStageType, floorID);
        parts.elementalInfoClass.Activate_Func(elementalType);
        parts.rewardTmp.SetLcz_Func(GameDataKeys.Localize_UIStageReward);
        parts.okayBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIOkay);
        // OfType drops the nulls that stand for a reward of nothing, so the list holds only icons
        // that can be closed.
        itemElemClassList.AddRange(ShowRewards(elementalType, floorID, parts.elemGroupTrf).OfType<UI_ItemElem_Script>());
    }

    public void Deactivate_Func()
    {
        itemElemClassList.CloseAll(elem => elem.Deactivate_Func());
        parts.groupObj.Shown = false;
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    protected abstract string GetSubtitle(ElementalType elementalType);

    /// <returns>An icon for each reward; null for a reward of nothing.</returns>
    protected abstract IEnumerable<UI_ItemElem_Script?> ShowRewards(ElementalType elementalType, int floorID, Node parentTrf);

    /// <summary>The widgets of the pop-up.</summary>
    public sealed class Parts
    {
        public required Node groupObj, elemGroupTrf;
        public required Label titleTmp, subtitleTmp, rewardTmp, floorTmp, okayBtnTmp;
        public required UI_ElementalInfo_Script elementalInfoClass;
    }
}
