/*
 * Builds the reward window: a stand with a chest, a ribbon and confetti around a scrolling grid.
 * The manager gets the grid's content as the parent for its icons, and the Tray component fits the
 * stand to that content. A tap outside or on the grid goes to the same handler.
 */
namespace Driftward.Content;

/// <summary>What the player has received, on a tray that grows with it and scrolls when it is full.</summary>
public static class RewardPopUp
{
    /// <summary>
    /// The limits are for the whole stand, of which 84 + 52 = 136 is not grid.
    /// </summary>
    private const float LeastHeight = 360, MostHeight = 1200, TrayTop = 84, TrayBottom = 52;

    public static UI_RewardPopUp_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "RewardPopUp");
        var outside = Kit.Outside(group);
        var stand = Kit.Box(group, "stand", 1016, LeastHeight);
        Kit.Rays(Kit.Box(stand, "light").Top(-40), 1300, Palette.Gold.WithAlpha(.7f));
        Kit.Icon(stand, "shop/chest-legend-open", 340).Top(-320);
        var tray = Kit.Layer(Kit.Panel(stand, 0, 0).Stretched(), "tray").Stretched(24, TrayTop, 24, TrayBottom);
        var scroll = Kit.ScrollGrid(tray, ItemIcons.Cell, gap: 8, padding: 24);
        scroll.Content.Get<GridLayout>()!.AlignsShortRows = true;
        stand.Add(new Tray(scroll.Content));
        var title = Kit.Ribbon(stand, Tone.Red, 760, -52);
        Kit.Sparkles(stand, 1000, 700);
        Kit.Confetti(Kit.Box(stand, "burst").Top(-120), 40);
        group.OnShow(new Clip("Open", .3f)
            .Scale(stand, Curve.Smooth((0, .6f), (.16f, 1.05f), (.3f, 1)))
            .Fade(group, Curve.Linear((0, 0), (.1f, 1))));

        var popUp = root.Add(new UI_RewardPopUp_Manager
        {
            groupObj = group, elemGroupTrf = scroll.Content, titleTmp = title, closeDescTmp = Kit.Hint(stand).Bottom(-120),
        });
        // The next rewards may follow at once.
        foreach (var button in (Button[])[outside, scroll.Content.Add(new Button())])
        {
            button.RestTime = Pointer.DoubleClickTime;
            button.Clicked += popUp.CallBtn_Func;
        }
        return popUp;
    }

    private sealed class Tray(Node icons) : Component, ILateUpdated
    {
        /// <summary>
        /// Runs late in the frame so that it reads the grid's size after ordinary updates. With a
        /// padding of 24 on both sides, one row is 224 high and gives exactly 360, and two rows
        /// give 544. Six would need 1280, so the stand stops at 1200 and the grid scrolls.
        /// </summary>
        public void LateUpdate() =>
            Node.Size = Node.Size with { Y = Math.Clamp(icons.Size.Y + TrayTop + TrayBottom, LeastHeight, MostHeight) };
    }
}
