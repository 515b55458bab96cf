namespace Driftward.Content;

/// <summary>The numbers and words that float up from a fight.</summary>
public static class CombatTexts
{
    private const float ArrowSize = 36;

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
        var print = root.Add(new UI_DamagePrint_Script { damagePrintType = look.Kind, printTMP = label });
        return Floating(body, print, new(body, () => Vector2.Max(label.TextSize, burst), prefersBelow: false));
    }

    private static Node StatChange()
    {
        var root = new Node("StatChange");
        var body = root.AddChild("body");
        var word = Kit.Text(body, 34, 0).At(ArrowSize / 2, 0);
        var arrow = Kit.Icon(body, "icons/symbols/arrow-up", ArrowSize);
        var print = root.Add(
            new UI_DamagePrint_StatChanger_Script { damagePrintType = DamagePrintType.StatChanger, printTMP = word, buffImg = arrow });

        // Most words come as a stage opens, when the party is about to run through whatever is above it.
        return Floating(body, print, new(body, Arrange, prefersBelow: true));

        Vector2 Arrange()
        {
            arrow.At(-word.TextSize.X / 2, 0);
            return word.TextSize + new Vector2(ArrowSize, 0);
        }
    }

    private static Node Floating(Node body, UI_DamagePrint_Script print, PrintPlacement placement)
    {
        const float Seconds = PrintPlacement.Seconds;
        print.Node.Add(placement);
        print.Node.Add(new ClipPlayer { PlayOnShow = true }).Add(new Clip("Float", Seconds)
            .Move(body, 0, Curve.Linear((0, 0), (Seconds, PrintPlacement.Rise)))
            .Scale(body, Curve.Smooth((0, 0), (.07f, PrintPlacement.Swell), (.18f, 1)))
            .Fade(body, Curve.Linear((Seconds - .15f, 1), (Seconds, 0)))
            .OnEnd(print.CallAni_Deactivate_Func));
        return print.Node;
    }

    private sealed record Look(DamagePrintType Kind, Color Color, float Size, bool HasBurst = false, int Preload = 0);
}
