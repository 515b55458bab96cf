/*
 * Gives the effect's damage share the character who takes the damage and the share to take.
 */
namespace Driftward.Game;

/// <summary>Passes a share of the target's damage on to Hathor.</summary>
public sealed class SkillData_Function_Abnormal_Sacrifice_Ally : SkillData_Function_Abnormal
{
    private Character_Script callerCharClass = null!;
    private float dmgSharePer;

    public override AbnormalType GetAbnormalType => AbnormalType.Sacrifice_Ally;

    /// <summary>
    /// Must run before the status is applied, since the character is null until then.
    /// Sacrifice_Caller calls it with its own bearer and sharePer.
    /// </summary>
    public void SetData_Func(Character_Script callerCharClass, float dmgSharePer) =>
        (this.callerCharClass, this.dmgSharePer) = (callerCharClass, dmgSharePer);

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_DamageShare_Script>().SetData_Func(callerCharClass, dmgSharePer);
}
