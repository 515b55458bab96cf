namespace Driftward.Game;

/// <summary>Passes a share of the target's damage to the caster. Its status has no pool, so no skill can use it yet.</summary>
public sealed class SkillData_Function_Abnormal_DamageShare : SkillData_Function_Abnormal
{
    public float sharePer = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_DamageShare;
    public float SharePer => sharePer;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_DamageShare_Script>().SetData_Func(subscribedCharClass, sharePer);
}
