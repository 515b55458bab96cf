namespace Driftward.Game;

/// <summary>Draws the dropped items that a hero touches to it.</summary>
public sealed class Hero_PickUp(Hero_Script heroClass)
{
    public void OnTrigger_Func(Collider collider)
    {
        if (heroClass.IsAlive)
            collider.Node.Get<FieldItem_Script>()?.CorrectItem_Func(heroClass);
    }
}
