namespace Driftward.Game;

/// <summary>A scarecrow that stuns and pushes monsters when it goes.</summary>
public sealed class SkillData_Abnormal_Summon_EliteScareCrow : SkillData_Abnormal_Summon_ScareCrow
{
    public float stunTime = 1, stunRange = 1, pushValue = 1;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.ScareCrow_Elite;
    public float StunTime => stunTime;
    public float StunRange => stunRange;
    public float PushValue => pushValue;
}
