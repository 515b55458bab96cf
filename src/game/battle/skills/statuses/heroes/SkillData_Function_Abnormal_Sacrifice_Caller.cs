namespace Driftward.Game;

/// <summary>Hathor takes a share of her allies' damage for as long as this lasts.</summary>
public sealed class SkillData_Function_Abnormal_Sacrifice_Caller : SkillData_Function_Abnormal
{
    public float sharePer = 1, dmgResistPer, dmgRestorePer;

    public override AbnormalType GetAbnormalType => AbnormalType.Sacrifice_Caller;
    public float SharePer => sharePer;
    public float DmgResistPer => dmgResistPer;
    public float DmgRestorePer => dmgRestorePer;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target)
    {
        var allyStatus =
            (SkillData_Function_Abnormal_Sacrifice_Ally)effect.GetFunctionClass_Func<Abnormal_Function_CallAbnormal>().CallAbnormalData;
        allyStatus.SetData_Func(subscribedCharClass, sharePer);
        ((SkillData_Funcition_Abnormal_FinishCondition_FollowOtherAbnormal)allyStatus.finishConditionClass!).SetData_Func(effect);
        // Zeros are written too: the pooled effect still holds the values of its last user.
        effect.GetFunctionClass_Func<Abnormal_Function_DamageResist>().SetData_Func(dmgResistPer);
        effect.GetFunctionClass_Func<Abnormal_Function_DamageRestore>().SetData_Func(dmgRestorePer);
    }
}
