/*
 * Opens three kinds of draw in turn: heroes from a result list made up here, weapons one and then
 * ten at a time, and a hero stone tapped until it reaches Myth. The card draws are left through
 * the back button before the next one opens, and the stone comes last because nothing here closes
 * it.
 */
using static Driftward.Game.GachaSystem_Manager;

namespace Driftward.Dev;

/// <summary>Cards being dealt and turned over, and a hero stone breaking up to Myth.</summary>
public sealed class DrawsChapter : IChapter
{
    /// <summary>
    /// Zip pairs these ten grades with the first hero types and stops at the shorter list, so the
    /// ninth card is the Myth.
    /// </summary>
    private static readonly HeroGrade[] Hand =
    [
        HeroGrade.Epic, HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Legend, HeroGrade.Normal,
        HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Normal, HeroGrade.Myth, HeroGrade.Rare,
    ];

    public string Name => "draws";

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        game.Tap("ShopTab");
        UI_Gacha_Manager.Instance.Activate_Hero_Func(
            [.. DataBase_Manager.Hero.AllHeroTypeArr.Zip(Hand, (type, grade) => new GachaResult_Hero(new(type, grade), false))]);
        gallery.Shot("dealing");
        gallery.Shot("face-down", 1.2);
        game.Tap("RevealAll");
        gallery.Shot("turning", 1.1);
        gallery.Shot("heroes", 3);
        game.Tap("Gacha/Back");

        foreach (int count in (int[])[1, 10])
        {
            Instance.Activate_Equip_Func(GameDataKeys.Gacha_Gacha_WeaponDraw_ALL, count);
            game.Wait(2);
            game.Tap("RevealAll");
            gallery.Shot($"weapons-{count}", count == 1 ? 2 : 1.5);
            game.Tap("Gacha/Back");
        }

        Stone(gallery);
    }

    private static void Stone(Gallery gallery)
    {
        Instance.Activate_HeroStone_Func(GameDataKeys.Gacha_Gacha_HeroStone_Myth, 2, HeroGrade.Myth);
        gallery.Shot("stone");
        foreach (var grade in (HeroGrade[])[HeroGrade.Rare, HeroGrade.Legend, HeroGrade.Myth])
        {
            // Relies on the grades' enum order. If one tap jumps past a grade, the loop for that
            // grade ends without another tap and its picture shows the higher one.
            while (UI_StoneUse_Manager.Instance.RevealedGrade < grade)
            {
                gallery.Game.Wait(.3);
                gallery.Game.Tap("StoneUse/Stone");
            }

            gallery.Shot($"stone-{AssetName.Of(grade)}", grade == HeroGrade.Myth ? 1 : .25);
        }

        gallery.Shot("stone-heroes", 2);
    }
}
