namespace Driftward.Game;

/// <summary>A stat change of which a character bears one at a time; a second only renews the first.</summary>
public sealed class SkillData_Function_Abnormal_StatChange_ConsiderIdenticalState : SkillData_Function_Abnormal_StatChange
{
    public override AbnormalType GetAbnormalType => AbnormalType.Common_StatChanger_ConsiderIdenticalState;
}
