/*
 * Wraps a small hero card in a pooled icon holder, so that a hero can stand among item icons. The
 * two public factories differ only in how they obtain the card and meet in Show, which spawns the
 * holder, hangs the card under its group node and activates it. The holder keeps the card until
 * its own deactivation.
 */
using static Driftward.Game.UI_HeroPortrait_Script;

namespace Driftward.Game;

/// <summary>A hero as an icon: a holder for a small hero card.</summary>
public sealed class UI_ItemElem_Hero_Script : UI_ItemElem_Script
{
    public required Node groupTrf;

    private UI_HeroCard_Script? smallHeroCardClas;

    public override ItemElemType GetItemElemType => ItemElemType.Hero;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_Hero;

    /// <summary>
    /// Gives the default value while no card is held, as before Show has run or after deactivation.
    /// </summary>
    public DataBase_Manager.Hero.BaseHeroData GetBaseHeroData => smallHeroCardClas?.GetBaseHeroData ?? default;

    public static UI_ItemElem_Hero_Script Activate_Func(
        HeroType heroType, HeroGrade heroGrade, Node parentTrf, float elemScale = 1, bool isAniPlay = true) =>
        Show(holder => UI_HeroCard_Script.Activate_Func(PortraitType.Small, heroType, heroGrade, holder), parentTrf, elemScale, isAniPlay);

    public static UI_ItemElem_Hero_Script Activate_Func(int userHeroKey, Node parentTrf, float scale = 1, bool isAniPlay = true) =>
        Show(holder => UI_HeroCard_Script.Activate_Func(PortraitType.Small, userHeroKey, holder), parentTrf, scale, isAniPlay);

    public override ItemCategory GetItemCategory_Func() => ItemCategory.Hero;

    public override void Deactivate_Func(bool isInit = false, bool isReturnPool = true)
    {
        // The card goes first, because the base call hands this holder back to its pool and a card
        // left behind would turn up with the next hero. The null check covers the call from
        // Init_Func, when no card exists yet.
        smallHeroCardClas?.Deactivate_Func();
        smallHeroCardClas = null;
        base.Deactivate_Func(isInit, isReturnPool);
    }

    private static UI_ItemElem_Hero_Script Show(Func<Node, UI_HeroCard_Script> takeCard, Node parentTrf, float scale, bool isAniPlay)
    {
        var elem = (UI_ItemElem_Hero_Script)Spawn_Func(PoolingType.UI_ItemElem_Hero, parentTrf, scale);
        elem.smallHeroCardClas = takeCard(elem.groupTrf);
        elem.smallHeroCardClas.Node.SiblingIndex = 0;
        elem.Activate_Func(isAniPlay);
        return elem;
    }
}
