/*
 * Replaces the owner's targets with the provoker, sends the owner toward it and polls once per
 * frame until it dies, which finishes the function. Undo stops the polling if the status ends
 * sooner.
 */
namespace Driftward.Game;

/// <summary>Sends its owner after the provoker and nobody else, for as long as the provoker lives.</summary>
public sealed class Abnormal_Function_Provoke_Script : Abnormal_Function_Script
{
    public IFieldSearchable? callerIFS;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Provoke;

    public void SetData_Func(IFieldSearchable? callerIFS) => this.callerIFS = callerIFS;

    protected override void Apply(Character_Script owner)
    {
        // Happens even without a provoker, in which case the owner is just left with no target.
        owner.ClearTarget_Func();
        if (callerIFS is null)
            return;

        owner.AddTarget_Func(callerIFS, true);
        owner.SetMoveState_Func(callerIFS);
        StartRoutine(EndWith_Cor(callerIFS));
    }

    protected override void Undo(Character_Script owner) => StopRoutines();

    private IEnumerator EndWith_Cor(IFieldSearchable provoker)
    {
        while (provoker.IsAlive_Func())
            yield return null;
        Finished_Func();
    }
}
