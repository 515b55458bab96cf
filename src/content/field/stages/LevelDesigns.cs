/*
 * Builds the list of level designs as plain tables, one for each stage field type, with each row
 * giving a name, a field layout and the waves in order. Rows are written with small helpers: a
 * monster word such as Slime or Runner turns a spot into an Arrival, Come or After turns arrivals
 * into a Wave, and Designs turns rows into LevelDesignData_Script objects. Boss rows come from
 * Boss, which makes a name, a layout and a single wave from three values. Wave.Plan later chains
 * the waves of a row into nested spawn groups, so the order of waves in a row is the order of the
 * fight.
 */
using static Driftward.Content.FieldLayouts;
using static Driftward.Game.MonsterGroup;

namespace Driftward.Content;

/// <summary>Every level design that the tables name: a layout, and the waves that are fought on it.</summary>
public static class LevelDesigns
{
    // Spots along the far shore, behind the party and in its corners are dry land in every layout; the middle ones only in the open.
    private static readonly Vector2 FarLeft = new(-2.8f, 4.3f), Left = new(-1.4f, 4.4f), Far = new(0, 4.5f), Right = new(1.4f, 4.4f);
    /// <summary>
    /// Wave.Entry adds each spot as a child of its wave's group node, so these are offsets from
    /// that node and not absolute positions. The negative second value puts these three behind the
    /// party.
    /// </summary>
    private static readonly Vector2 FarRight = new(2.8f, 4.3f), West = new(-2.4f, -4.4f), East = new(2.4f, -4.4f), Rear = new(0, -4.9f);
    /// <summary>
    /// Check the layout before using these three. The designs on Pond and Chasm use none of them,
    /// those on TwinBridges leave out Middle, and those on Inlets use only MidRight. No wave in the
    /// tables uses the same spot twice, though later waves may use it again.
    /// </summary>
    private static readonly Vector2 MidLeft = new(-2.6f, 2.8f), Middle = new(0, 2.6f), MidRight = new(2.6f, 2.8f);

    /// <summary>
    /// Each read runs all five tables again and makes new objects, so two reads never share a
    /// design. A caller that compares designs by reference must keep the list it got.
    /// </summary>
    public static IEnumerable<LevelDesignData_Script> All => [.. Adventure, .. Elites, .. Bosses, .. Towers, .. Dungeons];

    /// <summary>
    /// Normal_15 shows how a row becomes groups. The first gets a delay of 1.2 and, because a timed
    /// wave follows, isUseWaveSystem is false. The second gets a delay of 8 and true, because a
    /// Come wave follows. The third gets the default delay of 12 and false, because nothing
    /// follows. Within the first group the three arrivals have delays of 0, .2 and .4, so the order
    /// inside a wave is the order of arrival.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Adventure => Designs(StageFieldType.Normal,
        ("Intro_1", Meadow, [Come(Slime(MidLeft), Slime(MidRight)), Come(Slime(Middle).Leaping)]),
        ("Intro_2", Pond, [Come(Slime(FarLeft), Slime(FarRight)), Come(Runner(East).Leaping)]),
        ("Intro_3", Boulders, [Come(Slime(Middle), Runner(FarRight)), Come(Slime(West).Leaping, Slime(East).Leaping)]),
        ("Normal_01", Meadow, [Come(Slime(MidLeft), Slime(Middle), Slime(MidRight)), Come(Runner(West).Leaping, Runner(East).Leaping)]),
        ("Normal_02", TwinBridges, [Come(Slime(FarLeft), Slime(FarRight), Shooter(Far)), Come(Runner(Left).Diving, Slime(Right).Diving)]),
        ("Normal_03", Pond, [Come(Runner(FarLeft), Crawler(FarRight)), Come(Slime(West).Leaping, Slime(East).Leaping, Shooter(Far))]),
        ("Normal_04", Boulders, [Come(Charger(Middle), Slime(FarLeft), Slime(FarRight)), Come(Poisoner(West).Leaping, Slime(Far))]),
        ("Normal_05", Chasm, [Come(Crawler(Far), Shooter(FarLeft), Shooter(FarRight)), Come(Runner(Left), Runner(Right), Slime(Rear))]),
        ("Normal_06", Inlets,
        [
            Come(Slime(MidRight), Slime(Right), Thrower(FarLeft)),
            Come(Poisoner(West).Leaping, Runner(East).Leaping, Slime(Far)),
        ]),
        ("Normal_07", Brook,
        [
            Come(Brawler(Middle), Slime(MidLeft), Turret(FarRight)),
            Come(Slime(West).Leaping, Slime(East).Leaping, Runner(Far)),
        ]),
        ("Normal_08", Ruins, [Come(Charger(Left), Charger(Right), Shooter(Far)), Come(Poisoner(West), Poisoner(East), Slime(Rear))]),
        ("Normal_09", Meadow,
        [
            Come(Slime(MidLeft), Slime(Middle), Slime(MidRight), Golem(Far)),
            After(7, Runner(West).Leaping.Flanking, Runner(East).Leaping.Flanking, Slime(Rear)),
        ]),
        ("Normal_10", TwinBridges,
        [
            Come(Turret(Left), Turret(Right), Crawler(MidLeft)),
            Come(Brawler(MidRight), Runner(FarLeft), Slime(West).Leaping, Slime(East).Leaping),
        ]),
        ("Normal_11", Pond,
        [
            Come(Thrower(Far), Charger(FarLeft), Charger(FarRight)),
            Come(Slime(West), Slime(East)),
            Come(Shooter(Left).Diving, Shooter(Right).Diving),
        ]),
        ("Normal_12", Chasm,
        [
            Come(Brawler(Far), Golem(FarLeft), Thrower(FarRight)),
            Come(Runner(West).Leaping, Runner(East).Leaping, Poisoner(Rear).Flanking, Slime(Far)),
        ]),
        ("Normal_13", Inlets,
        [
            Come(Turret(FarLeft), Shooter(Left), Crawler(MidRight)),
            Come(Charger(FarRight), Poisoner(West).Leaping),
            Come(Runner(East).Leaping, Runner(Far), Slime(Rear)),
        ]),
        ("Normal_14", Boulders,
        [
            Come(Runner(MidLeft), Runner(Middle), Runner(MidRight), Runner(Far)),
            Come(Brawler(West).Leaping, Brawler(East).Leaping, Shooter(FarLeft), Shooter(FarRight)),
        ]),
        ("Normal_15", Brook,
        [
            Come(Golem(FarLeft), Golem(FarRight), Slime(Middle)),
            After(8, Slime(West).Leaping, Slime(East).Leaping),
            Come(Poisoner(Left), Charger(Right), Runner(Rear).Flanking),
        ]),
        ("Normal_16", Ruins,
        [
            Come(Crawler(Middle), Turret(FarLeft), Thrower(FarRight)),
            Come(Charger(West), Charger(East), Slime(Rear)),
            Come(Brawler(Far).Diving, Shooter(Left), Shooter(Right)),
        ]));

    /// <summary>
    /// Each design has two waves and exactly one elite, which comes in the second wave. Elite_04 is
    /// the exception: its elite opens the fight, and the second wave is timed at 8 seconds, so it
    /// does not wait for that elite to be beaten.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Elites => Designs(StageFieldType.Elite,
        ("Elite_01", Arena, [Come(Slime(MidLeft), Slime(MidRight)), Come(Slime(Middle).Elite.Diving)]),
        ("Elite_02", Meadow,
        [
            Come(Runner(MidLeft), Runner(MidRight)),
            Come(Runner(Middle).Elite.Diving, Slime(West).Leaping, Slime(East).Leaping),
        ]),
        ("Elite_03", Ruins, [Come(Slime(Left), Slime(Right), Shooter(Far)), Come(Charger(Middle).Elite.Diving, Runner(Rear))]),
        ("Elite_04", TwinBridges,
        [
            Come(Thrower(Far).Elite, Crawler(MidLeft)),
            After(8, Slime(West).Leaping, Slime(East).Leaping, Runner(FarRight)),
        ]),
        ("Elite_05", Pond,
        [
            Come(Poisoner(FarLeft), Poisoner(FarRight)),
            Come(Brawler(Far).Elite, Shooter(West).Leaping, Shooter(East).Leaping),
        ]),
        ("Elite_06", Chasm,
        [
            Come(Runner(Left), Runner(Right), Turret(FarLeft)),
            Come(Golem(Far).Elite.Diving, Slime(West).Leaping, Slime(East).Leaping),
        ]),
        ("Elite_07", Boulders, [Come(Slime(FarLeft), Shooter(FarRight)), Come(Crawler(Middle).Elite.Diving, Runner(East).Leaping)]),
        ("Elite_08", Brook, [Come(Runner(MidLeft), Slime(Middle)), Come(Turret(Far).Elite, Slime(West).Leaping, Slime(East).Leaping)]));

    /// <summary>
    /// The monster type goes only into the name, as in Boss_Golem, while the arrival carries the
    /// group and the world. The two must therefore match the monster named, since the compiler
    /// can't notice a wrong pair. MeleeSlime stands here four times and is told apart only by its
    /// world, so no pair of group and world may appear twice.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Bosses => Designs(StageFieldType.WorldBoss,
        Boss(MonsterType.PinkSlime, MeleeSlime, WorldType.Grass),
        Boss(MonsterType.Golem, RangeGolem, WorldType.Grass),
        Boss(MonsterType.Trient, RangeFixed, WorldType.Grass),
        Boss(MonsterType.Slime_Yellow, MeleeSlime, WorldType.Desert),
        Boss(MonsterType.Scorpion, RangeMultiShot, WorldType.Desert),
        Boss(MonsterType.Bigfoot, RangeDouble, WorldType.Snow),
        Boss(MonsterType.Penguin, RangeMultiShot, WorldType.Snow),
        Boss(MonsterType.Slime_Blue, MeleeSlime, WorldType.Snow),
        Boss(MonsterType.Slime_Red, MeleeSlime, WorldType.Volcano),
        Boss(MonsterType.Dragon, RangeDouble, WorldType.Volcano));

    /// <summary>
    /// Each tower has three waves, with Hall and Colonnade taking turns. The last wave brings an
    /// elite in all but Tower_02, which ends with two chargers and a runner instead. In Tower_05
    /// the second wave is timed, so the first group has isUseWaveSystem false and the second a
    /// delay of 8.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Towers => Designs(StageFieldType.InfiniteTower,
        ("Tower_01", Hall,
        [
            Come(Slime(MidLeft), Slime(Middle), Slime(MidRight)),
            Come(Runner(West), Runner(East), Shooter(Far)),
            Come(Slime(Middle).Elite.Diving),
        ]),
        ("Tower_02", Colonnade,
        [
            Come(Crawler(Middle), Shooter(FarLeft), Shooter(FarRight)),
            Come(Slime(West), Slime(East), Slime(Rear)),
            Come(Charger(Left).Diving, Charger(Right).Diving, Runner(Far)),
        ]),
        ("Tower_03", Hall,
        [
            Come(Runner(MidLeft), Runner(MidRight), Turret(Far)),
            Come(Poisoner(West), Poisoner(East)),
            Come(Runner(Middle).Elite.Diving, Slime(Rear)),
        ]),
        ("Tower_04", Colonnade,
        [
            Come(Brawler(Middle), Thrower(FarLeft), Thrower(FarRight)),
            Come(Slime(West), Slime(East), Runner(Rear).Flanking),
            Come(Poisoner(Far).Elite.Diving),
        ]),
        ("Tower_05", Hall,
        [
            Come(Golem(Far), Slime(MidLeft), Slime(MidRight)),
            After(8, Runner(West), Runner(East), Runner(Rear)),
            Come(Charger(Middle).Elite.Diving, Shooter(FarLeft)),
        ]),
        ("Tower_06", Colonnade,
        [
            Come(Turret(FarLeft), Turret(FarRight), Crawler(Middle)),
            Come(Brawler(West), Brawler(East)),
            Come(Thrower(Far).Elite, Slime(Left).Diving, Slime(Right).Diving),
        ]));

    /// <summary>
    /// These also have three waves with an elite in the last. Equip_05 has one in its second wave
    /// too, and Equip_06 ends with two at once. Equip_03 sends its flanking runners after 9
    /// seconds, whether or not the crawlers and the turret are beaten.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Dungeons => Designs(StageFieldType.EquipDungeon,
        ("Equip_01", Hall,
        [
            Come(Slime(MidLeft), Slime(Middle), Slime(MidRight), Slime(Far)),
            Come(Runner(West), Runner(East), Runner(Rear)),
            Come(Slime(Middle).Elite.Diving, Shooter(FarRight)),
        ]),
        ("Equip_02", Colonnade,
        [
            Come(Charger(Middle), Shooter(Left), Shooter(Right)),
            Come(Slime(West), Slime(East), Poisoner(Far)),
            Come(Runner(Far).Elite.Diving, Slime(FarLeft), Slime(FarRight)),
        ]),
        ("Equip_03", Hall,
        [
            Come(Crawler(MidLeft), Crawler(MidRight), Turret(Far)),
            After(9, Runner(West).Flanking, Runner(East).Flanking),
            Come(Poisoner(Middle).Elite.Diving, Slime(Left), Slime(Right)),
        ]),
        ("Equip_04", Colonnade,
        [
            Come(Brawler(Middle), Thrower(FarLeft), Golem(FarRight)),
            Come(Poisoner(West), Poisoner(East), Slime(Rear)),
            Come(Charger(Far).Elite.Diving, Shooter(Left), Shooter(Right)),
        ]),
        ("Equip_05", Hall,
        [
            Come(Runner(MidLeft), Runner(Middle), Runner(MidRight), Thrower(Far)),
            Come(Shooter(Far).Elite, Charger(West), Charger(East)),
            Come(Brawler(Middle).Elite.Diving),
        ]),
        ("Equip_06", Colonnade,
        [
            Come(Golem(FarLeft), Golem(FarRight), Crawler(Middle)),
            Come(Runner(West), Runner(East), Runner(Rear).Flanking),
            Come(Golem(Left).Elite, Slime(Right).Elite.Diving),
        ]));

    /// <summary>
    /// The plan is passed as a function, so its nodes are built only when that function is called,
    /// not when the design is made. The name serves twice, as the design's name and in the plan
    /// node's name: Tower_01 gives Plan_Tower_01. A row needs at least one wave, because Wave.Group
    /// reads the first without checking and would throw on an empty array.
    /// </summary>
    private static IEnumerable<LevelDesignData_Script> Designs(
        StageFieldType type, params (string Name, FieldLayout Layout, Wave[] Waves)[] designs) =>
        designs.Select(design => new LevelDesignData_Script
        {
            name = design.Name, stageType = type, monsterLDClass = new(() => Wave.Plan(design.Name, design.Waves)),
            viewClass = design.Layout.View,
        });

    /// <summary>A plan names a monster by its group and its world.</summary>
    private static (string, FieldLayout, Wave[]) Boss(MonsterType boss, MonsterGroup group, WorldType world) =>
        ($"Boss_{boss}", Arena, [Come(new Arrival(group, new Vector2(0, 1.6f)) { Grade = MonsterGrade.ChapBoss, World = world })]);

    /// <summary>
    /// Leaves Patience at its default of 12 and IsTimed false, so the wave follows when the one
    /// before it is beaten, or after 12 seconds at the latest.
    /// </summary>
    private static Wave Come(params Arrival[] arrivals) => new(arrivals);
    /// <summary>
    /// The seconds become the delay of this wave's group, and IsTimed turns off isUseWaveSystem on
    /// the group before. Both are read only from a wave that follows another, so After in first
    /// place would change nothing: Plan gives the first group 1.2 seconds in any case.
    /// </summary>
    private static Wave After(float seconds, params Arrival[] arrivals) => new(arrivals) { Patience = seconds, IsTimed = true };

    /// <summary>
    /// This and the helpers below set only a group and a spot. Grade and world stay at the defaults
    /// of Arrival, unlike in Boss, which sets both.
    /// </summary>
    private static Arrival Slime(Vector2 spot) => new(MeleeSlime, spot);
    private static Arrival Crawler(Vector2 spot) => new(MeleeSlow, spot);
    private static Arrival Charger(Vector2 spot) => new(MeleeStun, spot);
    private static Arrival Runner(Vector2 spot) => new(MeleeAgile, spot);
    private static Arrival Poisoner(Vector2 spot) => new(MeleePoison, spot);
    private static Arrival Brawler(Vector2 spot) => new(MeleeDouble, spot);
    /// <summary>
    /// Shares its group with the boss Trient, so a change to RangeFixed touches both.
    /// </summary>
    private static Arrival Turret(Vector2 spot) => new(RangeFixed, spot);
    private static Arrival Golem(Vector2 spot) => new(RangeGolem, spot);
    private static Arrival Shooter(Vector2 spot) => new(RangeMultiShot, spot);
    /// <summary>
    /// RangeDouble is also the group of the bosses Bigfoot and Dragon, and RangeMultiShot above
    /// that of Scorpion and Penguin.
    /// </summary>
    private static Arrival Thrower(Vector2 spot) => new(RangeDouble, spot);
}
