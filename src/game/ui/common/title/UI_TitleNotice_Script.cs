namespace Driftward.Game;

/// <summary>A page of the title screen that holds start-up until the player closes it.</summary>
public abstract class UI_TitleNotice_Script : Component
{
    public required Node groupObj;

    public IEnumerator Init_Cor()
    {
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    /// <summary>Fills the page as it opens.</summary>
    protected abstract void Activate_Func();

    protected IEnumerator Show_Cor(bool isNeeded)
    {
        groupObj.Shown = isNeeded;
        if (isNeeded) Activate_Func();
        while (groupObj.Shown) yield return null;
        // Start-up holds writes back, but an answer must not be asked for twice.
        if (isNeeded) Preferences.Flush();
        yield return null;
    }
}
