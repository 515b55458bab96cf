namespace Driftward.Game;

/// <summary>
/// A pop-up that nobody asked for (an offer, a level-up, the review prompt) waits here until nothing lies over the lobby: no lesson,
/// draw, advertisement or other pop-up. Each of those takes the finger, so the test is whether the top bar could be tapped.
/// </summary>
internal static class PopUpTurn
{
    /// <summary>Real seconds. One screen often leads to the next after a pause, as a hero stone does to its new hero.</summary>
    private const float Breath = 1;

    /// <param name="delay">Real seconds to wait in any case.</param>
    /// <param name="ownWall">A blocker that the pop-up has put up itself, to keep its place.</param>
    public static Routine? Await_Func(Action open, float delay, Node? ownWall = null) =>
        Coroutine_C.StartCoroutine_Func(Await_Cor(open, delay, ownWall));

    private static IEnumerator Await_Cor(Action open, float delay, Node? ownWall)
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(delay, isUnscaledTime: true);
        double due = Time.Real;
        while (true)
        {
            if (!IsLobbyClear(ownWall)) due = Time.Real + Breath;
            if (Time.Real >= due) break;
            yield return null;
        }

        open();
    }

    private static bool IsLobbyClear(Node? ownWall)
    {
        var button = UI_Top_Manager.Instance.optionBtnObj;
        return button.IsLive && Pointer.HitTest(button.WorldRect.Center)?.Node is var hit && (hit == button || hit == ownWall);
    }
}
