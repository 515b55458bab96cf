/*
 * Layers the title picture from back to front, adds the loading gauge, and makes two clips on one
 * player: an opening of 1.2 seconds and a looping idle. Both move the ship and the logo about the
 * same rest positions, so one can follow the other without a jump. The record returned hands the
 * player, the clips and the gauge's bar and label to TitleScene, which passes them on to the boot
 * manager.
 */
namespace Driftward.Content;

/// <summary>The ship sails in under the game's name and rides the swell while the loading bar fills.</summary>
public sealed record TitleScreen(ClipPlayer Player, Clip Opening, Clip Idle, Image Bar, Label Percent)
{
    /// <summary>
    /// ShipY and LogoY are used for the layout and in the clips, so a change moves both together.
    /// </summary>
    private const float ShipY = -330, LogoY = 600, IdleSeconds = 6;

    public static TitleScreen Build(Node canvas)
    {
        var picture = Kit.Blocker(canvas, "TitlePicture");
        Node Scenery(string name) => Kit.Back(picture, $"title/{name}").Node;

        // What drifts is drawn a little large, so that its edges never come into view.
        Scenery("sky");
        var clouds = Scenery("clouds").Scaled(1.05f);
        Scenery("sea");
        Scenery("islands");
        var ship = Cutout(picture, "title/ship").At(0, ShipY);
        var waves = Scenery("waves-front").Scaled(1.03f);
        var logo = Cutout(picture, "title/logo").At(0, LogoY);
        Kit.Sparkles(logo, 860, 260, aSecond: 3);

        var gauge = Kit.Gauge(picture, Palette.Yellow, 840, 64).Bottom(96);
        gauge.Fill.Fill = 0;

        var player = picture.Add(new ClipPlayer { PlayOnShow = true, InRealTime = true });
        // Ends with the ship at (0, ShipY) without tilt and the logo at full size, which is where
        // the idle clip stands at time 0.
        var opening = player.Add(new Clip("Open", 1.2f)
            .Move(ship, Curve.Smooth((0, -260), (1.2f, 0)), ShipY)
            .Rotate(ship, Curve.Smooth((0, 3), (.7f, -1.5f), (1.2f, 0)))
            .Scale(logo, Curve.Smooth((0, .4f), (.35f, 1.08f), (.55f, 1)))
            .Fade(logo, Curve.Linear((0, 0), (.2f, 1))));
        var idle = player.Add(new Clip("Idle", IdleSeconds) { Loop = true }
            .Drive(time => ship.Offset = new Vector2(0, ShipY + Swell(time, 10, swings: 2)))
            .Drive(time => ship.LocalRotation = Swell(time, 1.6f, swings: 1))
            .Drive(time => logo.Offset = new Vector2(0, LogoY + Swell(time, 8, swings: 1)))
            .Drive(time => clouds.Offset = new Vector2(Swell(time, 22, swings: 1), 0))
            .Drive(time => waves.Offset = new Vector2(Swell(time, -12, swings: 1), Swell(time, -6, swings: 2))));
        return new TitleScreen(player, opening, idle, gauge.Fill, gauge.Label);
    }

    /// <summary>
    /// A sine that is 0 at both ends of the loop, provided swings is a whole number. With size 10
    /// and 2 swings it peaks at 10 after .75 seconds, since 2 * 2 * .75 / 6 is .5, and is back at 0
    /// after 1.5. A negative size starts the other way.
    /// </summary>
    private static float Swell(float time, float size, int swings) => size * float.SinPi(2 * swings * time / IdleSeconds);

    /// <summary>A picture at its own size that turns about its own pivot.</summary>
    private static Node Cutout(Node parent, string art)
    {
        // The sprite's pivot is divided by its size to give the node a fraction: 50 of 200 becomes
        // .25.
        var sprite = Sprite.Get(art);
        var node = Kit.Image(parent, art, sprite.Size.X, sprite.Size.Y).Node;
        node.Pivot = sprite.Pivot / sprite.Size;
        return node;
    }
}
