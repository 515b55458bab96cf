namespace Driftward.Game;

/// <summary>Succeeds when the next attack may start.</summary>
public sealed class VKT_CheckAttackIntervalReady(Shared<Character_Attack> attack) : TreeTask
{
    public override bool Tick() => attack.Value.CheckAttackIntervalReady_Func();
}
