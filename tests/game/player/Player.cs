/*
 * Looks up the game's singletons anew on each access, so no player or table is kept from an
 * earlier game, and sends earning and spending through one inventory method.
 */
namespace Driftward.Tests;

/// <summary>Shorthand for the running game's player and tables.</summary>
internal static class Player
{
    public static UserSystem_Manager User => UserSystem_Manager.Instance;

    public static DataBase_Manager Tables => DataBase_Manager.Instance;

    /// <summary>
    /// The cast drops the fraction: .2 becomes 0.
    /// </summary>
    public static int Constant(string key) => (int)Tables.define.GetValue_Func(key);

    public static int Held(ItemType item) => User.item.GetItemQuantity_Func(item);

    public static void Earn(ItemType item, int quantity) =>
        User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, item, quantity);

    public static bool Spend(ItemType item, int quantity, bool isJustCheck = false) =>
        User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, item, quantity, isJustCheck: isJustCheck);
}
