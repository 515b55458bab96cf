/*
 * Builds the panel that describes one weapon, and a pop-up to hold such a panel. Build makes only
 * the frame, the hint and an empty holder, which UI_EquipInfo_Manager gets as infoGroupTrf. Panel
 * makes the content as a free node with a UI_EquipInfo_Script on it, so it can be placed under any
 * parent. The option lines are shared with the table of options and adjust their own height every
 * frame.
 */
namespace Driftward.Content;

/// <summary>The panel of one weapon, and the pop-up that shows it on its own.</summary>
public static class EquipInfoPopUp
{
    public static readonly Vector2 Size = new(1032, 640);

    private const int OptionLines = 4;

    public static UI_EquipInfo_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "EquipInfo");
        var outside = Kit.Outside(group);
        var holder = Kit.Box(group, "holder");
        // The hint is centred 72 below the panel's lower edge, at -640 / 2 - 72 = -392, so it
        // follows a change of Size.
        Kit.Hint(group).At(0, -Size.Y / 2 - 72).Saying(GameDataKeys.Localize_UICloseEmptySpace);
        // Only the holder is scaled, overshooting to 1.04 before it settles at 1; the hint and the
        // area outside stay still.
        group.OnShow(new Clip("Open", .3f).Scale(holder, Curve.Smooth((0, .7f), (.16f, 1.04f), (.3f, 1))));

        var popUp = root.Add(new UI_EquipInfo_Manager { groupObj = group, infoGroupTrf = holder });
        outside.Clicked += popUp.CallBtn_Close_Func;
        return popUp;
    }

    public static Node Panel()
    {
        var root = new Node("WeaponPanel").Sized(Size.X, Size.Y);
        var panel = Kit.Panel(root, Size.X, Size.Y).Add(new PointerTarget()).Node;
        Label Fact(float left, float top, float width) => Kit.InkText(panel, 32, width).AlignedLeft().TopLeft(left, top);

        var options = Kit.ScrollList(Kit.Inset(panel, 0, 0).Stretched(48, 244, 48, 148), gap: 4, padding: 8).Content;
        var heading = Kit.Image(panel, "ui/pill", 648, 68).TopLeft(236, 48).Node;
        var table = Kit.IconButton(panel, "OptionTable", "icons/symbols/search", Tone.Blue, 88).TopRight(44, 44);
        var row = Kit.Row(panel, 900, 96, Kit.Margin).Bottom(48);
        // The order matters: index 0 is the left button and 1 the right, both in buttonDataArr and
        // in the isRight flag sent by the clicks below.
        KitButton[] buttons =
        [
            Kit.Button(row, "LeftAction", Tone.Blue, 360, 96).TakingDoubleClickAsOne(),
            Kit.Button(row, "RightAction", Tone.Green, 360, 96),
        ];

        // Four option labels are made up front after the skill text. One left without text takes
        // no height, so a weapon with fewer options shows no bullets for the rest.
        var info = root.Add(new UI_EquipInfo_Script
        {
            iconGroupTrf = Kit.Box(panel, "icon", ItemIcons.Size, ItemIcons.Size).TopLeft(48, 52),
            nameTmp = Kit.Text(heading, 44, 372, 64).AlignedLeft().Left(24),
            gradeTmp = Kit.Text(heading, 34, 224).AlignedRight().Right(24), jobTmp = Fact(248, 116, 360).Tinted(Palette.Brown),
            lvTmp = Fact(620, 116, 270), dmgTmp = Fact(248, 156, 360), hpTmp = Fact(620, 156, 360), skillTmp = Fact(248, 196, 720),
            skillLczData = new(GameDataKeys.Localize_UIEquipmentOptions, Kit.InkText(options, 30, 904).AlignedLeft().Tinted(Palette.Brown)),
            optionDescTmpArr = [.. Enumerable.Range(0, OptionLines).Select(_ => OptionLine(options, 904, textSize: 30))],
            buttonDataArr = [.. buttons.Select(button => new UI_EquipInfo_Script.ButtonData(button.Node, button.Back, button.Label))],
        });
        table.Clicked += info.CallBtn_OptionInfo_Func;
        buttons[0].Clicked += () => info.CallBtn_Func(isRight: false);
        buttons[1].Clicked += () => info.CallBtn_Func(isRight: true);
        return root;
    }

    /// <summary>A bulleted line of a list, as tall as its text.</summary>
    internal static Label OptionLine(Node list, float width, float textSize)
    {
        var line = Kit.Box(list, "option", width, 0);
        var bullet = Kit.Icon(line, "icons/symbols/star-on", textSize).TopLeft(0, 3).Node;
        // The text starts 40 in, to clear the bullet, and its width shrinks by as much: 904 leaves
        // 864.
        var label = Kit.InkText(line, textSize, 0).Aligned(0, 1).TopLeft(40, 0).Sized(width - 40, 0);
        line.Add(new AsTallAs(label, bullet));
        return label;
    }

    /// <summary>
    /// Sits on the line's box and copies the height of the label's text to it, so that the list can
    /// stack lines of differing length.
    /// </summary>
    private sealed class AsTallAs(Label label, Node bullet) : Component, ILateUpdated
    {
        public void LateUpdate()
        {
            // An empty text hides the bullet and brings the box down to 0. This is worked out anew
            // in each late update, so a text changed at any time needs no call to refresh the
            // line.
            bullet.Shown = label.Text.Length > 0;
            Node.Size = Node.Size with { Y = bullet.Shown ? label.TextSize.Y : 0 };
        }
    }
}
