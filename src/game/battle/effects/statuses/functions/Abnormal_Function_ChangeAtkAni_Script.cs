/*
 * Holds the attack clip type for others to read and, when set to unflinch, runs a second status on
 * the owner that carries the flinch guard until Undo. SetData_Func has to come before Apply, which
 * reads the flag.
 */
namespace Driftward.Game;

/// <summary>Swaps its owner's attack clip, and may keep hits from interrupting it.</summary>
public sealed class Abnormal_Function_ChangeAtkAni_Script : Abnormal_Function_Script
{
    private bool isUnflinch;
    private Abnormal_Script? dmgEvtCtrlAbnormalClass;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ChangeAtkAni;
    public AnimationType GetAtkAniType { get; private set; }

    public void SetData_Func(AnimationType atkAniType, bool isUnflinch) => (GetAtkAniType, this.isUnflinch) = (atkAniType, isUnflinch);

    protected override void Apply(Character_Script owner)
    {
        if (!isUnflinch)
            return;

        dmgEvtCtrlAbnormalClass = Abnormal_Script.TakeDmgEvtCtrl(new(isUnflinch: true));
        // Subscribed before activation so that no end is missed; with the reference cleared, Undo
        // skips a guard that has already finished.
        dmgEvtCtrlAbnormalClass.Subscribe_Deactivate_Func(() => dmgEvtCtrlAbnormalClass = null);
        dmgEvtCtrlAbnormalClass.Activate_Func(
            owner, FieldPool.Take<Abnormal_FinishCondition_Script>(PoolingType.Abnormal_FinishCondition_Infinite));
    }

    protected override void Undo(Character_Script owner) => dmgEvtCtrlAbnormalClass?.Finished_Func();
}
