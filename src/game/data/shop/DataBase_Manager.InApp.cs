/*
 * Reads the InAppRow table into a dictionary by key in Init_Func, which must run before the
 * look-ups. GoodsData finds a product's store id through GetInAppData_Func.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The products that the store sells for real money.</summary>
    public sealed class InApp
    {
        private Dictionary<string, InAppRow> inAppDataDic = [];

        public void Init_Func() => inAppDataDic = RowIndex.ByKey(InAppRow.Schema, key => new InAppRow(key));

        public InAppRow? GetInAppData_Func(string inAppKey) => inAppDataDic.GetValue_Func(inAppKey);

        public InAppRow[] GetInAppDataArr_Func() => inAppDataDic.GetValue_Func();
    }
}
