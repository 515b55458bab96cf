/*
 * Sets projectileType on the status taken from the pool before the base class activates it, so the
 * swap is known by the time the status starts.
 */
namespace Driftward.Game;

/// <summary>Swaps the projectile of the target's normal attack.</summary>
public sealed class SkillData_Function_Abnormal_ChangeProjectile : SkillData_Function_Abnormal
{
    public required ProjectileType projectileType;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_ChangeProjectile;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_ChangeProjectile>().SetData_Func(projectileType);
}
