namespace Driftward.Game;

/// <summary>Relays an event of its node's clip.</summary>
public sealed class CallAni_Script : Component
{
    public required Action sceneEvent;

    public void CallAni_Func() => sceneEvent();
}
