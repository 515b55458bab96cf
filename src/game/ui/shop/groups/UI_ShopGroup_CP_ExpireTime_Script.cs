/*
 * Keeps a label showing the time left until a moment that the owning group supplies. The group
 * hands over a callback, not a date, so each refresh asks for the moment again and a renewed reset
 * time shows without a restart of the routine.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Counts down to the moment at which a group's products change.</summary>
public sealed class UI_ShopGroup_CP_ExpireTime_Script : UI_ShopGroup_CP_Script
{
    /// <summary>Of a text that takes the time as {0}.</summary>
    public required string prefixLczKey;
    public required Label expireTimeTmp;
    public bool isContainDay;

    private Func<DateTime>? expireTimeCallback;
    private Routine? timeCheckCor;

    public void Activate_Func(Func<DateTime> expireTimeCallback)
    {
        this.expireTimeCallback = expireTimeCallback;
        // A second activation only swaps the callback, because a routine that is still running
        // reads the field at each refresh.
        if (timeCheckCor is not { IsRunning: true }) timeCheckCor = StartRoutine(Countdown.Forever_Cor(() => SetLanguage_Func()));
    }

    public void Deactivate_Func() => timeCheckCor?.Stop();

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        // Before the first activation there is no moment to count to, so a translation leaves the
        // label alone.
        if (expireTimeCallback is null) return;

        var remaining = expireTimeCallback() - TimeSystem_Manager.Now;
        expireTimeTmp.Text =
            Lcz.Format(prefixLczKey, Texts.GetLcz_Func(remaining, isContainDay, languageType));
    }
}
