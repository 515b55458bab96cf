/*
 * Stores the numbers of a snow-man curse when it is attached to a projectile, and on each hit on a
 * character takes a curse object, fills it with them and starts it on that character.
 */
namespace Driftward.Game;

/// <summary>Puts the snow-man curse on the characters that a projectile hits.</summary>
public sealed class Projectile_Abnormal_SnowMan : Projectile_Abnormal_Script
{
    private float abnormalDurationTime, snowManDmgPer, snowManDurationTime, atkSpdUpValue;

    /// <summary>
    /// Settings are matched under Summon, while the curse itself is taken under SnowMan_Curse.
    /// </summary>
    public override AbnormalType GetAbnormalType => AbnormalType.Summon;

    public override void Activate_Func(IFieldSearchable iTarget)
    {
        if (iTarget is not Character_Script target)
            return;

        // The shooter is reached through the projectile, so this has to run before Deactive_Func
        // cuts that link.
        var curse = Abnormal_Script.Take<Abnormal_Function_SnowMan>(
            AbnormalType.SnowMan_Curse,
            function => function.SetData_SnowMan_Func(ShooterCharClass, snowManDmgPer, snowManDurationTime, atkSpdUpValue));
        curse.ActivateFor(target, abnormalDurationTime);
    }

    protected override void SetData_Child_Func(SkillData_FDW_Projectile_Abnormal settings)
    {
        var curse = (SkillData_FDW_Projectile_Abnormal_SnowMan)settings;
        (abnormalDurationTime, snowManDmgPer) = (curse.AbnormalDurationTime, curse.SnowManDmgPer);
        (snowManDurationTime, atkSpdUpValue) = (curse.SnowManDurationTime, curse.AtkSpdUpValue);
    }
}
