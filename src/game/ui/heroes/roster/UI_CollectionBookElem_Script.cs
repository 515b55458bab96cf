/*
 * Fills one book entry from a hero type and a lock flag, and offers that hero to the info screen
 * as an IHeroInfo. Activate_Elem_Func stores the type before anything else, since SetLanguage_Func
 * and Hero read it, and it may run again to refresh the lock. A press passes the entry itself to
 * UI_HeroInfo_Manager.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A hero in the collection book, at the highest grade and level.</summary>
public sealed class UI_CollectionBookElem_Script : Component, UI_HeroInfo_Manager.IHeroInfo
{
    private const HeroGrade BestGrade = HeroGrade.Myth_Plus;

    public required UI_HeroCard_Script heroCardClass;
    public required Node lockGroupObj;
    public required Image bgGradient, strokeImg, nameBgImg;
    public required Label lockDescTmp, nameTmp;

    private HeroType heroType;

    /// <summary>
    /// The lock has no field of its own: the node's visibility, set in Activate_Elem_Func, holds
    /// it.
    /// </summary>
    public bool IsLock => lockGroupObj.Shown;
    public int GetUserHeroKey => -1;
    public UI_HeroInfo_Manager.HeroInfoType GetHeroInfoType => UI_HeroInfo_Manager.HeroInfoType.CollectionBook;
    /// <summary>
    /// Builds a new object at each read, under the key -1 because no owned hero stands behind it.
    /// </summary>
    public UserData_Hero Hero => new(GetUserHeroKey, new(heroType, BestGrade), MaxLvOf(BestGrade));

    public void Activate_Elem_Func(HeroType heroType, bool isLock)
    {
        this.heroType = heroType;
        heroCardClass.Activate_Func(heroType, lv: 0, BestGrade, isSetBgImage: false);
        heroCardClass.SetGray_Func(isLock);
        lockGroupObj.Shown = isLock;

        var colors = Data.ui.GetCollectionElemColorData_Func(Data.hero.GetHeroData_Func(heroType).elementalType);
        bgGradient.Gradient = Gradient.Vertical(colors.bgGradientTopColor, colors.bgGradientBottomColor);
        (strokeImg.Color, nameBgImg.Color) = (colors.strokeColor, colors.nameBgColor);
        SetLanguage_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        nameTmp.Text = Texts.GetLcz_Func(heroType, languageType);
        lockDescTmp.SetLcz_Func(GameDataKeys.Localize_UICollectionBookLockState, languageType);
    }

    public void CallBtn_Func() => UI_HeroInfo_Manager.Instance.Activate_Func(this);
}
