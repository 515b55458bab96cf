namespace Driftward.Game;

/// <summary>Succeeds when the target is of the given kind.</summary>
public sealed class VKT_CheckType(Shared<IFieldSearchable> target, FieldSearchableType checkType) : TreeTask
{
    public override bool Tick() => target.Value.GetType_Func() == checkType;
}
