/*
 * Base of the target pickers, with static area queries beside it. A picker answers with
 * searchables, and GetTargetPosArr_Func turns them into points unless a subclass picks points
 * itself. The area queries let Triggers fill one shared array, from which Collect builds a fresh
 * list for the caller. Activate_Func sets the owning character and Deactivate_Func clears it.
 */
namespace Driftward.Game;

/// <summary>Says whom a function group hits, or where. Also home of the queries for who stands in an area of the ground.</summary>
public abstract class SkillData_FocusTarget : Component
{
    /// <summary>
    /// Every area query overwrites this array, so it must be read out before the next one starts.
    /// It has room for 50 colliders.
    /// </summary>
    private static readonly Collider[] areaTargetColArr = new Collider[50];

    protected Character_Script? subscribeCharClass;

    public enum FocusTargetType
    {
        None = 0,
        Location = 1,
        Character = 2,
        Targeted = 3,
        Self = 4,
        Zone = 5,
    }

    private static Layers Feet => DataBase_Manager.Instance.skill.contactFilter;

    /// <summary>
    /// TargetAlly is relative to the caller, so this turns it into an actual side. A caller that is
    /// neither character nor summon gets None.
    /// </summary>
    public static CharacterType GetTargetCharType_Func(IFieldSearchable callerIFs, TargetAlly targetAlly) => callerIFs switch
    {
        Character_Script character => EnumChange.GetTargetAlly_Func(character, targetAlly),
        Abnormal_Summon_Script summon => summon.GetTargetCharType_Func(targetAlly),
        _ => CharacterType.None,
    };

    public static FieldSearchableType GetTargetFieldType_Func(IFieldSearchable callerIFs, TargetAlly targetAlly) =>
        EnumChange.GetSearchableType_Func(GetTargetCharType_Func(callerIFs, targetAlly));

    public static bool TryGetEffectedTarget_Func(SkillData_Warning_CircleArea warning, out List<IFieldSearchable> targets) =>
        Collect(Triggers.OverlapEllipse(warning.CapsuleCol.Bounds, Feet, areaTargetColArr), out targets);

    public static bool TryGetEffectedTarget_Func(Collider collider, out List<IFieldSearchable> targets) =>
        Collect(Triggers.Overlap(collider, Feet, areaTargetColArr), out targets);

    public static bool TryGetEffectedTarget_Func(Vector2 centre, float radius, out List<IFieldSearchable> targets)
    {
        // A circle on the slanted ground looks like an ellipse. Radius 3 with a slant of .5 gives
        // a size of 6 by 3.
        var ground = Rect.Around(centre, 2 * radius * new Vector2(1, DataBase_Manager.Field.GroundSlant));
        return Collect(Triggers.OverlapEllipse(ground, Feet, areaTargetColArr), out targets);
    }

    /// <summary>The characters of a side (None takes both). True when anything at all is in the circle.</summary>
    public static bool TryGetEffectedTarget_Func(
        Vector2 centre, float radius, out List<Character_Script> characters, CharacterType charType)
    {
        // Taken before the filter below, so the result can be true while the list of characters is
        // empty. Callers who need a character must check the list.
        var isAnyFound = TryGetEffectedTarget_Func(centre, radius, out var found);
        characters = [];
        foreach (var searchable in found)
        {
            if (searchable is Character_Script character && (charType == CharacterType.None || character.CharType == charType))
                characters.Add(character);
        }

        return isAnyFound;
    }

    public virtual void Init_Func() { }

    public void Activate_Func(Character_Script subscribeCharClass) => this.subscribeCharClass = subscribeCharClass;

    public virtual void Finished_Func() { }

    public virtual void Deactivate_Func() => subscribeCharClass = null;

    /// <summary>
    /// A missing array gives no points and empty slots are dropped, so a point's index need not
    /// match its searchable's.
    /// </summary>
    public virtual Vector2[] GetTargetPosArr_Func(IFieldSearchable callerIFs) =>
        [.. (GetSearchableArr_Func(callerIFs) ?? []).OfType<IFieldSearchable>().Select(target => target.GetPos_Func())];

    /// <summary>The array may be missing, and may hold empty slots.</summary>
    public abstract IFieldSearchable?[]? GetSearchableArr_Func(IFieldSearchable callerIFs);

    public abstract FocusTargetType GetTargetType_Func();

    private static bool Collect(int colliderCount, out List<IFieldSearchable> targets)
    {
        targets = [];
        // Only the first colliderCount slots belong to this query; those after them may hold
        // colliders of an earlier one.
        foreach (var collider in areaTargetColArr.AsSpan(0, colliderCount))
        {
            if (collider.Node.Get<IFieldSearchable>() is { } searchable) targets.Add(searchable);
        }

        return targets.Count > 0;
    }
}
