namespace Driftward.Game;

/// <summary>Marks the hero as delivering.</summary>
public sealed class VKT_SubmitStart(Shared<Hero_Submit> submit) : ActionTask
{
    protected override void Act() => submit.Value.SubmitStart_Func();
}
