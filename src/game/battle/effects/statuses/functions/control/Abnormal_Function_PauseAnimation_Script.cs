namespace Driftward.Game;

/// <summary>Holds its owner's pose until the last such function is gone.</summary>
public sealed class Abnormal_Function_PauseAnimation_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.PauseAnimation;

    protected override void Apply(Character_Script owner) => owner.SetAniSpeed_Func(0);

    protected override void Undo(Character_Script owner)
    {
        if (!owner.IsAbnormalFunctionState_Func(FunctionType))
            owner.SetAniSpeed_Func(1);
    }
}
