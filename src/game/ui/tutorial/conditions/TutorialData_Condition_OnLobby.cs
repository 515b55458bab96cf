/*
 * Compares the current field's type with Lobby at the moment a trigger arrives, so nothing is
 * remembered between checks.
 */
namespace Driftward.Game;

/// <summary>The party is on the ship.</summary>
public sealed class TutorialData_Condition_OnLobby : TutorialData_Condition
{
    public override ConditionType GetConditionType => ConditionType.OnLobby;

    public override bool IsConditionDone_Func() => FieldSystem_Manager.Instance.GetFieldType == FieldSystem_Script.FieldType.Lobby;
}
