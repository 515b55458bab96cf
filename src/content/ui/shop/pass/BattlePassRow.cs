/*
 * Builds the row that stands for one pass level: a piece of the vertical track, the level badge on
 * it, and a reward cell on either side. Template returns a detached node that carries the group
 * script, and Cell makes both rewards, which differ in kind, colour and side. BattlePassScreen
 * uses Size for its grid and CellX for its headings, so a change to either moves that screen as
 * well.
 */
namespace Driftward.Content;

/// <summary>The template of one level of the pass.</summary>
internal static class BattlePassRow
{
    /// <summary>From the track to the middle of a reward.</summary>
    public const float CellX = 304;

    public static readonly Vector2 Size = new(1080, 240);

    public static Node Template()
    {
        var root = new Node("PassLevel") { SizeDelta = Size };
        // One unit taller than the row, so that the track pieces of neighbouring rows overlap and
        // leave no seam. The lighter strip is 14 wide on this 28, which leaves a dark edge of 7 on
        // each side.
        Kit.Wash(root, Palette.Ink).Pinned(.5f, .5f).Sized(28, Size.Y + 1);
        Kit.Wash(root, Color.Hex(0x7565AD)).Pinned(.5f, .5f).Sized(14, Size.Y + 1);

        var label = Kit.Box(root, "level").Top(0);
        var current = Kit.Rays(label, 260, Palette.Gold).Node;
        var badge = Kit.Image(label, "ui/level-badge", 92, 108).Node;
        var anim = root.Add(new ClipPlayer { InRealTime = true });
        // Swells to 1.5 and ends at 1.25, not 1, so the badge of the current level stays larger
        // than the others once the clip is over.
        anim.Add(new Clip("Current", .4f).Scale(badge, Curve.Smooth((0, 1), (.2f, 1.5f), (.4f, 1.25f))));

        return root.Add(new UI_BattlePass_RewardGroup_Script
        {
            freeItemElemClass = Cell(root, PassRewardType.Free, -CellX), premiumItemElemClass = Cell(root, PassRewardType.Premium, CellX),
            lvGroupRtrf = root, lvObjRtrf = label, lvTmp = Kit.Text(badge, 42, 80).At(0, 5), currentLvObj = current, anim = anim,
        }).Node;
    }

    /// <summary>
    /// A cell is 380 wide around x, so at 304 it covers 114 to 494 and stays within the half row of
    /// 540. The collect frame, the done shade and the lock are separate nodes, handed to the script
    /// to be switched one by one.
    /// </summary>
    private static UI_BattlePassRewardElem_Script Cell(Node row, PassRewardType kind, float x)
    {
        var button = Kit.Tappable(row, $"{kind}Reward", 380, 208).At(x, 0);
        // Relies on the card carrying an Image on its own node; without one this would throw.
        Kit.Card(button.Face, 0, 0).Stretched().Get<Image>()!.Tinted(kind == PassRewardType.Premium ? Palette.Gold : Color.White);
        var icon = Kit.Box(button.Face, "item").At(0, 6);

        var collect = Kit.Layer(button.Face, "collect");
        Kit.Back(collect, "ui/rounded-outline").Stretched(-4).Tinted(Palette.Green);
        var tag = Kit.Image(collect, "ui/button-green", 164, 68).TopRight(-16, -14).Pulsing().Node;
        var done = Kit.Rounded(button.Face, Palette.Ink.WithAlpha(.5f), 0, 0).Stretched(3).Node;
        Kit.Icon(done, "icons/symbols/check-circle", 88).Right(16, 6);

        var cell = button.Node.Add(new UI_BattlePassRewardElem_Script
        {
            passRewardType = kind, itemElemTrf = icon, collectBtnObj = collect, collectTmp = Kit.Text(tag, 30, 144).At(0, 5),
            checkObj = done, lockObj = Kit.Icon(button.Face, "icons/symbols/lock", 76).TopRight(12, 12).Node,
        });
        button.Clicked += cell.CallBtn_Selected_Func;
        return cell;
    }
}
