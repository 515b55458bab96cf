namespace Driftward.Game;

/// <summary>Succeeds in the lobby, within reach of the storage box.</summary>
public sealed class VKT_CheckSubmitRange(Shared<Character_Script> character, Shared<Hero_Submit> submit) : TreeTask
{
    public override bool Tick()
    {
        var position = character.Value.GetPos_Func();
        return FieldSystem_Manager.Instance.IsLobby
            && position.CheckClose_Func(Field_Lobby_Manager.Instance.GetSubmitPos_Func(position), submit.Value.SubmitRange);
    }
}
