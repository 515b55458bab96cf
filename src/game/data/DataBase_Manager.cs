/*
 * Holds the game's data sections in one component and fills them in two passes. Init_Cor asks
 * GetLoadSteps_Func for the steps of a layer, runs them in order and hands control to the title
 * screen's loading coroutine after each. The sections reach one another and the constants through
 * the static Instance, which the first pass publishes. Within a pass the order of the steps is
 * therefore part of the contract.
 */
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>The read-only database: one section for each domain, built at start-up from the tables and the authored content.</summary>
public sealed partial class DataBase_Manager : Component
{
    public const char DataSplitChar = ',';

    /// <summary>
    /// Null until the first step of the first pass has run, although the declaration hides this
    /// from the compiler. Tuning reads constants through it and would throw before then.
    /// </summary>
    public static DataBase_Manager Instance = null!;

    public required Define define;
    public readonly Hero hero = new();
    public readonly Monster monster = new();
    public required Battle battle;
    public required Field field;
    public required UI ui;
    public required Order order;
    public readonly World world = new();
    public required Stage stage;
    public readonly LevelDesign levelDesign = new();
    public readonly Localize localize = new();
    public required Skill skill;
    public required Shop shop;
    public required Lobby lobby;
    public Zone zone = new();
    public required Sound sound;
    public readonly Item item = new();
    public readonly Gacha gacha = new();
    public readonly Goods goods = new();
    public readonly Once once = new();
    public required Quest quest;
    public readonly Pass pass = new();
    public required Package package;
    public readonly InApp inApp = new();
    public readonly Equipment equipment = new();
    public DB_TestDataManager? testDataManager;
    public required DataTool_Manager_Script dataToolManagerClass;

    public static bool IsHardDebug => false;
    /// <summary>
    /// Null before Instance is set and also when no testDataManager is present, so callers have to
    /// handle null.
    /// </summary>
    public static DB_TestData? dbTestData => Instance?.testDataManager?.dbTestData;
    public static TestUserData? testUserData => Instance?.testDataManager?.testUserData;

    /// <summary>Reads texts such as "Gold,100".</summary>
    public static BaseItemData[] GetBaseItemDataArr_Func(IEnumerable<string> strDataList) => [.. strDataList.Select(BaseItemData.Parse)];

    /// <summary>Layer 0 needs only the tables; any other layer runs the second pass, which needs the pools and the store.</summary>
    public IEnumerator Init_Cor(int layer)
    {
        // A step that throws ends the enumeration, and the sections behind it stay unfilled.
        foreach (var step in GetLoadSteps_Func(layer))
        {
            step();
            yield return UI_Title_Manager.Instance.OnLoading_Cor();
        }
    }

    /// <summary>The work of a pass, cut into what fits one frame of the loading bar.</summary>
    public IEnumerable<Action> GetLoadSteps_Func(int layer) => layer == 0 ? FirstPass() : SecondPass();

    /// <summary>
    /// Building the array runs no step. The lambdas read dataToolManagerClass only when their turn
    /// comes, whereas an entry such as battle.Init_Func is bound to the section object at once.
    /// </summary>
    private Action[] FirstPass() =>
    [
        () =>
        {
            // Instance and the constants come first because later steps, battle.Init_Func among
            // them, call Tuning, which goes through Instance.define.
            Instance = this;
            define.Init_Func();
        },
        () => monster.Init_Func(dataToolManagerClass),
        battle.Init_Func,
        () => ui.Init_Func(dataToolManagerClass),
        () => world.Init_Func(dataToolManagerClass.worldDataArrToolDic),
        stage.Init_Func,
        localize.Init_Func,
        skill.Init_Func,
        lobby.Init_Func,
        zone.Init_Func,
        item.Init_Func,
        gacha.Init_Func,
        goods.Init_Func,
        once.Init_Func,
        quest.Init_Func,
        pass.Init_Func,
        package.Init_Func,
        inApp.Init_Func,
    ];

    /// <summary>
    /// The hero section supplies a step list of its own, which is spread in here so that the
    /// loading bar can also move between its steps. That list is requested while the array is
    /// built, before any step of this pass runs.
    /// </summary>
    private Action[] SecondPass() =>
    [
        .. hero.GetLoadSteps_Func(dataToolManagerClass.heroDataToolDic),
        () => levelDesign.Init_Func(dataToolManagerClass),
        goods.CheckStoreProducts_Func,
        () => equipment.Init_Func(dataToolManagerClass.equipOptionDataClass),
    ];
}
