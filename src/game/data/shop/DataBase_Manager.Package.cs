namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The shop's rotating packages and the timed offers.</summary>
    public sealed class Package
    {
        /// <summary>How many of the latest packages the rotation does not offer again.</summary>
        public required int packageHistoryNum;

        private PackageData[] shopPackageDataArr = [];
        private Dictionary<string, PackageData> packageDataDic = [];
        private Dictionary<BeginCondition, List<PackageData>> frontPackageDataDic = [];

        public enum BeginCondition { None = 0, EquipDungeonClear = 10, UserLVUP = 20, MaxEquipLevel = 30, WorldOver = 40, WorldClear = 50 }

        public void Init_Func()
        {
            var rows = GameData.Rows(PackageRow.Schema, key => new PackageData(key));
            packageDataDic = rows.IndexBy(row => row.key);
            shopPackageDataArr =
                [.. rows.Where(row => row.dataType == PackageData.DataType.Default && row.packageBgType != PackageBgType.Separately)];
            frontPackageDataDic = [];
            foreach (var offer in rows.Where(row => row.dataType == PackageData.DataType.Front))
            {
                foreach (var condition in offer.beginConditionDataArr)
                    frontPackageDataDic.GetOrNew(condition.beginCondition).AddNewItem_Func(offer);
            }
        }

        /// <param name="checkDataType">What the caller expects to get; it does not affect the look-up.</param>
        public PackageData GetPackageData_Func(string packageKey, PackageData.DataType checkDataType = PackageData.DataType.None) =>
            packageDataDic.Required(packageKey);

        /// <summary>For keys that come from a save, which may be older than the table.</summary>
        public bool IsContainPackageData_Func(string packageKey) => packageDataDic.ContainsKey(packageKey);

        public PackageData[] GetAllShopPackageData_Func() => shopPackageDataArr;

        /// <summary>The timed offers that a kind of event can begin.</summary>
        public List<PackageData>? GetPackageData_BeginCondition_Func(BeginCondition beginCondition) =>
            frontPackageDataDic.GetValue_Func(beginCondition);
    }
}
