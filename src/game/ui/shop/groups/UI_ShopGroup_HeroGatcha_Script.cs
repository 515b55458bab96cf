/*
 * Shows the hero draws with the number left until a guaranteed Epic, opens the information on the
 * hero pool, and lends its products to the tutorial as targets. Opening and closing are inherited;
 * translation adds the Epic text.
 */
namespace Driftward.Game;

/// <summary>The single and the tenfold hero draw.</summary>
public sealed class UI_ShopGroup_HeroGatcha_Script : UI_ShopGroup_Script, UI_ShopGroup_Script.IFixedEpic
{
    public required Label epicFixedTmp;
    /// <summary>One draw, then ten.</summary>
    public required UI_ShopElem_Dia_Script[] shopElemClassArr;

    /// <summary>
    /// TargetOf computes an array index from these values, so they must stay consecutive from One
    /// and in the order of shopElemClassArr.
    /// </summary>
    public enum GachaType { None = 0, One = 1, Ten = 2 }

    public override GroupType GetGroupType => GroupType.HeroGacha;

    public override IEnumerable<UI_ShopElem_Script> Elems => shopElemClassArr;

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        base.SetLanguage_Func(languageType);
        epicFixedTmp.Text = UI_ShopGroup_CP_Script.FixedFormat.GetFixedFormat_Func(
            GameDataKeys.Define_DRAW_EPICCOUNT, Shop.GetNoEpicCount_Func(GachaSystem_Manager.GachaType.ShopGachaCommonHero),
            GameDataKeys.Localize_UIShopEpicFixed, languageType);
    }

    /// <summary>
    /// Goes through the translation because that is where the count of draws without an Epic is
    /// read.
    /// </summary>
    public void SyncEpicFixedValue_Func() => SetLanguage_Func();

    public void CallBtn_ShowPer_Func() =>
        UI_GachaPerInfo_Manager.Instance.Actiavte_Func(GameDataKeys.Gacha_Gacha_HeroSummon_All, GachaData.PoolCategory.Hero);

    public Node CallTuto_GetTargetData_Func(GachaType gachaType) => TargetOf(gachaType).CallTuto_GetTargetData_Func();

    public void CallTuto_SelectTarget_Func(GachaType gachaType) => TargetOf(gachaType).CallTuto_SelectTarget_Func();

    /// <summary>
    /// One gives index 0 and Ten gives index 1. None would give -1, which is outside the array, so
    /// callers must name a real draw.
    /// </summary>
    private TutorialData_A_FocusingTarget.TargetClassData TargetOf(GachaType gachaType) =>
        shopElemClassArr[gachaType - GachaType.One].GetTargetClassData;
}
