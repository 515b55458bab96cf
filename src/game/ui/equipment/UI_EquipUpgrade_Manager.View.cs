/*
 * Draws the upgrade screen from the piece's record. Sync_Func first settles btnState, and the
 * stats, costs, chance and visible groups all follow from it. It also sets successPer, which the
 * roll uses, and lifts the blocker that a try or an enhancement puts up. ShowStock is the one step
 * that also runs by itself, repeated by a routine while the screen is open, so that the owned
 * amounts stay current.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;
using LczData = Driftward.Game.LocalizationSystem_Manager.LczData;

namespace Driftward.Game;

// The piece, what its next level brings, and what a try at it costs.
public sealed partial class UI_EquipUpgrade_Manager
{
    public required Node iconGroupTrf, costGroupObj, maxLvGroupObj, successPerGroupObj;
    /// <summary>The currency, then the scrolls.</summary>
    public required CostData[] costDataArr;
    public required Label titleTmp, nameTmp, gradeTmp, maxLvTmp, costTmp, btnTmp;
    public required Label successPerNameTmp, successPerTmp, bonusPerNameTmp, bonusPerTmp;
    /// <summary>Level, damage, HP and skill, in this order.</summary>
    public required StatInfo[] statInfoArr;
    public required LczData skillDescLczData, enhanceDescLczData;
    /// <summary>On the node that holds the bonus chance.</summary>
    public required ClipPlayer bonusAnim;

    /// <summary>
    /// Holds icons just while the piece is Upgradable, since the other states show no cost.
    /// </summary>
    private readonly List<UI_ItemElem_Common_Script> costElemClassList = [];
    private UI_ItemElem_Equip_Script? icon;

    /// <summary>
    /// The order must match costDataArr, because the two are paired by position. Prices depend on
    /// the current level, so asking again after a level-up gives the price of the following try.
    /// </summary>
    private static BaseItemData[] CostsOf(UserData_Equipment piece)
    {
        var row = Data.equipment.GetUpCostData_Func(piece.equipLv);
        return [row.GetCostWealth_Func(), row.GetCostScroll_Func(piece.GetJob_Func())];
    }

    /// <summary>
    /// Owning exactly the needed amount is enough: 10 of 10 is not short, 9 of 10 is.
    /// </summary>
    private static bool IsShortOf(BaseItemData cost) => User.item.GetItemQuantity_Func(cost.itemType) < cost.quantity;

    /// <summary>
    /// These texts do not depend on the piece, so they are set once per opening and not at each
    /// Sync_Func.
    /// </summary>
    private void SetLanguage_Func()
    {
        titleTmp.SetLcz_Func(Localize_UIEquipUpgradeTitle);
        costTmp.SetLcz_Func(Localize_UICostWealth);
        successPerNameTmp.SetLcz_Func(Localize_UIEquipUpgradeSuccessPer);
        bonusPerNameTmp.SetLcz_Func(Localize_UIEquipUpgradeBonusPer);
        skillDescLczData.SetLcz_Func(Tuning.Value(Define_EQUIP_OPTION_RATE_INTERVAL).ToString_Func());
    }

    /// <param name="isFirst">Lets the icons make their entrance.</param>
    private void Sync_Func(bool isFirst)
    {
        // Below its highest level a piece is Upgradable, whatever its grade. At the highest level
        // an Epic piece becomes Enhancable and any other is ReachedMaxLv. With a limit of 20,
        // level 19 is thus Upgradable even for an Epic piece.
        var piece = Piece;
        (btnState, string btnLczKey) = piece.equipLv < piece.GetMaxLv_Func() ? (BtnState.Upgradable, Localize_UIUpgrade)
            : piece.GetEquipGrade_Func() == HeroGrade.Epic ? (BtnState.Enhancable, Localize_UIHeroEvolutionEvolution)
            : (BtnState.ReachedMaxLv, Localize_MaxLevel);
        btnTmp.SetLcz_Func(btnLczKey);

        // This method runs again after a try and after an enhancement, so the former icons must go
        // before new ones are made.
        ReleaseIcons();
        icon = piece.GetSpawnEquipElemClass_Func(iconGroupTrf, isEquiped: piece.IsArmed_Func(), isAniPlay: isFirst);
        SetData_Func(piece.GetEquipData_Func());
        ShowStats(piece);

        // The bonus node is shown here for an Upgradable piece, but ShowChance hides it again if
        // there has been no failure yet.
        costGroupObj.Shown = successPerGroupObj.Shown = bonusAnim.Node.Shown = btnState == BtnState.Upgradable;
        maxLvGroupObj.Shown = !costGroupObj.Shown;
        // Stays at -1 unless ShowChance sets a real chance below.
        successPer = -1;
        if (btnState == BtnState.Upgradable)
        {
            // The icons get no amount of their own, since ShowStock writes need and stock into the
            // label beside them.
            costElemClassList.AddRange(costDataArr.Zip(CostsOf(piece), (row, cost) =>
                UI_ItemElem_Common_Script.Activate_Func(cost.itemType, content: "", row.elemTrf, isAniPlay: isFirst)));
            ShowChance(piece);
        }

        // The blocker must be down before ShowStock, which returns early while it is up and would
        // leave the old amounts standing.
        blockerObj.Shown = false;
        ShowStock();
    }

    private void SetData_Func(EquipData equipData)
    {
        int maxLv = Data.equipment.GetMaxLv_Func(equipData.equipGrade);
        (nameTmp.Text, gradeTmp.Text) = (equipData.GetNameLcz_Func(), equipData.GetGradeLcz_Func());
        gradeTmp.Color = Data.ui.GetHeroGradeColor_Func(equipData.equipGrade);
        maxLvTmp.Text = $"{Lcz.Text(Localize_MaxLevel)} {maxLv}";
        // For other grades the text is emptied, since the screen is reused and may still hold the
        // line of an Epic piece.
        if (equipData.equipGrade == HeroGrade.Epic) enhanceDescLczData.SetLcz_Func(maxLv.ToString_Func());
        else enhanceDescLczData.SetEmpty_Func();
    }

    private void ShowStats(UserData_Equipment piece)
    {
        // A piece at level 4 is compared with level 5. At the highest level the number stays the
        // same, so both level columns show the same value.
        int nextLv = btnState == BtnState.Upgradable ? piece.equipLv + 1 : piece.equipLv;
        // Enhancing changes the type and not the level, so the second column takes the enhanced
        // type at the current level. If no enhanced type is found, both columns describe the same
        // piece.
        var nextType = btnState == BtnState.Enhancable && EnumChange.TryGetEquipType_Enhance_Func(piece.equipType, out var enhancedType)
            ? enhancedType
            : piece.equipType;
        var (now, next) = (piece.GetDefaultStat_Func(), Data.equipment.GetDefaultStat_Func(nextType, nextLv));

        statInfoArr[0].Activate_Func(piece.equipLv.ToString_Func(), nextLv.ToString_Func());
        statInfoArr[1].Activate_Func(now.dmg.ToString_Func(), next.dmg.ToString_Func());
        statInfoArr[2].Activate_Func(now.hp.ToString_Func(), next.hp.ToString_Func());
        statInfoArr[3].Activate_Func(now.skill.GetPercentStr_Func(), next.skill.GetPercentStr_Func());
    }

    /// <summary>Rewards may land while the screen is open. It stands still during a try, whose outcome the costs would tell.</summary>
    private void ShowStock()
    {
        // Only an Upgradable piece has costs to show. The blocker check matters because Roll
        // spends the items at once, while the outcome is still hidden.
        if (btnState != BtnState.Upgradable || blockerObj.Shown) return;

        foreach (var (row, cost) in costDataArr.Zip(CostsOf(Piece)))
        {
            // The needed amount comes first and turns red when the stock is short: needing 5 and
            // owning 3 gives a red 5 followed by "/3".
            string need = cost.quantity.ToString_Func(), owned = User.item.GetItemQuantity_Func(cost.itemType).ToString_Func();
            row.valueTmp.Text = $"{(IsShortOf(cost) ? RichText_C.GetColor_Func(need, Color.Hex(0xFF0000)) : need)}/{owned}";
        }
    }

    private void ShowChance(UserData_Equipment piece)
    {
        float chance = Data.equipment.GetUpCostData_Func(piece.equipLv).upgradePer;
        // Each failure on record adds the same step. With three failures the roll uses the base
        // chance plus three steps, while the two labels show base and bonus apart.
        float bonus = Tuning.Value(Define_EQUIPLVUP_FAIL_ADDPERCENT) * piece.upgradeFailCnt;
        successPer = chance + bonus;
        (successPerTmp.Text, bonusPerTmp.Text) = (chance.GetPercentStr_Func(), bonus.GetPercentStr_Func());
        // Without a failure the bonus is zero, so its node is hidden.
        bonusAnim.Node.Shown = piece.upgradeFailCnt > 0;
        bonusAnim.Play_Func();
    }

    /// <summary>
    /// Runs on closing as well as before a refill. Clearing the field keeps a second run from
    /// giving the same icon back twice.
    /// </summary>
    private void ReleaseIcons()
    {
        icon?.Deactivate_Func();
        icon = null;
        costElemClassList.CloseAll(elem => elem.Deactivate_Func());
    }

    /// <summary>The place of a cost's icon, and beside it what is needed over what is owned.</summary>
    public sealed record CostData(Node elemTrf, Label valueTmp);

    /// <summary>One stat now and at the next level.</summary>
    public sealed class StatInfo(LczData titleLczData, Label currentTmp, Label nextTmp, bool isAddPlus)
    {
        public void Activate_Func(string currentValueStr, string nextValueStr)
        {
            // The sign goes before both values, or before neither.
            string sign = isAddPlus ? StringBuilder_C.Plus : "";
            titleLczData.SetLcz_Func();
            (currentTmp.Text, nextTmp.Text) = (sign + currentValueStr, sign + nextValueStr);
        }
    }
}
