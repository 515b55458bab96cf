using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Counts down to the end of the season, until the screen is hidden.</summary>
public sealed class UI_BattlePass_Expire_Script : Component
{
    public required Label titleTmp, timerTmp;

    public void Activate_Func()
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIPassTime);
        StartRoutine(Countdown.Until_Cor(
            User.pass.GetExpireTime_Func(), remaining => timerTmp.SetLcz_Func(remaining, isContainDay: true)));
    }
}
