namespace Driftward.Game;

/// <summary>Fires on every hit event of the owner's skill clip.</summary>
public sealed class SkillData_BeginCondition_OnSkill : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => owner.Subscribe_OnSkill_Func(Fire, -1);

    protected override void StopListening(Character_Script owner) => owner.Unsubscribe_OnSkill_Func(Fire);
}
