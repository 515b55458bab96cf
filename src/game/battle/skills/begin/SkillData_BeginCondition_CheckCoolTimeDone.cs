/*
 * Counts up stage by stage in a routine that runs from Listen to StopListening, adding Time.Delta
 * on each pass until coolTimeCalc reaches coolTime. It then sets isCoolTimeDone, reports to the
 * progress callback and the observers, and fires. The routine keeps running but idles while that
 * flag is set, until Activate_Func clears both the count and the flag.
 */
namespace Driftward.Game;

/// <summary>Fires once when its cool-down has run out, and again only after <see cref="Activate_Func()"/>.</summary>
public sealed class SkillData_BeginCondition_CheckCoolTimeDone : SkillData_BeginCondition
{
    public required float coolTime;

    private readonly Observer_Action<bool> coolTimePreparedObserver = new();
    private Action<float>? coolTimeProgressDel;
    private Routine? coolTimeCor;
    private float coolTimeCalc;
    private bool isCoolTimeDone;

    public bool IsCoolTimeDone => isCoolTimeDone;
    public float CoolTime => coolTime;

    public void Init_Func(Action beginConditionDoneDel, Action<float> coolTimeProgressDel)
    {
        Init_Func(beginConditionDoneDel);
        SetData_Func(coolTimeProgressDel);
    }

    public void SetData_Func(Action<float> coolTimeProgressDel) => this.coolTimeProgressDel = coolTimeProgressDel;

    /// <summary>Starts the cool-down over.</summary>
    public void Activate_Func()
    {
        (coolTimeCalc, isCoolTimeDone) = (0, false);
        coolTimeProgressDel?.Invoke(0);
        coolTimePreparedObserver.Notify_Func(false);
    }

    /// <summary>
    /// Also lets a caller move the count forward. The sum is not capped: with a coolTime of 5 and a
    /// count of 4.5, adding 1 reports 5.5, and the routine's next pass reports 5 and fires.
    /// </summary>
    public void AddCoolTime_Func(float value)
    {
        coolTimeCalc += value;
        coolTimeProgressDel?.Invoke(coolTimeCalc);
    }

    public void Subscribe_CoolTimePrepared_Func(Action<bool> del) => coolTimePreparedObserver.Subscribe_Func(del);

    public void Unsubscribe_CoolTimePrepared_Func(Action<bool> del) => coolTimePreparedObserver.Unsubscribe_Func(del);

    protected override void Listen(Character_Script owner)
    {
        (coolTimeCalc, isCoolTimeDone) = (0, false);
        coolTimeCor = StartRoutine(CoolTime_Cor());
    }

    /// <summary>
    /// The count and isCoolTimeDone keep their last values here; the next Listen resets them.
    /// </summary>
    protected override void StopListening(Character_Script owner)
    {
        coolTimeProgressDel?.Invoke(0);
        coolTimeCor?.Stop();
        coolTimeCor = null;
        // Drops the observers too, so they have to subscribe again when the condition is reused.
        coolTimePreparedObserver.UnsubscribeAll_Func();
    }

    private IEnumerator CoolTime_Cor()
    {
        while (true)
        {
            // With a coolTime of 0 this test fails at once, so the condition fires on the first
            // pass after each reset.
            if (coolTimeCalc < coolTime)
            {
                AddCoolTime_Func(Time.Delta);
            }
            else if (!isCoolTimeDone)
            {
                // Set before the callbacks run, because one of them may call Activate_Func. Set
                // after them, the flag would undo that restart, and the count would fill up again
                // without firing.
                isCoolTimeDone = true;
                coolTimeProgressDel?.Invoke(coolTime);
                coolTimePreparedObserver.Notify_Func(true);
                Fire();
            }

            yield return null;
        }
    }
}
