namespace Driftward.Game;

/// <summary>Succeeds while the hero is delivering.</summary>
public sealed class VKT_IsSubmitState(Shared<Hero_Submit> submit) : TreeTask
{
    public override bool Tick() => submit.Value.IsSubmitState;
}
