namespace Driftward.Content;

/// <summary>How many hit events each of a hero's three skill clips has: one for every event id that its skill uses.</summary>
public sealed record SkillHits(int Active1 = 1, int Active2 = 1, int Passive = 1)
{
    public static SkillHits Of(HeroType hero) => hero switch
    {
        _ => new(),
    };
}
