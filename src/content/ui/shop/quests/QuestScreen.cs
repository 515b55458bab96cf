/*
 * Builds the quest pop-up and, separately, the side button that opens it. Build makes a tab for
 * each period and then a page for each, all in the same body under the tab bar. Page supplies the
 * scrolling list, Row draws the look shared by quests and achievements, and Wired joins each row's
 * button to its script. The number of rows is settled while building, from the quest data, so that
 * data has to be loaded first.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The quest log: three tabs over a list, and under the daily and weekly lists their gauge of boxes.</summary>
public static class QuestScreen
{
    private const float TabHeight = 104, RowWidth = 872, RowHeight = 168;

    /// <summary>
    /// The order here sets that of the tabs and their notice marks, and the pages in Build are
    /// listed by hand in the same order. A new or moved entry needs the same change there.
    /// </summary>
    private static readonly (LogPeriod Period, string TextKey)[] Tabs =
        [(LogPeriod.Daily, Localize_UIQuestTabDaily), (LogPeriod.Weekly, Localize_UIQuestTabWeekly), (LogPeriod.Achieve, Localize_Achieve)];

    public static UI_Quest_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Quests", height: 1640, width: 1016, ribbon: Tone.Green);
        var bar = Kit.Row(popUp.Body, 0, 0, gap: 8).TopBand(TabHeight);
        // Three tabs of 280 and two gaps of 8 take 856 of the pop-up's 1016, so a fourth would not
        // fit at this width.
        var tabs = Array.ConvertAll(Tabs, tab => Kit.Tab(bar, $"{tab.Period}Tab", tab.TextKey, 280, TabHeight));

        // Tabs, notice marks and pages are parallel arrays, with daily first, weekly second and
        // achievements third.
        var screen = popUp.Root.Add(new UI_Quest_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, tapClassArr = tabs,
            noticeMarkClassArr = Array.ConvertAll(tabs, tab => Kit.NoticeMark(tab.Node)),
            questGroupClassArr = [Quests(popUp.Body, LogPeriod.Daily), Quests(popUp.Body, LogPeriod.Weekly), Achievements(popUp.Body)],
        });
        // The pop-up closes through the script's own method, which can only be wired once the
        // script exists.
        popUp.ClosesBy(screen.CallBtn_Close_Func);
        return screen;
    }

    /// <summary>
    /// Needs only a slot to stand in, and does not touch the screen that Build makes. The tap goes
    /// to the button's script.
    /// </summary>
    public static UI_QuestBtn_Manager Button(Node slot)
    {
        var button = Kit.SideButton(slot, "OpenQuests", "icons/menu/quests").Saying(Localize_UIQuests);
        var script = button.Node.Add(new UI_QuestBtn_Manager { noticeMarkClass = Kit.NoticeMark(button.Face) });
        button.Clicked += script.CallBtn_Quest_Func;
        return script;
    }

    private static UI_QuestGroup_Normal_Script Quests(Node body, LogPeriod period)
    {
        // The footer of 288 + 16 = 304 ends the list above the tray of boxes, which QuestBoxes
        // puts along the bottom of the same page.
        var (page, scroll) = Page(body, period, footer: QuestBoxes.Height + 16);
        return page.Add(new UI_QuestGroup_Normal_Script
        {
            groupObj = page, questPeriod = period, scrollRect = scroll, rewardBoxGroupClass = QuestBoxes.Build(page, period),
            elemClassList = [.. Enumerable.Range(0, DataBase_Manager.Quest.QuestSlotNum).Select(slot => Quest(scroll.Content, slot))],
        });
    }

    private static UI_QuestGroup_Achieve_Script Achievements(Node body)
    {
        var (page, scroll) = Page(body, LogPeriod.Achieve, footer: 0);
        // There is one row for each achievement the data counts, where the other pages have a
        // fixed number of slots. A count of zero gives an empty list.
        int count = DataBase_Manager.Instance.quest.GetAcheiveDataNum_Func();
        return page.Add(new UI_QuestGroup_Achieve_Script
        {
            groupObj = page, questPeriod = LogPeriod.Achieve, scrollRect = scroll,
            achieveElemClassArr = [.. Enumerable.Range(0, count).Select(slot => Achievement(scroll.Content, slot))],
        });
    }

    /// <summary>
    /// Returns the page, which the script shows or hides as its group, and the scroll view, whose
    /// Content is the parent for the rows.
    /// </summary>
    private static (Node Page, ScrollView Scroll) Page(Node body, LogPeriod period, float footer)
    {
        // The page starts 4 higher than the tab bar ends, at 100 instead of 104, so the tabs
        // overlap its edge a little.
        var page = Kit.Layer(body, $"{period}Page").Stretched(0, TabHeight - 4, 0, 0);
        var well = Kit.DarkInset(page, 0, 0).Stretched(0, 0, 0, footer);
        return (page, Kit.ScrollList(Kit.Layer(well, "view").Stretched(0, 8, 0, 8), gap: 8, padding: 10));
    }

    /// <summary>
    /// The reward of a quest is always points, so the trophy is drawn here and only the number over
    /// it is left to the script.
    /// </summary>
    private static UI_QuestElem_Normal_Script Quest(Node list, int slot)
    {
        var row = new Row(list, $"CollectQuest{slot}");
        Kit.Icon(row.Reward, QuestBoxes.PointIcon, 104).At(0, 10);
        return row.Wired(new UI_QuestElem_Normal_Script
        {
            bgImg = row.Back, nameTmp = row.Name, progressSlider = row.Gauge.AsSlider(), progressImg = row.Gauge.Fill,
            progressTmp = row.Gauge.Label, btnImg = row.Button.Back, btnTmp = row.Button.Label, noticeMarkClass = row.Notice,
            shineAnim = row.Shine, pointTmp = Kit.Text(row.Reward, 40, 120).At(0, -36),
        });
    }

    /// <summary>
    /// Unlike a quest's row, this one leaves the reward box empty and hands it to the script as
    /// groupTrf, since what an achievement gives differs from row to row.
    /// </summary>
    private static UI_QuestElem_Achieve_Script Achievement(Node list, int slot)
    {
        var row = new Row(list, $"CollectAchievement{slot}");
        return row.Wired(new UI_QuestElem_Achieve_Script
        {
            bgImg = row.Back, nameTmp = row.Name, progressSlider = row.Gauge.AsSlider(), progressImg = row.Gauge.Fill,
            progressTmp = row.Gauge.Label, btnImg = row.Button.Back, btnTmp = row.Button.Label, noticeMarkClass = row.Notice,
            shineAnim = row.Shine, groupTrf = row.Reward,
        });
    }

    /// <summary>A reward, a goal over its gauge, and a button.</summary>
    private sealed class Row
    {
        public Row(Node list, string buttonName)
        {
            Back = Kit.Image(list, "ui/row", RowWidth, RowHeight);
            // The glow is added before the reward, the name, the gauge and the button, so that it
            // shines behind them.
            var glow = Kit.Rounded(Back.Node, Palette.Yellow, 0, 0).Stretched(6, 6, 6, 18).Node;
            Shine = Back.Node.Add(new ClipPlayer { InRealTime = true });
            // The glow rises from nothing to half strength at .8 seconds and is gone again at 1.6,
            // where the loop starts over without a jump.
            Shine.Add(new Clip("Shine", 1.6f) { Loop = true }.Fade(glow, Curve.Smooth((0, 0), (.8f, .5f), (1.6f, 0))));

            Reward = Kit.Box(Back.Node, "reward").Left(88, 6);
            Name = Kit.InkText(Back.Node, 34, 456, 80).AlignedLeft().TopLeft(168, 12);
            Gauge = Kit.Gauge(Back.Node, Palette.Blue, 448).BottomLeft(168, 34);
            // The button takes the right 216 with a margin of 20, so it starts at 636 of the row's
            // 872. The gauge runs from 168 to 616, which leaves 20 between them.
            Button = Kit.Button(Back.Node, buttonName, Tone.Green, 216, 104).Right(20, 4);
            Notice = Kit.NoticeMark(Button.Face);
        }

        public Image Back { get; }

        public ClipPlayer Shine { get; }

        public Node Reward { get; }

        public Label Name { get; }

        public KitGauge Gauge { get; }

        public KitButton Button { get; }

        public UI_NoticeMark_Script Notice { get; }

        /// <summary>
        /// The script comes in already filled with this row's parts. It is joined to the button and
        /// attached to the row, and returned in its own type so that it fits the page's array.
        /// </summary>
        public T Wired<T>(T script) where T : UI_QuestElem_Script
        {
            Button.Clicked += script.CallBtn_Func;
            return Back.Node.Add(script);
        }
    }
}
