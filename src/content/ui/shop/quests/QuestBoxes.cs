/*
 * Builds the tray under a quest list, where points fill a gauge and reward boxes stand along it.
 * Build draws the tray, reads the reward rows of the given period and has Box place one button per
 * row at its share of the full gauge. The scripts it returns hold the labels, the slider and the
 * boxes, and fill them later. The quest data must be loaded before Build is called.
 */
namespace Driftward.Content;

/// <summary>The gauge of quest points, with a chest standing on it at each threshold.</summary>
internal static class QuestBoxes
{
    public const float Height = 288;
    public const string PointIcon = "icons/symbols/trophy";

    private const float GaugeWidth = 660;

    public static UI_Quest_RewardBoxGroup_Script Build(Node page, LogPeriod period)
    {
        var tray = Kit.Inset(page, 0, 0).BottomBand(Height);
        var gauge = Kit.Gauge(tray, Palette.Yellow, GaugeWidth).TopLeft(148, 152);
        var medal = Kit.Icon(tray, PointIcon, 128).TopLeft(24, 56).Node;
        Kit.InkText(tray, 32, 380).AlignedRight().Bottom(22, -214).Tinted(Palette.Brown).Saying(GameDataKeys.Localize_UIResetTime);

        var quests = DataBase_Manager.Instance.quest;
        // Each row's threshold becomes a share of questPointMax. The cast comes before the
        // division so that fractions survive: 50 points of 100 give .5, the middle of the gauge.
        return tray.Add(new UI_Quest_RewardBoxGroup_Script
        {
            groupObj = tray, gaugeSlider = gauge.AsSlider(), currentPointTmp = Kit.Text(medal, 48, 128).Bottom(-20),
            expiredTimeTmp = ShopKit.Timer(tray, 340).Bottom(18, 176).Value,
            elemClassArr = Array.ConvertAll(
                quests.GetQuestRewardDataArr_Func(period),
                row => Box(gauge.Node, row.boxID, (float)row.conditionQuestPoint / quests.questPointMax)),
        });
    }

    /// <param name="along">From 0 at the gauge's start to 1 at its end.</param>
    private static UI_Quest_RewardBoxElem_Script Box(Node gauge, int boxID, float along)
    {
        // Positions count from the gauge's middle, so a share of 0 gives -330, .5 gives 0 and 1
        // gives 330, the gauge's right end.
        var button = Kit.Tappable(gauge, $"QuestBox{boxID}", 124, 176).TakingDoubleClickAsOne().At((along - .5f) * GaugeWidth, 60);
        // The chest gets no art here. Its image goes to the script as img.
        var chest = Kit.Icon(button.Face, null, 320).Scaled(.44f).At(0, 24);
        var plate = Kit.Rounded(button.Face, Palette.Dark, 84, 52).Bottom(2);

        // The further right the box, the more of its bubble lies to the left, so that none leaves the screen.
        var bubble = Kit.DarkPanel(button.Node, 0, 232).Named("BoxPreview").At(0, 92).Scaled(.8f).Hidden();
        // A share of 0 puts the pivot at .2 and a share of 1 at .85, so the last bubble has 85
        // percent of its width to the left of its box. The pivot's height of 0 lets it stand on
        // its lower edge.
        bubble.Pivot = new Vector2(float.Lerp(.2f, .85f, along), 0);
        // The panel is made with no width of its own, and takes it from the rewards that are laid
        // out in it.
        bubble.Add(new ListLayout { IsHorizontal = true, Spacing = new(8), Padding = new(28), Align = new(.5f), FitsContent = true });

        var box = button.Node.Add(new UI_Quest_RewardBoxElem_Script
        {
            img = chest, bgImg = plate, pointTmp = Kit.Text(plate.Node, 32, 76), noticeMarkClass = Kit.NoticeMark(button.Face),
            rewardPreviewData = new() { rewardPreviewGroupObj = bubble, elemGroupTrf = bubble },
        });
        button.Clicked += box.CallBtn_Func;
        return box;
    }
}
