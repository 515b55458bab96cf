/*
 * Shows the mines under a title and a description that names their term, which is read from the
 * tuning values at each translation. Opening is inherited, while closing works on the state
 * control of each mine.
 */
namespace Driftward.Game;

/// <summary>The diamond mines.</summary>
public sealed class UI_ShopGroup_DiaMine_Script : UI_ShopGroup_Script
{
    /// <summary>Its text takes the number of days for which a mine runs.</summary>
    public required LocalizationSystem_Manager.LczData descLczData;
    public required UI_ShopElem_DiaMineElem_Script[] diaMineElemArr;

    public override GroupType GetGroupType => GroupType.DiaMine;

    public override IEnumerable<UI_ShopElem_Script> Elems => diaMineElemArr;

    public override void Deactivate_Func()
    {
        // Takes the place of the base loop, so closing the group reaches the state control and
        // does not call Deactivate_Func on the mine itself.
        foreach (var mine in diaMineElemArr) mine.stateControl.Deactivate_Func();
    }

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        base.SetLanguage_Func(languageType);
        descLczData.SetLcz_Func(Tuning.Count(GameDataKeys.Define_DIAMINE_TERM).ToString_Func(), languageType);
    }
}
