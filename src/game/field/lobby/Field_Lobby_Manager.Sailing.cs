/*
 * Drives the lobby's sailing speed and passes the distance of each frame to the subscribed
 * floaters. Time warp and world clear share Boost_Cor, which speeds up, waits for a given routine
 * at full speed, and slows down again. SetSpeed keeps the ship in step with floatingSpeed, which
 * Floating_Cor reads on each frame. Cruise brings back the normal speed, also when the lobby is
 * deactivated.
 */
namespace Driftward.Game;

// The ship's speed, and the two sequences that boost it.
public sealed partial class Field_Lobby_Manager
{
    private readonly List<IFloater> iFloaterList = [];
    private Routine? floatingCor, timeWarpCor;

    /// <summary>A part of the lobby that moves by with the ship's speed.</summary>
    public interface IFloater
    {
        /// <param name="floatValue">How far the ship sails in this step.</param>
        void Floating_Func(float floatValue);
    }

    /// <summary>World units a second.</summary>
    public float floatingSpeed { get; private set; }

    /// <summary>
    /// Added to the normal speed at full boost: with speeds 2 and 10 it is 8.
    /// </summary>
    private static float BoostGain => Settings.floatingBoosterSpeed - Settings.floatingSpeed;

    public void Subscribe_Floater_Func(IFloater floater) => iFloaterList.AddNewItem_Func(floater);
    public void Unsubscrbie_Floater_Func(IFloater floater) => iFloaterList.Remove(floater);

    public void OnTimeWarp_Func() => timeWarpCor = StartRoutine(OnTimeWarp_Cor());

    /// <summary>Ends a time warp early. The ship slows from the booster speed, whatever speed it had reached.</summary>
    public void TimeWarpDone_Func()
    {
        // A world clear does not store its routine in timeWarpCor, so this call cannot cut that
        // boost short.
        if (timeWarpCor is not { IsRunning: true }) return;
        timeWarpCor.Stop();
        StartRoutine(FloatingSpeedDown_Cor(Settings.boostingTime, BoostGain));
    }

    public void WorldClear_Func() => StartRoutine(WorldClear_Cor(Progress.GetCurrentWorldID_Func()));

    private IEnumerator OnTimeWarp_Cor() => Boost_Cor(Coroutine_C.GetWaitForSeconds_Cor(Settings.timeWarpDuration));

    private IEnumerator WorldClear_Cor(int worldOrder)
    {
        var worlds = DataBase_Manager.Instance.world;
        var look = worlds.GetWorldViewData_Func(worlds.GetWorldData_Func(worldOrder).worldType);
        // The sea takes on the new world's colours at full speed; islands and monsters change only
        // with SetData_Func below.
        yield return Boost_Cor(seaClass.BlendingSea_Cor(look.seaColor, look.seaWhiteColor));

        UI_Lobby_Manager.Instance.Activate_Func(true);
        SetData_Func(worldOrder, Progress.GetCurrentStageID_Func(), isSetStageMap: true);
        IsWorldClearPlaying = false;
        Welcome(UI_Result_Manager.ResultType.Victory, isWorldClear: true);
    }

    private IEnumerator Boost_Cor(IEnumerator atFullSpeed)
    {
        SoundSystem_Manager.Instance.PlaySfx_Func(SoundDataTable.SfxType.TimeWarp);
        yield return FloatingSpeedUp_Cor(Settings.boostingTime, BoostGain, Settings.floatingBoosterSpeed);
        yield return atFullSpeed;
        yield return FloatingSpeedDown_Cor(Settings.boostingTime, BoostGain);
    }

    private IEnumerator FloatingSpeedUp_Cor(float time, float upSpeed, float boosterSpeed)
    {
        shipClass.SetSpeed_Func(true);
        // With normal speed 2, gain 8 and time 4, one second in gives 2 + 1 / 4 * 8 = 4.
        yield return Coroutine_C.GetWaitForSeconds_Cor(elapsed => SetSpeed(Settings.floatingSpeed + elapsed / time * upSpeed), time);
        // Sets the exact end value, whatever elapsed time the last step had.
        SetSpeed(boosterSpeed);
    }

    private IEnumerator FloatingSpeedDown_Cor(float time, float downSpeed)
    {
        // The same numbers, one second in, give 2 + 8 * (4 - 1) / 4 = 8.
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => SetSpeed(Settings.floatingSpeed + downSpeed * (time - elapsed) / time), time);
        Cruise();
    }

    private void Cruise()
    {
        SetSpeed(Settings.floatingSpeed);
        shipClass.SetSpeed_Func(false);
    }

    private void SetSpeed(float speed)
    {
        floatingSpeed = speed;
        // The ship gets a ratio, not units: 1 when cruising, 5 at speed 10 over a normal 2.
        shipClass.SetSpeed_Func(speed / Settings.floatingSpeed);
    }

    private IEnumerator Floating_Cor()
    {
        while (true)
        {
            yield return null;
            // A floater must not subscribe or unsubscribe from within Floating_Func, as changing
            // the list during this loop throws.
            foreach (var floater in iFloaterList) floater.Floating_Func(Time.Delta * floatingSpeed);
        }
    }
}
