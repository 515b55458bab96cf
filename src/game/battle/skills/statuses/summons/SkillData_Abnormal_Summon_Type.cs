/*
 * Ties a summon's numbers to a character between Activate_Func and Deactivate_Func.
 */
namespace Driftward.Game;

/// <summary>The numbers that a summoned unit copies when it appears.</summary>
public abstract class SkillData_Abnormal_Summon_Type : Component
{
    private Character_Script? subscribedCharClass;

    public abstract Abnormal_Summon_Script.SummonType GetSummonType { get; }

    public void Activate_Func(Character_Script subscribedCharClass) => this.subscribedCharClass = subscribedCharClass;

    public void Deactivate_Func() => subscribedCharClass = null;

    /// <summary>
    /// Throws outside that span, as the character is null. The cast drops the fraction: .5 of 25
    /// gives 12.
    /// </summary>
    protected int OfCasterDamage(float share) => (int)(share * subscribedCharClass!.Damage);
}
