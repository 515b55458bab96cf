namespace Driftward.Game;

/// <summary>A shop product paid for with an advertisement.</summary>
public class UI_ShopElem_AD_Script : Component
{
    public enum AdType
    {
        None = 0,
        EquipGacha = 10,
        EarnDia = 20,
    }
}
