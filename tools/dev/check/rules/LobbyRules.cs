/*
 * Reads the animation clips and settings of the built lobby screens. A flow that waits for a
 * callback from a clip would hang if the clip did not make the call, so RequireEvents compares the
 * calls of the curtain, toast and world map clips with those expected, in order. The prologue
 * pages, the speed of a held button and the top bar's counter for Exp are checked directly in
 * Check.
 */
namespace Driftward.Dev;

/// <summary>The clip events that the lobby's flows wait for, and what its screens must hold for a player to get on.</summary>
public sealed class LobbyRules : ContentRules
{
    private const string Common = "src/content/ui/common/", Lobby = "src/content/ui/lobby/";

    private const int MostTapsASecond = 8;

    public override bool NeedsGame => true;

    public override void Check()
    {
        var curtain = UI_Loading_Manager.Instance;
        RequireEvents(Common + "LoadingCurtain.cs", curtain.openClip, curtain.CallAni_OpenDone_Func);
        RequireEvents(Common + "LoadingCurtain.cs", curtain.closeClip, curtain.CallAni_CloseDone_Func);

        var toast = Toasts.Template().Get<UI_Toast_Script>()!;
        RequireEvents(Common + "Toasts.cs", toast.animator.ShowClip, toast.CallAni_ShowDone_Func);
        RequireEvents(Common + "Toasts.cs", toast.animator.HideClip, toast.CallAni_HideDone_Func);

        // The event must lie exactly at the page's duration; one slightly earlier does not count.
        foreach (var page in Prologue.Build(new Node("Title")).groupAniClipArr)
            Require(page.Events.Any(each => each.Time == page.Duration), Common + "Prologue.cs", page.Name, "has no event at its end");

        var ui = Data.ui;
        float interval = ui.continuousBtn_BeginDelay;
        // Letting go is a click of its own.
        int clicks = 1;
        // Counts the clicks of the first second. The body shortens the interval before it is
        // added, down to continuousBtn_MaxInterval, which is thus the smallest gap. With a delay
        // of 0.5 and a decrease of 0.1, clicks fall at 0.5 and 0.9, which makes 3 with the
        // release.
        for (float time = interval; time < 1; time += interval, clicks++)
            interval = Math.Max(interval - ui.continuousBtn_DecreaseInterval, ui.continuousBtn_MaxInterval);
        Require(clicks > MostTapsASecond, "src/game/data/screens/DataBase_Manager.UI.Settings.cs", "continuousBtn",
            "holding a button must beat tapping it");

        var map = UI_WorldMap_Manager.Instance;
        RequireEvents(
            Lobby + "WorldMapScreen.cs", map.clearClip,
            map.CallAni_ClearStampOn_Func, map.CallAni_ActivateNextWorld_Func, map.CallAni_ArriveNextWorld_Func);

        Require(UI_Top_Manager.Instance.IsTopItemType_Func(ItemType.Exp), Lobby + "TopBar.cs", ItemType.Exp, "has no counter to fly to");
    }

    /// <summary>
    /// Intersect keeps the clip's own order, drops repeats and ignores calls that are not asked
    /// for. A, X, B therefore passes for A then B, while B, A or a lone A fails. Delegates are
    /// equal if method and target match, so the clip must call the same instance.
    /// </summary>
    private void RequireEvents(string file, Clip clip, params Action[] inOrder) => Require(
        clip.Events.Select(each => each.Call).Intersect(inOrder).SequenceEqual(inOrder),
        file, clip.Name, $"must call {string.Join(", then ", inOrder.Select(call => call.Method.Name))}");
}
