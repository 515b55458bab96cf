/*
 * Shows shared widgets in two ways: icons and hero cards are built straight into the cells of
 * contact sheets, while pop-ups are opened through their managers over the running game. Each
 * pop-up but the last is closed, or waited out, before the next is opened, so that no two share a
 * picture. Icons and Rewards hold the longer parts, and Show sets their order.
 */
using static Driftward.Game.UI_HeroPortrait_Script;

namespace Driftward.Dev;

/// <summary>Item icons, hero cards and the pop-ups that all screens share.</summary>
public sealed class WidgetsChapter : IChapter
{
    public string Name => "widgets";

    public void Show(Gallery gallery)
    {
        Icons(gallery);
        // None is left out, as it is no grade to draw. The grades are then dealt out in turn,
        // starting over when they run out, so that neighbouring heroes differ in grade.
        HeroGrade[] grades = [.. Enum.GetValues<HeroGrade>().Where(grade => grade != HeroGrade.None)];
        var heroes =
            Enum.GetValues<HeroType>().Except([HeroType.None, HeroType.Test]).Select((hero, i) => (hero, grade: grades[i % grades.Length]));
        // Each hero yields two cells in a row, the full card and the small one, with the same
        // grade, so that the two can be compared.
        gallery.Sheets("cards", 4, 8,
            heroes.SelectMany(each => (PortraitType[])[PortraitType.Card, PortraitType.Small], (each, look) => (each, look)),
            card => $"{card.each.hero} {card.each.grade}",
            (cell, card) => UI_HeroCard_Script.GetHeroCard_Func(card.look, cell, .74f).Activate_Func(card.each.hero, 120, card.each.grade));

        Rewards(gallery, "rewards", 3);
        Rewards(gallery, "rewards-many", 40);

        UI_Toast_Manager.Instance.OnToast_Func(UI_Toast_Manager.ToastType.HeroSlotFull);
        gallery.Shot("toast");
        // A toast goes by itself and has nothing to tap, so it is waited out.
        gallery.Game.UntilGone("Toast");
        UI_ConfirmPopUp_Manager.Instance.Activate_Func(UI_ConfirmPopUp_Manager.ConfirmType.HeroGatcha_10, 2700, null);
        gallery.Shot("confirm");
        // A tap outside dismisses the question without agreeing to it, so nothing is spent.
        gallery.Game.Tap("Confirm/Outside");
        UI_ElementalCorrelation_Manager.Instance.Activate_Func();
        gallery.Shot("elements");
        gallery.Game.Tap("ElementChart/Outside");
        InfoPopUps.Jobs(UI_Global_Manager.Instance.groupObj).Activate_Func();
        gallery.Shot("jobs");
    }

    /// <summary>
    /// Pairs each caption with a function that builds its icon into the cell it is given. Nothing
    /// is built until Sheets hands over a cell, so a new kind of icon needs only a row here.
    /// </summary>
    private static void Icons(Gallery gallery)
    {
        (string Caption, Action<Node> Build)[] icons =
        [
            ("item", cell => UI_ItemElem_Common_Script.Activate_Func(ItemType.Gold, 1234567, cell)),
            ("stones to use", cell => UI_ItemElem_Common_Script.Activate_Func(ItemType.StoneEpic, 999, cell)!.SetNoticeMark_Func(999)),
            ("time box", cell => UI_ItemElem_TimeBox_Script.Activate_Func(ItemType.MeatBox24H, 2, cell)),
            ("first clear", cell => UI_ItemElem_Bubble_Script.Activate_Func(
                UI_ItemElem_Bubble_Script.BubbleType.Once, ItemType.Diamond, 50, cell)),
            ("bonus", cell => UI_ItemElem_Bubble_Script.Activate_Func(UI_ItemElem_Bubble_Script.BubbleType.Add, ItemType.Star, 12, cell)),
            ("chance", cell => UI_ItemElem_Gacha_Script.Activate_Func(ItemType.GachaEquipWeaponEpic, "1", .125f, cell)),
            ("worn weapon", cell => UI_ItemElem_Equip_Script.Activate_Func(EquipmentType.Weapon_Melee_4, 30, cell, isArmed: true)),
            ("hero", cell => UI_ItemElem_Hero_Script.Activate_Func(HeroType.Horus, HeroGrade.Legend_Plus, cell)),
        ];
        gallery.Sheets("icons", 4, 6, icons, icon => icon.Caption, (cell, icon) => icon.Build(cell), settleSeconds: 1);
    }

    /// <summary>
    /// Fills the pop-up with the given number of rewards, shoots it and closes it. Elements are
    /// added before it is activated, so that it opens complete.
    /// </summary>
    private static void Rewards(Gallery gallery, string name, int count)
    {
        ItemType[] items =
            [ItemType.Gold, ItemType.Diamond, ItemType.StoneRare, ItemType.StarBox6H, ItemType.UnknownHero, ItemType.KeyIceTower];
        // The six items repeat, so with 40 the seventh is gold again. Only the first has a long
        // amount, 12500, to test the width of its label.
        for (int i = 0; i < count; i++) UI_RewardPopUp_Manager.Instace.AddElem_Func(items[i % items.Length], i == 0 ? 12500 : 30);
        UI_RewardPopUp_Manager.Instace.Activate_Func(UI_RewardPopUp_Manager.ActiveType.Reward);
        gallery.Shot(name);
        gallery.Game.Tap("RewardPopUp/Outside");
        // With 3 rewards the icons that fly off after closing are shot as well; with 40 they are
        // not.
        if (count < items.Length) gallery.Shot("flying-icons", settleSeconds: .5);
        // Icons still in flight would show up in the next picture.
        gallery.Game.UntilGone("FlyingIcon");
    }
}
