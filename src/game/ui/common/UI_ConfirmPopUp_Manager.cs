/*
 * Gives each kind of confirmation an explicit number, so that reordering the members or adding one
 * leaves the other values unchanged.
 */
namespace Driftward.Game;

/// <summary>Asks before diamonds are spent.</summary>
public sealed class UI_ConfirmPopUp_Manager : Component
{
    public enum ConfirmType
    {
        None = 0,
        HeroGatcha_1 = 1,
        HeroGatcha_10 = 2,
        BattlePassLvUp = 3,
        TimeWarp = 4,
        HeroLvReset = 5,
        HeroSlotUp = 6,
        GoldBox_2 = 100,
        GoldBox_6 = 110,
        GoldBox_24 = 120,
    }
}
