namespace Driftward.Game;

/// <summary>Holds at most once an interval of stage time. The first test only starts the count.</summary>
public sealed class SkillData_ActivateCondition_OnTimeInterval : SkillData_ActivateCondition
{
    public float interval = 1;

    /// <summary>The reading of the stage timer, which counts down, at which the condition next holds.</summary>
    private float conditionTime;

    public override ActivateCondition GetActivateCondition => ActivateCondition.OnTimeInterval;
    public float Interval => interval;

    public override void Subscribe_Func(Character_Script subscribeCharClass)
    {
        base.Subscribe_Func(subscribeCharClass);
        conditionTime = -1;
    }

    public override bool CheckCondition_Func()
    {
        if (!FieldSystem_Manager.Instance.IsStage) return false;
        var secondsLeft = StageSystem_Manager.Instance.StageTimer;
        var isArmed = conditionTime > 0;
        // A boss fight may wind the timer back up.
        if (isArmed) conditionTime = Math.Max(conditionTime, secondsLeft - interval);
        if (isArmed && conditionTime < secondsLeft) return false;
        conditionTime = secondsLeft - interval;
        return isArmed;
    }
}
