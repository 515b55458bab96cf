/*
 * Shows a hero in one of three modes, held in heroInfoType: owned, collection book or newcomer.
 * List entries come in through the IHeroInfo overload of Activate_Func, newcomers through a queue
 * that Activate_NewHero_Func takes from. Both end in the longer overload, which stops watching the
 * former hero, draws what all modes share and then branches. Deactivate_Func ends a page, a
 * presentation or the whole screen. Skills are activated by ShowHero first and get their levels
 * from SyncInfo_Func later.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;

namespace Driftward.Game;

/// <summary>One hero at full size: an owned one to level up, a page of the collection book, or a newcomer being presented.</summary>
public sealed partial class UI_HeroInfo_Manager : Component
{
    public static UI_HeroInfo_Manager Instance = null!;

    public required Node groupObj;
    public required UI_ElementalInfo_Script elementalInfoClass;
    public required DataBase_Manager.UI.UI_HeroGradeInfo uI_HeroGradeInfo;
    public required Skeleton bodySG;
    public required Node charAndSkillGroupTrf, charAndSkillGroupPosTrf_Common, charAndSkillGroupPosTrf_NewHero;
    public required Image bgGradientClass, jobImg;
    public required BgData bgData;
    /// <summary>Fire, Ice and Grass, in this order.</summary>
    public required ParticleEmitter[] elementalPsArr;
    public required UI_HeroInfo_EquipBtn_Script equipBtnClass;
    public required UI_HeroInfo_SkillInfo_Script skillInfoClass;
    /// <summary>The active skill, then the passive one.</summary>
    public required UI_HeroInfo_SkillElem_Script[] skillElemClassArr;
    public required UI_JobInfo_Script jobInfoClass;
    public required Node sideBtnGroupObj, newHeroGroupObj;
    public required ClipPlayer newHeroAnim;
    public required Label nickTmp, nameTmp, newHeroTmp;

    /// <summary>Set when a level has changed, so that closing puts the owned heroes in order again.</summary>
    public bool isNeedSortUserHeroList;

    /// <summary>
    /// Newcomers still waiting, first in, first out. The one in view has already been taken out.
    /// </summary>
    private readonly List<BaseHeroData> baseHeroDataList = [];
    private readonly WhichOne<UI_HeroInfo_SkillElem_Script> skillElemWhichOneClass = new();
    /// <summary>
    /// The list entry in view, null for a newcomer and while closed. The mode HeroInfo needs it, so
    /// an owned hero has to come in through the overload that sets it.
    /// </summary>
    private IHeroInfo? iHeroInfo;
    private HeroInfoType heroInfoType;
    private HeroType heroType;
    private int userHeroKey = -1;

    public enum HeroInfoType { None = 0, HeroInfo = 10, CollectionBook = 20, NewHero = 30 }

    /// <summary>Whether the screen is in view, which is not the same as its component being active.</summary>
    public new bool IsActive => groupObj.Shown;
    public int SelectedElemUserHeroKey => iHeroInfo?.GetUserHeroKey ?? -1;

    public void Init_Func()
    {
        Instance = this;
        jobInfoClass.Init_Func();
        equipBtnClass.Init_Func();
        skillInfoClass.Init_Func();
        skillLearnClass.Init_Func();
        skillLearnResultClass.Init_Func();
        resetClass.Init_Func();
        // Comes last because it also closes resetClass, which must have been set up by then.
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func(IHeroInfo iHeroInfo)
    {
        // Set before the other overload runs, because SyncInfo_Func reads it on the way and would
        // draw nothing without it.
        this.iHeroInfo = iHeroInfo;
        Activate_Func(iHeroInfo.GetHeroInfoType, iHeroInfo.GetHeroType_Func(), iHeroInfo.GetHeroGrade_Func(), iHeroInfo.GetUserHeroKey);
    }

    public void Activate_Func(HeroInfoType heroInfoType, HeroType heroType, HeroGrade heroGrade, int userHeroKey)
    {
        // Has to come before the fields change, since it unsubscribes with the old key.
        StopWatchingHero();
        (this.heroInfoType, this.heroType, this.userHeroKey) = (heroInfoType, heroType, userHeroKey);
        bool isOwned = heroInfoType == HeroInfoType.HeroInfo, isNew = heroInfoType == HeroInfoType.NewHero;

        groupObj.Shown = true;
        // Reads the fields set above, and activates the skill elements before SyncInfo_Func gives
        // them their levels.
        ShowHero(Data.hero.GetHeroData_Func(heroType), heroGrade, isNew);
        statGroupObj.Shown = sideBtnGroupObj.Shown = !isNew;
        ingredientGroupObj.Shown = lvUpBtnGroupObj.Shown = resetBtnGroupObj.Shown = isOwned;
        newHeroGroupObj.Shown = isNew;
        resetBtnTmp.SetLcz_Func(Localize_UILvReset);
        lvUpTextClass.Deactivate_Func();

        // An owned hero is drawn through its level subscription, a book page directly, and a
        // newcomer shows its names instead of stats.
        if (isOwned) WatchHero();
        else if (isNew) Present();
        else SyncInfo_Func();
    }

    public void Add_NewHero_Func(HeroType heroType, HeroGrade heroGrade) => baseHeroDataList.Add(new BaseHeroData(heroType, heroGrade));

    /// <summary>Presents the first hero of the queue, if there is one. Closing presents the next.</summary>
    public void Activate_NewHero_Func()
    {
        if (baseHeroDataList is not [var next, ..]) return;

        // Taken out before it is shown, so that closing counts only those still waiting. With A
        // and B queued, closing A presents B, and closing B finds the queue empty and closes the
        // screen.
        baseHeroDataList.RemoveAt(0);
        iHeroInfo = null;
        CloseSkillInfo_Func();
        Activate_Func(HeroInfoType.NewHero, next.heroType, next.heroGrade, -1);
    }

    /// <param name="isNextHero">Leaves the screen in view, for paging.</param>
    public void Deactivate_Func(bool isInit = false, bool isNextHero = false)
    {
        if (!isInit)
        {
            // Returns before the cleanup below, which would empty the queue and hide the screen.
            if (heroInfoType == HeroInfoType.NewHero && baseHeroDataList.Count > 0)
            {
                Activate_NewHero_Func();
                return;
            }

            // This and the sorting go by heroInfoType, so both must precede its reset below.
            StopWatchingHero();
            CloseSkillInfo_Func();
            if (isNeedSortUserHeroList) SortHeroes();
            // Equipment changes the power too, and the top bar does not hear of that.
            UI_Top_Manager.Instance.SyncUserPower_Func();
        }

        (iHeroInfo, isNeedSortUserHeroList, heroInfoType) = (null, false, HeroInfoType.None);
        if (!isNextHero) groupObj.Shown = false;
        baseHeroDataList.Clear();
        resetClass.Deactivate_Func();
    }

    public void SelectedSkillElem_Func(UI_HeroInfo_SkillElem_Script skillElemClass)
    {
        // Choosing the skill that is already open closes it.
        if (skillElemWhichOneClass.Compare_Func(skillElemClass))
        {
            CloseSkillInfo_Func();
            return;
        }

        skillElemWhichOneClass.Selected_Func(skillElemClass);
        // A hero that is not owned has no level of its own, so its skills are described at the
        // highest level a hero can reach.
        int heroLv = heroInfoType == HeroInfoType.HeroInfo ? iHeroInfo!.GetLevel_Func() : MaxLvOf(HeroGrade.Myth_Plus);
        skillInfoClass.Activate_Func(skillElemClass.GetHeroSkillType, heroType, heroLv);
    }

    public void CloseSkillInfo_Func()
    {
        skillElemWhichOneClass.SelectCancel_Func();
        skillInfoClass.Deactivate_Func();
    }

    public void CallBtn_NextHero_Func(bool isRight)
    {
        // Found before closing, because Deactivate_Func clears iHeroInfo and may sort the list.
        // Without a neighbour the present hero stays.
        if (UI_HeroManagement_Manager.Instance.GetNextHeroIelem_Func(iHeroInfo, isRight) is not { } neighbour) return;

        Deactivate_Func(isNextHero: true);
        Activate_Func(neighbour);
    }

    public void CallBtn_ShowInfo_Func() => jobInfoClass.Activate_Func();

    public void CallBtn_ElemenalCorrelation_Func() => UI_ElementalCorrelation_Manager.Instance.Activate_Func();

    public void CallBtn_Close_Func() => Deactivate_Func();

    private void ShowHero(HeroData heroData, HeroGrade heroGrade, bool isNew)
    {
        var element = heroData.elementalType;
        elementalInfoClass.Activate_Func(element);
        uI_HeroGradeInfo.SetData_Func(heroType, heroGrade, isPrintTxt: !isNew);
        jobImg.SetNativeSize_Func(Data.ui.GetJobSprite_Func(heroData.heroJob));
        charAndSkillGroupTrf.Position = (isNew ? charAndSkillGroupPosTrf_NewHero : charAndSkillGroupPosTrf_Common).Position;
        bodySG.ShowHero(heroType, heroGrade, isNew ? AnimationType.Hero_ActiveSkill_1 : AnimationType.Idle);

        // An element without colours of its own keeps the gradient shown before.
        if (Data.ui.GetGradationColorArr_Func(element) is { } colors) bgGradientClass.Gradient = BgData.GradientOf(colors);
        bgData.Activate_Func(element);
        elementalPsArr.Stop_Func();
        // The ID of the element is the index, so the order of elementalPsArr must match it. All
        // are stopped first, or the former hero's particles would go on.
        elementalPsArr[EnumChange.GetEnumID_Func(element)].Play_Func();

        skillElemClassArr[0].Activate_Func(heroData.actSkillType, isLock: false, isPrintName: isNew, isSetLvObj: !isNew);
        // The passive skill starts locked for an owned hero only, until SyncInfo_Func passes in
        // its level.
        skillElemClassArr[1].Activate_Func(heroData.psvSkillType, heroInfoType == HeroInfoType.HeroInfo, isNew, !isNew);
    }

    private void Present()
    {
        newHeroTmp.SetLcz_Func(Localize_UINewHero);
        nickTmp.Text = Texts.GetLcz_HeroNick_Func(heroType);
        nameTmp.Text = Texts.GetLcz_Func(heroType);
        newHeroAnim.Play_Func();
        PlaySfx(SoundDataTable.SfxType.NewHero);
    }

    private void SortHeroes()
    {
        // The record is sorted in every mode, the visible list only when the screen was showing an
        // owned hero.
        User.hero.Sort_Func();
        if (heroInfoType == HeroInfoType.HeroInfo) UI_HeroManagement_Manager.Instance.HeroListClass.Sort_Func();
    }
}
