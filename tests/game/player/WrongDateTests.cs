/*
 * Plays the same save under a wrong date and then under the right one, and checks that neither
 * direction of the error costs the player anything or leaves something waiting for a far-off day.
 * The launches of a test share one folder, so the stamps written under the wrong date are what the
 * next launch has to cope with. Lasting picks the members that must survive from a record, and
 * Stamps reads its times for comparison with the latest ones allowed. LateServer covers the case
 * where the right time becomes known during the launch.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using static Driftward.Tests.FullSave;
using static Driftward.Tests.Player;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Tests;

// The right date is Wednesday, 15 May 2030, 09:02.
public sealed class WrongDateTests : IDisposable
{
    /// <summary>With four finished daily quests and points in both sets, beside a premium pass, a mine and two offers.</summary>
    private static readonly string Save = Enumerable.Range(0, 4).Aggregate(
        With("questUserDataArr.0.questPoint", "30", With("questUserDataArr.1.questPoint", "50")),
        (text, slot) => With($"questUserDataArr.0.slotDataArr.{slot}.questState", "2", text));

    private static readonly TimeSpan Year = TimeSpan.FromDays(365);

    private readonly TempFolder folder = new();
    /// <summary>
    /// Each launch is a copy made by a with expression that changes the clock and keeps the folder,
    /// so progress carries over from one launch to the next.
    /// </summary>
    private readonly GameSetup setup;

    /// <summary>The save's offers run for two hours.</summary>
    public WrongDateTests() => setup =
        Store(folder, Save, null) with { Tables = tables => tables.Rows(GoodsRow.Schema, new { expireTimeSec = 7200 }) };

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// The errors are five seconds, ten hours, 60 days and twenty years. With ten hours the wrong
    /// clock starts at 23:02 and two hours of absence take it past midnight; 23 hours from 09:02 do
    /// so as well. A new day under the wrong date must not reset the quests.
    /// </summary>
    [Theory]
    [InlineData("-00:00:05", 0)]
    [InlineData("-10:00", 2)]
    [InlineData("-60.00:00", 23)]
    [InlineData("-7305.00:00", 23)]
    public void ALaunchUnderAnEarlierDateTakesNothing(string error, int hoursPlayed)
    {
        GameDriver.Play(setup with { Now = Now + TimeSpan.Parse(error) }, game =>
        {
            game.Away(TimeSpan.FromHours(hoursPlayed));
            Assert.True(User.idle.GetIdleRewardTime_Func(out _) > TimeSpan.FromMinutes(20));
        });
        // Except leaves the members of the save that are now missing or have another value;
        // members that were added do not matter.
        GameDriver.Play(setup, game => Assert.Empty(Lasting(Save).Except(Lasting(RecordJson.Write(game.Record)))));
    }

    /// <summary>
    /// With true the clock is corrected while the game runs; with false the game is closed under
    /// the wrong date and launched again under the right one.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADayAfterALaterDateNothingWaitsForIt(bool isLeftOn)
    {
        // Uses the features that store a time, so that their stamps lie a year ahead when the date
        // is put right.
        static void Play()
        {
            User.idle.SetIdleRewardTime_Func();
            User.pass.PurchasePremium_Func();
            User.shop.SetShopMinePurchase_Func(MineGrade.Normal);
            User.shop.SetShopMineTake_Func(MineGrade.Normal, out _, out _);
            User.monetization.AddFrontPackage_Func("Pack_Front_NewHero1", out _);
        }

        // Purchases must have survived, while offers must have run out and no stamp may lie beyond
        // what a right clock could have written by then.
        static void Check(GameDriver game)
        {
            Assert.True(User.pass.IsPremiumBuied_Func() && User.shop.IsShopMinePurchase_Func(MineGrade.Normal));
            Assert.All(User.monetization.GetUserPackageDataList_Func(), offer => Assert.True(offer.IsExpired));
            Assert.Equal(new DateTime(2030, 5, 17), User.quest.GetUserQuestData_Func(LogPeriod.Daily).expireTime);
            // Latest gives the bound for each path. Its order matters: the pass and the second
            // quest set have later ends of their own and must be matched before the general rule
            // for expiry and reset times, which their names would also satisfy. Other stamps may
            // be at most a minute ahead of 10:02.
            Assert.All(Stamps(game.Record), stamp => Assert.True(stamp.Value <= Latest(stamp.Key), $"{stamp}"));
        }

        // It is Thursday, 10:02.
        static DateTime Latest(string path) =>
            path == "passExpireTimeTick" ? new(2030, 6, 1)
            // A mine that is worked for longer keeps nobody waiting.
            : path.Contains("resetMine") ? DateTime.MaxValue
            : path == "questUserDataArr.1.expireTimeTick" ? new(2030, 5, 20)
            : path.Contains("xpire") || path.Contains("eset") ? new(2030, 5, 17)
            : new(2030, 5, 16, 10, 3, 0);

        // One hour more than a day takes the clock from Wednesday 09:02 to Thursday 10:02, past a
        // midnight and a full 24 hours.
        var aDay = TimeSpan.FromHours(25);
        GameDriver.Play(setup with { Now = Now + Year }, game =>
        {
            Play();
            if (!isLeftOn) return;

            // The answer of a time server that failed at first has the same effect.
            game.SetSystemClock(Now);
            // Gives the running game time to notice the corrected clock before the absence begins.
            game.Wait(1.1);
            game.Away(aDay);
            Check(game);
        });
        if (isLeftOn) return;

        GameDriver.Play(setup, game =>
        {
            Assert.True(User.shop.GetShopTakeResetTime_Func(MineGrade.Normal) <= new DateTime(2030, 5, 16));
            // The reward time was stamped a year ahead. Under the right date it must start again
            // near zero, neither negative nor as long as the error.
            Assert.InRange(User.idle.GetIdleRewardTime_Func(out _), TimeSpan.Zero, TimeSpan.FromMinutes(1));
        });
        GameDriver.Play(setup with { Now = Now + aDay }, Check);
    }

    [Fact]
    public void AMineOutlastsDaysUnderAnEarlierDate()
    {
        // Three days pass under the early date, which must not be counted against the days of the
        // mine.
        GameDriver.Play(setup with { Now = Now - Year }, game => game.Away(TimeSpan.FromDays(3)));
        GameDriver.Play(setup, _ => Assert.True(User.shop.IsShopMinePurchase_Func(MineGrade.Normal)));
    }

    [Fact]
    public void APassBoughtSinceTheDateWasSetRightLastsForItsMonth()
    {
        var firstOfJune = new DateTimeOffset(2030, 6, 1, 9, 0, 0, TimeSpan.Zero);
        GameDriver.Play(setup with { Now = Now + Year }, _ => { });
        // The right date returns on 31 May at 10:00, so the error is already corrected when the
        // pass is bought 23 hours later. The earlier launch a year ahead must then have no say in
        // how long the pass lasts.
        GameDriver.Play(setup with { Now = firstOfJune.AddHours(-23) }, _ => { });
        GameDriver.Play(setup with { Now = firstOfJune }, _ => User.pass.PurchasePremium_Func());
        GameDriver.Play(setup with { Now = firstOfJune.AddHours(2) }, _ => Assert.True(User.pass.IsPremiumBuied_Func()));
    }

    /// <summary>
    /// The wrong date is two days early and across the end of a month in the first row, and a whole
    /// month early in the second.
    /// </summary>
    [Theory]
    [InlineData("2030-06-01", "2030-05-30")]
    [InlineData("2030-05-15", "2030-04-15")]
    public void APassOutlastsDaysUnderADateThatIsOffByAMonthsEnd(string bought, string shown)
    {
        // The Z marks midnight in UTC, and the conversion to DateTimeOffset keeps that instant in
        // whatever time zone the tests run.
        DateTimeOffset then = DateTime.Parse(bought + "Z"), now = DateTime.Parse(shown + "Z");
        GameDriver.Play(setup with { Now = then }, _ => User.pass.PurchasePremium_Func());
        GameDriver.Play(setup with { Now = now }, game => game.Away(TimeSpan.FromHours(25)));
        GameDriver.Play(setup with { Now = then.AddDays(3) }, _ => Assert.True(User.pass.IsPremiumBuied_Func()));
    }

    /// <summary>
    /// One error puts the device behind and the other ahead, since either could cause a loss if the
    /// device's date were believed too soon.
    /// </summary>
    [Theory]
    [InlineData(-60)]
    [InlineData(365)]
    public void NoDateIsJudgedBeforeTheTimeServerHasAnswered(int daysWrong)
    {
        var error = TimeSpan.FromDays(daysWrong);
        GameDriver.Play(
            setup with { Now = Now + error, SkipsToLobby = false, BeforeStart = () => Time.Network = new LateServer(error) },
            game =>
            {
                // Hurry has to come on and go off again first, so that the check below happens
                // when the launch has come to rest.
                game.Until(() => Engine.Hurry);
                game.Until(() => !Engine.Hurry);
                game.Wait(3);
                // No live record after the wait means that loading is held back until the server
                // decides.
                Assert.Equal((null, false), (Records.Live, Engine.Hurry));

                ((LateServer)Time.Network!).IsUndecided = false;
                game.Until(() => WayHome.IsHome);
                Assert.Empty(Lasting(Save).Except(Lasting(RecordJson.Write(game.Record))));
            });
    }

    /// <summary>What only its own end may take from the player.</summary>
    private static Dictionary<string, string> Lasting(string text) => Values(text)
        .Where(member => Regex.IsMatch(member.Key, "^(quest|pass|isBuyPass|userPass|front|begin)|package|resetMine|isPurchase")).ToDictionary();

    /// <summary>
    /// Finds the times by the text TimeTick in their path and reads the stored number as ticks.
    /// </summary>
    private static Dictionary<string, DateTime> Stamps(UserData record) => Members(JsonNode.Parse(RecordJson.Write(record)))
        .Where(member => member.Value is JsonValue && member.Path.Contains("TimeTick"))
        .ToDictionary(member => member.Path, member => new DateTime((long)member.Value!));

    /// <summary>
    /// While undecided it repeats the device's wrong time. Once IsUndecided is cleared it subtracts
    /// the error, which gives the right date.
    /// </summary>
    private sealed class LateServer(TimeSpan error) : INetworkTime
    {
        public bool IsUndecided { get; set; } = true;

        public bool HasFailed => false;

        public DateTimeOffset UtcNow => Time.Clock.GetUtcNow() - (IsUndecided ? TimeSpan.Zero : error);

        public void Restart() { }
    }
}
