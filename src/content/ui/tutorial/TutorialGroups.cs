/*
 * Lists the whole tutorial as data: who speaks, what is pointed at and what is unlocked, and when
 * each group may start. Build joins the chapters in order, and the overlay hands the result to the
 * tutorial system. Inside a chapter, a group that others wait for is kept in a variable and passed
 * to After. Several chapters read prices, unlock worlds or the world table while they are built,
 * so the game data must be loaded before Build is called.
 */
using static Driftward.Content.Lessons;
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.HeroType;
using Control = Driftward.Game.TutorialData_Action_UiControl.UiControlType;
using Dungeon = Driftward.Game.DataBase_Manager.Stage.BaseStageData;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;

namespace Driftward.Content;

/// <summary>
/// The tutorial, in the order of play. An interrupted group starts again, so a gift or a payment is always a group's last step.
/// A return to the ship starts one group at most, so no two are due after the same stage.
/// </summary>
public static class TutorialGroups
{
    /// <summary>
    /// The ids in constants are public so that other code can name these groups. The others are
    /// written where they are used.
    /// </summary>
    public const string IdleBox = "IdleReward_1";

    /// <summary>It follows the first boss, who gives a beginner more time.</summary>
    public const string Shop = "UnlockShop";

    /// <summary>It teaches nothing, and waits for the last victory of the voyage.</summary>
    public const string Epilogue = "Epilogue";

    private const AnimationType Cheer = AnimationType.Attack;

    /// <summary>
    /// A property and not a field, so that each group gets an action of its own.
    /// </summary>
    private static TutorialData_Action PointAtAdventure => Point(new TutorialData_A_FT_Lobby_AdventureBtn());
    private static TutorialData_Action PointAtEnter => Point(new TutorialData_A_FT_BattlePrepare_EnterStageBtn());

    /// <summary>
    /// The chapters are spread into one array, and their order here is the order of the groups. A
    /// new chapter has to be added to this line to take part.
    /// </summary>
    public static TutorialData_Manager Build() =>
        new([.. FirstBattles(), .. ThebeJoins(), .. RobinJoins(), .. Growing(), .. Evolving(), .. Dungeons(), Farewell()]);

    /// <summary>
    /// The first group waits for the lobby and the second for the battle preparation, both without
    /// conditions. The skill lessons start when the hero's energy charges, Red's at once and Nana's
    /// only from the second stage, since stages count from 0. Each lesson holds the battle in its
    /// first step and lets it go in its last, so these two must stay a pair.
    /// </summary>
    private static TutorialData_Group[] FirstBattles() =>
    [
        Group("Beginning_1", [OnBoarding], [],
            Say(Red, Localize_TutorialSetSail1),
            Say(Nana, Localize_TutorialSetSail2),
            Say(Red, Localize_TutorialSetSail3, Cheer),
            PointAtAdventure),
        Group("Beginning_2", [OnPreparing], [],
            Say(Nana, Localize_TutorialParty1),
            Say(Red, Localize_TutorialParty2),
            PointAtEnter),
        Skill("Beginning_Red", Red, Localize_TutorialRedSkill, []),
        Skill("Beginning_Nana", Nana, Localize_TutorialNanaSkill, [Reached(0, 1)]),
    ];

    /// <summary>The battle is held until the tap, so that the monster is still there however long the player takes.</summary>
    private static TutorialData_Group Skill(string id, HeroType hero, string line, TutorialData_Condition[] conditions) =>
        Group(id, [new TutorialData_Begin_EnergyCharging(hero)], conditions,
            HoldBattle(true),
            Say(hero, line),
            Point(new TutorialData_A_FT_Ingame_HeroControlElem(hero)),
            HoldBattle(false));

    private static TutorialData_Group[] ThebeJoins()
    {
        // Kept in a variable because both later groups wait for it. The gift closes the group, so
        // whoever breaks off before it hears the talk again and has not been given Thebe twice.
        var meeting = Group("JoinThebe_1", [OnBoarding], [Reached(0, 1)],
            Say(Nana, Localize_TutorialThebe1),
            Say(Thebe, Localize_TutorialThebe2),
            Give(Thebe));
        // The second group follows as the gift window closes. Entering the lobby starts it as
        // well, for a player who left the game between the gift and the talk. The third waits for
        // the battle preparation, where Thebe can be picked, and depends on the meeting alone, not
        // on the second group.
        return
        [
            meeting,
            Group("JoinThebe_2", [OnGiftClosed, OnBoarding], [After(meeting)],
                Unlock(Control.WorldMap),
                Say(Thebe, Localize_TutorialThebe3),
                Say(Red, Localize_TutorialThebe4, Cheer),
                PointAtAdventure),
            Group("JoinThebe_3", [OnPreparing], [After(meeting)],
                Say(Thebe, Localize_TutorialThebe5),
                Point(new TutorialData_A_FT_BattlePrepare_UserHeroElem(Any(Thebe))),
                Say(Thebe, Localize_TutorialThebe6, Cheer),
                PointAtEnter),
        ];
    }

    private static TutorialData_Group[] RobinJoins()
    {
        // Comes one stage after Thebe's meeting, so that one return to the lobby does not owe
        // both. Quests are unlocked between the lines, ahead of the gift that must come last.
        var meeting = Group("JoinRobin_1", [OnBoarding], [Reached(0, 2)],
            Say(Red, Localize_TutorialRobin1),
            Unlock(Control.Quest),
            Say(Robin, Localize_TutorialRobin2),
            Give(Robin));
        // There is no talk in the lobby after this gift. The next group waits until the player
        // prepares a battle, and there points at Robin and then at the button to enter.
        return
        [
            meeting,
            Group("JoinRobin_2", [OnPreparing], [After(meeting)],
                Say(Robin, Localize_TutorialRobin3),
                Point(new TutorialData_A_FT_BattlePrepare_UserHeroElem(Any(Robin))),
                Say(Robin, Localize_TutorialRobin4, Cheer),
                PointAtEnter),
        ];
    }

    /// <summary>
    /// The three groups all start in the lobby, and are kept apart by their stages: the fourth and
    /// the fifth of the first world, then the start of the second.
    /// </summary>
    private static TutorialData_Group[] Growing()
    {
        // The price is read from the goods table, so the shop lesson follows it when it changes.
        // If ten draws cost 2000, the lesson waits until the player holds 2000 diamonds and can
        // pay for its last step.
        int tenDraws = (int)new GoodsRow(Goods_Goods_Shop_Gacha2).price;
        // Each group unlocks a control before it points at it, and points in the order in which
        // the screens open: the tab, then something on its page, then what that tap brings up. The
        // shop lesson ends on the purchase itself, because a payment made earlier could be asked
        // for again after an interruption.
        return
        [
            Group(IdleBox, [OnBoarding], [Reached(0, 3)],
                Unlock(Control.IdleBox),
                Unlock(Control.Inventory),
                Say(Nana, Localize_TutorialIdle1),
                Point(new TutorialData_A_FT_Lobby_IdleBoxBtn()),
                Say(Nana, Localize_TutorialIdle2),
                Point(new TutorialData_A_FT_Lobby_IdleBox_CollectBtn())),
            Group("HeroLvUp_1", [OnBoarding], [Reached(0, 4)],
                Say(Robin, Localize_TutorialLevel1),
                Unlock(Control.TimeWarp),
                Unlock(Control.LobbyBottomTap_HeroManage),
                Say(Thebe, Localize_TutorialLevel2),
                PointAtTab(MenuType.HeroManagement),
                Point(new TutorialData_A_FT_HeroManagement_UserHeroElem(Any(Red))),
                Say(Red, Localize_TutorialLevel3),
                Point(new TutorialData_A_FT_HeroInfo_LvUpBtn())),
            Group(Shop, [OnBoarding], [Reached(1), Holding(ItemType.Diamond, tenDraws)],
                Say(Red, Localize_TutorialShop1, Cheer),
                Unlock(Control.LobbyBottomTap_Shop),
                Say(Robin, Localize_TutorialShop2),
                PointAtTab(MenuType.Shop),
                Say(Red, Localize_TutorialShop3),
                Point(new TutorialData_A_FT_Lobby_Shop_HeroGachaBtn(UI_ShopGroup_HeroGatcha_Script.GachaType.Ten)),
                Point(new TutorialData_A_FT_PopUp_Confirm_BuyBtn())),
        ];
    }

    /// <summary>The stowaways are what Red needs for his first evolution, whatever the draws have brought.</summary>
    private static TutorialData_Group[] Evolving()
    {
        // Two copies of Red are given, and they are the last step, so a restart cannot give them
        // twice. The group is kept in a variable for the next one to wait on.
        var stowaways = Group("UnlockHeroMerge", [OnBoarding], [Reached(1, 2)],
            Unlock(Control.BattlePass),
            Say(Nana, Localize_TutorialEvolve1),
            Say(Thebe, Localize_TutorialEvolve2),
            Give(Red, Red));
        // It starts when the gift window closes, or on entering the lobby if that moment was
        // missed. The tab is unlocked before it is pointed at, and the talk follows on the
        // evolution page.
        return
        [
            stowaways,
            Group("HeroMergeEnter", [OnGiftClosed, OnBoarding], [After(stowaways)],
                Unlock(Control.LobbyBottomTap_Evolution),
                PointAtTab(MenuType.Evolution),
                Say(Red, Localize_TutorialEvolve3, Cheer),
                Say(Nana, Localize_TutorialEvolve4)),
        ];
    }

    /// <summary>
    /// Each visit gives two groups, one in the lobby and one for entering that dungeon. The world
    /// that opens it comes from the define table by key. Only the fire tower's sighting unlocks a
    /// tab, and the others point at the tab without doing so, so the fire tower should not open
    /// later than they do.
    /// </summary>
    private static TutorialData_Group[] Dungeons() =>
    [
        .. Visit("UnlockDungeon", "DungeonEnter", new(StageType.InfiniteTower, ElementalType.Fire), Define_UNLOCK_FIRETOWER_WORLD,
            sighting: [Say(Robin, Localize_TutorialFireTower1), Unlock(Control.LobbyBottomTap_Tower)],
            inside: [Say(Nana, Localize_TutorialFireTower2), Say(Thebe, Localize_TutorialFireTower3)]),
        .. Visit("UnlockEquipDungeon", "EnterEquipDungeon", new(StageType.EquipDungeon, ElementalType.None),
            Define_DUNGEONEQUIP_UNLOCK_WORLD,
            sighting: [Say(Thebe, Localize_TutorialVault1)],
            inside: [Say(Red, Localize_TutorialVault2, Cheer), Say(Robin, Localize_TutorialVault3)]),
        .. Visit("UnlockIceTower", "EnterIceTower", new(StageType.InfiniteTower, ElementalType.Ice), Define_UNLOCK_ICETOWER_WORLD,
            sighting: [Say(Nana, Localize_TutorialIceTower1)],
            inside: [Say(Robin, Localize_TutorialIceTower2)]),
        .. Visit("UnlockGrassTower", "EnterGrassTower", new(StageType.InfiniteTower, ElementalType.Grass), Define_UNLOCK_GRASSTOWER_WORLD,
            sighting: [Say(Robin, Localize_TutorialGrassTower1)],
            inside: [Say(Red, Localize_TutorialGrassTower2, Cheer), Say(Nana, Localize_TutorialGrassTower3)]),
    ];

    /// <summary>
    /// Builds the last group from the world table, so that it moves to the new end when worlds or
    /// stages are added.
    /// </summary>
    private static TutorialData_Group Farewell()
    {
        // The last row is taken as the last world, so the table's order matters. It needs at least
        // one row, since the last is read without a check.
        var worlds = GameData.Rows(WorldRow.Schema, key => new WorldRow(key));
        // Stages count from 0, so the number of stages is one past the last of them. With 3 worlds
        // and 10 stages in the third this asks for world 2 and stage 10, while the last stage is
        // 9, and so it waits until that one has been won.
        return Group(Epilogue, [OnBoarding], [Reached(worlds.Length - 1, worlds[^1].stageIdList.Count)],
            Say(Thebe, Localize_TutorialEpilogue1, Cheer),
            Say(Nana, Localize_TutorialEpilogue2),
            Say(Robin, Localize_TutorialEpilogue3),
            Say(Red, Localize_TutorialEpilogue4, Cheer));
    }

    /// <summary>One group leads to a dungeon as soon as it opens, and another explains it there.</summary>
    private static TutorialData_Group[] Visit(
        string sightingID, string insideID, Dungeon dungeon, string unlockKey,
        TutorialData_Action[] sighting, TutorialData_Action[] inside) =>
    [
        Group(sightingID, [OnBoarding], [Reached((int)DataBase_Manager.Instance.define.GetValue_Func(unlockKey))],
            [.. sighting, PointAtTab(MenuType.Dungeon), Point(new TutorialData_A_FT_DungeonListElem(dungeon))]),
        Group(insideID, [new TutorialData_Begin_EnterDungeon(dungeon)], [], inside),
    ];
}
