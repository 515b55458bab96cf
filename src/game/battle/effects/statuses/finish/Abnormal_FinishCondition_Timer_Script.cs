namespace Driftward.Game;

/// <summary>Ends its effect after some seconds of game time; never, when they are 0.</summary>
public sealed class Abnormal_FinishCondition_Timer_Script : Abnormal_FinishCondition_Script
{
    public float baseTime;

    private double endTime = double.PositiveInfinity;

    public override FinishCondition GetFinishCondition => FinishCondition.Timer;
    public float BaseTime => baseTime;

    /// <summary>True from the beginning of the step in which the effect ends.</summary>
    public bool IsUp => Coroutine_C.HasCome(endTime);

    public void SetData_Timer_Func(float time) => baseTime = time;

    /// <summary>Refreshes the time without ever shortening it; 0 stands for the timer's own full time.</summary>
    public void ResetTime_Func(float time)
    {
        baseTime = Math.Max(baseTime, time);
        endTime = Math.Max(endTime, Time.Game + (time == 0 ? baseTime : time));
    }

    public override void Deactivate_Func(bool isInit, bool isOverLap)
    {
        (baseTime, endTime) = (0, double.PositiveInfinity);
        base.Deactivate_Func(isInit, isOverLap);
    }

    protected override void Watch(Character_Script target)
    {
        if (baseTime > 0)
            StartRoutine(Timer_Cor());
    }

    private IEnumerator Timer_Cor()
    {
        endTime = Time.Game + baseTime;
        while (!IsUp)
            yield return null;
        Finished_Func();
    }
}
