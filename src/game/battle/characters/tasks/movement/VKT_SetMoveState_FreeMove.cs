namespace Driftward.Game;

/// <summary>Sets off for a random point of the field.</summary>
public sealed class VKT_SetMoveState_FreeMove(Shared<Character_Move> move) : ActionTask
{
    protected override void Act() =>
        move.Value.SetMoveState_Func(FieldSystem_Manager.Instance.GetRandPosInFieldArea_Func(), isCheckedVaildPos: false);
}
