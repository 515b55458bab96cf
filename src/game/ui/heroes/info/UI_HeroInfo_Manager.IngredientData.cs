using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_HeroInfo_Manager
{
    /// <summary>One currency of a level-up: what is owned, in red when it is too little, over what is needed.</summary>
    public sealed class IngredientData
    {
        public required ItemType wealthType;
        public required Node thisObj;
        public required Label costTmp;

        public bool IsActivate => thisObj.Shown;

        public void SetCost_Func(int need)
        {
            thisObj.Shown = need > 0;
            int owned = User.item.GetItemQuantity_Func(wealthType);
            string ownedText = owned < need ? $"<#ff0000ff>{owned.ToString_Func()}</COLOR>" : owned.ToString_Func();
            costTmp.Text = $"{ownedText}/{need.ToString_Func()}";
        }

        internal static void ShowAll(IngredientData[] entries, LvUpCostRow cost)
        {
            foreach (var entry in entries) entry.SetCost_Func(cost.AsCost().QuantityOf(entry.wealthType));
        }
    }
}
