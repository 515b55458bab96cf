/*
 * Fills a pop-up with the grades a draw can give and their chances. Actiavte_Func reads the draw's
 * data by key and pool category, writes one row per possible grade and picks the description;
 * Activate_HeroStone_Func gets there by way of a stone's item data. Rows are only ever shown on
 * opening, so it counts on Deactivate_Func, run at setup and on closing, to have hidden them.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Lists the chance of each grade in a draw.</summary>
public sealed class UI_GachaPerInfo_Manager : Component
{
    public static UI_GachaPerInfo_Manager Instance = null!;

    public required Node groupObj;
    public required ClipPlayer anim;
    public required Label titleTmp, epicDescTmp, btnTmp, closeDescTmp;
    /// <summary>At least five.</summary>
    public required UI_HeroGradePerInfoElem_Script[] elemClassArr;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    public void Actiavte_Func(string gachaKey, GachaData.PoolCategory poolCategory)
    {
        groupObj.Shown = true;
        anim.Play_Func();

        var gacha = Data.gacha.GetGachaData_Func(gachaKey, poolCategory);
        Chance[] dataList =
        [
            new(HeroGrade.Normal, gacha.normalPer), new(HeroGrade.Rare, gacha.rarePer), new(HeroGrade.Epic, gacha.epicPer),
            new(HeroGrade.Legend, gacha.legendPer), new(HeroGrade.Myth, gacha.mythPer),
        ];
        // Grades without a chance are dropped before pairing, so the rows fill without gaps:
        // chances of 60, 30, 0, 10 and 0 use the first three rows, for Normal, Rare and Legend.
        // Zip stops at the shorter side, so with too few rows the last grades would be left out
        // silently.
        foreach (var (row, chance) in elemClassArr.Zip(dataList.Where(chance => chance.per > 0)))
            row.Actiavte_Func(chance.grade, chance.per);

        titleTmp.SetLcz_Func(Localize_UIPerInfo);
        epicDescTmp.Text = poolCategory switch
        {
            GachaData.PoolCategory.Weapon => Lcz.Text(Localize_UIGachaPerInfoDescWeapon),
            GachaData.PoolCategory.Hero => Lcz.Text(Localize_LoadingTip10),
            _ => "",
        };
        btnTmp.SetLcz_Func(Localize_UIOkay);
        closeDescTmp.SetLcz_Func(Localize_UICloseEmptySpace);
    }

    /// <summary>Does nothing for an item that is no hero stone.</summary>
    public void Activate_HeroStone_Func(ItemType itemType)
    {
        if (Data.item.TryGetItemData_Func(itemType, ItemCategory.Stone, out var stone))
            Actiavte_Func(stone.consumableKey, GachaData.PoolCategory.Hero);
    }

    public void Deactivate_Func()
    {
        foreach (var row in elemClassArr) row.Deactivate_Func();
        groupObj.Shown = false;
    }

    public void CallBtn_Okay_Func() => Deactivate_Func();

    private readonly record struct Chance(HeroGrade grade, float per);
}
