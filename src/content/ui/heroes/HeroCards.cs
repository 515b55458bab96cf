using static Driftward.Game.UI_HeroPortrait_Script;

namespace Driftward.Content;

/// <summary>
/// Hero cards: templates when built without a parent, and otherwise placed in a screen. A card takes the finger only while something
/// listens to it.
/// </summary>
public static class HeroCards
{
    public static readonly Vector2 CardSize = new(200, 280), SmallSize = ItemIcons.Cell;

    public static readonly HeroGrade[] BaseGrades = [HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend, HeroGrade.Myth];

    /// <summary>The tall card with a band for the level.</summary>
    public static UI_HeroCard_Script Card(Node? parent, PortraitType look = PortraitType.Card)
    {
        var (root, button) = Shell(parent, CardSize);
        var back = Kit.Image(button.Face, null, CardSize.X, CardSize.Y);

        // A page of the collection brings a wider frame of its own.
        var window = look == PortraitType.CollectionBookElem
            ? Window(button.Face, 202, 214).Top(12)
            : Window(button.Face, 170, 192).Top(28);
        var portrait = Portrait(window, scale: window.Size.Y / 184);
        var frame = Kit.Image(button.Face, null, CardSize.X, CardSize.Y);
        var level = Kit.Text(button.Face, 38, 180).Bottom(5);
        return Wired(root, button, look, back, portrait, frame, "card", new() { levelTmp = level }, markSize: 64, markTop: 8);
    }

    /// <summary>The square card, as large as an item icon.</summary>
    public static UI_HeroCard_Script Small(Node? parent)
    {
        var (root, button) = Shell(parent, SmallSize);
        var window = Window(button.Face, 146, 146);
        var back = Kit.Image(window, null, CardSize.X, CardSize.Y).At(0, -16);

        // The hero's row gives this look half of a card's scale.
        var portrait = Portrait(window, scale: 1.64f);
        var frame = Kit.Image(button.Face, null, SmallSize.X, SmallSize.Y);
        var plate = Kit.Image(button.Face, "ui/pill", 160, 54).Bottom(-10).Node;
        var level = new UI_HeroCard_Script.LevelClass { levelTmp = Kit.Text(plate, 40, 148), levelBgObj = plate };
        return Wired(root, button, PortraitType.Small, back, portrait, frame, "portrait", level, markSize: 56, markTop: -8);
    }

    private static (Node Root, KitButton Button) Shell(Node? parent, Vector2 size)
    {
        var root = new Node("HeroCard") { SizeDelta = size };
        parent?.AddChild(root);
        return (root, Kit.Tappable(root, "Select", size.X, size.Y));
    }

    private static Node Window(Node face, float width, float height) => Kit.Box(face, "window", width, height).Add(new Clipper()).Node;

    private static Image Portrait(Node window, float scale) => Kit.Icon(Kit.Box(window, "hero").Scaled(scale), null, 0);

    private static UI_HeroCard_Script Wired(
        Node root, KitButton button, PortraitType look, Image back, Image portrait, Image frame, string frameArt,
        UI_HeroCard_Script.LevelClass level, float markSize, float markTop)
    {
        var plus = Kit.Icon(button.Face, null, markSize - 8).TopRight(-4, markTop + 4);
        var card = root.Add(new UI_HeroCard_Script
        {
            portraitType = look, bgImg = back, portraitImg = portrait, frameImg = frame, levelClass = level,
            frameSpriteArr = [.. BaseGrades.Select(grade => Sprite.Get($"ui/{frameArt}-frame-{AssetName.Of(grade)}"))],
            elementalInfoClass = ElementBadge.Build(button.Face, markSize).TopLeft(-8, markTop),
            plusImgArr = [plus], uiEffectClassArr = [back, portrait, frame, plus],
        });
        level.levelTmp.Wrap = false;
        button.Clicked += card.CallBtn_Func;
        button.Button.IsSolid = () => card.IsSelectable;
        return card;
    }
}
