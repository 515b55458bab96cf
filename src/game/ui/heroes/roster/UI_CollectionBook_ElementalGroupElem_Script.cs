using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The heroes of one element in the collection book.</summary>
public sealed class UI_CollectionBook_ElementalGroupElem_Script : Component
{
    public required ElementalType elementalType;
    public required Label elementalTmp;
    /// <summary>Exactly one for each hero type of the element.</summary>
    public required UI_CollectionBookElem_Script[] elemClassArr;

    public void SetData_Func()
    {
        foreach (var (elem, heroType) in elemClassArr.Zip(Data.hero.GetHeroTypeList_Func(elementalType) ?? []))
            elem.Activate_Elem_Func(heroType, User.hero.IsHeroLock_Func(heroType));
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        elementalTmp.Text = Texts.GetLcz_Func(elementalType);
        foreach (var elem in elemClassArr) elem.SetLanguage_Func(languageType);
    }
}
