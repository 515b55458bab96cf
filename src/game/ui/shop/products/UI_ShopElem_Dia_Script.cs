namespace Driftward.Game;

/// <summary>A product that shows its name: a draw or a heap of diamonds.</summary>
public class UI_ShopElem_Dia_Script : UI_ShopElem_Script
{
    public required Label titleTmp;

    protected override void SetLanguageChild_Func(LanguageType languageType) => titleTmp.SetLcz_Func(Goods.nameKey);
}
