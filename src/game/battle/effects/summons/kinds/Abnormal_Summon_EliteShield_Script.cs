namespace Driftward.Game;

/// <summary>A shield that also returns damage to whoever hits it or its summoner.</summary>
public sealed class Abnormal_Summon_EliteShield_Script : Abnormal_Summon_Shield
{
    /// <summary>For the damage that the shield itself takes; the summoner's fraction comes with the skill.</summary>
    public float reflectDmgPer = 1;

    public override void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, DamagePrintType damagePrintType, float pushValue)
    {
        base.OnDamaged_Func(damageValue, attacker, damagePrintType, pushValue);
        if (IsAlive_Func() && reflectDmgPer > 0)
            attacker?.OnDamaged_Func((int)(reflectDmgPer * damageValue), GetSubscribeChar_Func(), damagePrintType, 0);
    }

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        GetFunctionClass_Func<Abnormal_Function_ReflectDmg_Script>()
            .SetData_Func(((SkillData_Abnormal_Summon_EliteShield)settings).ReflectDmgPer);
        base.SetData_Summon_Func(settings);
    }
}
