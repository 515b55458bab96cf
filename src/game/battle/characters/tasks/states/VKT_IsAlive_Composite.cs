namespace Driftward.Game;

/// <summary>Runs its children while the character lives.</summary>
public sealed class VKT_IsAlive_Composite(Shared<Character_Script> character) : Guard
{
    protected override bool Allows() => character.Value.IsAlive;
}
