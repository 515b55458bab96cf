namespace Driftward.Game;

/// <summary>The kinds of clip that a character plays.</summary>
public enum AnimationType
{
    None = 0,
    Spawn = 50,
    Idle = 100,
    Move = 200,
    Attack = 300,
    Damaged = 400,
    Death = 500,
    Collect = 600,
    Hero_ActiveSkill_1 = 700,
    Hero_ActiveSkill_2 = 710,
    Hero_PassiveSkill_1 = 800,
}
