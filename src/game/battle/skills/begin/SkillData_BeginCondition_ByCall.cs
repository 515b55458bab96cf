namespace Driftward.Game;

/// <summary>Fires once, as the skill is bound. A stage is not playing yet at that moment, so this only works in the lobby.</summary>
public sealed class SkillData_BeginCondition_ByCall : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => Fire();

    protected override void StopListening(Character_Script owner) { }
}
