namespace Driftward.Game;

/// <summary>Meteus's damage, which grows with each application up to a total.</summary>
public sealed class SkillData_Function_Abnormal_Meteus_Psv : SkillData_Function_Abnormal
{
    public float increaseDmgPer = 1, totalIncreaseDmgPer = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Meteus_Psv;
    public float IncreaseDmgPer => increaseDmgPer;
    public float TotalIncreaseDmgPer => totalIncreaseDmgPer;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target)
    {
        SetStat(effect, CharStatType.Damage, increaseDmgPer);
        if (!target.TryGetAbnormal_Func(GetAbnormalType, out var running)) return;
        // The running status absorbs the new one, so it is the one that has to grow.
        var soFar = running.GetFunctionClass_Func<Abnormal_Function_StatChanger_Script>().GetValue_Func(CharStatType.Damage);
        SetStat(running, CharStatType.Damage, Math.Min(soFar + increaseDmgPer, totalIncreaseDmgPer));
        target.SetStatCalc_Func(CharStatType.Damage, increaseDmgPer);
    }
}
