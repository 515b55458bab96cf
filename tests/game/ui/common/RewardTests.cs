using static Driftward.Game.UI_RewardPopUp_Manager;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class RewardTests
{
    private const string Close = "RewardPopUp/Outside";

    [Theory]
    [InlineData("close wait quit")]
    [InlineData("quit")]
    [InlineData("close quit")]
    [InlineData("pause close wait quit")]
    [InlineData("close pause wait quit")]
    [InlineData("pause pause close pause quit")]
    public void ShownRewardsAreGrantedExactlyOnce(string moves) => GameDriver.Play(game =>
    {
        var (gold, stones, heroes) =
            (game.Record.Quantity(ItemType.Gold), game.Record.Quantity(ItemType.StoneFire), game.Record.haveHeroDataList.Count);
        Instace.AddElem_Func(ItemType.Gold, 1000);
        Instace.AddElem_Func(ItemType.StoneFire, 47);
        Instace.AddElem_Func(HeroType.Kiba, HeroGrade.Epic);
        Instace.AddElem_Func(game.Record.haveHeroDataList[0].userHeroKey);
        Instace.Activate_Func(ActiveType.Reward);

        game.Interrupt(moves);

        var saved = game.Saved;
        Assert.Equal((gold + 1000, stones + 47), (saved.Quantity(ItemType.Gold), saved.Quantity(ItemType.StoneFire)));
        Assert.Equal(heroes + 1, saved.haveHeroDataList.Count);
    });

    [Fact]
    public void IconsLandOneByOneAndAPauseEmptiesThoseStillFlying() => GameDriver.Play(game =>
    {
        int before = game.Record.Quantity(ItemType.Gold), landings = 0;
        int Earned() => game.Record.Quantity(ItemType.Gold) - before;
        UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Gold, 1003, () => landings++, elemNum: 10);
        Assert.Equal(0, Earned());

        game.Until(() => Earned() > 0);
        Assert.InRange(Earned(), 100, 903);
        game.Pause();
        Assert.Equal(1003, Earned());

        game.Resume();
        game.UntilGone("FlyingIcon");
        Assert.Equal((1003, 1), (Earned(), landings));
        Assert.Equal((before + 1003).ToString_Func(), game.Read("GoldCounter"));
    });

    [Fact]
    public void ARewardOfNothingLeavesItsIconToOthers() => GameDriver.Play(game =>
    {
        int meat = game.Record.Quantity(ItemType.Meat);
        Instace.AddElem_Func(ItemType.Gold, 0);
        var elsewhere = UI_ItemElem_Common_Script.Activate_Func(ItemType.Meat, 500, UI_Top_Manager.Instance.groupObj)!;
        Instace.Activate_Func(ActiveType.Reward);
        game.Tap(Close);
        game.Wait(3);

        Assert.True(elsewhere.Node.Shown);
        Assert.Equal(meat, game.Record.Quantity(ItemType.Meat));
    });

    [Fact]
    public void StonesAreMarkedFromAsManyAsOneUseTakes() => GameDriver.Play(
        new GameSetup { Tables = tables => tables.Row("StoneRare", new { requireQuantity = 45 }) },
        _ => Assert.Equal([false, true], ((int[])[44, 45]).Select(held =>
        {
            var icon = UI_ItemElem_Common_Script.Activate_Func(ItemType.StoneRare, held, UI_Top_Manager.Instance.groupObj)!;
            icon.SetNoticeMark_Func(held);
            return icon.noticeMarkClass.IsActivate;
        })));

    [Fact]
    public void WhatACloseCallbackAddsGoesWithTheSameClose() => GameDriver.Play(game =>
    {
        static void Refund() => Instace.Activate_Func(ActiveType.Reward, gold: 100, meat: 20, star: 3);
        Assert.Equal("Gold +100, Meat +20, Star +3", game.Reward(() => Instace.Activate_Func(ActiveType.WealthEarn, Refund)));
        Assert.False(game.Sees("RewardPopUp"));

        Assert.Equal("", game.Reward(() => Instace.Activate_Func(ActiveType.Reward)));
    });

    [Fact]
    public void AScrollDrawGivesAllOfOneKindAndAnUnknownHeroIsAnEpicOfThoseMet() => GameDriver.Play(
        new GameSetup { Tables = tables => tables.Row(GameDataKeys.Gacha_Gacha_Scroll_ALL_Rare, new { poolArr = new[] { "Tank" } }) },
        game =>
        {
            int met = game.Record.haveHeroTypeList.Count;
            Assert.Equal("ScrollWeaponTankRare +7", game.Reward(() =>
            {
                Instace.AddElem_Func(ItemType.GachaScrollWeaponRare, 7);
                Instace.AddElem_Func(ItemType.UnknownHero, 1);
                Instace.Activate_Func(ActiveType.Reward);
            }));

            Assert.Single(game.Saved.haveHeroDataList, hero => hero.heroGrade == HeroGrade.Epic);
            Assert.Equal(met, game.Saved.haveHeroTypeList.Count);
        });

    [Fact]
    public void DrawnWeaponsAreOwnedAtOnceAndOpenTheirInfo() => GameDriver.Play(game =>
    {
        Instace.AddElem_Func(ItemType.GachaEquipWeaponRare, 3);
        Instace.Activate_Func(ActiveType.Reward);
        var icons = Instace.elemGroupTrf.GetAllBelow<UI_ItemElem_Equip_Script>().ToList();
        Assert.Equal(
            3, icons.Select(icon => User.equipment.GetUserEquipData_Func(icon.GetUserEquipKey)).Distinct().Count());
        Assert.All(game.Record.equipmentData.userEquipDataList, weapon => Assert.Equal(1, weapon.equipLv));

        game.Wait(.5);
        game.Tap(icons[0].Node);
        game.Wait(.5);
        Assert.True(game.Sees("RewardPopUp"));
        Assert.False(game.CanTap(Close));
    });
}
