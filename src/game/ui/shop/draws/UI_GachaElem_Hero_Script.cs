/*
 * Fills a pooled card with one drawn hero and, after the turn, passes a new hero to
 * UI_HeroInfo_Manager. Spawn_Func stores the result before it hands the inner hero card to the
 * base class, and CallAni_OpenDone_Func reads it back.
 */
namespace Driftward.Game;

/// <summary>A drawn hero's card. A hero never owned before is presented once it is turned over.</summary>
public sealed class UI_GachaElem_Hero_Script : UI_GachaElem_Script
{
    private GachaSystem_Manager.GachaResult_Hero baseGachaData;

    public override PoolingType GetPoolingType => PoolingType.UI_GachaElem_Hero;

    public static UI_GachaElem_Script Spawn_Func(GachaSystem_Manager.GachaResult_Hero result)
    {
        var card = PoolingSystem_Manager.Instance.Spawn_Func<UI_GachaElem_Hero_Script>(PoolingType.UI_GachaElem_Hero)!;
        var (heroType, heroGrade) = result.baseHeroData;
        card.baseGachaData = result;
        card.Activate_Func(UI_HeroCard_Script.Activate_Func(UI_HeroPortrait_Script.PortraitType.Card, heroType, heroGrade, card.elemTrf));
        return card;
    }

    public override void CallAni_OpenDone_Func()
    {
        base.CallAni_OpenDone_Func();
        if (!baseGachaData.isNewHero) return;

        var heroInfo = UI_HeroInfo_Manager.Instance;
        heroInfo.Add_NewHero_Func(baseGachaData.baseHeroData.heroType, baseGachaData.baseHeroData.heroGrade);
        // Several new heroes may turn over in a row; while the screen is active, later ones are
        // only added to it.
        if (!heroInfo.IsActive) heroInfo.Activate_NewHero_Func();
    }
}
