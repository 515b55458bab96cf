/*
 * Compares the area in which a blow hurts with the ellipse that is drawn or stated for it. Struck
 * holds characters around the rim, a little inside or outside, while the blow runs, and returns
 * the sides on which somebody lost health. Every test expects all the sides for a negative margin
 * and none for a positive one. Picture supplies the ellipse where the game draws it; the other
 * tests give its measures themselves.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.HeroType;

namespace Driftward.Tests;

/// <summary>Whoever has their feet just inside a picture on the ground is hit, and nobody just outside it, on every side.</summary>
public class GroundAreaTests
{
    /// <summary>
    /// How far from the rim somebody stands. A smaller value makes the tests stricter.
    /// </summary>
    private const float Margin = .12f;

    /// <summary>
    /// Degrees around the ellipse.
    /// </summary>
    private static readonly float[] Sides = [0, 45, 90, 135, 180, 225, 270, 315];

    [Fact]
    public void AMonstersBlowHitsThoseInItsRedCircle() => GameDriver.Play(Arena.Setup, game =>
    {
        void Shoot(ProjectileType shot) => Projectile_Script.Activate_Func(
            shot, Projectile_Script.ActiveData.ActivateData_Func(Arena.Dummy(4, 4), 100), Arena.At(0, 0));
        Action[] blows =
        [
            () => Arena.Rehearse(Arena.Boss(), WorldBossSkill_Jump_basic),
            () => Arena.Rehearse(Arena.Boss(), WorldBossSkill_SpawnAttack_rocks),
            () => Shoot(ProjectileType.Golem_Grass_Elite),
            () => Shoot(ProjectileType.Trient_Normal),
        ];
        // Four heroes cannot cover eight sides, so each blow is repeated for the two halves, in a
        // new arena every time.
        Assert.All(blows, blow => Assert.All([Sides[..4], Sides[4..]], sides => Assert.All([-Margin, Margin], margin =>
        {
            new Arena(game).Enter(0, Red, Nana, Robin, Kiba);
            var heroes = Arena.Heroes.ConvertAll(hero => Arena.Pin(hero, 0, 0).Padded());
            blow();
            // The rim is measured once, when it first shows, and the heroes are moved to it after
            // that.
            game.Until(() => Picture("circle-rim") is not null);
            var struck = Struck(game, heroes, sides, Picture("circle-rim")!.Value, margin, seconds: 1.15);
            Assert.Equal(margin < 0 ? sides : [], struck);
        })));
    });

    [Fact]
    public void AHerosAreaHitsThoseInItsWidestRing() => GameDriver.Play(Arena.Setup, game =>
    {
        // The centre is measured from the hero, and the radii are those of the pictures.
        (HeroType Hero, Vector2 Centre, Vector2 Radii)[] areas =
        [
            (Sigurd, new(1, 0), new(2.5f, 1.55f)), (Meteus, new(1, 0), new(2.8f, 1.74f)), (Anubis, new(0, 0), new(3, 1.86f)),
            (Brunhild, new(1, 0), new(2.4f, 1.85f)),
        ];
        // Seven of the eight combinations of hero and margin would not do: a skill's area counts
        // as right when its inner and its outer run both hold.
        Assert.All(areas, area => Assert.All([-Margin, Margin], margin =>
        {
            var hero = Arena.Pin(new Arena(game).Enter(area.Hero == Anubis ? 2 : 1, area.Hero), -1, 0);
            var aim = Arena.Dummy(0, 0);
            var crowd = Array.ConvertAll(Sides, _ => Arena.Dummy(0, 0).Padded());
            // The crowd cannot be aimed at but can still be hurt, so the skill goes for the dummy
            // in the middle.
            foreach (var monster in crowd) Abnormal_Script.Activate_Untargetable_Func(monster, 0);
            Assert.True(Arena.Cast(hero));
            // Around takes the full size, hence twice the radii. With the hero at -1, a centre of
            // 1 lies at the arena's middle.
            var ground = Rect.Around(hero.GetPos_Func() + area.Centre, 2 * area.Radii);
            Assert.Equal(margin < 0 ? Sides : [], Struck(game, crowd, Sides, ground, margin, seconds: 2, hero, aim));
        }));
    });

    /// <summary>
    /// Uses twice the usual margin. The wall's size of 4.5 by 3 means radii of 2.25 and 1.5, and
    /// the 1.1 seconds outlast its one second, so it is gone before the next margin is tried.
    /// </summary>
    [Fact]
    public void AFireWallBurnsThoseWhoStandInIt() => Sparring.Spar(game => Assert.All([-2 * Margin, 2 * Margin], margin =>
    {
        var crowd = Array.ConvertAll(Sides, _ => Sparring.Dummy(0).Padded());
        Zone_Script.Activate_FireWall_Func(Sparring.Hero, Zone_Script.ZoneSizeType.Large, Arena.At(0, 0), durationTime: 1, damagePer: 2);
        Assert.Equal(margin < 0 ? Sides : [], Struck(game, crowd, Sides, Rect.Around(Arena.At(0, 0), new(4.5f, 3)), margin, seconds: 1.1));
    }));

    /// <summary>
    /// The cast to a nullable makes FirstOrDefault give null when no such sprite is active, instead
    /// of an empty rectangle.
    /// </summary>
    private static Rect? Picture(string name) => Scenes.Roots.SelectMany(root => root.GetAllBelow<SpriteView>())
        .Where(sprite => sprite.IsActive && sprite.Node.Name == name)
        .Select(sprite => (Rect?)sprite.Bounds.Transformed(sprite.Node.World)).FirstOrDefault();

    /// <summary>Holds one character on each side of an ellipse's rim, and gives the sides on which they were hurt.</summary>
    /// <param name="bystanders">Held where they are, as they would shuffle away from the others.</param>
    private static float[] Struck(
        GameDriver game, IEnumerable<Character_Script> characters, float[] sides, Rect ellipse, float margin, double seconds,
        params Character_Script[] bystanders)
    {
        var stands = characters.Zip(sides, (character, side) => (character, side, health: character.HealthPoint)).ToArray();
        var held = Array.ConvertAll(bystanders, character => (character, character.Node.Position));
        var (middle, radii) = (ellipse.Center, ellipse.Size / 2);
        // Everybody is put back before every step, since pushes and shuffling would carry them
        // across the rim.
        for (var step = 0; step < seconds * Time.StepsPerSecond; step++)
        {
            foreach (var (character, position) in held) character.Node.Position = position;
            // The margin is added to both radii. With radii of 2.5 and 1.55, a margin of .12 and a
            // side of 45, the stand is .707 × (2.62, 1.67) = (1.85, 1.18) from the middle.
            foreach (var (character, side, _) in stands)
                character.Node.Position = middle + Vector2.UnitX.Rotated(side) * (radii + new Vector2(margin));
            game.Step();
        }

        // Keeps the order of the sides passed in, so callers can compare the result directly.
        return [.. stands.Where(stand => stand.character.HealthPoint < stand.health).Select(stand => stand.side)];
    }
}
