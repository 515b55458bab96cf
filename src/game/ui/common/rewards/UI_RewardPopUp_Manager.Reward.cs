using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_RewardPopUp_Manager
{
    /// <summary>One icon of the pop-up, and whether the player has its goods yet.</summary>
    private sealed class Reward(UI_ItemElem_Script elem, bool isGranted = false)
    {
        private bool isNewHero;

        /// <summary>Puts the goods into the record without any show.</summary>
        public void Grant()
        {
            if (isGranted) return;
            isGranted = true;
            if (elem is UI_ItemElem_Common_Script { GetBaseItemData: var item })
            {
                User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, item.itemType, item.quantity, false);
            }
            else if (elem is UI_ItemElem_Hero_Script { GetBaseHeroData: var hero })
            {
                isNewHero = User.hero.IsHeroLock_Func(hero.heroType);
                User.hero.AddHero_Func(hero.heroType, hero.heroGrade, true, true);
            }
        }

        public void Deliver()
        {
            if (elem is UI_ItemElem_Common_Script { GetBaseItemData: var item })
            {
                int iconCount = Math.Min(item.quantity, Data.ui.curveElemNum);
                UI_Curve_Manager.Instance.Activate_Wealth_Func(
                    elem.Node.Position, item.itemType, isGranted ? 0 : item.quantity, null, iconCount);
            }
            else if (elem is UI_ItemElem_Hero_Script { GetBaseHeroData: var hero })
            {
                Grant();
                if (isNewHero) UI_HeroInfo_Manager.Instance.Add_NewHero_Func(hero.heroType, hero.heroGrade);
            }

            elem.Deactivate_Func();
        }
    }
}
