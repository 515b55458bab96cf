/*
 * Holds the authored tutorial groups against the texts, the event log table and the stage and shop
 * tables. Check walks the groups, giving each to CheckGroup for its structure and each dialogue
 * line to CheckVoice for its tone. Two checks follow that belong to no single group: the groups
 * together must unlock every UI control, and the first boss must pay for a draw. A step matters
 * here only through its action, which ActionsOf takes out.
 */
using System.Text.RegularExpressions;
using Driftward.Content;
using Control = Driftward.Game.TutorialData_Action_UiControl.UiControlType;

namespace Driftward.Dev;

/// <summary>The tutorial opens everything, can be interrupted anywhere, and asks for nothing that the player cannot pay.</summary>
public sealed class TutorialRules : ContentRules
{
    private const string File = "src/content/ui/tutorial/TutorialGroups.cs", Events = "LogEvent";

    public override void Check()
    {
        var groups = TutorialGroups.Build().groupClassArr;
        foreach (var group in groups)
        {
            // The count includes the group itself, so 1 means unique, and a shared ID fails for
            // each group that bears it.
            Require(groups.Count(other => other.groupID == group.groupID) == 1, File, group.groupID, "is the ID of several groups");
            CheckGroup(group);
            foreach (var line in ActionsOf(group).OfType<TutorialData_Action_Dialogue>())
            {
                // The lookbehind keeps the plain ending 아니다 from passing as formal, while 합니다
                // still matches. 요 counts only before a punctuation mark, since it also occurs
                // inside words.
                CheckVoice(line, "ko", LanguageType.Korea, @"(?<!아)니다|니까\?|십시오|요[.!?]");
                CheckVoice(line, "jp", LanguageType.Japanese, "です|ます|ました|ません");
            }
        }

        var unlocked = groups.SelectMany(ActionsOf).OfType<TutorialData_Action_UiControl>().Select(unlock => unlock.GetUiControlType);
        foreach (var control in Every.Value<Control>().Except(unlocked)) Require(false, File, control, "is never unlocked");

        // The last stage listed for world 0 is the boss meant here. A reward equal to the price is
        // enough.
        var firstBoss = Data.stage.GetStageData_Func(Data.world.GetWorldData_Func(0).stageIdList[^1]);
        Require(firstBoss.gemReward >= new GoodsRow(GameDataKeys.Goods_Goods_Shop_Gacha2).price, firstBoss,
            "must pay for the tenfold draw that the tutorial asks for next (bossGems in curves.table)");
    }

    private static IEnumerable<TutorialData_Action> ActionsOf(TutorialData_Group group) =>
        group.stepClassArr.Select(step => step.actionClass);

    /// <summary>
    /// A focusing step counts only if its target is one of these four buttons. Another button that
    /// gives or spends must be added here, or CheckGroup lets it stand anywhere in a group.
    /// </summary>
    private static bool ChangesTheRecord(TutorialData_Action action) =>
        action is TutorialData_Action_HeroGacha or TutorialData_Action_Focusing
        {
            focusingTargetClass: TutorialData_A_FT_PopUp_Confirm_BuyBtn or TutorialData_A_FT_HeroInfo_LvUpBtn
            or TutorialData_A_FT_Lobby_IdleBox_CollectBtn or TutorialData_A_FT_BattlePrepare_EnterStageBtn,
        };

    /// <summary>Thebe alone speaks formally, which shows in these endings.</summary>
    private void CheckVoice(TutorialData_Action_Dialogue line, string code, LanguageType language, string formalEndings)
    {
        // One formal ending anywhere makes the whole line formal. The comparison works both ways:
        // Thebe fails without such an ending, and anyone else fails with one.
        bool isFormal = Regex.IsMatch(Data.localize.GetLcz_Func(line.dialogueLczKey, language), formalEndings);
        Require(isFormal == (line.speacker == HeroType.Thebe), $"assets/text/{code}.txt", line.dialogueLczKey,
            $"is {(isFormal ? "formal" : "casual")}, unlike the other lines of {line.speacker}");
    }

    private void CheckGroup(TutorialData_Group group)
    {
        var (id, actions) = (group.groupID, ActionsOf(group).ToList());
        Require(group is { beginClassArr.Length: > 0, stepClassArr.Length: > 0 }, File, id, "needs a trigger and a step");
        Require(GameData.Keys(Events).Contains($"Tutorial_Clear_{id}"), File, id, $"has no row in {FileOf(Events)}");
        // Dialogue, draw, dialogue fails, because the draw is not last; dialogue, draw passes.
        Require(!actions.SkipLast(1).Any(ChangesTheRecord), File, id, "gives or spends before its last step, and would again after a quit");
        // Only the last pause action decides, so holding and then releasing passes. A group
        // without one gives null, which passes too.
        Require(actions.OfType<TutorialData_Action_IngameBattlePause>().LastOrDefault()?.isPause != true, File, id,
            "leaves the battle held");
        Require(
            !group.beginClassArr.OfType<TutorialData_Begin_HaveItem>().Any()
                || group.conditionClassArr.OfType<TutorialData_Condition_OnLobby>().Any(),
            File, id, "starts on an item, so it must wait for the lobby");
    }
}
