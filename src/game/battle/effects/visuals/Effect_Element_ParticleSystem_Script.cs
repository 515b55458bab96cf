/*
 * Plays one emitter and reports the element done from the emitter's Ended event, which is hooked
 * once in Init_Func and so serves later activations too.
 */
namespace Driftward.Game;

/// <summary>Particles; done when the last one has died.</summary>
public sealed class Effect_Element_ParticleSystem_Script : Effect_Element_Script
{
    public required ParticleEmitter ps;

    public override void Init_Func(Action<Effect_Element_Script> playDoneDel)
    {
        base.Init_Func(playDoneDel);
        ps.Ended += ReportDone;
    }

    public override void Activate_Func()
    {
        base.Activate_Func();
        ps.Play();
    }

    protected override void SetSortingOrderElem_Func(int layer) => ps.Order = layer;
}
