namespace Driftward.Game;

/// <summary>The title of a group of the shop.</summary>
public sealed class UI_ShopGroup_CP_Title_Script : UI_ShopGroup_CP_Script
{
    public required string titleLczKey;
    public required Label titleTmp;

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None) => titleTmp.SetLcz_Func(titleLczKey, languageType);
}
