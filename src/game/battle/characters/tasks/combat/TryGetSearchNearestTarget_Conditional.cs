/*
 * Passes a search result on through the shared target; a failed search leaves the old value there,
 * so the return value must be heeded.
 */
namespace Driftward.Game;

/// <summary>Succeeds when the search finds somebody, and notes whom.</summary>
public sealed class TryGetSearchNearestTarget_Conditional(
    Shared<Character_Search> search, Shared<IFieldSearchable> target, CharacterType targetCharacterType) : TreeTask
{
    public override bool Tick()
    {
        if (!search.Value.TryGetSearchNearestTarget_Func(targetCharacterType, out var found))
            return false;

        target.Value = found;
        return true;
    }
}
