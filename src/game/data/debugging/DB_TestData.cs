/*
 * Keeps debug settings and offers parameterless or one-argument methods that give or take items.
 * The item shortcuts all end in Change, which passes the request to the item part of
 * UserSystem_Manager.Instance, so that manager must exist before one is called. The methods
 * numbered 1 to 3 use the fixed amounts Little, Plenty and Fortune.
 */
using ValueControlType = Driftward.Game.UserSystem_Manager.ValueControlType;

namespace Driftward.Game;

/// <summary>A developer's switches, and shortcuts that change the current record and save it. The game itself reads none of it.</summary>
public sealed class DB_TestData
{
    /// <summary>
    /// Shared by gold, meat, stars and diamonds, so a change here moves the same button of all
    /// four.
    /// </summary>
    private const int Little = 1_000, Plenty = 50_000, Fortune = 1_000_000;

    public bool isTestMode;
    /// <summary>
    /// Separate from DataBase_Manager.IsHardDebug, which is a fixed false and does not look at this
    /// field.
    /// </summary>
    public bool isHardDebug = true;
    public Debug_C.PrintLogType logType;
    public float timeScale = 1;

    /// <summary>
    /// Setting the field alone changes nothing; the speed of the game follows only when this copies
    /// it to Time.Scale.
    /// </summary>
    public void CallEdit_TimeScale_Func() => Time.Scale = timeScale;

    public void CallEdit_KeyEarn_Func(ItemType itemType) => Earn(itemType, 1);
    /// <summary>
    /// Calls Change directly, because Earn fixes the direction.
    /// </summary>
    public void CallEdit_KeySpend_Func(ItemType itemType) => Change(ValueControlType.Spend, itemType, 1);

    public void CallBtn_EarnGold_Func(int quantity) => Earn(ItemType.Gold, quantity);
    public void CallBtn_EarnGold1_Func() => CallBtn_EarnGold_Func(Little);
    public void CallBtn_EarnGold2_Func() => CallBtn_EarnGold_Func(Plenty);
    public void CallBtn_EarnGold3_Func() => CallBtn_EarnGold_Func(Fortune);

    public void CallBtn_EarnMeat_Func(int quantity) => Earn(ItemType.Meat, quantity);
    public void CallBtn_EarnMeat1_Func() => CallBtn_EarnMeat_Func(Little);
    public void CallBtn_EarnMeat2_Func() => CallBtn_EarnMeat_Func(Plenty);
    public void CallBtn_EarnMeat3_Func() => CallBtn_EarnMeat_Func(Fortune);

    public void CallBtn_EarnStar_Func(int quantity) => Earn(ItemType.Star, quantity);
    public void CallBtn_EarnStar1_Func() => CallBtn_EarnStar_Func(Little);
    public void CallBtn_EarnStar2_Func() => CallBtn_EarnStar_Func(Plenty);
    public void CallBtn_EarnStar3_Func() => CallBtn_EarnStar_Func(Fortune);

    public void CallBtn_EarnDia_Func(int quantity) => Earn(ItemType.Diamond, quantity);
    public void CallBtn_EarnDia1_Func() => CallBtn_EarnDia_Func(Little);
    public void CallBtn_EarnDia2_Func() => CallBtn_EarnDia_Func(Plenty);
    public void CallBtn_EarnDia3_Func() => CallBtn_EarnDia_Func(Fortune);

    private static void Earn(ItemType itemType, int quantity) => Change(ValueControlType.Earn, itemType, quantity);

    /// <summary>
    /// Returns nothing, so callers cannot tell from here whether the item count changed.
    /// </summary>
    private static void Change(ValueControlType way, ItemType itemType, int quantity) =>
        UserSystem_Manager.Instance.item.TryControlItem_Func(way, itemType, quantity);
}
