namespace Driftward.Game;

/// <summary>An effect that ends when all its elements have played.</summary>
public sealed class Effect_OneShot_Script : Effect_Script
{
    public override EffectActivateType GetEffectActivateType => EffectActivateType.OneShot;

    protected override void ElementPlayDone_Func(Effect_Element_Script elementClass)
    {
        if (Array.TrueForAll(elementClassArr, static element => element.IsDone))
            Deactivate_Func();
    }
}
