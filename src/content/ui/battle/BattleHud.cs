/*
 * Builds the screen elements of a battle and wires them to the managers that run them. Build makes
 * the pause button and the timer, then calls one builder for each remaining part and hands the
 * results to UI_Stage_Manager. The private builders follow one pattern: make a frame or pop-up,
 * fill it, and add a script that holds references to its nodes. FieldNode stands apart, since
 * BattlePools passes it to a pool as the maker of single stage nodes.
 */
namespace Driftward.Content;

/// <summary>All that lies over a stage, from back to front.</summary>
public static class BattleHud
{
    private const float NodeSize = 68, NodeGap = 44;

    public static UI_Stage_Manager Build(Node canvas)
    {
        var (root, group) = Kit.Frame(canvas, "BattleHud");
        var pause = Kit.IconButton(group, "Pause", "icons/symbols/pause").TopLeft(Kit.Margin, 36);
        var timer = Kit.Counter(group, "icons/symbols/clock", 176, 64).TopRight(Kit.Margin, 56).Named("Timer");

        // The initializer runs from top to bottom and each builder adds to the same group, so the
        // order of these lines is also the order of the layers. Moving PauseMenu up would put
        // later parts over it.
        var hud = root.Add(new UI_Stage_Manager
        {
            groupObj = group, pauseGroupObj = pause.Node, timerGroupObj = timer.Node, timerTmp = timer.Value,
            normalStageUiClass = ProgressStrip(group),
            infiniteTowerUiClass = FloorPanel(group),
            uI_HeroSkillController_Manager = SkillBar.Build(group),
            uI_ChapBossStage_Manager = BossPanel.Build(group),
            uI_ChapterEnter_Manager = Banner(group),
            uI_Result_Manager = ResultPanels.Build(group),
            uI_IngameOption_Manager = PauseMenu(group),
        });
        // Wired last, because the option manager exists only once PauseMenu has run.
        pause.Clicked += hud.uI_IngameOption_Manager.CallBtn_Activate_Func;
        return hud;
    }

    public static Node FieldNode()
    {
        var root = new Node("Field").Sized(NodeSize, NodeSize);
        // The halo hangs on the root and not on the face, so the beat below fades it without
        // scaling it.
        var halo = Kit.Icon(root, "ui/glow", 150).Tinted(Palette.Gold);
        var face = Kit.Layer(root, "face");
        Kit.Back(face, "battle/node-waiting");
        // The cleared and current pictures lie over the waiting one, which shows when both are
        // hidden.
        var lit = Kit.Back(face, "battle/node-cleared").Node;
        var current = Kit.Back(face, "battle/node-current").Node;
        var anim = root.Add(new ClipPlayer());
        // The face grows to 1.16 and the halo reaches full strength at .6 seconds. Both curves end
        // on the value they start with, so the loop has no jump.
        anim.Add(new Clip("Beat", 1.2f) { Loop = true }
            .Scale(face, Curve.Smooth((0, 1), (.6f, 1.16f), (1.2f, 1)))
            .Fade(halo.Node, Curve.Smooth((0, 0), (.6f, 1), (1.2f, 0))));

        var kind = Kit.Icon(Kit.Box(face, "kind").At(0, 4).Scaled(.56f), null, 0);
        return root.Add(new UI_NormalStage_Elem_Script { onObj = lit, strokeObj = current, anim = anim, fieldTypeImg = kind }).Node;
    }

    /// <summary>
    /// Shared by the progress strip and the floor panel, which each put their own text in the
    /// title.
    /// </summary>
    private static (Node Plate, Label Title) Plate(Node parent)
    {
        var plate = Kit.DarkPanel(parent, 560, 180).Top(24);
        return (plate, Kit.Text(Kit.DarkInset(plate, 524, 60).Top(18), 40, 492, 56));
    }

    private static UI_NormalStage_Script ProgressStrip(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Progress");
        var (plate, title) = Plate(group);

        // The row is as long as its nodes, and its own picture is the track between them.
        var track = Kit.Image(plate, "ui/gauge-back", 0, 22).Bottom(44).Node;
        // The padding of -34 takes half a node off each end, so the track runs from the centre of
        // the first node to that of the last. Three nodes take 3 × 68 + 2 × 44 = 292, and less 68
        // that leaves a track of 224.
        track.Add(new ListLayout
        {
            IsHorizontal = true, Spacing = new(NodeGap), Padding = new(-NodeSize / 2, 0), Align = new(.5f), FitsContent = true,
        });
        return root.Add(new UI_NormalStage_Script { groupObj = group, nameTmp = title, elemGroupTrf = track });
    }

    private static UI_Stage_InfiniteTower_Script FloorPanel(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "FloorPanel");
        var (plate, title) = Plate(group);
        var surrender = Kit.IconButton(group, "Surrender", "icons/symbols/flag", Tone.Grey).TopLeft(Kit.Margin + 16, 36);
        Kit.Text(surrender.Face, Kit.SmallestText, 184, 68).Aligned(.5f, 1).Top(100).Saying(GameDataKeys.Localize_UISurrender);
        // The manager is looked up at the click, so it need not exist yet when the panel is built.
        surrender.Clicked += () => StageSystem_Manager.Instance.CallBtn_Surrender_Func();

        var monsters = Kit.Counter(plate, "icons/symbols/skull", 200).Bottom(24).Named("MonstersLeft");
        return root.Add(new UI_Stage_InfiniteTower_Script { groupObj = group, floorTmp = title, remianMonsterNumTmp = monsters.Value });
    }

    private static UI_ChapterEnter_Manager Banner(Node parent)
    {
        // Band and words share these two times, so they leave together: both hold until 1.25
        // seconds and are gone at 1.5.
        const float Seconds = 1.5f, Leaves = 1.25f;
        var (root, group) = Kit.Frame(parent, "StageBanner");
        var band = Kit.Image(group, "battle/band", 1120, 300).At(0, 240).Node;
        var words = Kit.Box(group, "words", 1080, 300).At(0, 240);
        var crest = Kit.Icon(words, "icons/symbols/swords", 168).Top(-124).Node;
        var banner = root.Add(new UI_ChapterEnter_Manager
        {
            groupObj = group, anim = group.Add(new ClipPlayer()),
            topTmp = Kit.Text(words, 56, 900).At(0, 62).Tinted(Palette.Gold), bottomTmp = Kit.Text(words, 96, 980).At(0, -40),
        });
        // Added after the banner is made, because the end of the clip calls back into it.
        banner.anim.Add(new Clip("Announce", Seconds)
            .Scale(band, 1, Curve.Smooth((0, 0), (.15f, 1), (Leaves, 1), (Seconds, 0)))
            .Nudge(words, Curve.Smooth((0, 1100), (.25f, 20), (Leaves, -20), (Seconds, -1100)), 0)
            .Scale(crest, Curve.Smooth((.2f, 0), (.36f, 1.25f), (.48f, 1)))
            .OnEnd(banner.CallAni_Func));
        return banner;
    }

    private static UI_IngameOption_Manager PauseMenu(Node parent)
    {
        var popUp = Kit.PopUp(parent, "PauseMenu", height: 680, width: 760);
        popUp.Title.Saying(GameDataKeys.Localize_UIPaused);
        var column = Kit.Column(popUp.Body, 0, 0, 24).Stretched(0, 32, 0, 0);
        var exit = Kit.Button(column, "Exit", Tone.Red, 560, 128, "icons/symbols/exit");
        var retry = Kit.Button(column, "Retry", Tone.Blue, 560, 128, "icons/symbols/reset");
        var resume = Kit.Button(column, "Continue", Tone.Yellow, 560, 152, "icons/symbols/play").Shining();

        // The buttons get no text here. The manager receives their labels instead.
        var menu = popUp.Root.Add(new UI_IngameOption_Manager
        {
            groupObj = popUp.Group, exitTmp = exit.Label, retryTmp = retry.Label, continueTmp = resume.Label,
        });
        exit.Clicked += menu.CallBtn_Exit_Func;
        retry.Clicked += menu.CallBtn_Retry_Func;
        resume.Clicked += menu.CallBtn_Continue_Func;
        // Dismissing the menu does the same as its continue button, so the battle can't stay
        // paused behind a closed menu.
        popUp.ClosesBy(menu.CallBtn_Continue_Func, hasCross: false);
        return menu;
    }
}
