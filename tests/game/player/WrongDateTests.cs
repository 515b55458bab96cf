using System.Text.Json.Nodes;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class WrongDateTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(364)]
    public void StampsFromTheFutureComeBackAndAllOthersStay(int daysAhead)
    {
        using var folder = new TempFolder();
        var setup = FullSave.Store(folder, FullSave.Text, null) with { SkipsToLobby = false };
        GameDriver.Play(setup with { Now = setup.Now.AddDays(-daysAhead) }, game =>
        {
            game.Until(() => Records.Live is not null);
            var before = Stamps(RecordJson.Write(game.Record));
            game.Step();
            var after = Stamps(RecordJson.Write(game.Record));
            if (daysAhead == 0)
            {
                Assert.Equal(before, after);
                return;
            }

            // It is Wednesday, 16 May 2029. What was bought runs for a whole term from now.
            Assert.Equal((true, new DateTime(2029, 6, 1)), (User.pass.IsPremiumBuied_Func(), User.pass.GetExpireTime_Func()));
            Assert.True(User.shop.IsShopMinePurchase_Func(UI_ShopElem_DiaMineElem_Script.MineGrade.Normal));
            Assert.Equal(game.Record.frontPackageData.packageID, User.monetization.GetUserPackageDataNum_Func());
            Assert.All(after, stamp => Assert.True(stamp.Value <= Latest(stamp.Key), stamp.Key));

            DateTime Latest(string path) =>
                path == "passExpireTimeTick" ? new(2029, 6, 1)
                : path.Contains("resetMine") ? new DateTime(2029, 5, 16).AddDays(Constant(GameDataKeys.Define_DIAMINE_TERM))
                : path == "questUserDataArr.1.expireTimeTick" ? new(2029, 5, 21)
                : path.Contains("expire") || path.StartsWith("userAdventureData") && path.Contains("Reset") ? new(2029, 5, 17)
                : game.Now.DateTime;
        });
    }

    private static Dictionary<string, DateTime> Stamps(string text) => FullSave.Members(JsonNode.Parse(text))
        .Where(member => member.Value is JsonValue && member.Path.Contains("TimeTick"))
        .ToDictionary(member => member.Path, member => new DateTime((long)member.Value!));
}
