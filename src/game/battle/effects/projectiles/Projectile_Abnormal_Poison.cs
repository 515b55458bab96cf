/*
 * Takes over the poison settings of a projectile's skill data and applies them to each character
 * hit that passes their check.
 */
namespace Driftward.Game;

/// <summary>May poison the characters that a projectile hits.</summary>
public sealed class Projectile_Abnormal_Poison : Projectile_Abnormal_Script
{
    public override AbnormalType GetAbnormalType => AbnormalType.Poison;
    public Abnormal_Script.PoisonData PoisonData { get; private set; }

    public override void Activate_Func(IFieldSearchable iTarget)
    {
        // The check comes before the type test, so it is also made for targets that are not
        // characters and then poison nothing.
        if (PoisonData.CheckPoisonable_Func() && iTarget is Character_Script target)
            Abnormal_Script.Activate_Poison_Func(target, PoisonData.damagePer, PoisonData.durationTime);
    }

    protected override void SetData_Child_Func(SkillData_FDW_Projectile_Abnormal settings) =>
        PoisonData = ((SkillData_FDW_Projectile_Abnormal_Poison)settings).PoisonData;
}
