namespace Driftward.Game;

/// <summary>The kinds of thing that can be searched for on a field.</summary>
public enum FieldSearchableType
{
    None = -1,
    Monster = 0,
    Resource = 1,
    Hero = 2,
    Storage = 3,
    AbnormalSummon = 4,
}
