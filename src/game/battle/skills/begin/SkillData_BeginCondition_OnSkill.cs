namespace Driftward.Game;

/// <summary>Fires when the owner's skill has made its last hit.</summary>
public sealed class SkillData_BeginCondition_OnSkill : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => owner.Subscribe_OnSkill_Func(Fire, -1);

    protected override void StopListening(Character_Script owner) => owner.Unsubscribe_OnSkill_Func(Fire);
}
