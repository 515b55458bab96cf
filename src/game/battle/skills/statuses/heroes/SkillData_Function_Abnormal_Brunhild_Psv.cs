namespace Driftward.Game;

/// <summary>Brunhild's chance to heal by a share of each hit that she lands.</summary>
public sealed class SkillData_Function_Abnormal_Brunhild_Psv : SkillData_Function_Abnormal
{
    public float absorbPerValue = 1, probability = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Brunhild_Psv;
    public float AbsorbPerValue => absorbPerValue;
    public float Probability => probability;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_BloodSucking>().SetData_Func(absorbPerValue, probability);
}
