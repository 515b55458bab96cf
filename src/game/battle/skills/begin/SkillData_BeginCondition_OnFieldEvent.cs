/*
 * Hears each field event from the field system and fires only for the kind chosen in fieldEvent.
 * The choice is tested as the event arrives, so a change to it takes effect without subscribing
 * again.
 */
namespace Driftward.Game;

/// <summary>Fires when a field of a stage is entered, cleared or left.</summary>
public sealed class SkillData_BeginCondition_OnFieldEvent : SkillData_BeginCondition
{
    public FieldSystem_Manager.FieldEvent fieldEvent;

    /// <summary>
    /// An equipment option gets Enter whatever its data or value, replacing what was set before.
    /// </summary>
    public override void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Begin iBeginData, float floatingValue) =>
        fieldEvent = FieldSystem_Manager.FieldEvent.Enter;

    protected override void Listen(Character_Script owner) => FieldSystem_Manager.Instance.Subscribe_FieldEvent_Func(OnFieldEvent);

    protected override void StopListening(Character_Script owner) => FieldSystem_Manager.Instance.Unsubscribe_FieldEvent_Func(OnFieldEvent);

    private void OnFieldEvent(FieldSystem_Manager.FieldEvent happened)
    {
        if (happened == fieldEvent) Fire();
    }
}
