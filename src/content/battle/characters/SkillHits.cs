namespace Driftward.Content;

/// <summary>How many hit events each of a hero's three skill clips has: one for every event id that its skill uses.</summary>
/// <param name="StrikesInBoth">The second active clip is a series of blows like the first, in place of an invocation.</param>
public sealed record SkillHits(int Active1 = 1, int Active2 = 1, int Passive = 1, bool StrikesInBoth = false)
{
    public static SkillHits Of(HeroType hero) => hero switch
    {
        HeroType.Robin => new(Active1: 2, Active2: 3, Passive: 2, StrikesInBoth: true),
        HeroType.Thunderer => new(Active2: 3),
        HeroType.Kiba => new(Passive: 3),
        _ => new(),
    };
}
