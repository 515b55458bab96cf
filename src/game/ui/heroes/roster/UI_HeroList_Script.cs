/*
 * Builds the roster from the owned heroes on showing and gives its cards back on hiding, so
 * heroListElemList is filled only while the tab is open. Sorting, neighbour steps and lookups work
 * on that list, and its order decides which hero comes next. The slot button works out a price and
 * passes it to the confirm popup with a callback, which raises the limit and rewrites the slot
 * count.
 */
using static Driftward.Game.ScreenServices;
using Entry = Driftward.Game.UI_HeroManagement_HeroListElem_Script;

namespace Driftward.Game;

/// <summary>The roster: a card for each owned hero, and the sale of more slots.</summary>
public sealed class UI_HeroList_Script : Component, IWhichOne
{
    public required Node groupObj;
    public required ScrollView scrollRect;
    public required Label usetHeroSlotTmp;

    private readonly List<Entry> heroListElemList = [];

    public void Init_Func(int layer)
    {
        if (layer == 0) Deactivate_Func();
    }

    public void Activate_Func()
    {
        // A second pass while shown would add another card for each hero.
        if (groupObj.Shown) return;

        groupObj.Shown = true;
        foreach (var hero in User.hero.GetUserHeroDataAll_Func()) AddHeroListElem_Func(hero.userHeroKey);
        scrollRect.ShowFromTop();
        SetHeroSlotTmp_Func();
    }

    public void Deactivate_Func()
    {
        heroListElemList.CloseAll(entry => entry.Deactivate_Func());
        groupObj.Shown = false;
    }

    public void Selected_Func(bool repeat) => Activate_Func();

    public void SelectCancel_Func() => Deactivate_Func();

    public void Sort_Func()
    {
        var order = UserSystem_Manager.Hero.SortSystem.HeroSort.GetComparer_Func();
        heroListElemList.SortStably(Comparer<Entry>.Create((a, b) => order.Compare(a.Hero, b.Hero)));
        // Sorting the list moves nothing on screen by itself; bringing each node to the front in
        // turn carries the list order over, with the last entry frontmost.
        foreach (var entry in heroListElemList) entry.Node.BringToFront();
    }

    public Entry? GetNextHeroElem_Func(Entry pivot, bool isRight) => UI_HeroManagement_Manager.Neighbour(heroListElemList, pivot, isRight);

    /// <param name="heroGrade">None for any grade.</param>
    public Entry? GetElem_Func(HeroType heroType, HeroGrade heroGrade) => heroListElemList.Find(
        entry => entry.Hero.heroType == heroType && (heroGrade == HeroGrade.None || entry.Hero.heroGrade == heroGrade));

    public void CallBtn_HeroSlotUp_Func()
    {
        // Rises by a fixed step with each upgrade: with a base of 100 and a step of 20, the price
        // after 3 upgrades is 100 + 3 * 20 = 160.
        int price = Tuning.Count(GameDataKeys.Define_HERO_SLOT_DIA)
            + User.hero.GetUserHeroSlotUpCnt_Func() * Tuning.Count(GameDataKeys.Define_HERO_SLOT_DIA_INCREASE);
        UI_ConfirmPopUp_Manager.Instance.Activate_Func(
            UI_ConfirmPopUp_Manager.ConfirmType.HeroSlotUp, price, CallDel_ConfrimHeroSlotUp_Func);
    }

    private void AddHeroListElem_Func(int userHeroKey) => heroListElemList.Add(Entry.ActivateSpawn_Func(userHeroKey, scrollRect.Content));

    private void CallDel_ConfrimHeroSlotUp_Func()
    {
        User.hero.SetAddUserHeroSlotMax_Func();
        SetHeroSlotTmp_Func();
        Toast(UI_Toast_Manager.ToastType.HeroSlotUp);
    }

    private void SetHeroSlotTmp_Func() => usetHeroSlotTmp.Text = $"{User.hero.GetUserHeroNum_Func()}/{User.hero.GetUserHeroSlotMax_Func()}";
}
