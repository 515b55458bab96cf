/*
 * Stops the owner's movement once on Apply; Undo does not set it moving again.
 */
namespace Driftward.Game;

/// <summary>Roots its owner to the spot.</summary>
public sealed class Abnormal_Function_Unmovable_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Unmovable;

    protected override void Apply(Character_Script owner) => owner.StopMove_Func(false);
}
