namespace Driftward.Game;

/// <summary>Damage over time. All of one type on a character tick together, as one number.</summary>
public sealed partial class Abnormal_Function_ContinuousDeal_Script : Abnormal_Function_Script
{
    public required ContinuousDealType baseDealType;

    private float totalDmg, duratiomTime;
    private int calcTickDmg;

    public enum ContinuousDealType { None, Poison }

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ContinuousDeal;
    public ContinuousDealType GetContinuousDealType => baseDealType;

    public static float GetDealInterval_Func(ContinuousDealType dealType) =>
        dealType == ContinuousDealType.Poison ? Tuning.Value(GameDataKeys.Define_POISON_INTERVAL) : 0;

    /// <summary>Without a duration there is nothing to spread the total over, and no damage.</summary>
    public void SetData_Func(int totalDealDmg, float duratiomTime) => (totalDmg, this.duratiomTime) = (totalDealDmg, duratiomTime);

    protected override void Apply(Character_Script owner)
    {
        calcTickDmg = duratiomTime > 0 ? (int)(GetDealInterval_Func(baseDealType) * (totalDmg / duratiomTime)) : 0;
        GlobalDealControl.Attach_Func(owner, this);
    }

    protected override void Undo(Character_Script owner) => GlobalDealControl.Detach_Func(owner, this);
}
