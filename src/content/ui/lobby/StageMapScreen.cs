namespace Driftward.Content;

/// <summary>What the lobby writes over the sea: the stages' numbers and the current world's banner.</summary>
public static class StageMapScreen
{
    /// <summary>Build it before the lobby's screens, so that it lies behind them.</summary>
    public static UI_StageMap_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "StageMap");
        return root.Add(new UI_StageMap_Manager { groupObj = group, uiOffset = new Vector2(0, -.62f) });
    }

    public static Node LabelTemplate()
    {
        var root = new Node("StageNumber");
        return root.Add(new UI_StageIsland_Script
        {
            stageIdTmp = Kit.Text(Kit.Image(root, "ui/level-badge", 68, 80).Node, 36, 58).At(0, 3),
        }).Node;
    }

    public static UI_StagePorgress_Manager ProgressBanner(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "WorldBanner");
        Kit.Image(group, "ui/ribbon-green", 760, 108).Top(LobbyScreens.TopBarHeight + 16);
        var plate = Kit.Card(group, 600, 128).Top(LobbyScreens.TopBarHeight + 4);
        var gauge = Kit.Gauge(plate, Palette.Green, 520, 40).Bottom(24, -12);
        Kit.Icon(gauge.Node, "icons/symbols/boss", 68).Right(-40, 4);
        return root.Add(new UI_StagePorgress_Manager
        {
            groupObj = group, titleTmp = Kit.InkText(plate, 40, 540).Top(10), progressTmp = gauge.Label, gaugeImg = gauge.Fill,
        });
    }
}
