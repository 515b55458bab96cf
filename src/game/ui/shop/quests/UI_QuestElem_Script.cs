/*
 * Draws a quest row and handles its button, while derived classes supply the data and the payout.
 * Init_Func ties the row to its group and slot and must come before activation. A derived
 * Activate_Func reads the record and passes the values to the overload here, which ends in
 * SetState_Func, where everything that depends on the state is set. A tap on a collectable row
 * runs TryCollected_Func and then refreshes the notice marks.
 */
using static Driftward.Game.ScreenServices;
using BtnType = Driftward.Game.DataBase_Manager.UI.BtnType;

namespace Driftward.Game;

/// <summary>One row of the quest screen: a goal, the way to it and a button that collects.</summary>
public abstract class UI_QuestElem_Script : Component
{
    public required Label nameTmp, progressTmp, btnTmp;
    public required Image bgImg, btnImg, progressImg;
    public required Slider progressSlider;
    public required UI_NoticeMark_Script noticeMarkClass;
    /// <summary>Plays while the row can be collected. Its clip begins without any shine.</summary>
    public required ClipPlayer shineAnim;

    protected UI_QuestGroup_Script questGroupClass = null!;
    protected int slotID;

    public QuestState QuestState { get; private set; }

    protected static UserSystem_Manager.Quest Quests => User.quest;

    protected static DataBase_Manager.UI Looks => Data.ui;

    public void Init_Func(UI_QuestGroup_Script group, int slotID)
    {
        (questGroupClass, this.slotID) = (group, slotID);
        noticeMarkClass.Init_Func();
        Deactivate_Func();
    }

    /// <summary>Shows what the record holds in the row's slot.</summary>
    public abstract void Activate_Func();

    /// <summary>
    /// Clearing the state also takes a hidden row out of the group's count of collectable rows,
    /// which decides where the others are placed.
    /// </summary>
    public virtual void Deactivate_Func() => (QuestState, Node.Shown) = (QuestState.None, false);

    public void CallBtn_Func()
    {
        if (QuestState != QuestState.Reward)
        {
            Toast(UI_Toast_Manager.ToastType.LackQuantity);
            return;
        }

        TryCollected_Func();
        // Comes after collecting, since the marks are worked out from what the record still has to
        // give.
        UI_Quest_Manager.Instance.CheckTapNoticeMark_Func(questGroupClass.QuestPeriod);
    }

    protected abstract Sprite GetBgSprite_Func(QuestState state);

    protected abstract void TryCollected_Func();

    /// <param name="goal">For a hero grade to be reached, that grade's place among the ten.</param>
    protected void Activate_Func(LogType logType, int progress, int goal, string titleKey, QuestState state)
    {
        Node.Shown = true;
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole-number division would give
        // 0. The slider is thus fed a share of the goal, not the raw progress.
        progressSlider.Value = (float)progress / goal;
        progressTmp.Text = $"{progress.ToString_Func()}/{goal.ToString_Func()}";
        // A hero grade is named in words, as its goal is an index that would mean nothing to the
        // player. Other titles take the goal as a number.
        nameTmp.Text = logType == LogType.ReachedHeroGrade
            ? Lcz.Format(titleKey, Texts.GetLcz_Func(EnumChange.GetHeroGradeDetail_Func(goal)))
            : Lcz.Format(titleKey, goal.ToString_Func());
        SetState_Func(state);
    }

    protected void SetState_Func(QuestState state)
    {
        // Must be stored before the row is placed, because the group counts the rows whose
        // QuestState is Reward. With two other rows collectable, a row in Progress goes to index
        // 2. Were its own old Reward state still counted, it would go to 3.
        QuestState = state;
        questGroupClass.SetQuestElemSibling_Func(this, state);
        (string textKey, btnImg.Sprite) = state switch
        {
            QuestState.Collected => (GameDataKeys.Localize_UIComplete, Looks.questElemCollectedBtnSprite),
            QuestState.Reward => (GameDataKeys.Localize_UIReceive, Looks.GetBtnSprite_Func(BtnType.Green)),
            _ => (GameDataKeys.Localize_UIProgress, Looks.GetBtnSprite_Func(BtnType.Gray)),
        };
        btnTmp.SetLcz_Func(textKey);
        bgImg.Sprite = GetBgSprite_Func(state);
        progressImg.Color = Looks.GetQuestElemProgressColor_Func(state);

        bool isReady = state == QuestState.Reward;
        noticeMarkClass.SetState_Func(isReady);
        // A ready row plays its clip forward. Any other is rewound at once, so no shine is left
        // over from an earlier state.
        shineAnim.Play_Func(isRewind: !isReady, isImmediatly: !isReady);
    }
}
