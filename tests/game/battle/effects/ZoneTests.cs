using static Driftward.Tests.Sparring;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Tests;

public sealed class ZoneTests
{
    [Fact]
    public void AFireWallSpreadsItsWholeDamageOverThoseWhoStayInIt() => Spar(game =>
    {
        var (stays, leaves, dies, outside) = (Dummy(-1.5f).Padded(), Dummy(-2.5f).Padded(), Dummy(-2), Dummy(3).Padded());
        dies.SetHealthPoint_Func(1);
        var ticks = new List<int>();
        stays.Subscribe_OnDamagedValue_Func(ticks.Add);
        var interval = DataBase_Manager.Instance.define.GetValue_Func("FIREAREA_INTERVAL");

        Zone_Script.Activate_FireWall_Func(Hero, ZoneSizeType.Large, Spot(-2, 0), durationTime: 8 * interval, damagePer: 2);
        game.Wait(1.5 * interval);
        leaves.Node.Position = Spot(3, 3);
        game.Wait(8 * interval);

        Assert.Equal(Enumerable.Repeat((int)(Hero.Damage / 4 * Battle.SuperiorityDmg), 8), ticks);
        Assert.Equal((ticks[0], false, 0, 0), (leaves.Lost(), dies.IsAlive, outside.Lost(), Hero.Lost()));
        Assert.Empty(Zone_Script.ZoneClassList);
    });

    [Fact]
    public void ASanctuaryHealsOnlyHeroesAndFreezesOnlyMonsters() => Spar(game =>
    {
        var monster = Dummy(-1);
        Array.ForEach<Character_Script>([Hero, monster], character => character.SetHealthPoint_Func(1));

        new ExternalZoneData_Sanctuary_2 { sizeType = ZoneSizeType.ExtraLarge, durationTime = 5, frozenTime = 9 }
            .Activate_Func(Hero, Spot(-2, 0));
        game.Wait(6);

        Assert.Equal((1 + Hero.Damage / 5 * 5, 1), (Hero.HealthPoint, monster.HealthPoint));
        Assert.Equal((false, true), (Hero.IsAbnormalState_Func(AbnormalType.Frozen), monster.IsAbnormalState_Func(AbnormalType.Frozen)));
    });
}
