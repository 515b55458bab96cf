/*
 * Builds the bar with the player's level, power, resources and the way to the options. Experience
 * and Counter each put a resource script on their own widget, and Build gathers these scripts into
 * UI_Top_Manager. The options button is wired last, when that manager exists.
 */
namespace Driftward.Content;

/// <summary>The player's level and power over a row of four counters.</summary>
public static class TopBar
{
    /// <summary>
    /// The order here is the order on screen from the left, and also the order in the manager's
    /// array after experience.
    /// </summary>
    private static readonly ItemType[] Counters = [ItemType.Gold, ItemType.Meat, ItemType.Star, ItemType.Diamond];

    public static UI_Top_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "TopBar");
        var experience = Experience(group);
        var power = Kit.Counter(group, "icons/menu/power", 360, 68).TopLeft(528, 40);
        power.Value.Tinted(Palette.Gold).Named("Power");
        // Four counters of 226 with three gaps of 36 take 1012 of the 1016, so a fifth would need
        // narrower ones.
        var row = Kit.Row(group, 1016, 60, gap: 36).Top(148, 8);
        var options = Kit.IconButton(group, "OpenOptions", "icons/menu/options", Tone.Dark).TopRight(Kit.Margin - 4, 24);
        // Experience is handed over twice, as the level's own gauge and as the first of the
        // resources; both refer to the same script.
        var bar = root.Add(new UI_Top_Manager
        {
            groupObj = group, optionBtnObj = options.Node, userExpClass = experience, userPowerTmp = power.Value,
            resourceClassArr = [experience, .. Counters.Select(counter => Counter(row, counter))],
        });
        options.Clicked += bar.CallBtn_Option_Func;
        return bar;
    }

    private static UI_Top_UserExp_Script Experience(Node group)
    {
        var gauge = Kit.Gauge(group, Palette.Green, 340, 48).TopLeft(116, 50);
        // The badge hangs 88 out of the gauge's left end, which is why the gauge itself starts at
        // 116: the badge then begins 28 from the edge.
        var badge = Kit.Image(gauge.Node, "ui/level-badge", 112, 132).Left(-88);
        return gauge.Node.Add(new UI_Top_UserExp_Script
        {
            resourceType = ItemType.Exp, gaugeImg = gauge.Fill,
            amountTMP = Kit.Text(badge.Node, 38, 84, 84).At(0, 6).Scaled(1.12f).Named("Level"),
            iconImgTrf = Kit.Icon(Kit.Box(gauge.Node, "end").Right(8), "icons/items/exp", 68).Node,
        });
    }

    private static UI_Top_Resource_Script Counter(Node row, ItemType item)
    {
        var counter = Kit.Counter(row, $"icons/items/{AssetName.Of(item)}", 226).Named($"{item}Counter");
        counter.Value.Stretched(50, 0, 8, 2);

        // The icon swells about its middle.
        counter.Icon.Node.Pivot = new Vector2(.5f);
        return counter.Node.Add(new UI_Top_Resource_Script
        {
            resourceType = item, amountTMP = counter.Value, iconImgTrf = counter.Icon.At(20, 0).Node,
        });
    }
}
