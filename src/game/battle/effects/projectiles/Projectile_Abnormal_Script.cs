namespace Driftward.Game;

/// <summary>A status effect that rides on one flight and is applied to each target just before the damage.</summary>
public abstract class Projectile_Abnormal_Script : Component, IPooler
{
    private Projectile_Script? projectileClass;

    public abstract AbnormalType GetAbnormalType { get; }

    /// <summary>Only during a flight.</summary>
    public Character_Script ShooterCharClass => projectileClass!.ShooterCharClass;

    void IPooler.InitializedByPoolingSystem() => Deactive_Func();

    /// <summary>Settings of another type leave the data as it was.</summary>
    public void SetData_Func(Projectile_Script projectileClass, SkillData_FDW_Projectile_Abnormal settings)
    {
        this.projectileClass = projectileClass;
        if (settings.GetAbnormalType == GetAbnormalType)
            SetData_Child_Func(settings);
    }

    public abstract void Activate_Func(IFieldSearchable iTarget);

    public void Deactive_Func() => projectileClass = null;

    protected abstract void SetData_Child_Func(SkillData_FDW_Projectile_Abnormal settings);
}
