namespace Driftward.Game;

/// <summary>May heal its owner by a fraction of each normal hit that it lands.</summary>
public sealed class Abnormal_Function_BloodSucking : Abnormal_Function_Script
{
    private float absorbPerValue, probability;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.BloodSucking;

    public void SetData_Func(float absorbPerValue, float probability) =>
        (this.absorbPerValue, this.probability) = (absorbPerValue, probability);

    protected override void Apply(Character_Script owner) => owner.Subscribe_NormalHitTheTarget_Func(CallDel_Hit_Func);

    protected override void Undo(Character_Script owner) => owner.Unsubscribe_NormalHitTheTarget_Func(CallDel_Hit_Func);

    /// <param name="dmg">-1 for a hit that cost no hit points.</param>
    private void CallDel_Hit_Func(int dmg)
    {
        if (dmg < 0 || subscribedCharClass is not { } owner || (probability != 1 && !VKT_Library.CheckRandom_Func(probability)))
            return;

        owner.OnHeal_Func((int)(absorbPerValue * dmg), false);
        Effect_Script.Activate_Func(EffectType.Blood_Sucking, owner);
    }
}
