namespace Driftward.Game;

/// <summary>A spirit that heals its summoner over time. The healing is its status function's; the unit only shows it.</summary>
public class Abnormal_Summon_FireSprit_Script : Abnormal_Summon_Script
{
    private float healInterval;

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        PlayAni_Func(AnimationType.Idle, isLoop: true);
        StartRoutine(Ticker.Repeat_Cor(healInterval, () => PlayAni_Func(AnimationType.Attack), isFirstAtOnce: true));
    }

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var spirit = (SkillData_Abnormal_Summon_FireSpirit)settings;
        healInterval = spirit.HealInterval;
        GetFunctionClass_Func<Abnormal_Function_ContinuousHeal_FixedValue>().SetData_Func(healInterval, spirit.GetHealValue_Func());
    }
}
