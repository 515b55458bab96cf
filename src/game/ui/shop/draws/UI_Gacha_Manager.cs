/*
 * Spawns a card for each result, throws the cards one by one into their slots and counts them as
 * they are turned. Heroes come from a given list or from the queue filled by SetData_Func,
 * equipment from its keys; both end in the private Activate_Func, which clears the last deal
 * first. Cards report to CardOpen_Func, and the last report swaps the open-all button for the back
 * button. Deactivate_Func stops what is still moving and returns the cards.
 */
using static Driftward.Game.GachaSystem_Manager;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Deals the results of a shop draw as cards, face down. It can be left once all are turned over.</summary>
public sealed class UI_Gacha_Manager : Component
{
    private const float DealInterval = .1f, CardJumpPower = 100, CardJumpTime = .5f;
    private const float CardLandingJumpPower = 40, CardLandingJumpTime = .25f;

    public static UI_Gacha_Manager Instance = null!;

    public required Node groupObj, openAllBtnObj, backBtnObj;
    public required Label allOpenBtnTmp;
    public required Node elemStartPosTrf, elemGroupTrf_Center;
    public required Node[] elemGroupTrfArr_Hero, elemGroupTrfArr_Equip;
    public required float cardOpenInterval;

    /// <summary>
    /// Static, so queued results belong to no single instance; they wait here until dealt.
    /// </summary>
    private static readonly List<GachaResult_Hero> BaseGachaDataList = [];

    private readonly List<UI_GachaElem_Script> gachaElemClassList = [];
    private readonly List<Tween> flights = [];
    /// <summary>
    /// Cards not yet turned over, despite the name: it starts at the number dealt and falls to 0.
    /// </summary>
    private int gachaOpenCnt;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    /// <summary>Queues a result that was not drawn, for <see cref="Activate_Hero_Func()"/>.</summary>
    public void SetData_Func(HeroType heroType, HeroGrade heroGrade, bool isAddUserHero, bool isSave)
    {
        var heroes = User.hero;
        // The lock is read before AddHero_Func below, which could change it and make a new hero
        // look owned.
        BaseGachaDataList.Add(new GachaResult_Hero(new(heroType, heroGrade), heroes.IsHeroLock_Func(heroType)));
        if (isAddUserHero) heroes.AddHero_Func(heroType, heroGrade, isSaveLog: true, isNotifyAndSave: isSave);
    }

    public void Activate_Hero_Func()
    {
        Activate_Hero_Func(BaseGachaDataList);
        // The cards have been spawned from the list by now, so it can be emptied.
        BaseGachaDataList.Clear();
    }

    public void Activate_Hero_Func(IReadOnlyList<GachaResult_Hero> results) =>
        Activate_Func(results.Select(UI_GachaElem_Hero_Script.Spawn_Func), elemGroupTrfArr_Hero, GachaType.ShopGachaCommonHero);

    public void Activate_Equip_Func(IReadOnlyList<int> userEquipKeys) => Activate_Func(
        userEquipKeys.Select(UI_GachaElem_Equip_Script.Spawn_Func),
        userEquipKeys.Count == 1 ? [elemGroupTrf_Center] : elemGroupTrfArr_Equip,
        GachaType.ShopGachaCommonEquip);

    public void Deactivate_Func()
    {
        // Routines and flights end before the cards go back to the pool, or they would go on
        // opening and moving returned cards.
        StopRoutines();
        flights.CloseAll(flight => flight.Kill());
        gachaElemClassList.CloseAll(card => card.Deactivate_Func());
        groupObj.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None) =>
        allOpenBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIAllOpen, languageType);

    /// <summary>A card reports that it has been turned over.</summary>
    public void CardOpen_Func()
    {
        if (--gachaOpenCnt <= 0) (openAllBtnObj.Shown, backBtnObj.Shown) = (false, true);
    }

    public void CallBtn_OpenAll_Func()
    {
        // Hidden at once, so that a second tap cannot start a second routine.
        openAllBtnObj.Shown = false;
        if (gachaOpenCnt > 0) StartRoutine(OpenAll_Cor());
    }

    public void CallBtn_Close_Func()
    {
        Deactivate_Func();
        // Told only when the player closes the screen, not when Deactivate_Func clears it for a
        // new deal.
        UI_TutorialSystem_Manager.Instance.OnBegin_UiClose_Func(TutorialData_Begin_UiClose.CloseUi.Gacha);
    }

    private void Activate_Func(IEnumerable<UI_GachaElem_Script> cards, Node[] slots, GachaType gachaType)
    {
        Deactivate_Func();
        groupObj.Shown = true;
        openAllBtnObj.Shown = backBtnObj.Shown = false;
        // The sequence is lazy: the cards are spawned here, after Deactivate_Func has returned the
        // old ones. Each card needs a slot of its own, as slots is indexed by card below.
        gachaElemClassList.AddRange(cards);
        gachaOpenCnt = gachaElemClassList.Count;
        foreach (var (i, card) in gachaElemClassList.Index()) DoJumpElem_Func(card.Node, slots[i], i * DealInterval);

        // The delay is fixed now, 1 s for ten cards, but the count is read again when it ends, so
        // the button stays hidden if every card was turned by hand.
        StartRoutine(
            Coroutine_C.Invoke_Cor(() => openAllBtnObj.Shown = gachaOpenCnt > 0, gachaOpenCnt * DealInterval, isUnscaledTime: true));
        UI_Shop_Manager.Instance.SyncEpicFixedValue_Func(gachaType);
        SetLanguage_Func();
    }

    private void DoJumpElem_Func(Node card, Node slot, float delay)
    {
        card.SetParent(slot, keepWorld: false);
        card.SetScale_Func(1);
        // Set after the change of parent, which does not keep the card's place in the world.
        card.Position = elemStartPosTrf.Position;
        flights.Add(card.JumpTo(slot.Position, CardJumpPower, CardJumpTime).After(delay).OnDone(() =>
        {
            // Added to flights so that Deactivate_Func can kill this hop too. The card at index 4
            // waits 0.4 s, flies 0.5 s and hops 0.25 s, coming to rest at 1.15 s.
            flights.Add(card.JumpTo(slot.Position, CardLandingJumpPower, CardLandingJumpTime));
            PlaySfx(SoundDataTable.SfxType.HeroDrawSetting);
        }));
    }

    private IEnumerator OpenAll_Cor()
    {
        foreach (var card in gachaElemClassList.GetRandomPick_Func(gachaElemClassList.Count)!)
        {
            // Has no effect on a card already turned, though the wait still follows.
            card.Open_Func();
            yield return Coroutine_C.GetWaitForSeconds_Cor(cardOpenInterval);
        }
    }
}
