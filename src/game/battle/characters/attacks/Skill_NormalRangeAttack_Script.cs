namespace Driftward.Game;

/// <summary>A shot. It follows a target that is within reach, and otherwise flies to where the target was.</summary>
public sealed class Skill_NormalRangeAttack_Script : Skill_NormalAttack_Script
{
    public ProjectileType projectileType;

    public override SkillType GetSkillType => SkillType.NormalAttack_Range;

    public void SetData_Func(ProjectileType projectileType) => this.projectileType = projectileType;

    public override void Activate_Func(IFieldSearchable target) => Activate_Func(target, 0, 0, ProjectileType.None);

    public override void Activate_Func(Vector2 targetPos) => Activate_Func(targetPos, 0, 0, ProjectileType.None);

    /// <param name="replacement">Fired in place of the character's own projectile, unless it is None.</param>
    public void Activate_Func(IFieldSearchable target, float disperseSpace, float disperseAngle, ProjectileType replacement)
    {
        var launch = GetLaunch(normalAtkDmgReviseValue, disperseSpace, disperseAngle);
        if (CanHit(target))
            Projectile_Script.Activate_Func(Choose(replacement), launch, target);
        else
            Projectile_Script.Activate_Func(Choose(replacement), launch, target.GetPos_Func());
    }

    /// <summary>A shot at a point deals the whole damage, however many the clip fires.</summary>
    public void Activate_Func(Vector2 targetPos, float disperseSpace, float disperseAngle, ProjectileType replacement) =>
        Projectile_Script.Activate_Func(Choose(replacement), GetLaunch(1, disperseSpace, disperseAngle), targetPos);

    private ProjectileType Choose(ProjectileType replacement) => replacement == ProjectileType.None ? projectileType : replacement;

    private Projectile_Script.ActiveData GetLaunch(float share, float disperseSpace, float disperseAngle)
    {
        var (damage, printType) = RollHit(share);
        return Projectile_Script.ActiveData.ActiveData_Func(
            Owner, damage, printType, FieldSearchableType.None, 1, CallDel_OnTrigger_Func, new(disperseSpace, disperseAngle), 0);
    }

    private void CallDel_OnTrigger_Func(Projectile_Script projectile)
    {
        // While the shot flew, its shooter may have died and this object gone to somebody else.
        if (subscribeCharClass is { IsAlive: true } owner && owner == projectile.ShooterCharClass)
            owner.NormalHitTheTarget_Func(projectile);
    }
}
