/*
 * Sets how a deal is delivered to a character or a point, and keeps the callback that brings
 * recorded hits back to the deal.
 */
namespace Driftward.Game;

/// <summary>How a deal reaches its targets.</summary>
public abstract class SkillData_Function_Deal_Way : Component
{
    /// <summary>Told whenever a source has recorded hits.</summary>
    protected Action<PluralHitData.IPluralHitData> onTriggerDel = null!;

    public enum WayType
    {
        None = 0,
        Immediately = 1,
        Projectile = 2,
    }

    public abstract WayType GetWayType { get; }

    /// <summary>
    /// Must run before either Activate_Func, as onTriggerDel is null until then.
    /// </summary>
    public virtual void Init_Func(Action<PluralHitData.IPluralHitData> onTriggerDel) => this.onTriggerDel = onTriggerDel;

    public abstract void Activate_Func(Character_Script caster, Character_Script target, int dealValue, float pushValue);

    public abstract void Activate_Func(
        Character_Script caster, Vector2 point, FieldSearchableType targetType, int dealValue, float pushValue);
}
