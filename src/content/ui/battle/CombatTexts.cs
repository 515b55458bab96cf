namespace Driftward.Content;

/// <summary>The numbers and words that float up from a fight.</summary>
public static class CombatTexts
{
    private static readonly Look[] Looks =
    [
        new(DamagePrintType.NormalHit, Color.White, Size: 48, Preload: 12),
        new(DamagePrintType.CriticalHit, Palette.Yellow, Size: 64, HasBurst: true),
        new(DamagePrintType.Heal, Color.Hex(0x9BF06E), Size: 48),
        new(DamagePrintType.CriticalHeal, Color.Hex(0x9BF06E), Size: 68),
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
        if (look.HasBurst) Kit.Image(body, "ui/burst", 200, 136).Turned(8).Fit = Image.Fitting.Stretch;
        var label = Kit.Text(body, look.Size, 0).Tinted(look.Color);
        return Floating(body, root.Add(new UI_DamagePrint_Script { damagePrintType = look.Kind, printTMP = label }), seconds: .8f);
    }

    private static Node StatChange()
    {
        var root = new Node("StatChange");
        var body = root.AddChild("body");
        var print = root.Add(new UI_DamagePrint_StatChanger_Script
        {
            damagePrintType = DamagePrintType.StatChanger, printTMP = Kit.Text(body, 34, 0),
            buffImg = Kit.Icon(body, "icons/symbols/arrow-up", 40).At(0, 36),
        });
        return Floating(body, print, seconds: .7f);
    }

    private static Node Floating(Node body, UI_DamagePrint_Script print, float seconds)
    {
        print.Node.Add(new OverTheField());
        print.Node.Add(new ClipPlayer { PlayOnShow = true }).Add(new Clip("Float", seconds)
            .Move(body, 0, Curve.Smooth((0, 24), (.2f, 88), (seconds, 128)))
            .Scale(body, Curve.Smooth((0, .4f), (.1f, 1.3f), (.22f, 1)))
            .Fade(body, Curve.Linear((seconds - .25f, 1), (seconds, 0)))
            .OnEnd(print.CallAni_Deactivate_Func));
        return print.Node;
    }

    /// <summary>Keeps a text over the spot at which it appeared while the camera moves on.</summary>
    private sealed class OverTheField : Component, ILateUpdated
    {
        private Vector2? spot;

        public void LateUpdate()
        {
            if (Camera.Main is { } camera) Node.Position = camera.WorldToCanvas(spot ??= camera.CanvasToWorld(Node.Position));
        }

        protected override void OnShown() => spot = null;
    }

    private sealed record Look(DamagePrintType Kind, Color Color, float Size, bool HasBurst = false, int Preload = 0);
}
