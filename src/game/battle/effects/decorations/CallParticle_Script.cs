namespace Driftward.Game;

/// <summary>Relays the natural end of its node's particles.</summary>
public sealed class CallParticle_Script : Component
{
    public required Action sceneEvent;

    protected override void OnStart() => Node.Get<ParticleEmitter>()?.Ended += () => sceneEvent();
}
