namespace Driftward.Game;

/// <summary>One thing that a zone does to somebody in it.</summary>
public abstract class ZoneData_Function : Component
{
    /// <summary>The caster.</summary>
    protected IFieldSearchable? subscribeIfs;

    protected Zone_Script zoneClass = null!;

    public enum FunctionType { None = 0, Deal = 10, Heal = 20, Frozen = 30, BodyColorChange = 40 }

    public abstract FunctionType GetFunctionType { get; }

    public void Init_Func(Zone_Script zone) => zoneClass = zone;

    public void SetData_Func(IFieldSearchable caster) => subscribeIfs = caster;

    public abstract void Activate_Func(IFieldSearchable iTarget);
}
