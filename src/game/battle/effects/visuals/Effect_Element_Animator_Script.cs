namespace Driftward.Game;

/// <summary>Sprites moved through several states: it starts in the first clip, whose events lead on to the others.</summary>
public sealed class Effect_Element_Animator_Script : Effect_Element_Animation_Script
{
    protected override void Play() => anim.Play(anim.Clips[0]);
}
