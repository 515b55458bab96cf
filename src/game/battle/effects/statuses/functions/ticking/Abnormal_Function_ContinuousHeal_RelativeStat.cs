/*
 * Works out each heal for the base class's routine from the owner's current stat, so a stat change
 * midway alters the next heal.
 */
namespace Driftward.Game;

/// <summary>Heals a fraction of one of its owner's stats, as that stands at each tick.</summary>
public sealed class Abnormal_Function_ContinuousHeal_RelativeStat : Abnormal_Function_ContinuousHeal
{
    private float healValuePer;
    private CharStatType relativeType = CharStatType.HpMax;

    /// <summary>
    /// Replaces the base's ContinuousHeal, so code that compares function types must name this kind
    /// separately.
    /// </summary>
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ContinuousHeal_RelativeStat;
    public override ContinueHealType GetContinueHealType => ContinueHealType.RelativeStat;

    public void SetData_Func(float interval, float healValuePer, CharStatType relativeType)
    {
        SetData_Func(interval);
        (this.healValuePer, this.relativeType) = (healValuePer, relativeType);
    }

    /// <summary>
    /// The cast drops the fraction: a stat of 250 at 0.05 gives 12.
    /// </summary>
    protected override int GetHealValue_Func(Character_Script owner) => (int)(owner.GetCurrentStat_Func(relativeType) * healValuePer);
}
