namespace Driftward.Game;

/// <summary>A diamond mine in the shop.</summary>
public class UI_ShopElem_DiaMineElem_Script : Component
{
    public enum MineGrade
    {
        None = 0,
        Normal = 10,
        Premium = 20,
    }
}
