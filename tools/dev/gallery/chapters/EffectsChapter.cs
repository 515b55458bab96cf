/*
 * Plays effects, projectiles, summons, statuses and zones in the cells of picture sheets, on an
 * empty stretch of the field. Show pins one hero as the owner of shots and zones, hides the
 * canvases and moves the camera away, then hands each kind to Sheets with an action that starts
 * one item at a point. Sheets turns a cell into a field point and calls Clear when a page begins.
 * Scenes does the same for named actions, which are repeated on three grounds.
 */
using static Driftward.Game.Abnormal_Summon_Script;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Dev;

/// <summary>Every visual effect, projectile, status, zone and summon in mid-action, beside a figure for scale.</summary>
public sealed class EffectsChapter : IChapter
{
    /// <summary>
    /// The first entry is also the background for the sheets that come before the loop over the
    /// grounds.
    /// </summary>
    private static readonly (string Name, Color Ground)[] Grounds =
        [("grass", Color.Hex(0x8ED462)), ("snow", Color.Hex(0xE9F4FB)), ("volcano", Color.Hex(0x7A5560))];

    /// <summary>
    /// Both fields are null until Show sets them, and the helpers read them without a check.
    /// </summary>
    private Gallery gallery = null!;
    private Hero_Script hero = null!;

    public string Name => "effects";

    public GameSetup Setup => Arena.Setup;

    public void Show(Gallery gallery)
    {
        this.gallery = gallery;
        hero = Arena.Pin(new Arena(gallery.Game).Enter(1, HeroType.Red), 0, 0);
        gallery.Game.Wait(2);
        LookAtNothing();

        Sheets("visuals", 4, 6, 5.2f, Every.Value<EffectType>(), .18, Play);
        // The same effects a second time, caught at .45 seconds instead of .18.
        Sheets("visuals-late", 4, 6, 5.2f, Every.Value<EffectType>(), .45, Play);
        // Splits the projectiles by the movement script they are built with. Straight and
        // boomerang ones need room to fly sideways; the rest are aimed at the very point they
        // start from. A lookup gives an empty sequence for a missing key, so neither half has to
        // exist.
        var isFlying = Every.Value<ProjectileType>().ToLookup(type => Projectiles.Build(type).Get<Projectile_Movement_Script>()
            is Projectile_Movement_Strait_Script or Projectile_Movement_Boomerang_Script);
        Sheets("projectiles", 4, 10, 3.6f, isFlying[true], .15,
            (at, type) => Shoot(type, at + new Vector2(-1.3f, 0), at + new Vector2(9, 1)));
        Sheets("projectiles-from-above-and-below", 4, 4, 4, isFlying[false], .7, (at, type) => Shoot(type, at, at));
        Sheets("summons", 3, 4, 3.6f, Every.Value<SummonType>(), 1, Summon);
        foreach (var (name, ground) in Grounds)
        {
            Camera.Main!.Background = ground;
            Scenes($"statuses-{name}", 3, 4, 5.6f, Statuses());
            Scenes($"zones-{name}", 2, 3, 6.2f, Zones());
        }
    }

    /// <summary>
    /// Must run before the sheets are made, because it hides the canvases that exist at that
    /// moment. The camera also loses its target, so that it doesn't follow anything back to the
    /// arena.
    /// </summary>
    private static void LookAtNothing()
    {
        foreach (var canvas in Canvas.All)
            canvas.Node.Opacity = 0;
        var camera = Camera.Main!;
        (camera.Target, camera.Node.Position, camera.Background) = (null, Arena.At(500, 0), Grounds[0].Ground);
    }

    /// <summary>
    /// The navigation agent is switched off before the move, so that it can't steer the figure out
    /// of its cell. ChapBoss is shown by a Golem and other grades by a Goblin.
    /// </summary>
    private static Monster_Script Dummy(Vector2 at, MonsterGrade grade = MonsterGrade.Normal)
    {
        var dummy = Arena.Dummy(0, 0, grade == MonsterGrade.ChapBoss ? MonsterType.Golem : MonsterType.Goblin, grade);
        dummy.GetNavAgent_Func().Enabled = false;
        dummy.Node.Position = at;
        return dummy;
    }

    private static void Play(Vector2 at, EffectType type) => Effect_Script.Activate_Func(type, Dummy(at));

    /// <summary>
    /// Six statuses for each grade, keyed like "Frozen Boss". The timed ones last 9 seconds, well
    /// beyond the 1.35 at which Scenes takes its picture. Names must stay unique, since
    /// ToDictionary throws on a repeated key.
    /// </summary>
    private static Dictionary<string, Action<Vector2>> Statuses() => Every.Value<MonsterGrade>()
        .SelectMany(grade => new (string Name, Action<Monster_Script> Apply)[]
        {
            ("Frozen", victim => Abnormal_Script.Activate_Frozen_Func(victim, 9)),
            ("Poison", victim => Abnormal_Script.Activate_Poison_Func(victim, 1, 9)),
            ("Stun", victim => Abnormal_Script.Activate_Stun_Func(victim, 9)),
            ("Provoked", victim => Effect_Script.Activate_Func(EffectType.Provoke, victim)),
            ("Shield", victim => Effect_Script.Activate_Func(EffectType.Abnormal_ProtectShield, victim)),
            ("Guarded", victim => Effect_Script.Activate_Func(EffectType.Sacrifice_Ing, victim)),
        }.Select(status => KeyValuePair.Create($"{status.Name} {grade}", (Action<Vector2>)(at => status.Apply(Dummy(at, grade))))))
        .ToDictionary();

    /// <summary>
    /// The size is part of the key because the three fire walls share a zone type. The duration is
    /// set only when the zone is played, and it too outlasts the picture.
    /// </summary>
    private Dictionary<string, Action<Vector2>> Zones() => new ExternalZoneData[]
    {
        new ExternalZoneData_FireWall { sizeType = ZoneSizeType.Small },
        new ExternalZoneData_FireWall { sizeType = ZoneSizeType.Medium },
        new ExternalZoneData_FireWall { sizeType = ZoneSizeType.Large },
        new ExternalZoneData_Sanctuary_1 { sizeType = ZoneSizeType.ExtraLarge },
        new ExternalZoneData_Sanctuary_2 { sizeType = ZoneSizeType.ExtraLarge, frozenPropability = 0 },
    }.ToDictionary(zone => $"{zone.GetZoneType} {zone.sizeType}", zone => (Action<Vector2>)(at =>
    {
        zone.durationTime = 9;
        zone.Activate_Func(hero, Dummy(at).GetPos_Func());
    }));

    private void Shoot(ProjectileType type, Vector2 from, Vector2 to) =>
        Projectile_Script.Activate_Func(type, Projectile_Script.ActiveData.ActiveData_Func(hero, 0, from, penetrationNum: -1), to);

    /// <summary>
    /// Radius and provoke range are zero so that a summon doesn't act on figures in neighbouring
    /// cells. None throws, so the items passed in must not contain it.
    /// </summary>
    private void Summon(Vector2 at, SummonType type)
    {
        SkillData_Abnormal_Summon_Type settings = type switch
        {
            SummonType.Shield_Normal => new SkillData_Abnormal_Summon_Shield { radius = 0 },
            SummonType.Shield_Elite => new SkillData_Abnormal_Summon_EliteShield { radius = 0 },
            SummonType.ScareCrow_Normal => new SkillData_Abnormal_Summon_ScareCrow { provokeRange = 0 },
            SummonType.ScareCrow_Elite => new SkillData_Abnormal_Summon_EliteScareCrow { provokeRange = 0 },
            SummonType.FireSpirit_Normal => new SkillData_Abnormal_Summon_FireSpirit(),
            SummonType.FireSpirit_Elite => new SkillData_Abnormal_Summon_EliteFireSpirit(),
            SummonType.SnowMan => new SkillData_Abnormal_Summon_SnowMan(),
            SummonType.None => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        // The summoner stands 1 to the left of the point and the summon .6 to the right. The
        // position is assigned once more at the end so that the summon stands exactly there.
        Arena.Summon(Dummy(at - new Vector2(1, -.2f)), settings, at.GetRight_Func(.6f)).Node.Position = at.GetRight_Func(.6f);
    }

    private void Scenes(string name, int columns, int rows, float cellUnits, Dictionary<string, Action<Vector2>> scenes) =>
        Sheets(name, columns, rows, cellUnits, scenes.Keys, 1.35, (at, key) => scenes[key](at));

    /// <summary>Sheets of bare captions over the field. Each item gets the point of the field that lies low in its cell.</summary>
    private void Sheets<T>(
        string name, int columns, int rows, float cellUnits, IEnumerable<T> items, double seconds, Action<Vector2, T> play)
    {
        var camera = Camera.Main!;
        // Fits the sheet's width to the canvas: 4 columns of 5.2 units are 20.8 wide, and on a
        // canvas twice as tall as wide that makes a half height of 20.8.
        camera.HalfHeight = cellUnits * columns * Canvas.Size.Y / Canvas.Size.X / 2;
        var count = 0;
        gallery.Sheets(name, columns, rows, items, item => $"{item}", (cell, item) =>
        {
            // True for the first item of a page: with 4 columns and 6 rows, at counts 0, 24 and
            // 48. The count must therefore rise once per item, in the order the cells are filled.
            if (count++ % (columns * rows) == 0)
                Clear();
            // A fifth of the cell's height below its centre, which leaves room above for tall
            // figures.
            play(camera.CanvasToWorld(cell.WorldRect.Center.GetUp_Func(-cell.Size.Y / 5)), item);
        }, seconds, Color.Clear);
    }

    private static void Clear()
    {
        SkillData_Warning.WarningAllClear_Func();
        Projectile_Script.DeactivateAll_Func();
        Zone_Script.DeactiveAll_Func();
        // Copied first, because deaths may change the list during the loop. Effects are cleared
        // after it, so those started by the deaths go too.
        foreach (var monster in Arena.Monsters.ToArray())
            monster.OnDeath_Immediately_Func();
        Effect_Script.DeactivateAll_Func();
    }
}
