namespace Driftward.Game;

/// <summary>Picks characters of one side by distance, health, strength or chance.</summary>
public sealed class SkillData_FocusTarget_Character : SkillData_FocusTarget
{
    private const int RankedMax = 20;

    public required TargetAlly targetAlly;
    public required TargetConditionType targetCondition;

    /// <summary>0 takes every candidate.</summary>
    public int targetNum = 1;

    public bool isExcludeSelf;

    /// <summary>Those who are picked but stand farther from the caller are left out.</summary>
    public float maxDistance = float.PositiveInfinity;

    public enum TargetConditionType
    {
        None = 0,
        Farthest = 1,
        Nearest = 2,
        MinHp = 5,
        Random = 7,
        All = 8,
        Stronger = 10,
    }

    public static Character_Script[]? GetCharClassArr_Func(
        Vector2 callerPos, CharacterType callerCharType, TargetAlly targetAlly, TargetConditionType targetCondition, int targetNum,
        Character_Script? excludeCharClass = null) =>
        GetCharClassArr_Func(
            callerPos, EnumChange.GetTargetAlly_Func(callerCharType, targetAlly), targetCondition, targetNum, excludeCharClass);

    /// <summary>Null when the side has nobody on the field. Stronger always picks one hero.</summary>
    public static Character_Script[]? GetCharClassArr_Func(
        Vector2 callerPos, CharacterType targetCharType, TargetConditionType targetCondition, int targetNum,
        Character_Script? excludeCharClass = null)
    {
        var candidates = FieldSystem_Manager.Instance.GetCharClassArr_Func(targetCharType);
        if (candidates.Length == 0) return null;
        // A skill would otherwise be spent on somebody in the air, whom nothing can hit.
        if (targetCondition is TargetConditionType.Nearest or TargetConditionType.Farthest or TargetConditionType.Random)
            candidates = Array.FindAll(candidates, static each => !each.IsAbnormalFunctionState_Func(AbnormalFunctionType.Untargetable));
        if (candidates.Length == 0) return [];
        var count = targetNum == 0 ? candidates.Length : Math.Min(targetNum, candidates.Length);
        return targetCondition switch
        {
            TargetConditionType.Farthest or TargetConditionType.Nearest or TargetConditionType.MinHp =>
                Rank(candidates, callerPos, targetCondition, count, excludeCharClass),
            TargetConditionType.Random => Without(candidates.GetRandomPick_Func(count)!, excludeCharClass),
            TargetConditionType.All => Without(candidates, excludeCharClass),
            TargetConditionType.Stronger => Strongest(excludeCharClass),
            _ => [],
        };
    }

    public override FocusTargetType GetTargetType_Func() => FocusTargetType.Character;

    public override IFieldSearchable?[]? GetSearchableArr_Func(IFieldSearchable callerIFs) => GetCharClassArr_Func(
        callerIFs.GetPos_Func(), GetTargetCharType_Func(callerIFs, targetAlly), targetCondition, targetNum,
        isExcludeSelf ? subscribeCharClass : null)
        ?.Where(picked => Vector2.Distance(callerIFs.GetPos_Func(), picked.GetPos_Func()) <= maxDistance).ToArray();

    /// <summary>The character at a place of the whole ranking, or the last when there are fewer.</summary>
    internal static Character_Script? AtRank(IFieldSearchable caller, TargetAlly targetAlly, TargetConditionType ranking, int place) =>
        GetCharClassArr_Func(caller.GetPos_Func(), GetTargetCharType_Func(caller, targetAlly), ranking, 0) is [_, ..] ranked
            ? ranked[Math.Min(place, ranked.Length - 1)]
            : null;

    private static Character_Script[] Without(Character_Script[] characters, Character_Script? excluded) =>
        Array.FindAll(characters, character => character != excluded);

    private static Character_Script[] Strongest(Character_Script? excluded)
    {
        var hero = FieldSystem_Manager.Instance.GetStrongerHeroClass_Func(0);
        if (hero == excluded) hero = FieldSystem_Manager.Instance.GetStrongerHeroClass_Func(1);
        return hero is null || hero == excluded ? [] : [hero];
    }

    /// <summary>The best come first. Of two alike that is the earlier candidate for Nearest, and the later one otherwise.</summary>
    private static Character_Script[] Rank(
        Character_Script[] candidates, Vector2 from, TargetConditionType ranking, int count, Character_Script? excluded)
    {
        float Distance(Character_Script candidate) => Vector2.Distance(from, candidate.GetPos_Func());
        var others = Without(candidates, excluded).AsEnumerable();
        var ranked = ranking switch
        {
            TargetConditionType.Nearest => others.OrderBy(Distance),
            TargetConditionType.Farthest => others.Reverse().OrderByDescending(Distance),
            _ => others.Reverse().Where(candidate => candidate.HealthPointPer <= 1).OrderBy(candidate => candidate.HealthPointPer),
        };
        return [.. ranked.Take(Math.Min(count, RankedMax))];
    }
}
