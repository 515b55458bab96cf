namespace Driftward.Game;

/// <summary>A hero's portrait.</summary>
public class UI_HeroPortrait_Script : Component
{
    public enum PortraitType
    {
        None = 0,
        Card = 10,
        Small = 20,
        CollectionBookElem = 30,
    }
}
