namespace Driftward.Game;

/// <summary>Strikes a character at once. Aimed at a point it strikes nothing.</summary>
public sealed class SkillData_Function_Deal_Way_Immediately : SkillData_Function_Deal_Way, PluralHitData.IPluralHitData
{
    public override WayType GetWayType => WayType.Immediately;

    public PluralHitData.KeyType GetKeyType_Func() => PluralHitData.KeyType.SkillData_DealWay_Immediately;

    public override void Activate_Func(Character_Script caster, Character_Script target, int dealValue, float pushValue)
    {
        target.OnDamaged_Func(dealValue, caster, pushValue);
        // The record holds the value before defence, and that is what blood sucking draws on.
        PluralHitData.AddHitData_Func(this, target, dealValue);
        onTriggerDel(this);
    }

    public override void Activate_Func(
        Character_Script caster, Vector2 point, FieldSearchableType targetType, int dealValue, float pushValue)
    { }
}
