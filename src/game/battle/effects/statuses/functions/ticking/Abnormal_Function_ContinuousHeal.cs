namespace Driftward.Game;

/// <summary>Heals its owner at once and then once per interval.</summary>
public abstract class Abnormal_Function_ContinuousHeal : Abnormal_Function_Script
{
    private float interval;

    public enum ContinueHealType { None = 0, RelativeStat = 10, FixedValue = 20 }

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ContinuousHeal;
    public abstract ContinueHealType GetContinueHealType { get; }

    public void SetData_Func(float interval) => this.interval = interval;

    protected abstract int GetHealValue_Func(Character_Script owner);

    protected override void Apply(Character_Script owner) => StartRoutine(RepeatHeal_Cor(owner));

    protected override void Undo(Character_Script owner) => StopRoutines();

    private IEnumerator RepeatHeal_Cor(Character_Script owner) => Ticker.Repeat_Cor(interval, () => Heal(owner), isFirstAtOnce: true);

    /// <summary>Each heal pays for the interval after it, so none is due as the time runs out.</summary>
    private void Heal(Character_Script owner)
    {
        if (AbnormalClass?.FinishConditionClass is not Abnormal_FinishCondition_Timer_Script { IsUp: true })
            owner.OnHeal_Func(GetHealValue_Func(owner), false);
    }
}
