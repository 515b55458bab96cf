/*
 * Reads the benefit rows into a dictionary by key in Init_Func; before that runs, the dictionary
 * is empty and holds no benefit.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The benefits that are applied once, at purchase.</summary>
    public sealed class Once
    {
        private Dictionary<string, OnceData> onceDataDic = [];

        public void Init_Func() => onceDataDic = RowIndex.ByKey(OnceRow.Schema, key => new OnceData(key));

        public OnceData? GetOnceData_Func(string onceKey) => onceDataDic.GetValue_Func(onceKey);
    }
}
