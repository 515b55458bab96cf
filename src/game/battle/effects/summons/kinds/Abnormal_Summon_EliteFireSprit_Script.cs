namespace Driftward.Game;

/// <summary>A fire spirit that heals the heroes around it when it goes.</summary>
public sealed class Abnormal_Summon_EliteFireSprit_Script : Abnormal_Summon_FireSprit_Script
{
    private int healValue;
    private float healRadius;

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var elite = (SkillData_Abnormal_Summon_EliteFireSpirit)settings;
        (healValue, healRadius) = (elite.GetRadiusHealValue_Func(), elite.HealRadius);
        base.SetData_Summon_Func(settings);
    }

    protected override void Vanish()
    {
        if (healRadius <= 0 || healValue <= 0)
            return;

        // The spirit floats, so its spot on the ground is its host's.
        foreach (var hero in FindAround(GetSubscribeChar_Func().GetPos_Func(), healRadius, CharacterType.Hero))
        {
            hero.OnHeal_Func(healValue, false);
            Effect_Script.Activate_Func(EffectType.Common_Heal, hero);
        }
    }
}
