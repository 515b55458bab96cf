namespace Driftward.Game;

/// <summary>Succeeds once when its period has passed. The next period starts when it is first asked in a later step.</summary>
public class VKT_Timer(float needTime = 0, float startRandTime = 0, float endRandTime = 0) : TreeTask
{
    private bool isCalculating;
    private double startTime;
    private float calcNeedTime;

    protected float NeedTime { get; set; } = needTime;

    public override bool Tick()
    {
        if (!isCalculating && startTime != Time.Game)
        {
            (isCalculating, startTime) = (true, Time.Game);
            calcNeedTime = NeedTime + Random_C.Random_Func(startRandTime, endRandTime);
        }

        if (Time.Game < startTime + calcNeedTime)
            return false;

        (isCalculating, startTime) = (false, Time.Game);
        return true;
    }
}
