namespace Driftward.Game;

/// <summary>The role of a hero, which also decides the weapons it can wear.</summary>
public enum HeroJob
{
    None = 0,
    Melee = 10,
    Ranged = 20,
    Tank = 30,
    Support = 40,
}
