/*
 * Checks how gained experience becomes levels, how their diamonds are paid, and how the screens
 * that follow share the display. FlyExperience sends experience through the same flying icons as
 * the game, so levels arrive only after some time and the tests wait with Until before they tap.
 * The Captain setup gives round costs and rewards from which the diamond totals follow. Level-ups,
 * offers, draws and the review request compete for the screen, and the later tests check their
 * order.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

/// <summary>
/// The test of screens taking turns runs on the default setup, since it compares no amounts.
/// </summary>
public class LevelUpTests
{
    /// <summary>Every level takes 100 experience. Odd levels pay 41 diamonds and even ones 7.</summary>
    private static readonly GameSetup Captain = new()
    {
        Tables = tables => tables.Constant(Define_USERLEVEL_EXP, 100).Constant(Define_USERLEVEL_EXP_POW, 1)
            .Constant(Define_USERLEVEL_REWARD_LOW, 7).Constant(Define_USERLEVEL_REWARD_HIGH, 41)
            .Constant(Define_USERLEVEL_REWARD_INTERVAL, 2).Constant(Define_USERLEVEL_REWARD_RATE, 2.7f)
            .Constant(Define_REVIEW_USERLEVEL1, 6),
    };

    /// <summary>
    /// Reads the current user on each access, so it follows the game being played.
    /// </summary>
    private static UserSystem_Manager.Common Account => User.common;

    /// <summary>
    /// The amount is a multiple of what the current level needs, cut to a whole number. With 100
    /// per level, 3.25 levels are 325 experience: three levels and 25 left over.
    /// </summary>
    private static void FlyExperience(float levels) =>
        UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Exp, (int)(Account.NeedUserLvUpExp * levels));

    /// <summary>
    /// From level 1 to 4 the rewards are 7 for level 2, 41 for level 3 and 7 for level 4, together
    /// 55. The advertisement makes it 55 × 2.7 = 148.5, paid as 148, while its button shows the
    /// rate rounded to X3.
    /// </summary>
    [Theory]
    [InlineData(false, false, 55)]
    [InlineData(true, false, 55)]
    [InlineData(false, true, 148)]
    [InlineData(true, true, 148)]
    public void LevelsGainedTogetherArePaidOnceInOnePopUp(bool pauses, bool watchesAd, int paid) => GameDriver.Play(Captain, game =>
    {
        var before = game.Record.Items();
        FlyExperience(3.25f);
        // The lobby's controls are blocked from the moment the experience takes off, before the
        // pop-up is there.
        Assert.False(game.CanTap("OpenOptions"));
        game.Until("LevelUp/WatchAd");
        game.Reads("LevelUp", "4", "55", "X3");
        // The plain reward is already in the save while the pop-up is open, so leaving the game
        // here can't lose it. The advertisement must then add only the difference, for 148 in all
        // and not 55 + 148.
        if (pauses)
        {
            game.Away(TimeSpan.FromMinutes(1));
            Assert.Equal("Diamond +55, Exp +25", game.Saved.ItemsSince(before));
        }

        if (watchesAd) game.WatchAd("LevelUp/WatchAd");
        else game.Tap("LevelUp/Outside");

        Assert.Equal($"Diamond +{paid}, Exp +25", game.Settled().ItemsSince(before));
        Assert.False(game.Sees("LevelUp") || game.Sees("LevelUpWall"));
        if (watchesAd) game.Reported("ADS_UserLVUP_Impression", "ADS_UserLVUP_Watch");
        // The badge must end at the leftover quarter of a level, with the new level as its last
        // character.
        var badge = UI_Top_Manager.Instance.userExpClass;
        Assert.Equal((.25f, '4'), (badge.gaugeImg.Fill, badge.amountTMP.Text[^1]));
    });

    /// <summary>
    /// The second level arrives behind the open pop-up and needs one of its own. Both are paid: 7
    /// for level 2 and 41 for level 3 make 48.
    /// </summary>
    [Fact]
    public void ALevelGainedWhileThePopUpIsOpenGetsAnother() => GameDriver.Play(Captain, game =>
    {
        int diamonds = game.Record.Quantity(ItemType.Diamond);
        FlyExperience(1);
        game.Until("LevelUp");
        FlyExperience(1);
        game.Until(() => Account.UserLv == 3);
        game.Tap("LevelUp/Outside");
        game.Until("LevelUp");
        game.Tap("LevelUp/Outside");
        game.Wait(4);
        Assert.Equal(diamonds + 48, game.Record.Quantity(ItemType.Diamond));
    });

    [Fact]
    public void ALevelUpAnOfferAndTheReviewWaitForADrawAndThenTakeTurns() => GameDriver.Play(game =>
    {
        Services.Settings.AndroidStoreLink = "https://example.org/store";
        // One level below the review's, so that a single level-up makes the review due.
        game.Record.userLv = UI_Review_Manager.DueLevel - 1;
        // The offer is triggered with the lowest value that its own table row accepts, which keeps
        // the test valid when the table changes.
        var milestone = DataBase_Manager.Package.BeginCondition.UserLVUP;
        UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(
            milestone, Tables.package.GetPackageData_BeginCondition_Func(milestone)![0].beginConditionDataArr[0].min);
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
        FlyExperience(1);
        // The draw is started last but must be shown first, with the others waiting behind it.
        new TutorialData_Action_HeroGacha(new DataBase_Manager.Hero.BaseHeroData(HeroType.Red, HeroGrade.Normal)).Activate_Func();

        // The names stand in the order in which the screens must appear. Each gets five seconds in
        // which another could wrongly open on top, and is then closed by its own taps to let the
        // next one in.
        string[] screens = ["Gacha", "LevelUp", "Review", "Offers"];
        foreach (var (screen, taps) in screens.Zip<string, string[]>([["RevealAll", "Back"], ["Outside"], ["Okay"], ["Close"]]))
        {
            game.Until(screen);
            game.Wait(5);
            Assert.Equal([screen], screens.Where(game.Sees));
            foreach (string tap in taps) game.Tap($"{screen}/{tap}");
        }

        Assert.True(game.CanTap("Adventure"));
    });

    /// <summary>
    /// The review is due at level 6. The player starts at 4, so level 5 must pass without it, and
    /// after level 6 it appears only if a store link is set.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/store", true)]
    [InlineData("", false)]
    public void TheReviewIsAskedForOnceAtItsLevelIfThereIsAStore(string link, bool isAsked) => GameDriver.Play(Captain, game =>
    {
        Services.Settings.AndroidStoreLink = link;
        game.Record.userLv = 4;
        for (int level = 5; level <= 6; level++)
        {
            Assert.False(game.Sees("Review"));
            FlyExperience(1);
            game.Until("LevelUp");
            game.Tap("LevelUp/Outside");
            game.Wait(3);
        }

        Assert.Equal(isAsked, game.TryTap("Review/Okay"));
        game.Wait(1);
        // Answered or not asked for at all, the review leaves no manager behind.
        Assert.True(UI_Review_Manager.IsNull);
    });
}
