namespace Driftward.Game;

/// <summary>Succeeds when the hero has both gold and wood to deliver in the lobby.</summary>
public sealed class VKT_CheckSubmitable(Shared<Hero_Submit> submit) : TreeTask
{
    public override bool Tick() => submit.Value.IsSubmitable_Func();
}
