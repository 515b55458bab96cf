namespace Driftward.Content;

/// <summary>The table on which a draw is dealt: the first card at the hub of a wheel, and nine around its rim.</summary>
public static class GachaScreen
{
    private const int RimCards = 9;
    private const float HubScale = 1.7f, EquipmentScale = .76f;

    private static readonly Vector2 Rim = new(404, 560);

    public static UI_Gacha_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "Gacha", Color.Hex(0x1F1748), Color.Hex(0x5B3AA6));
        // Cards fly to where their slots are at the deal, so the table stays out of the body, which slides in.
        var table = Kit.Box(page.Group, "table").At(0, 60);
        Kit.Rays(table, 2000, Palette.Purple.WithAlpha(.35f));
        Kit.Icon(table, "effects/rune-circle", 900).Tinted(Palette.Gold.WithAlpha(.3f)).Spinning(60);
        Kit.Sparkles(table, 1080, 1700, 8);
        Kit.Ribbon(page.Group, Tone.Purple, 680, 32).Saying(GameDataKeys.Localize_UIDrawResults);

        var openAll = Kit.Button(page.Group, "RevealAll", Tone.Yellow, 560, 144).Bottom(104).Shining();
        var back = Kit.Button(page.Group, "Back", Tone.Green, 560, 144).Bottom(104).Saying(GameDataKeys.Localize_UIOkay);
        Node[] equipmentSlots = Slots(table, EquipmentScale);
        var screen = page.Root.Add(new UI_Gacha_Manager
        {
            groupObj = page.Group, openAllBtnObj = openAll.Node, allOpenBtnTmp = openAll.Label, backBtnObj = back.Node,
            elemStartPosTrf = Kit.Box(page.Group, "deck").Bottom(-280), cardOpenInterval = .16f,
            elemGroupTrfArr_Hero = Slots(table, 1), elemGroupTrfArr_Equip = equipmentSlots, elemGroupTrf_Center = equipmentSlots[0],
        });
        openAll.Clicked += screen.CallBtn_OpenAll_Func;
        back.Clicked += screen.CallBtn_Close_Func;
        return screen;
    }

    private static Node[] Slots(Node table, float scale) =>
    [
        table.AddChild("hub").Scaled(scale * HubScale),
        .. Enumerable.Range(0, RimCards).Select(i => Vector2.UnitY.Rotated(-360f * i / RimCards) * Rim)
            .Select(place => table.AddChild("rim", place.X, place.Y).Scaled(scale)),
    ];
}
