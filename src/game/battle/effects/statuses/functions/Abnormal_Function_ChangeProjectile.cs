/*
 * Carries the projectile type for others to read; it overrides neither Apply nor Undo, so the
 * value matters only where it is looked up.
 */
namespace Driftward.Game;

/// <summary>Swaps what its owner's normal attack fires.</summary>
public sealed class Abnormal_Function_ChangeProjectile : Abnormal_Function_Script
{
    public ProjectileType projectileType;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ChangeProjectile;
    public ProjectileType ProjectileType => projectileType;

    public void SetData_Func(ProjectileType projectileType) => this.projectileType = projectileType;
}
