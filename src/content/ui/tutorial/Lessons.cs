/*
 * Gives short names to the triggers, conditions and actions of the tutorial, so that a group reads
 * like a script. Most members only wrap a constructor. Group does the real work: it marks repeated
 * speakers, wraps every action in a step and puts the triggers and conditions beside them. It
 * changes the dialogue actions it is given, so an action belongs to one group only.
 */
using static Driftward.Game.TutorialData_Action_Dialogue;
using static Driftward.Game.TutorialData_Action_UiControl;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;

namespace Driftward.Content;

/// <summary>The words in which <see cref="TutorialGroups"/> is written.</summary>
internal static class Lessons
{
    /// <summary>
    /// Each read of these properties makes a new object, so no two groups share a trigger.
    /// </summary>
    public static TutorialData_Begin OnBoarding => new TutorialData_Begin_EnterLobby();
    public static TutorialData_Begin OnPreparing => new TutorialData_Begin_UiActivate_BattlePrepare();
    public static TutorialData_Begin OnGiftClosed => new TutorialData_Begin_UiClose(TutorialData_Begin_UiClose.CloseUi.Gacha);

    /// <summary>
    /// The triggers say when a group may start and the conditions what must hold by then. An empty
    /// condition list asks for nothing.
    /// </summary>
    public static TutorialData_Group Group(
        string id, TutorialData_Begin[] triggers, TutorialData_Condition[] conditions, params TutorialData_Action[] actions)
    {
        // A speaker who goes on talking does not come in again.
        foreach (var pair in actions.Zip(actions.Skip(1)))
        {
            // Only direct neighbours count. In Red, Red, Nana the second line becomes a repeat and
            // the third an entrance, but an unlock between two lines of Red makes him come in
            // again. Fewer than two actions give no pairs.
            if (pair is (TutorialData_Action_Dialogue line, TutorialData_Action_Dialogue next) && line.speacker == next.speacker)
                next.aniType = DialogueAni.Repeat;
        }

        return new() { groupID = id, beginClassArr = triggers, conditionClassArr = conditions, stepClassArr = [.. actions.Select(Step)] };
    }

    /// <summary>
    /// Takes the group itself and not its id, so the earlier group must be built first and kept in
    /// a variable.
    /// </summary>
    public static TutorialData_Condition After(TutorialData_Group group) => new TutorialData_Condition_ClearTuto(group);

    /// <summary>Both count from 0.</summary>
    public static TutorialData_Condition Reached(int world, int stage = 0) => new TutorialData_Condition_Stage(world, stage);

    public static TutorialData_Condition Holding(ItemType item, int quantity) =>
        new TutorialData_Condition_HaveItem(new DataBase_Manager.Item.BaseItemData(item, quantity));

    public static TutorialData_Action Say(HeroType speaker, string textKey, AnimationType gesture = AnimationType.Idle) =>
        new TutorialData_Action_Dialogue { speacker = speaker, dialogueLczKey = textKey, speackerAniType = gesture };

    public static TutorialData_Action Point(TutorialData_A_FocusingTarget target) =>
        new TutorialData_Action_Focusing { focusingTargetClass = target };

    public static TutorialData_Action PointAtTab(MenuType menu) => Point(new TutorialData_A_FT_Lobby_BottomTabBtn(menu));

    public static TutorialData_Action Unlock(UiControlType control) => new TutorialData_Action_UiControl(control);

    public static TutorialData_Action HoldBattle(bool isHeld) => new TutorialData_Action_IngameBattlePause { isPause = isHeld };

    /// <summary>
    /// Every argument becomes a hero of its own, so naming one twice gives two copies. They come
    /// with the Normal grade.
    /// </summary>
    public static TutorialData_Action Give(params HeroType[] heroes) =>
        new TutorialData_Action_HeroGacha([.. heroes.Select(hero => new DataBase_Manager.Hero.BaseHeroData(hero, HeroGrade.Normal))]);

    /// <summary>
    /// The None grade sets this apart from the heroes of Give. It serves to point at a hero in a
    /// list, not to hand one out.
    /// </summary>
    public static DataBase_Manager.Hero.BaseHeroData Any(HeroType hero) => new(hero, HeroGrade.None);

    private static TutorialData_Step Step(TutorialData_Action action) => new(action);
}
