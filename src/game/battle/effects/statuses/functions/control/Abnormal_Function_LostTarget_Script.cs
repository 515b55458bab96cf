/*
 * Clears the owner's targets once on Apply; Undo restores nothing, and this class does not block
 * new targets.
 */
namespace Driftward.Game;

/// <summary>Makes its owner forget its targets.</summary>
public sealed class Abnormal_Function_LostTarget_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.LostTarget;

    protected override void Apply(Character_Script owner) => owner.ClearTarget_Func();
}
