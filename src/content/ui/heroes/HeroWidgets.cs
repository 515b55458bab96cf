using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The pieces that the hero screens share.</summary>
internal static class HeroWidgets
{
    public const float StatRowHeight = 72;

    public static readonly Color GainColor = Color.Hex(0x2F9E3A);

    private const float NativeIconSize = 128;

    /// <summary>A picture that fills a square box, for an icon that a rule shows at its native size.</summary>
    public static Image IconIn(Node box) => Kit.Icon(box, null, NativeIconSize).Scaled(box.Size.X / NativeIconSize);

    /// <summary>The nickname over the name over the grade, 232 high.</summary>
    public static DataBase_Manager.UI.UI_HeroGradeInfo NamePlate(Node plate)
    {
        var badge = Kit.Image(plate, "ui/pill", 300, 60).Top(160, 16).Node;
        return new()
        {
            nickTmp = Kit.Text(plate, 38, 0).TopBand(52).Tinted(Palette.Panel),
            nameTmp = Kit.Text(plate, 84, 0).TopBand(104, 46),
            gradeImg = IconIn(Kit.Box(badge, "grade", 88, 88).Left(-36)),
            gradeTmp = Kit.Text(badge, 38, 0).Stretched(52, 0, 20, 2),
        };
    }

    /// <summary>A skill's icon on a frame that takes the colour of its element.</summary>
    public static (Image Frame, Image Icon) SkillIcon(Node parent, float size)
    {
        var frame = Kit.Icon(parent, "ui/skill-frame", size);
        return (frame, IconIn(Kit.Box(frame.Node, "skill", size * .8f, size * .8f)));
    }

    /// <summary>A counter for each currency of a level-up, in a row.</summary>
    public static UI_HeroInfo_Manager.IngredientData[] Costs(Node row, float width) =>
    [
        .. new[] { ItemType.Gold, ItemType.Meat, ItemType.Star }.Select(item =>
        {
            var counter = Kit.Counter(row, $"icons/items/{AssetName.Of(item)}", item == ItemType.Star ? width * .78f : width, 72);

            // A rich player's numbers take two lines.
            (counter.Value.Size, counter.Value.Wrap) = (36, true);
            counter.Value.Stretched(64, 0, 8, 2);
            return new UI_HeroInfo_Manager.IngredientData
            {
                wealthType = item, thisObj = counter.Node, costTmp = counter.Value.Named($"{item}Cost"),
            };
        }),
    ];

    /// <summary>A stat's icon and name, its value and its gain, as a row of a column.</summary>
    public static (Label Value, Label Gain) GainRow(Node column, string icon, string textKey)
    {
        var row = Kit.Inset(column, column.Size.X, StatRowHeight);
        Kit.Icon(row, icon, 60).Left(16);
        Kit.InkText(row, 38, 260).AlignedLeft().Left(92).Saying(textKey);
        return (Kit.InkText(row, 42, 210).AlignedRight().Right(236), Kit.InkText(row, 38, 208).AlignedLeft().Right(16).Tinted(GainColor));
    }

    /// <summary>Four rows of a column.</summary>
    public static UI_StatGainInfo Gains(Node column)
    {
        var power = GainRow(column, "icons/stats/power", Localize_UIPowerUp);
        var damage = GainRow(column, "icons/stats/damage", Localize_Status_ATK);
        var health = GainRow(column, "icons/stats/hp-max", Localize_Status_HP);
        var armor = GainRow(column, "icons/stats/defence-point", Localize_Status_ARMOR);
        return new()
        {
            powerTmp = power.Value, plusPowerTmp = power.Gain, dmgTmp = damage.Value, plusDmgTmp = damage.Gain,
            hpTmp = health.Value, plusHpTmp = health.Gain, defTmp = armor.Value, plusDefTmp = armor.Gain,
        };
    }

    /// <summary>A small heading on a cream panel.</summary>
    public static Label Caption(Node body, float top) => Kit.InkText(body, 36, 0).TopBand(52, top).Tinted(Palette.Brown);

    /// <summary>A round step with a gold trim, for a figure that stands on the parent's middle.</summary>
    public static Image Dais(Node feet, float width, Color color)
    {
        var dais = Kit.Image(feet, "hall/dais", width, width * .3f).At(0, -width * .035f).Tinted(color);
        Kit.Image(dais.Node, "hall/dais-trim", width, width * .3f);
        return dais;
    }

    /// <summary>A ring of runes that turns on the ground.</summary>
    public static Node Sigil(Node parent, float width, Color color)
    {
        var ground = Kit.Box(parent, "sigil");
        ground.LocalScale = new Vector2(1, .3f);
        Kit.Icon(ground, "ui/glow", width * 1.3f).Tinted(color.WithAlpha(.6f));
        Kit.Icon(ground, "effects/rune-circle", width).Tinted(color).Spinning(16);
        return ground;
    }

    /// <summary>A figure springs out of a flash as a white shape and gains its colours; confetti, a ribbon and facts follow.</summary>
    public static Clip Reveal(Node screen, Skeleton figure, Label ribbon, Node facts)
    {
        var confetti = Kit.Confetti(screen.AddChild("burst", 0, 300), 90);
        confetti.PlayOnShow = false;
        var banner = ribbon.Node.Parent!;
        return new Clip("Reveal", 1.2f)
            .Fade(Kit.Wash(screen, Color.White).Node, Curve.Linear((0, 1), (.35f, 0)))
            .Scale(figure.Node, Curve.Smooth((0, .3f), (.3f, 1.15f), (.5f, 1)))
            .Drive(time => figure.Flash = Color.White.WithAlpha(Math.Clamp((.75f - time) / .4f, 0, 1)))
            .Fade(banner, Curve.Linear((.4f, 0), (.5f, 1)))
            .Scale(banner, Curve.Smooth((.4f, 2), (.58f, .94f), (.7f, 1)))
            .Event(.45f, confetti.Play)
            .Rises(facts, .6f);
    }

    public static Clip Rises(this Clip clip, Node node, float at) =>
        clip.Fade(node, Curve.Linear((at, 0), (at + .2f, 1))).Nudge(node, 0, Curve.Smooth((at, -80), (at + .3f, 0)));
}
