/*
 * Plays the clips of the opening in array order. Activate_Func starts page 0, and
 * CallAni_GroupOpenDone_Func takes the number of a finished page and either starts the next or
 * records the prologue as done and closes the title.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Plays the story's opening, one clip a page, and then hands over to the game.</summary>
public sealed class UI_Prologue_Manager : Component
{
    public required Node groupObj;
    public required ClipPlayer groupAnim;
    public required Clip[] groupAniClipArr;

    /// <summary>
    /// Set by Activate_Func, so that a prologue that was never started does not log an end.
    /// </summary>
    private bool isLogging;

    public IEnumerator Init_Cor()
    {
        (isLogging, groupObj.Shown) = (false, false);
        yield return UI_Title_Manager.Instance.OnLoading_Cor(.1f);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        isLogging = true;
        LogSystem_Manager.Instance.SetPrologueStart_Func();
        PlayGroupOpenAni_Func(0);
        SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Prologue, false);
    }

    public void PlayGroupOpenAni_Func(int groupID) => groupAnim.Play(groupAniClipArr[groupID]);

    public void Deactivate_Func()
    {
        if (isLogging) LogSystem_Manager.Instance.SetPrologueEnd_Func();
        Node.Destroy();
    }

    /// <summary>Turns the page for a player who has read it.</summary>
    public void CallBtn_Next_Func()
    {
        // Jumps to the end of the current clip and leaves the change of page to
        // CallAni_GroupOpenDone_Func. Without a current clip it does nothing.
        if (groupAnim.Current is { } page) groupAnim.Play(page, from: page.Duration);
    }

    public void CallAni_GroupOpenDone_Func(int groupID)
    {
        // With 3 clips, pages 0 and 1 lead on to the next, and page 2 ends the prologue.
        if (groupID + 1 < groupAniClipArr.Length)
        {
            PlayGroupOpenAni_Func(groupID + 1);
            return;
        }

        User.common.SetIsPrologueDone_Func();
        UI_Title_Manager.Instance.Deactivate_Func();
    }
}
