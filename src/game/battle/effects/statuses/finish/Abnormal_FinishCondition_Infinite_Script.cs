namespace Driftward.Game;

/// <summary>Leaves its effect to death, the clean-up or whoever holds it.</summary>
public sealed class Abnormal_FinishCondition_Infinite_Script : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.Infinite;
}
