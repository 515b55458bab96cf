/*
 * Builds the screen of a single hero and hands its parts to one UI_HeroInfo_Manager. What belongs
 * to the hero's figure, such as the dais, the weather, the skill slots and the gains that float
 * up, hangs from one stage node, so moving the stage moves them all. Stats, costs and buttons sit
 * in the group around it. Welcome adds the layer and the clip for a newly joined hero, and the
 * weapon screen and the other pop-ups are built inside the group. Two small components adjust the
 * layout to what the manager shows or hides.
 */
using static Driftward.Content.HeroWidgets;
using static Driftward.Game.GameDataKeys;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Content;

/// <summary>One hero, large, on a dais in the hall of its element, over its skills, stats and level-up.</summary>
public static class HeroInfoScreen
{
    /// <summary>
    /// The two heights become marker nodes in the group, which give the manager one place for the
    /// stage in the common view and one, 90 lower, for a new hero.
    /// </summary>
    private const float FeetY = 0, NewHeroFeetY = -90, SlotSize = 176;

    public static UI_HeroInfo_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "HeroInfo");
        var floor = Kit.Wash(group, Color.White);
        floor.Node.Add(new PointerTarget());
        var hall = Kit.Layer(group, "hall");
        var stage = Kit.Box(group, "stage");
        // Comes before the figure because it also adds the dais to the stage, and the hero has to
        // stand in front of it. The weather is added after the figure and drifts before it.
        var bgData = HeroHall.Build(hall, stage);
        var figure = Figures.Show(stage, 520);
        var weather = HeroHall.Weather(Kit.Box(stage, "air"));

        var plate = Kit.Box(group, "name", 640, 232).Top(20);
        var element = Kit.Tappable(group, "Element", 120, 120).TopLeft(Kit.Margin, 40);
        var job = Kit.Tappable(group, "Job", 120, 120).TopRight(Kit.Margin, 40);
        // Holds two skills and, added later, the weapon: three slots of 176 with two gaps of 88
        // take 704 of the 1000. The wide gaps leave room for the skill names, which are 252 wide
        // and reach beyond their slots.
        var slots = Kit.Row(stage, 1000, SlotSize, gap: 88).At(0, -178);
        // Made here and not in the initializer below, so both skills stand in the row before the
        // weapon slot.
        UI_HeroInfo_SkillElem_Script[] skills = [Skill(slots, HeroSkillType.Active), Skill(slots, HeroSkillType.Passive)];

        var panel = Kit.Panel(group, 1016, 420).Bottom(196);
        var power = Kit.Counter(panel, "icons/stats/power", 400, 76).Top(-28, 12);
        var statRow = Kit.Row(panel, 920, 168, gap: 12).Top(76);
        // Each call adds the next tile, so this order is the order on the screen. Four tiles of
        // 221 with three gaps of 12 fill the 920 exactly.
        var (level, damage) = (Stat(statRow, "icons/symbols/star-on"), Stat(statRow, "icons/stats/damage"));
        var (health, armor) = (Stat(statRow, "icons/stats/hp-max"), Stat(statRow, "icons/stats/defence-point"));
        // Holds both the costs and a line of text stretched over the same place. The manager gets
        // the box and the row of costs separately, so it can hide the costs alone or the whole
        // strip.
        var next = Kit.Box(panel, "next level", 920, 96).Top(264);
        var costRow = Kit.Row(next, 920, 96, gap: 32).At(10, 0);
        panel.Add(new ShortWithout(next));

        var levelUp = Kit.Button(group, "LevelUpHero", Tone.Yellow, 520, 144, "icons/symbols/upgrade").Bottom(Kit.Margin - 8).Shining();
        (levelUp.Script.isContinuousBtn, levelUp.Script._toastType) = (true, UI_Toast_Manager.ToastType.OnPressGuide_HeroLvUp);
        var reset = Kit.Button(group, "ResetLevel", Tone.Red, 200, 120).BottomRight(Kit.Margin, Kit.Margin);
        reset.Label.Size = 34;

        // Carries both arrows and the back button, and is given to the manager as one node, so the
        // three are shown and hidden together.
        var paging = Kit.Layer(group, "paging");
        var previous = Kit.IconButton(paging, "PreviousHero", "icons/symbols/arrow-left", Tone.Dark).Left(Kit.Margin + 24, 170);
        var following = Kit.IconButton(paging, "NextHero", "icons/symbols/arrow-right", Tone.Dark).Right(Kit.Margin + 24, 170);
        var back = Kit.BackButton(paging);
        // Has to exist before the manager, which takes its group, clip and labels. Being added
        // after the paging layer, the fanfare lies over it.
        var welcome = new Welcome(root, group, figure);

        // The initializer also builds nodes, in written order. The weapon screen and the pop-ups
        // are added to the group here, after everything else in it, and so cover the rest of the
        // screen when shown.
        var screen = root.Add(new UI_HeroInfo_Manager
        {
            groupObj = group, bgGradientClass = floor, bgData = bgData, elementalPsArr = weather, bodySG = figure,
            uI_HeroGradeInfo = NamePlate(plate), elementalInfoClass = ElementBadge.Build(element.Face, 120), jobImg = IconIn(job.Face),
            charAndSkillGroupTrf = stage, skillElemClassArr = skills, lvUpTextClass = new() { printElemArr = Gains(stage) },
            charAndSkillGroupPosTrf_Common = group.AddChild("feet", 0, FeetY),
            charAndSkillGroupPosTrf_NewHero = group.AddChild("newcomer's feet", 0, NewHeroFeetY),

            statGroupObj = panel, powerTmp = power.Value.Tinted(Palette.Gold).Named("HeroPower"),
            lvTitleTmp = level.Title, lvTmp = level.Value.Named("HeroLevel"), dmgTitleTmp = damage.Title, dmgTmp = damage.Value,
            hpTitleTmp = health.Title, hpTmp = health.Value, defTitleTmp = armor.Title, defTmp = armor.Value,
            ingredientGroupObj = next, ingredientElemGroupObj = costRow, ingredientDataArr = Costs(costRow, 308),
            ingredientDescTmp = Kit.InkText(next, 40, 0).Stretched().Tinted(Palette.Brown),
            lvUpBtnGroupObj = levelUp.Node, lvUpBtnTmp = levelUp.Label, targetClassData_lvUpBtn = levelUp.Focus,
            resetBtnGroupObj = reset.Node, resetBtnTmp = reset.Label, sideBtnGroupObj = paging,

            newHeroGroupObj = welcome.Group, newHeroAnim = welcome.Anim,
            newHeroTmp = welcome.Banner, nickTmp = welcome.Nick, nameTmp = welcome.Name,

            equipBtnClass = EquipSlot(slots, EquipmentScreen.Build(group)),
            resetClass = LevelResetPopUp.Build(group),
            skillLearnClass = SkillPopUps.Learn(group),
            skillLearnResultClass = SkillPopUps.Learned(group),
            skillInfoClass = SkillPopUps.Description(group),
            jobInfoClass = InfoPopUps.Jobs(group),
        });
        element.Clicked += screen.CallBtn_ElemenalCorrelation_Func;
        job.Clicked += screen.CallBtn_ShowInfo_Func;
        levelUp.Clicked += screen.CallBtn_LevelUp_Func;
        reset.Clicked += screen.CallBtn_Reset_Func;
        // Both arrows lead to one method, and the lambda supplies the side, which a click doesn't
        // carry.
        previous.Clicked += () => screen.CallBtn_NextHero_Func(isRight: false);
        following.Clicked += () => screen.CallBtn_NextHero_Func(isRight: true);
        back.Clicked += screen.CallBtn_Close_Func;
        // Leaves by the same call as the back button, so the manager has a single way of closing
        // for both views.
        welcome.Okay.Clicked += screen.CallBtn_Close_Func;
        return screen;
    }

    /// <summary>
    /// Returns only the two labels. The manager writes the title as well as the value, so no text
    /// is set here.
    /// </summary>
    private static (Label Title, Label Value) Stat(Node row, string icon)
    {
        var tile = Kit.Inset(row, 221, 168);
        Kit.Icon(tile, icon, 60).TopLeft(12, 16);
        return (Kit.InkText(tile, 34, 136, 68).TopRight(8, 12).Tinted(Palette.Brown), Kit.InkText(tile, 56, 204).Bottom(14));
    }

    private static UI_HeroInfo_SkillElem_Script Skill(Node row, HeroSkillType type)
    {
        var button = Kit.Tappable(row, $"{type}Skill", SlotSize, SlotSize);
        var (frame, icon) = SkillIcon(button.Face, SlotSize);
        var plate = Kit.Image(button.Face, "ui/level-badge", 62, 73).BottomRight(-16, -16).Node;
        var (padlock, condition) = Padlock(button.Face);
        var skill = button.Node.Add(new UI_HeroInfo_SkillElem_Script
        {
            heroSkillType = type, elementBgImg = frame, skillIconImg = icon, unlockGroupObjArr = [padlock], unlockConditionTmp = condition,
            skillLvGroupObj = plate, skillLvTmp = Kit.Text(plate, 36, 48).At(0, 3),
            selectedObj = Kit.Back(button.Face, "ui/rounded-outline").Stretched(-8).Tinted(Palette.Yellow).Node,
            nameTmp = Kit.Text(button.Node, 36, 252, 88).Aligned(.5f, 1).Top(SlotSize + 8),
        });
        // The plate is an image under the level's text and would show as an empty badge when the
        // text is hidden.
        plate.Add(new ShownWith(skill.skillLvTmp.Node));
        button.Clicked += skill.CallBtn_Selected_Func;
        return skill;
    }

    /// <summary>
    /// The equipment screen is built by the caller, before this slot, and is passed on to the
    /// script so that the slot can refer to it.
    /// </summary>
    private static UI_HeroInfo_EquipBtn_Script EquipSlot(Node row, UI_Equipment_Script equipment)
    {
        var button = Kit.Tappable(row, "WeaponSlot", SlotSize, SlotSize);
        Kit.Icon(button.Face, "ui/slot-normal", SlotSize);
        Kit.Icon(button.Face, "icons/menu/equipment", 112).Tinted(Color.White.WithAlpha(.45f)).Greyscale = true;
        // The layer for the worn weapon is added after this plus and the padlock after both, so a
        // weapon covers the plus and a lock covers everything.
        var plus = Kit.Icon(button.Face, "icons/symbols/plus-button", 72).Pulsing().Node;
        var holder = Kit.Layer(button.Face, "worn");
        var (padlock, condition) = Padlock(button.Face);
        var slot = button.Node.Add(new UI_HeroInfo_EquipBtn_Script
        {
            plusObj = plus, equipElemTrf = holder, lockGroupObj = padlock, unlockConditionTmp = condition, equipmentClass = equipment,
        });
        button.Clicked += slot.CallBtn_Selected_Func;
        return slot;
    }

    /// <summary>
    /// The label lies inside the cover, so hiding the cover hides the condition with it. Callers
    /// add it last to darken the whole face of the slot.
    /// </summary>
    private static (Node Cover, Label Condition) Padlock(Node face)
    {
        var cover = Kit.Rounded(face, Palette.Ink.WithAlpha(.72f), 0, 0).Stretched(6).Node;
        Kit.Icon(cover, "icons/symbols/lock", 72).Top(8);
        return (cover, Kit.Text(cover, 30, 156, 76).Bottom(6));
    }

    /// <summary>
    /// Builds three prints at fixed spots around the hero, each hidden until used and with a clip
    /// of its own, so that they can float at the same time. The class's own method is found before
    /// any Gains that comes in through using static.
    /// </summary>
    private static UI_HeroInfo_Manager.LvUpText.PrintElem[] Gains(Node stage) =>
    [
        .. new Vector2[] { new(-330, 330), new(350, 300), new(-340, 220) }.Select(spot =>
        {
            var print = Kit.Box(stage, "gain", 240, 72).At(spot.X, spot.Y).Hidden();
            var anim = print.Add(new ClipPlayer { InRealTime = true });
            // The print rises by 110 in .9 seconds. It pops from half size to 1.2 and is back at 1
            // by .24, stays opaque until .6 and then fades, so it has vanished when the clip ends.
            anim.Add(new Clip("Float", .9f)
                .Nudge(print, 0, Curve.Smooth((0, 0), (.9f, 110)))
                .Scale(print, Curve.Smooth((0, .5f), (.12f, 1.2f), (.24f, 1)))
                .Fade(print, Curve.Linear((.6f, 1), (.9f, 0))));
            var value = Kit.Text(print, 60, 220).AlignedLeft().Left(80).Tinted(Color.Hex(0xB6FF8A));
            return new UI_HeroInfo_Manager.LvUpText.PrintElem(print, IconIn(Kit.Box(print, "stat", 72, 72).Left(0)), value, anim);
        }),
    ];

    /// <summary>The fanfare for a hero that has just joined.</summary>
    private sealed class Welcome
    {
        /// <summary>
        /// Adds the layer to the screen but the clip player to the root, and offers the parts as
        /// properties for the manager's initializer. It connects no click itself: Build does that,
        /// once the manager exists.
        /// </summary>
        public Welcome(Node root, Node screen, Skeleton figure)
        {
            Group = Kit.Layer(screen, "NewHero");
            Kit.Sparkles(Kit.Box(Group, "stars").At(0, 220), 900, 800, aSecond: 12);
            Banner = Kit.Ribbon(Group, Tone.Red, 760, 36);

            var caption = Kit.Box(Group, "caption", 900, 200).Bottom(230);
            Nick = Kit.Text(caption, 48, 0).TopBand(64).Tinted(Palette.Gold);
            Name = Kit.Text(caption, 120, 0).BottomBand(148);
            // Another new hero may be waiting.
            Okay = Kit.Button(Group, "Welcome", Tone.Yellow, 480, 136).Bottom(56).Saying(Localize_UIOkay).Shining()
                .TakingDoubleClickAsOne();

            // On the root, so that the figure comes to rest even when the screen is closed early.
            Anim = root.Add(new ClipPlayer { InRealTime = true });
            Anim.Add(Reveal(Group, figure, Banner, caption));
        }

        public Node Group { get; }
        public ClipPlayer Anim { get; }
        public Label Banner { get; }
        public Label Nick { get; }
        public Label Name { get; }
        public KitButton Okay { get; }
    }

    /// <summary>Takes the room of the costs out of the stats panel while they are hidden.</summary>
    private sealed class ShortWithout(Node costs) : Component, ILateUpdated
    {
        /// <summary>
        /// Runs in each late update on the panel it was added to. The strip starts at 264 and is 96
        /// high, so 420 leaves 60 below it. The stats end at 76 + 168 = 244, so 312 leaves a
        /// similar 68 below them when the strip is hidden.
        /// </summary>
        public void LateUpdate() => Node.Size = Node.Size with { Y = costs.Shown ? 420 : 312 };
    }

    /// <summary>Keeps a plate from being seen without its text.</summary>
    private sealed class ShownWith(Node text) : Component, ILateUpdated
    {
        /// <summary>
        /// Changes the opacity and not Shown, because the skill script also holds the plate, as
        /// skillLvGroupObj, and its own showing and hiding is left untouched this way.
        /// </summary>
        public void LateUpdate() => Node.Opacity = text.Shown ? 1 : 0;
    }
}
