namespace Driftward.Game;

/// <summary>Sets off for the storage box. Fails outside the lobby.</summary>
public sealed class VKT_SetSubmitMove(Shared<Character_Move> move) : TreeTask
{
    public override bool Tick()
    {
        if (!FieldSystem_Manager.Instance.IsLobby)
            return false;

        move.Value.SetMoveState_Func(Field_Lobby_Manager.Instance.GetSubmitPos_Func(move.Value.CharPos), isCheckedVaildPos: false);
        return true;
    }
}
