namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Everything that can be bought.</summary>
    public sealed class Goods
    {
        private Dictionary<string, GoodsData> goodsDataDic = [];

        public void Init_Func() => goodsDataDic = RowIndex.ByKey(GoodsRow.Schema, key => new GoodsData(key));

        /// <summary>Has the store look up every real-money product, so that it logs those it does not know.</summary>
        public void CheckStoreProducts_Func()
        {
            foreach (var product in goodsDataDic.Values.Where(row => row.currencyType == CurrencyType.Cash))
                InAppSystem_Manager.Instance.GetInAppType_Func(product.key);
        }

        public GoodsData GetGoodsData_Func(string goodsKey) => goodsDataDic.Required(goodsKey);

        public GoodsData[] GetGoodsDataArr_Func() => goodsDataDic.GetValue_Func();
    }
}
