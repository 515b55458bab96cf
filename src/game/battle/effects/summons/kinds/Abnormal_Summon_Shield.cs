/*
 * Strikes once, when the spawn clip has ended: each enemy found in the radius takes damage
 * credited to the summoner and is provoked in the summoner's name, not the shield's. The sharing
 * of damage is left to a status function that SetData_Summon_Func sets up.
 */
namespace Driftward.Game;

/// <summary>A shield whose landing hits and provokes the enemies around it. It draws off a share of its summoner's damage.</summary>
public class Abnormal_Summon_Shield : Abnormal_Summon_Script
{
    private float dmgPer, radius, durationTime, pushValue;

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        var summoner = GetSubscribeChar_Func();
        // The cast drops the fraction: 1.5 times a Damage of 15 is 22.5 and hits for 22.
        var damage = (int)(dmgPer * summoner.Damage);
        // Enumerable.Reverse walks a buffered copy, so a change to the found list while hits land
        // does not break the loop.
        foreach (var enemy in Enumerable.Reverse(FindAround(radius, GetTargetCharType_Func(TargetAlly.Enemy))))
        {
            enemy.OnDamaged_Func(damage, summoner, pushValue);
            Activate_Provoke_Func(summoner, enemy, durationTime);
        }
    }

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var shield = (SkillData_Abnormal_Summon_Shield)settings;
        (dmgPer, radius, durationTime, pushValue) = (shield.GetDmgPer, shield.GetRadius, shield.GetDurationTime, shield.GetPushValue);
        GetFunctionClass_Func<Abnormal_Function_DamageShare_Script>().SetData_Func(this, shield.GetDefRate);
    }
}
