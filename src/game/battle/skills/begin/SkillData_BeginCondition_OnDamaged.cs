namespace Driftward.Game;

/// <summary>Fires on every hit that costs the owner hit points.</summary>
public sealed class SkillData_BeginCondition_OnDamaged : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => owner.Subscribe_OnDamagedValue_Func(OnDamaged);

    protected override void StopListening(Character_Script owner) => owner.Unsubscribe_OnDamagedValue_Func(OnDamaged);

    private void OnDamaged(int damage) => Fire();
}
