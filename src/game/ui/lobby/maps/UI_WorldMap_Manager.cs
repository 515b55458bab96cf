/*
 * Shows the chart of worlds and holds the steps of the move to the next one. Init_Func expects two
 * passes: layer 0 sets Instance, and layer 1 places the marker and sets up the elements.
 * Activate_Func opens the chart for browsing, or after a world clear blocks scrolling and plays
 * clearClip. The CallAni_ methods then stamp the cleared world, reveal the next with the marker
 * moving to it, and finally inform the lobby field and close the chart.
 */
using static Driftward.Game.ScreenServices;
using static Driftward.Game.UI_WorldElem_Script;

namespace Driftward.Game;

/// <summary>The chart of all worlds. After a world clear it stamps that world, reveals the next and sends the ship on.</summary>
public sealed class UI_WorldMap_Manager : Component
{
    public static UI_WorldMap_Manager Instance = null!;

    public required Node groupObj, currentWorldImgTrf, closeBtnGroupObj, blockScrollObj, contentRtrf;
    public required UI_WorldElem_Script[] worldElemClassArr;
    public required ScrollView scrollRect;
    public required ClipPlayer anim;
    public required Clip clearClip;

    /// <summary>How far above the current world its marker stands, in canvas pixels.</summary>
    public required float currentArrowOffsetY;

    public float currentFocusMoveTime = .2f;
    public float clearElemBlackColorRate = .4f;

    /// <summary>
    /// Set only when the chart opens after a world clear, for the CallAni_ methods to read.
    /// </summary>
    private int clearWorldID, nextWorldID;

    public float ClearElemBlackColorRate => clearElemBlackColorRate;

    private static int CurrentWorldID => User.stage.GetCurrentWorldID_Func();

    /// <summary>
    /// The smaller of the two counts, so that neither the elements nor the world data are indexed
    /// past their end.
    /// </summary>
    private int WorldNum => Math.Min(worldElemClassArr.Length, Data.world.GetWorldDataNum_Func());

    public void Init_Func(int layer)
    {
        if (layer == 0) Instance = this;
        if (layer != 1) return;
        SetCurrentWorld_Func(CurrentWorldID, isInit: true);
        // With a current world of 2, worlds 0 and 1 start out stamped and worlds 0 to 2 start out
        // revealed.
        for (int order = 0; order < WorldNum; order++)
            worldElemClassArr[order].Init_Func(order, order < CurrentWorldID, order <= CurrentWorldID);
        Deactivate_Func();
    }

    public void Activate_Func(bool isWorldClear)
    {
        (groupObj.Shown, closeBtnGroupObj.Shown, blockScrollObj.Shown) = (true, !isWorldClear, isWorldClear);
        // After a clear the current ID already names the next world, so one is taken off to show
        // the world just cleared as current until its stamp. An ID of 3 gives 2: worlds 0 and 1
        // are clear, 2 is current and 3 is locked. Once the last stage is won, WorldNum lies past
        // every order, so all worlds show as clear.
        int current = isWorldClear ? CurrentWorldID - 1 : User.stage.IsLastStageWon_Func() ? WorldNum : CurrentWorldID;
        for (int order = 0; order < WorldNum; order++)
            worldElemClassArr[order].Activate_Func(
                order < current ? ElemState.Clear : order == current ? ElemState.Current : ElemState.Lock, order);
        if (isWorldClear)
        {
            (clearWorldID, nextWorldID) = (current, current + 1);
            anim.Play(clearClip);
        }

        SetScroll_Func(CurrentWorldID);
    }

    public void SetCurrentWorld_Func(int worldID, bool isInit)
    {
        var target = ElemOf(worldID).Node.LocalPosition + new Vector2(0, currentArrowOffsetY);
        // The marker jumps into place at set-up and glides there in later moves.
        if (isInit) currentWorldImgTrf.LocalPosition = target;
        else currentWorldImgTrf.LocalMoveTo(target, currentFocusMoveTime);
    }

    /// <summary>Brings a world to the middle, so that the one before it is in view for its stamp.</summary>
    public void SetScroll_Func(int worldID)
    {
        float view = scrollRect.Node.Size.Y;
        // The position is a share of the scrollable height, from 0 to 1. With content of 3000, a
        // view of 1000 and a world at 1500, it is (1500 - 500) / 2000 = 0.5. A world at 300 would
        // give -0.1 and is held at 0.
        scrollRect.Position = Math.Clamp((ElemOf(worldID).Node.LocalPosition.Y - view / 2) / (contentRtrf.Size.Y - view), 0, 1);
    }

    public void Deactivate_Func()
    {
        foreach (var elem in worldElemClassArr) elem.Deactivate_Func();
        groupObj.Shown = false;
    }

    public void CallBtn_Active_Func() => Activate_Func(isWorldClear: false);

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallAni_ClearStampOn_Func() => ElemOf(clearWorldID).PlayClearAni_Func();

    public void CallAni_ActivateNextWorld_Func()
    {
        ElemOf(nextWorldID).PlayFindAni_Func();
        SetCurrentWorld_Func(nextWorldID, isInit: false);
    }

    public void CallAni_ArriveNextWorld_Func()
    {
        Field_Lobby_Manager.Instance.WorldClear_Func();
        Deactivate_Func();
    }

    /// <summary>
    /// Out-of-range IDs give the nearest end: with 5 worlds, 5 gives element 4 and -1 gives element
    /// 0.
    /// </summary>
    private UI_WorldElem_Script ElemOf(int worldID) => worldElemClassArr[Math.Clamp(worldID, 0, WorldNum - 1)];
}
