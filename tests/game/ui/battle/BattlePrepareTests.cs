/*
 * Checks how a party is put together before a battle: choosing heroes, the party bonus, presets
 * and what is stored. A tap on a listed hero puts the hero on the first free plate or takes the
 * hero off again, and entering writes the plates to the record as hero keys, with -1 for an empty
 * plate. Plates and LitPips read the live screen, so they show the state after the latest tap.
 */
using static Driftward.Game.HeroType;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class BattlePrepareTests
{
    /// <summary>
    /// Red is owned twice, Rare in the party and Normal outside it, which gives the tests a second
    /// hero of a type already chosen. On screen the rates read 3%, 7% and 13%, and the factor 1.4
    /// reads 40%.
    /// </summary>
    private static readonly GameSetup SixHeroes = new()
    {
        Tables = tables => tables.Constant(GameDataKeys.Define_PARTYBURF_COUNT2, .03f).Constant(GameDataKeys.Define_PARTYBURF_COUNT3, .07f)
            .Constant(GameDataKeys.Define_PARTYBURF_COUNT4, .13f).Constant(GameDataKeys.Define_ELEMENTAL_DMGRATE, 1.4f),
        Record = record =>
        {
            record.SetParty(HeroGrade.Rare, 10, Red, Nana);
            foreach (var type in (HeroType[])[Red, Robin, Anubis, Thebe]) record.AddHero(type, HeroGrade.Normal);
        },
    };

    private static UI_BattlePrepare_Manager Screen => UI_BattlePrepare_Manager.Instance;

    private static HeroType[] Plates =>
        [.. Screen.deployHeroClass.deployPlateArr.Select(plate => plate.ElemClass?.GetHeroType_Func() ?? None)];

    private static int LitPips =>
        Screen.partyBuffIconImgArr.Count(pip => pip.Color == Tables.ui.partyBuffIconActiveColor);

    [Fact]
    public void APartyHoldsFourHeroesOfDifferentTypesAndIsStoredOnEntering() => GameDriver.Play(SixHeroes, game =>
    {
        game.OpenPreparation();
        var secondRed = Screen.deployHeroClass.GetHeroListElem_Func(Red, HeroGrade.Normal)!;
        game.Tap(secondRed.Node);
        Assert.Equal([Red, Nana, None, None], Plates);
        Assert.True(game.Sees("Toast"));
        Assert.Equal(0, LitPips);

        game.Tap("PickRobin");
        // Red and Nana together lit nothing. Robin makes a pair with Red and lights two pips, and
        // Anubis makes it three. Thebe then finds four plates taken and is left out.
        Assert.Equal(2, LitPips);
        foreach (string hero in (string[])["PickAnubis", "PickThebe"]) game.Tap(hero);
        Assert.Equal([Red, Nana, Robin, Anubis], Plates);
        Assert.Equal(3, LitPips);
        Assert.True(game.Sees("Plate1/buff"));
        Assert.False(game.Sees("Plate2/buff"));
        game.Tap("PartyBonus");
        Assert.Equal(
            [("3%", true), ("7%", true), ("13%", false)],
            Screen.partyBuffClass.elemClassArr.Select(row => (row.dmgTmp.Text, row.activeObj.Shown)));
        game.Tap("PartyBonusInfo/Outside");
        game.Tap("BattlePrepare/Elements");
        Assert.Contains("40%", UI_ElementalCorrelation_Manager.Instance.descTmp.Text);
        game.Tap("Outside");

        // These two taps free plates 0 and 2. With the Rare Red gone the Normal one is accepted
        // and takes plate 0, while the gap at 2 stays and is skipped when the heroes set out.
        game.Tap("Plate1");
        game.Tap("PickRobin");
        game.Tap(secondRed.Node);
        int key = secondRed.UserHeroKey;
        game.EnterAndFight();

        var stored = game.Record.userAdventureData.deploiedHeroData_normalStage;
        Assert.Equal((key, -1), (stored[0], stored[2]));
        Assert.Equal([Red, Nana, Anubis], Voyage.Heroes.Select(hero => hero.HeroType));
    });

    [Fact]
    public void APresetFollowsThePlatesAndIsRecognisedNextTime() => GameDriver.Play(SixHeroes, game =>
    {
        game.OpenPreparation();
        Assert.Equal(-1, Screen.partySelectClass.GetSelectedPartyID);
        game.Tap("Preset2");
        game.Tap("Enter");
        Assert.True(game.Sees("Toast") && game.Sees("BattlePrepare"));

        game.Tap("PickThebe");
        game.Tap("Preset1");
        Assert.Equal([None, None, None, None], Plates);
        game.Tap("Preset2");
        Assert.Equal([Thebe, None, None, None], Plates);

        game.EnterAndFight();
        game.Tap("Pause");
        game.Tap("Exit");
        game.Until(() => Voyage.IsInLobby);
        game.OpenPreparation();
        // IDs count from zero, with -1 for no preset: Preset2 has ID 1 and is stored in
        // deploiedHeroData_Party1.
        Assert.Equal(1, Screen.partySelectClass.GetSelectedPartyID);

        game.Tap("PickNana");
        game.Tap("PickThebe");
        var adventure = game.Settled().userAdventureData;
        Assert.Equal([Nana], adventure.deploiedHeroData_Party1.Heroes().Select(hero => hero.heroType));
        Assert.Empty(adventure.deploiedHeroData_Party0.Heroes());
    });

    [Fact]
    public void AKeyThatNamesNoHeroIsAnEmptyPlate() => GameDriver.Play(SixHeroes, game =>
    {
        // No hero in the record has this key. Its plate is empty and Nana keeps her place at index
        // 1 instead of moving up.
        game.Record.userAdventureData.deploiedHeroData_normalStage[0] = 999;
        game.OpenPreparation();
        Assert.Equal([None, Nana, None, None], Plates);
    });
}
