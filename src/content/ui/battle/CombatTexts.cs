namespace Driftward.Content;

/// <summary>The numbers and words that float up from a fight.</summary>
public static class CombatTexts
{
    private const float ArrowSize = 36;

    /// <summary>How long a text lasts, the canvas pixels that it rises in that time, and the scale to which it swells as it appears.</summary>
    private const float Seconds = .7f, Rise = 32, Swell = 1.15f;

    /// <summary>What the bars and buttons above and below the field leave of the view, for texts that have yet to rise.</summary>
    private static readonly Rect ViewArea = new(0, 432, Canvas.Size.X, Canvas.Size.Y - 672 - Rise);

    private static readonly Look[] Looks =
    [
        new(DamagePrintType.NormalHit, Color.White, Size: 48, Preload: 12),
        new(DamagePrintType.CriticalHit, Palette.Yellow, Size: 54, HasBurst: true),
        new(DamagePrintType.Heal, Color.Hex(0x9BF06E), Size: 48),
        new(DamagePrintType.CriticalHeal, Color.Hex(0x9BF06E), Size: 60),
        new(DamagePrintType.Poison, Color.Hex(0xD29BFF), Size: 40),
        new(DamagePrintType.Burn, Color.Hex(0xFF9A5C), Size: 40),
        new(DamagePrintType.EnergyRecovery, Palette.Ice, Size: 44),
        new(DamagePrintType.ProtectShield, Color.Hex(0xCDEEFF), Size: 48),
    ];

    public static IEnumerable<PoolingData> Entries =>
    [
        .. Looks.Select(
            look => PoolCatalogue.Entry(PoolingSystem_Manager.GetPoolingType_Func(look.Kind), () => Number(look), look.Preload)),
        PoolCatalogue.Entry(PoolingType.UI_DamagePrint_StatChanger, StatChange),
    ];

    private static Node Number(Look look)
    {
        var root = new Node(look.Kind.ToString());
        var body = root.AddChild("body");
        var burst = look.HasBurst ? new Vector2(168, 108) : Vector2.Zero;
        if (look.HasBurst) Kit.Image(body, "ui/burst", burst.X, burst.Y).Fit = Image.Fitting.Stretch;
        var label = Kit.Text(body, look.Size, 0).Tinted(look.Color);
        return Floating(body, root.Add(new UI_DamagePrint_Script
        {
            damagePrintType = look.Kind, printTMP = label, placementClass = Placement(body, () => Vector2.Max(label.TextSize, burst)),
        }));
    }

    private static Node StatChange()
    {
        var root = new Node("StatChange");
        var body = root.AddChild("body");
        var word = Kit.Text(body, 34, 0).At(ArrowSize / 2, 0);
        var arrow = Kit.Icon(body, "icons/symbols/arrow-up", ArrowSize);
        // A party's words come one after another while the ones before still hang over the heads.
        var placement = Placement(body, Arrange, isBelowPreferred: true);
        return Floating(body, root.Add(new UI_DamagePrint_StatChanger_Script
        {
            damagePrintType = DamagePrintType.StatChanger, printTMP = word, buffImg = arrow, placementClass = placement,
        }));

        Vector2 Arrange()
        {
            arrow.At(-word.TextSize.X / 2, 0);
            return word.TextSize + new Vector2(ArrowSize, 0);
        }
    }

    private static PrintPlacement Placement(Node body, Func<Vector2> arrange, bool isBelowPreferred = false) =>
        body.Parent!.Add(new PrintPlacement
        {
            bodyTrf = body, arrangeDel = () => arrange() * Swell, isBelowPreferred = isBelowPreferred, viewArea = ViewArea,
        });

    private static Node Floating(Node body, UI_DamagePrint_Script print)
    {
        print.Node.Add(new ClipPlayer { PlayOnShow = true }).Add(new Clip("Float", Seconds)
            .Move(body, 0, Curve.Linear((0, 0), (Seconds, Rise)))
            .Scale(body, Curve.Smooth((0, 0), (.07f, Swell), (.18f, 1)))
            .Fade(body, Curve.Linear((Seconds - .15f, 1), (Seconds, 0)))
            .OnEnd(print.CallAni_Deactivate_Func));
        return print.Node;
    }

    private sealed record Look(DamagePrintType Kind, Color Color, float Size, bool HasBurst = false, int Preload = 0);
}
