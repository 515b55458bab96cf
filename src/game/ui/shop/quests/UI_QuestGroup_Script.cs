namespace Driftward.Game;

/// <summary>The list under one tab of the quest screen.</summary>
public abstract class UI_QuestGroup_Script : Component
{
    public required Node groupObj;
    public required LogPeriod questPeriod;
    public required ScrollView scrollRect;

    public LogPeriod QuestPeriod => questPeriod;

    /// <summary>In the order of the record's slots.</summary>
    protected abstract IReadOnlyList<UI_QuestElem_Script> Rows { get; }

    public virtual void Init_Func()
    {
        groupObj.Shown = false;
        foreach (var (slotID, row) in Rows.Index()) row.Init_Func(this, slotID);
    }

    public virtual void Activate_Func()
    {
        groupObj.Shown = true;
        scrollRect.Position = 1;
        foreach (var row in Rows) row.Activate_Func();
    }

    public virtual void Deactivate_Func()
    {
        foreach (var row in Rows) row.Deactivate_Func();
        groupObj.Shown = false;
    }

    /// <summary>What can be collected comes first and what has been comes last.</summary>
    public void SetQuestElemSibling_Func(UI_QuestElem_Script row, QuestState state) => row.Node.SiblingIndex = state switch
    {
        QuestState.Reward => 0,
        QuestState.Progress => GetRewardStateElemNum_Func(),
        _ => int.MaxValue,
    };

    private int GetRewardStateElemNum_Func() => Rows.Count(row => row.QuestState == QuestState.Reward);
}
