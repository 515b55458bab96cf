namespace Driftward.Game;

/// <summary>Tells the hero what has come within its reach.</summary>
public sealed class Hero_Trigger : HeroComponent
{
    public void CallDel_TriggerEnter_Func(Collider other) => heroClass.CallTrigger_Func(other);
}
