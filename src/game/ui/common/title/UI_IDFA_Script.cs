/*
 * Shows a notice ahead of the system's tracking question, on condition that GetATT_Func is still
 * false. The button logs the confirmation, brings up the system's question and closes the notice.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Explains the system's question about tracking before it is asked.</summary>
public sealed class UI_IDFA_Script : UI_TitleNotice_Script
{
    public IEnumerator Activate_Cor() => Show_Cor(!User.common.GetATT_Func());

    public void CallBtn_Func()
    {
        LogSystem_Manager.Instance.SetIDFA_Confirm_Func();
        ADvertiseSystem_Manager.Instance.ShowIDFA_Func();
        Deactivate_Func();
    }

    protected override void Activate_Func() => LogSystem_Manager.Instance.SetIDFA_Impression_Func();
}
