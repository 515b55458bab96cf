namespace Driftward.Game;

/// <summary>Plays the idle clip.</summary>
public sealed class OnIdle(Shared<Character_Idle> idle) : ActionTask
{
    protected override void Act() => idle.Value.OnIdle_Func();
}
