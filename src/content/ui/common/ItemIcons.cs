/*
 * Builds the node templates for the item icons. A factory creates a Slot, or a bare Shell for
 * heroes, adds whatever its kind needs, and finishes with Wired, which attaches the script and
 * returns the root. Shell supplies the button, the entrance clip and the notice mark, and Slot
 * adds a frame, a picture and a quantity. The tap does nothing until Wired has joined the button
 * to the script.
 */
namespace Driftward.Content;

/// <summary>The templates of the item icons. An icon takes the finger only while a tap on it does something.</summary>
public static class ItemIcons
{
    /// <summary>The width and height of an icon at scale 1.</summary>
    public const float Size = 176;

    /// <summary>
    /// The reward grid uses this as its cell, so a change of Size also changes the rows of that
    /// tray.
    /// </summary>
    public static readonly Vector2 Cell = new(Size);

    public static Node Common()
    {
        var slot = new Slot("Item");
        return slot.Wired(new UI_ItemElem_Common_Script
        {
            anim = slot.Anim, noticeMarkClass = slot.Notice, bgImg = slot.Frame, iconImg = slot.Picture, quantityTmp = slot.Quantity,
        });
    }

    public static Node TimeBox()
    {
        var slot = new Slot("TimeBox");
        return slot.Wired(new UI_ItemElem_TimeBox_Script
        {
            anim = slot.Anim, noticeMarkClass = slot.Notice, bgImg = slot.Frame, iconImg = slot.Picture, quantityTmp = slot.Quantity,
            timeTmp = Tag(slot.Face, Tone.Blue, 120).Label,
        });
    }

    public static Node Bubble()
    {
        var slot = new Slot("StageReward");
        var (tag, label) = Tag(slot.Face, Tone.Red, 128);
        // The tag has a player of its own, so it can wobble apart from the icon's entrance. The
        // clip ends at 5 degrees and not at 0, which leaves the tag slightly tilted.
        var wobble = tag.Add(new ClipPlayer { InRealTime = true });
        wobble.Add(new Clip("Wobble", .7f).Rotate(tag, Curve.Smooth((0, 0), (.25f, 14), (.45f, -4), (.7f, 5))));
        return slot.Wired(new UI_ItemElem_Bubble_Script
        {
            anim = slot.Anim, noticeMarkClass = slot.Notice, bgImg = slot.Frame, iconImg = slot.Picture, quantityTmp = slot.Quantity,
            bubbleTmp = label, onceRewardAni = wobble,
        });
    }

    public static Node Gacha()
    {
        var slot = new Slot("Chance");
        var (tag, label) = Tag(slot.Face, Tone.Green, 108);
        return slot.Wired(new UI_ItemElem_Gacha_Script
        {
            anim = slot.Anim, noticeMarkClass = slot.Notice, bgImg = slot.Frame, iconImg = slot.Picture, quantityTmp = slot.Quantity,
            percentGroupObj = tag, percentTmp = label,
        });
    }

    public static Node Equipment()
    {
        var slot = new Slot("Weapon");
        return slot.Wired(new UI_ItemElem_Equip_Script
        {
            anim = slot.Anim, noticeMarkClass = slot.Notice, bgImg = slot.Frame, iconImg = slot.Picture, quantityTmp = slot.Quantity,
            equipStateObj = Kit.Icon(slot.Face, "icons/symbols/check-circle", 60).TopLeft(-8, -8).Node,
        });
    }

    public static Node Hero()
    {
        var shell = new Shell("Hero");
        return shell.Wired(new UI_ItemElem_Hero_Script { anim = shell.Anim, noticeMarkClass = shell.Notice, groupTrf = shell.Face });
    }

    /// <summary>
    /// Gives back both parts because callers differ: the time box needs only the label, the bubble
    /// also rotates the node, and the chance icon hands both to its script. The negative offsets
    /// let the tag stick out over the corner.
    /// </summary>
    private static (Node Node, Label Label) Tag(Node face, Tone tone, float width)
    {
        var tag = Kit.Image(face, $"ui/button-{AssetName.Of(tone)}", width, 56).TopLeft(-8, -16).Node;
        // The pass and the offers show their icons smaller.
        return (tag, Kit.Text(tag, 33, 0).Stretched(4, 0, 4, 8));
    }

    /// <summary>What every icon has: a button, an entrance and a red dot.</summary>
    private class Shell
    {
        private readonly Node root;
        private readonly KitButton button;

        public Shell(string name)
        {
            root = new Node(name).Sized(Size, Size);
            button = Kit.Tappable(root, "Select", Size, Size).TakingDoubleClickAsOne();
            // The picture layer is made before the notice mark, so whatever a factory later adds
            // to Face still lies under the mark.
            Face = Kit.Layer(button.Face, "picture");
            Notice = Kit.NoticeMark(button.Face);
            Anim = root.Add(new ClipPlayer { InRealTime = true });
            // The button's node is scaled and not the root, which leaves the root's own scale free
            // for whoever places the icon.
            Anim.Add(new Clip("Appear", .28f).Scale(button.Node, Curve.Smooth((0, .3f), (.16f, 1.12f), (.28f, 1))));
        }

        public Node Face { get; }
        public ClipPlayer Anim { get; }
        public UI_NoticeMark_Script Notice { get; }

        /// <summary>
        /// Call this last, with the script's fields already filled.
        /// </summary>
        public Node Wired(UI_ItemElem_Script elem)
        {
            button.Clicked += elem.CallBtn_Selected_Func;
            // The script is asked through a lambda at the time of need, so one icon can change
            // between taking the finger and letting it pass.
            button.Button.IsSolid = () => elem.IsSelectable;
            return root.Add(elem).Node;
        }
    }

    /// <summary>
    /// The base constructor has already made Face when this body runs. The frame, picture and
    /// quantity are added in that order, from back to front, and a factory's tag comes on top of
    /// them.
    /// </summary>
    private sealed class Slot : Shell
    {
        public Slot(string name) : base(name)
        {
            Frame = Kit.Icon(Face, null, Size);
            Picture = Kit.Icon(Face, null, 128).At(0, 10).Scaled(.92f);
            // High enough for the two lines of a range.
            Quantity = Kit.Text(Face, 40, Size - 8, 80).Aligned(.5f, 0).Bottom(12);
        }

        public Image Frame { get; }
        public Image Picture { get; }
        public Label Quantity { get; }
    }
}
