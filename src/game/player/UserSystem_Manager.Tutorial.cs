namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>Remembers the finished tutorial groups, so that none runs twice.</summary>
    public sealed class Tutorial
    {
        private static List<string> Finished => Record.userTutorialData.clearTutoGroupIdList;

        /// <summary>True until the first group is finished.</summary>
        public bool IsTutoBegin_Func() => Finished.Count == 0;

        public bool IsClearTuto_Func(string groupKey) => Finished.Contains(groupKey);

        public bool IsClearTutoAll_Func() => UI_TutorialSystem_Manager.Instance.IsTutoAllClear;

        public void ClearTuto_Func(string groupID)
        {
            Finished.AddNewItem_Func(groupID);
            Saving.Soon();
        }
    }
}
