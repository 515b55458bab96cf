/*
 * Creates timed offers when the player reaches a milestone, and runs the panel that pages through
 * them. A new offer is stored in the user's data, gets a badge if the player is in the lobby, and
 * is reserved; the reservation opens the panel once Activate_Reserve_Func is called and the
 * pop-up's turn comes. The panel holds the offer keys in a circular queue and has one page open at
 * a time. Purchase removes an offer at once, while expiry leaves its page until the panel closes.
 */
using static Driftward.Game.ScreenServices;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Game;

/// <summary>Makes timed offers at the player's milestones, and shows them a page at a time.</summary>
public sealed class UI_FrontPackage_Manager : Component
{
    private const int NoOffer = -1;
    private const float UsualDelay = -1, NewHeroDelay = .1f;

    public static UI_FrontPackage_Manager Instance = null!;

    public required Node groupObj, elemGroupTrf;
    public required Label positionTmp;
    public float firstActivateDelay = 1;

    /// <summary>
    /// Filled when the panel opens, so an offer made after that is not among the pages until the
    /// next opening.
    /// </summary>
    private readonly CirculateQueue<int> userPackageKeyCQ = new();
    private UI_FrontPackage_Script? uiFrontPackageClass;
    // The offer that opens by itself on the next visit to the lobby.
    private int reserveUserPackageKey = NoOffer;
    private Routine? openCor;

    public bool IsActivate => groupObj.Shown;

    private static UserSystem_Manager.Monetization Offers => User.monetization;

    private static UI_FrontPackage_BadgeControl_Manager Badges => UI_FrontPackage_BadgeControl_Manager.Instance;

    private static bool IsInLobby => FieldSystem_Manager.Instance.GetFieldType == FieldSystem_Script.FieldType.Lobby;

    /// <summary>
    /// Tested when an opening is requested and again when its turn comes, since the player may have
    /// left the lobby or begun a tutorial in between.
    /// </summary>
    private bool CanOpenReserved => reserveUserPackageKey > 0 && IsInLobby && !UI_TutorialSystem_Manager.Instance.IsTutorialing;

    public IEnumerator Init_Cor(int layer)
    {
        // Layer 0 only publishes the instance and hides the panel. The subscriptions wait for
        // layer 1.
        if (layer == 0)
        {
            Instance = this;
            Deactivate_Func(isInit: true);
        }
        else if (layer == 1)
        {
            User.common.Subscribe_UserLvUp_Func(CallDel_UserLvUp_Func, isCallback: false);
            User.stage.Subscribe_StageClear_Func(CallDel_StageClear_Func);
            User.stage.Subscribe_WorldClear_Func(CallDel_WorldClear_Func);
        }

        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    /// <summary>Makes every offer that begins at this milestone.</summary>
    public void CheckBeginCondition_Func(BeginCondition condition, int value)
    {
        // A condition without packages may give null, which counts as an empty list.
        foreach (var package in Data.package.GetPackageData_BeginCondition_Func(condition) ?? [])
        {
            if (!package.IsBeginConditionDone_Func(condition, value)) continue;

            // When several packages begin at the same milestone each becomes an offer, but only
            // the last stays reserved to open by itself.
            reserveUserPackageKey = Offers.AddFrontPackage_Func(package.key, out int index);
            // Outside the lobby the badge is left to the strip's Activate_Func, which makes one
            // for each stored offer.
            if (IsInLobby) Badges.AddBadgeElem_Func(reserveUserPackageKey, index);
        }
    }

    public void Activate_EnterLobbyFirst_Func()
    {
        // OpenReserved opens the panel through the offer's badge, so an offer without one is not
        // worth reserving.
        if (!Offers.TryGetUserPackageDataFirst_Func(out int userPackageKey) || !Badges.IsHaveBadge_Func(userPackageKey)) return;

        reserveUserPackageKey = userPackageKey;
        Activate_Reserve_Func(UsualDelay);
    }

    /// <param name="delay">Real seconds; -1 for the usual.</param>
    public void Activate_Reserve_Func(float delay)
    {
        if (!CanOpenReserved) return;
        // Drops an opening that is still waiting, so that two requests do not open the panel
        // twice.
        openCor?.Stop();
        openCor = PopUpTurn.Await_Func(OpenReserved, delay == UsualDelay ? firstActivateDelay : delay);
    }

    public void Activate_Func(UI_FrontPackage_Badge_Script badge)
    {
        // A tap on a badge takes precedence over an automatic opening that is still waiting.
        openCor?.Stop();
        groupObj.Shown = true;
        userPackageKeyCQ.Clear_Func();
        foreach (var offer in Offers.GetUserPackageDataList_Func()) userPackageKeyCQ.Enqueue_Func(offer.userPackageKey);
        // An index below zero, for a key that is not in the queue, becomes the first page.
        OnFrontPackage_Func(Math.Max(0, userPackageKeyCQ.GetIndexToItem_Func(badge.GetUserPackageKey)));
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // The first call, from Init_Cor, has no page or expired offer to clear and no hero to
        // present.
        if (!isInit)
        {
            HidePage();
            // Works from the keys in the queue, so it must run before the queue is cleared below.
            // The page is hidden first because it reads its offer.
            RemoveExpired();
            UI_HeroInfo_Manager.Instance.Activate_NewHero_Func();
        }

        userPackageKeyCQ.Clear_Func();
        groupObj.Shown = false;
    }

    /// <summary>Ends an offer that has been bought. The store may answer after the panel has closed.</summary>
    public void OnPurchase_Func(int userPackageKey)
    {
        // The key leaves the queue first, so that neither the count below nor the next page can
        // include the bought offer.
        userPackageKeyCQ.Remove_Func(userPackageKey);
        Offers.RemovePackage_Func(userPackageKey);
        Badges.RemoveBadge_Func(userPackageKey);
        if (!IsActivate) return;

        // The remainder keeps the index in range: if the ID is 2 and 2 offers are left, 2 % 2
        // gives 0, the first page.
        if (userPackageKeyCQ.Count == 0) Deactivate_Func();
        else OnFrontPackage_Func(userPackageKeyCQ.GetCirculateID % userPackageKeyCQ.Count);
    }

    public void CallBtn_NextElem_Func(bool isLeft)
    {
        // Called for the move of the queue's position, which is then read back as the page to
        // show.
        userPackageKeyCQ.Dequeue_Func(isReverse: isLeft);
        OnFrontPackage_Func(userPackageKeyCQ.GetCirculateID);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    /// <summary>A bought hero is presented only as the reward pop-up closes, by when the last offer has taken the panel with it.</summary>
    public void CallDel_RewardsClosed_Func()
    {
        // If the panel is still open, its own closing presents the hero instead.
        if (!IsActivate) Coroutine_C.Invoke_Func(UI_HeroInfo_Manager.Instance.Activate_NewHero_Func, NewHeroDelay);
    }

    private void OpenReserved()
    {
        // The badge may have expired during the wait, and then nothing opens.
        if (!CanOpenReserved || Badges.TryGetBadgeElem_Func(reserveUserPackageKey) is not { } badge) return;

        // Cleared before the panel opens, so that the offer opens by itself only once.
        reserveUserPackageKey = NoOffer;
        Activate_Func(badge);
    }

    private void OnFrontPackage_Func(int index)
    {
        // The old page returns to the pool before the next is taken, so that two pages are not
        // shown together.
        HidePage();
        userPackageKeyCQ.SetID_Func(index);
        uiFrontPackageClass = UI_FrontPackage_Script.Activate_Func(userPackageKeyCQ.GetItem, elemGroupTrf);
        SetPoisionTmp_Func(index);
    }

    private void SetPoisionTmp_Func(int index) => positionTmp.Text = $"{index + 1}/{userPackageKeyCQ.Count}";

    private void HidePage()
    {
        uiFrontPackageClass?.Deactivate_Func();
        uiFrontPackageClass = null;
    }

    // An offer that runs out while the panel is open loses its badge at once, but keeps its page until now.
    private void RemoveExpired()
    {
        foreach (int key in userPackageKeyCQ.GetItemList_Func())
        {
            // A missing badge is not proof enough, so the offer's own expiry is tested before its
            // data is removed.
            if (!Badges.IsHaveBadge_Func(key) && Offers.GetUserPackageData_Func(key).IsExpired) Offers.RemovePackage_Func(key);
        }
    }

    private void CallDel_UserLvUp_Func(int level) => CheckBeginCondition_Func(BeginCondition.UserLVUP, level);

    private void CallDel_WorldClear_Func(int worldIndex) => CheckBeginCondition_Func(BeginCondition.WorldClear, worldIndex);

    private void CallDel_StageClear_Func(DataBase_Manager.Stage.BaseStageData stage, int floor)
    {
        if (stage.stageType == StageType.EquipDungeon) CheckBeginCondition_Func(BeginCondition.EquipDungeonClear, floor);
    }
}
