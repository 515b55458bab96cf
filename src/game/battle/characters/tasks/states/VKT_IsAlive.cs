namespace Driftward.Game;

/// <summary>Succeeds while the character lives.</summary>
public sealed class VKT_IsAlive(Shared<Character_Script> character) : TreeTask
{
    public override bool Tick() => character.Value.IsAlive;
}
