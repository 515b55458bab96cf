/*
 * Prepares progress through the user's data and then plays the screens by taps, so that one
 * picture holds collected, finished and unfinished entries side by side. Quests and their boxes
 * come first, then the pass, before and after its premium part is bought.
 */
namespace Driftward.Dev;

/// <summary>Quests, boxes and pass rewards in each of their states.</summary>
public sealed class QuestsChapter : IChapter
{
    public string Name => "quests";

    public void Show(Gallery gallery)
    {
        var (game, user) = (gallery.Game, UserSystem_Manager.Instance);
        // Done before the screen opens: slots with an ID below 6 reach their goal, the rest only
        // half of it.
        foreach (var slot in user.quest.GetUserQuestData_Func(LogPeriod.Daily).slotDataArr)
            user.quest.OnProgressQuestSlot_Func(slot, slot.slotID < 6 ? slot.questGoal : slot.questGoal / 2);
        game.Tap("OpenQuests");
        for (int slot = 0; slot < 5; slot++) game.Tap($"CollectQuest{slot}");
        game.Tap("QuestBox0");
        game.Tap("RewardPopUp/Outside");
        game.Wait(2);
        gallery.Visit("DailyTab", "daily");
        game.Tap("WeeklyTab");
        gallery.Visit("QuestBox3", "weekly");
        gallery.Visit("AchieveTab", "achievements", "Quests/Close");

        // Points are earned before the pass is opened, so that there are free rewards to collect;
        // the last one found is taken.
        user.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, ItemType.PassPoint, 260);
        game.Tap("OpenPass");
        game.Tap(Sight.Find("FreeReward").Last());
        game.Tap("RewardPopUp/Outside");
        gallery.Shot("pass", 2);
        gallery.Visit("BuyPremium", "premium-pass");
        game.Tap("BuyPass");
        game.Tap("StoreDialog/Buy");
        gallery.Shot("pass-bought", 4);
    }
}
