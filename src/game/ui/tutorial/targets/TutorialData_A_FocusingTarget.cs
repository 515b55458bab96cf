namespace Driftward.Game;

/// <summary>An element of some screen that the tutorial can point at and press.</summary>
public abstract class TutorialData_A_FocusingTarget
{
    public enum TargetType
    {
        None = 0,
        HeroInfo_LvUpBtn = 10,
        HeroManagement_UserHeroElem = 20,
        Lobby_IdleBoxBtn = 30,
        Lobby_IdleBox_CollectBtn = 40,
        Lobby_BottomTabBtn = 50,
        Lobby_AdventureBtn = 60,
        Lobby_Shop_HeroGachaBtn = 70,
        PopUp_Confirm_BuyBtn = 80,
        Ingame_HeroControlElem = 90,
        BattlePrepare_UserHeroElem = 100,
        BattlePrepare_PartySlot = 110,
        BattlePrepare_EnterStageBtn = 120,
        Dungeon_ListElem = 200,
    }

    /// <summary>The rectangle is null when the screen has no such element.</summary>
    public readonly record struct TargetData(Node? targetRtrf);

    public abstract TargetType GetTargetType { get; }

    public abstract TargetData GetTargetData_Func();

    public abstract void SelectTarget_Func();

    /// <summary>What a screen offers the tutorial to point at and press.</summary>
    public sealed class TargetClassData
    {
        public required Node targetRtrf;
        public required UI_Button_Script targetBtnClass;

        public Node CallTuto_GetTargetData_Func() => targetRtrf;

        public void CallTuto_SelectTarget_Func() => targetBtnClass.OnPointerClick_Func(isInvokeBtn: true);
    }
}
