/*
 * Takes over the freeze settings of a projectile's skill data and, for each target hit, leaves it
 * to them to try the freeze.
 */
namespace Driftward.Game;

/// <summary>May freeze the characters that a projectile hits.</summary>
public sealed class Projectile_Abnormal_Frozen : Projectile_Abnormal_Script
{
    public override AbnormalType GetAbnormalType => AbnormalType.Frozen;
    public Abnormal_Script.FrozenData FrozenData { get; private set; }

    public override void Activate_Func(IFieldSearchable iTarget) => FrozenData.TryFreeze_Func(iTarget);

    /// <summary>
    /// The base calls this just for settings whose type is Frozen, which the cast relies on.
    /// </summary>
    protected override void SetData_Child_Func(SkillData_FDW_Projectile_Abnormal settings) =>
        FrozenData = ((SkillData_FDW_Projectile_Abnormal_Frozen)settings).FrozenData;
}
