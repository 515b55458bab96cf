namespace Driftward.Game;

/// <summary>Fires on every change of the owner's hit points.</summary>
public sealed class SkillData_BeginCondition_ChangeHP : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => owner.Subscribe_HpChanged_Func(OnHpChanged, false);

    protected override void StopListening(Character_Script owner) => owner.Unsubscribe_HpChanged_Func(OnHpChanged);

    private void OnHpChanged(int healthPoint, int healthPointMax) => Fire();
}
