namespace Driftward.Game;

/// <summary>Succeeds in a stage that is in the given state, and always outside stages.</summary>
public sealed class IsFieldState(FieldSystem_Manager.FieldState fieldState) : TreeTask
{
    public override bool Tick() => !FieldSystem_Manager.Instance.IsStage || FieldSystem_Manager.Instance.GetFieldState == fieldState;
}
