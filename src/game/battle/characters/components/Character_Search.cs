/*
 * Keeps one running minimum in nearest and nearestDistance. GetSearchNearestTarget_Func clears the
 * result, then SearchAmong or SearchAround sets the starting distance and passes candidates to
 * Consider, which narrows both fields. A stage supplies whole lists of characters; elsewhere an
 * overlap circle supplies colliders. The result is only returned, so putting it in the target list
 * is up to the caller.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>Finds the nearest enemy that may be targeted: anywhere in a stage, within the search range elsewhere.</summary>
public class Character_Search : CharacterComponent
{
    /// <summary>
    /// Reused by each SearchAround, so one search looks at no more than 20 colliders. Entries from
    /// the returned count onward may be left from an earlier search and must not be read.
    /// </summary>
    private readonly Collider[] searchableColArr = new Collider[20];
    private bool isSearchableState;
    private IFieldSearchable? nearest;
    private float nearestDistance;

    public void SetSearchableState_Func(bool isOn) => isSearchableState = isOn;

    public bool TryGetSearchNearestTarget_Func(CharacterType targetCharType, [NotNullWhen(true)] out IFieldSearchable? target) =>
        (target = GetSearchNearestTarget_Func(targetCharType)) is not null;

    /// <param name="targetCharType">Counts in a stage only; elsewhere the other side is searched.</param>
    public IFieldSearchable? GetSearchNearestTarget_Func(CharacterType targetCharType)
    {
        // While searching is switched off the answer is null, the same as when nobody is found.
        if (!isSearchableState)
            return null;

        // The field outlives the call, so without this a search that finds nobody would return the
        // previous result.
        nearest = null;
        var field = FieldSystem_Manager.Instance;
        if (!field.IsStage)
            SearchAround();
        else if (targetCharType == CharacterType.Hero)
            SearchAmong(field.GetHeroClassList_Func());
        else
            SearchAmong(field.GetMonsterList_Func());
        return nearest;
    }

    /// <summary>
    /// SearchAmong does not ask this, as its list holds one side already. An override decides what
    /// else an overlap search may pick, such as things that are not characters.
    /// </summary>
    protected virtual bool IsQuarry(IFieldSearchable found) => found is Character_Script other && other.CharType != charClass.CharType;

    private void SearchAmong(IReadOnlyList<Character_Script> characters)
    {
        nearestDistance = float.PositiveInfinity;
        for (var i = 0; i < characters.Count; i++)
            Consider(characters[i]);
    }

    private void SearchAround()
    {
        // The range is also the distance to beat. With a range of 8, a collider that touches the
        // circle while its owner's position is 8.3 away is found but not chosen.
        nearestDistance = DataBase_Manager.Battle.CharSearchRange;
        var layers = DataBase_Manager.Field.LayerMask_FieldSearchable;
        var count = Triggers.OverlapCircle(CharPos, nearestDistance, layers, searchableColArr);
        for (var i = 0; i < count; i++)
        {
            if (searchableColArr[i].Node.Get<IFieldSearchable>() is { } found && IsQuarry(found))
                Consider(found);
        }
    }

    private void Consider(IFieldSearchable candidate)
    {
        var distance = CharPos.GetDistance_Func(candidate.GetPos_Func());
        // The comparison is strict, so of two candidates at the same distance the first one stays.
        // The distance is tested first, which spares the other checks for those farther off.
        if (distance < nearestDistance && candidate.IsAlive_Func() && charClass.targetClass.CheckTargetable_Func(candidate))
            (nearest, nearestDistance) = (candidate, distance);
    }
}
