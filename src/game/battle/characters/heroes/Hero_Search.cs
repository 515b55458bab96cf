/*
 * Narrows a hero's search to monsters and resources: the short overloads fix the character type to
 * Monster and hand over to the inherited search, while IsQuarry accepts only those two kinds.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>A search that also finds field resources, outside stages.</summary>
public sealed class Hero_Search : Character_Search
{
    public IFieldSearchable? GetSearchNearestTarget_Func() => GetSearchNearestTarget_Func(CharacterType.Monster);

    public bool TryGetSearchNearestTarget_Func([NotNullWhen(true)] out IFieldSearchable? target) =>
        TryGetSearchNearestTarget_Func(CharacterType.Monster, out target);

    protected override bool IsQuarry(IFieldSearchable found) =>
        found.GetType_Func() is FieldSearchableType.Monster or FieldSearchableType.Resource;
}
