namespace Driftward.Game;

/// <summary>What a product is paid with. Cash is real money, AD a rewarded advertisement.</summary>
public enum CurrencyType
{
    None = 0,
    Gold = 10,
    Diamond = 20,
    Cash = 30,
    AD = 40,
    KeyEquipBox = 50,
}
