/*
 * Picks points instead of characters. GetTargetPosArr_Func first gets the raw points from
 * GetTargetPosArr_Override_Func, which subclasses may replace, and then passes each through
 * GetReachTypePos_Func to extend it as reachType asks. The static overload is separate: it serves
 * random points around a character and ignores the reach.
 */
namespace Driftward.Game;

/// <summary>Picks points of the field, and may carry each on along the caster's line of fire.</summary>
public class SkillData_FocusTarget_Location : SkillData_FocusTarget
{
    private const float FieldOutDistance = 100, WidestRing = 15;

    public TargetConditionType targetCondition;

    /// <summary>The side that the functions aim at.</summary>
    public TargetAlly targetAlly = TargetAlly.Enemy;

    public ReachType reachType;

    /// <summary>Where on the caster the line of fire starts.</summary>
    public BoneType startPosOffsetCharBone;

    public int randomChar_targetNum = 1;

    public enum TargetConditionType
    {
        None = 0,
        RandomPos = 1,
        Targeted = 2,
        RandomChar = 3,
        Self = 4,
    }

    public enum ReachType
    {
        Normal = 0,
        FieldEdge = 1,
        FieldOut = 2,
    }

    public TargetAlly GetTargetAlly => targetAlly;

    protected static Vector2 RandomPoint => FieldSystem_Manager.Instance.GetRandPosInFieldArea_Func();

    /// <summary>Random points in a ring around the caller, or anywhere when both distances are 0. Only RandomPos is served.</summary>
    public static Vector2[]? GetTargetPosArr_Func(
        Character_Script callerCharClass, TargetConditionType targetCondition, float minDistance, float maxDistance, int targetNum)
    {
        // Null means that the condition is not served, unlike an empty array.
        if (targetCondition != TargetConditionType.RandomPos) return null;
        var isRing = minDistance > 0 || maxDistance > 0;
        // A targetNum of 0 or less still gives one point.
        return [.. Enumerable.Range(0, Math.Max(targetNum, 1)).Select(_ => isRing ? PointInRing() : RandomPoint)];

        Vector2 PointInRing()
        {
            // A maximum of 0 means no limit was given, so a minimum of 3 alone gives a ring from 3
            // to 15.
            var radius = Random_C.Random_Func(minDistance, maxDistance == 0 ? WidestRing : maxDistance);
            return FieldSystem_Manager.Instance.GetValidPos_Func(callerCharClass.GetPos_Func().GetCircumferencePos_Func(radius));
        }
    }

    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Location;

    /// <summary>
    /// There are no characters to report. The points come from the override below, so this null
    /// never reaches the base version.
    /// </summary>
    public override IFieldSearchable?[]? GetSearchableArr_Func(IFieldSearchable callerIFs) => null;

    public override Vector2[] GetTargetPosArr_Func(IFieldSearchable callerIFs) =>
        Array.ConvertAll(GetTargetPosArr_Override_Func(callerIFs), point => GetReachTypePos_Func(callerIFs, point));

    /// <summary>
    /// Targeted and None give no points here.
    /// </summary>
    protected virtual Vector2[] GetTargetPosArr_Override_Func(IFieldSearchable callerIFs) => targetCondition switch
    {
        TargetConditionType.Self => [callerIFs.GetBonePos_Func(BoneType.Hitted)],
        TargetConditionType.RandomPos => [RandomPoint],
        TargetConditionType.RandomChar => RandomCharacterPoints(callerIFs),
        _ => [],
    };

    private Vector2[] RandomCharacterPoints(IFieldSearchable caller)
    {
        var side = FieldSystem_Manager.Instance.GetCharClassArr_Func(GetTargetCharType_Func(caller, targetAlly));
        // Asking for 3 from a side of 2 picks 2. An empty side, or a randomChar_targetNum of 0,
        // falls back to one random point, so the skill still has somewhere to go.
        var count = Math.Min(randomChar_targetNum, side.Length);
        return count > 0
            ? Array.ConvertAll(side.GetRandomPick_Func(count)!, target => target.GetBonePos_Func(BoneType.Hitted))
            : [RandomPoint];
    }

    private Vector2 GetReachTypePos_Func(IFieldSearchable caller, Vector2 point)
    {
        // A point at exactly zero is returned as it is, even when a longer reach is set.
        if (reachType == ReachType.Normal || point == Vector2.Zero) return point;
        var start = caller.GetBonePos_Func(startPosOffsetCharBone);
        // Only the direction to the point counts, not its distance. From (2, 0) towards (5, 4) the
        // direction is (.6, .8), which gives (62, 80).
        if (reachType == ReachType.FieldOut) return start + (point - start).Normalized() * FieldOutDistance;
        // FieldEdge needs the field's size data to be present, and uses its corners to find where
        // the line meets the edge.
        var field = FieldSystem_Manager.Instance.GetFieldSizeData_Func()!;
        return Math_C.GetEdgePosInSquareArea_Func(start, point, field.fieldSizeMin, field.fieldSizeMax, Vector2.Zero);
    }
}
