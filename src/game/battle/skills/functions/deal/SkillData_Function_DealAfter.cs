namespace Driftward.Game;

/// <summary>Runs for every target that a deal has struck.</summary>
public abstract class SkillData_Function_DealAfter : Component
{
    private SkillData_Function_Deal dealClass = null!;

    public enum DealAfterType
    {
        None = 0,
        BloodSucking = 10,
    }

    public abstract DealAfterType GetDealAfterType { get; }
    public Character_Script SubscribeCharClass => dealClass.SubscribedCharClass;

    public void Init_Func(SkillData_Function_Deal dealClass) => this.dealClass = dealClass;

    public abstract void Activate_Func(int dmg, Character_Script caster, IFieldSearchable iTarget);

    public abstract void ActivateDone_Func();

    /// <summary>Logs an error for each value that makes no sense.</summary>
    public abstract void CallUnitTest_Function_Func();
}
