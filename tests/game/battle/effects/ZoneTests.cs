/*
 * Checks the two ground zones, fire wall and sanctuary, by what they do to characters who stay,
 * leave, arrive or stand beside them. Intervals, durations and factors are set by hand, so that
 * the expected losses and healing follow from counting ticks. Game time is advanced to moments
 * between ticks before anyone is moved or read.
 */
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Tests;

public sealed class ZoneTests
{
    [Fact]
    public void AFireWallSpreadsItsWholeDamageOverThoseWhoStayInIt() => SparInTwos(game =>
    {
        // A wall of 2 s ticks 2 / .25 = 8 times, and its 1000 damage falls in parts of 125.
        Pinning.Pin((GameDataKeys.Define_FIREAREA_INTERVAL, .25f));
        var (stays, leaves, dies, comes) = (Dummy(-1.5f).Padded(), Dummy(-2.5f).Padded(), Dummy(-2), Dummy(3).Padded());
        StandStill();
        dies.SetHealthPoint_Func(1);
        var ticks = new List<int>();
        stays.Subscribe_OnDamagedValue_Func(ticks.Add);
        static bool IsScorched(Monster_Script monster) => monster.GetAnimationState_Func().Color != Color.White;

        // Robin is of grass, but the flames are fire.
        Zone_Script.Activate_FireWall_Func(Mate, ZoneSizeType.Large, Spot(-2, 0), durationTime: 2, damagePer: 4);
        // At .4 s the tick of .25 has passed and that of .5 has not: who leaves now has lost 125,
        // who comes now takes the other seven, 875.
        game.Wait(.4);
        (leaves.Node.Position, comes.Node.Position) = (Spot(3, 3), Spot(-2, .5f));
        game.Step(2);
        Assert.Equal([true, false, true], new[] { stays, leaves, comes }.Select(IsScorched));
        game.Wait(2);

        Assert.Equal(Enumerable.Repeat(125, 8), ticks);
        Assert.Equal((125, false, 875, 0), (leaves.Lost(), dies.IsAlive, comes.Lost(), Hero.Lost()));
        Assert.Equal((0, false), (Zone_Script.ZoneClassList.Count, IsScorched(stays)));

        Zone_Script.Activate_FireWall_Func(Mate, ZoneSizeType.Small, Spot(3, 3), durationTime: 1, damagePer: 2);
        var beside = Dummy(1.5f, 3);
        game.Wait(2);
        // Four ticks of 125 add 500 to the 125 lost earlier, while the dummy 1.5 from the small
        // wall's centre loses nothing.
        Assert.Equal((625, 1000, 0), (leaves.Lost(), stays.Lost(), beside.Lost()));
    });

    [Fact]
    public void ASanctuaryHealsOnlyHeroesAndFreezesOnlyMonsters() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(-1);
        Array.ForEach<Character_Script>([Hero, monster], character => character.SetHealthPoint_Func(1));

        new ExternalZoneData_Sanctuary_2
        {
            sizeType = ZoneSizeType.ExtraLarge, durationTime = 4, healPerTotal = 2, healInterval = .5f,
            frozenInterval = 1.5f, frozenTime = .75f,
        }.Activate_Func(Hero, Spot(-2, 0));

        Assert.Equal(1.5, game.SecondsUntil(() => monster.IsAbnormalState_Func(AbnormalType.Frozen)), .05);
        // Three ticks of 50 by 1.5 s lift the hero from 1 to 151; all eight in 4 s make 401.
        Assert.Equal((151, false), (Hero.HealthPoint, Hero.IsAbnormalState_Func(AbnormalType.Frozen)));
        Assert.Equal(.75, game.SecondsUntil(() => !monster.IsAbnormalState_Func(AbnormalType.Frozen)), .05);
        game.Wait(3);
        Assert.Equal((401, 1), (Hero.HealthPoint, monster.HealthPoint));
    });
}
