namespace Driftward.Game;

/// <summary>Starts handing the bag over.</summary>
public sealed class VKT_OnSubmit(Shared<Hero_Submit> submit) : ActionTask
{
    protected override void Act() => submit.Value.OnSubmit_Func();
}
