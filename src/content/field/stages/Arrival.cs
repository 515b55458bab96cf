using Condition = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;

namespace Driftward.Content;

/// <summary>One monster of a spawn plan. It rises from the ground at its spot, unless it leaps there from somewhere else.</summary>
public sealed record Arrival(MonsterGroup Group, Vector2 Spot)
{
    public MonsterGrade Grade { get; init; } = MonsterGrade.Normal;
    public WorldType World { get; init; }
    public Vector2? LeapsFrom { get; init; }
    public Condition? Prey { get; init; }

    public Arrival Elite => this with { Grade = MonsterGrade.Boss };

    /// <summary>Out of the sea on the nearer side.</summary>
    public Arrival Leaping => this with { LeapsFrom = new Vector2(Spot.X < 0 ? -7 : 7, Spot.Y + 1) };

    /// <summary>From beyond the far end of the field, and a little from the right, as a figure appears facing left.</summary>
    public Arrival Diving => this with { LeapsFrom = new Vector2(Spot.X + 1, 10.5f) };

    /// <summary>Goes for the back row first.</summary>
    public Arrival Flanking => this with { Prey = Condition.Farthest };
}
