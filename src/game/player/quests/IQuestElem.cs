namespace Driftward.Game;

/// <summary>A quest or an achievement, as the reports of the player's actions reach it.</summary>
public interface IQuestElem
{
    string GetQuestKey { get; }

    LogType GetLogType { get; }

    /// <summary>Takes a report; <paramref name="isProgressDone"/> tells whether it made the element collectable.</summary>
    void OnProgress_Func(out bool isProgressDone, int addValue);
}
