namespace Driftward.Game;

/// <summary>A fire spirit that heals the heroes around it when it goes.</summary>
public sealed class Abnormal_Summon_EliteFireSprit_Script : Abnormal_Summon_FireSprit_Script
{
    private float healPer, healRadius;

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var elite = (SkillData_Abnormal_Summon_EliteFireSpirit)settings;
        (healPer, healRadius) = (elite.RadiusHealPer, elite.HealRadius);
        base.SetData_Summon_Func(settings);
    }

    protected override void Vanish()
    {
        if (healRadius <= 0 || healPer <= 0)
            return;

        var healValue = (int)(healPer * GetSubscribeChar_Func().Damage);
        foreach (var hero in FindAround(healRadius, CharacterType.Hero))
        {
            hero.OnHeal_Func(healValue, false);
            Effect_Script.Activate_Func(EffectType.Common_Heal, hero);
        }
    }
}
