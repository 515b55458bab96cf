namespace Driftward.Game;

/// <summary>Runs its children while the target is of the given kind.</summary>
public sealed class VKT_CheckType_Composite(Shared<IFieldSearchable> target, FieldSearchableType checkType) : Guard
{
    protected override bool Allows() => target.Value.GetType_Func() == checkType;
}
