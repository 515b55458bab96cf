/*
 * Prepares a party and sends it into a stage. The entry methods meet in the five-argument
 * Activate_Func form's shared path: stage details first, then the preset buttons, the hero list
 * and the plates. A press on a row or a plate comes back through OnDeployHero_Func or
 * OnDisbandHero_Func, which change the plates, relight the bonus icons and store the party in the
 * selected preset. StageEnter_Func turns stageType and the dungeon menu's selection into a stage
 * key, stores the party and hands over to Field_Lobby_Manager.
 */
using static Driftward.Game.ScreenServices;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

/// <summary>The screen on which the party is chosen before a stage, a tower floor or a dungeon floor.</summary>
public sealed class UI_BattlePrepare_Manager : Component
{
    public static UI_BattlePrepare_Manager Instance = null!;

    public required Node groupObj, adventureBtnRtrf;
    public required UI_BattlePrepare_DeployHero_Script deployHeroClass;
    public required UI_PartyBuff_Script partyBuffClass;
    public required Image[] partyBuffIconImgArr;
    public required StageElementalData stageElementalData;
    public required UI_PartySelect_Script partySelectClass;
    public required UI_Button_Script adventureBtnClass;
    public required Label enterBtnTmp;

    /// <summary>
    /// Set on opening. It later decides which stage key is looked up, where the party is stored and
    /// how the back button leaves.
    /// </summary>
    private StageType stageType;

    public new bool IsActive => groupObj.Shown;
    public StageType GetStageType => stageType;
    public ElementalType GetStageElementalType => stageElementalData.GetStageElementalType;

    private static UserSystem_Manager.Stage Progress => User.stage;
    /// <summary>
    /// Built anew from the plates at each read, so it has to be read after a change and not before.
    /// </summary>
    private Party Deployed => deployHeroClass.GetDeploiedHeroIdArr_Func(out _);

    public void Init_Func()
    {
        Instance = this;
        deployHeroClass.Init_Func();
        partyBuffClass.Init_Func();
        partySelectClass.Init_Func();
        // With isInit only the group is hidden. The skipped calls include the one that activates
        // UI_StagePorgress_Manager.
        Deactivate_Func(isInit: true);
    }

    public void Activate_NormalStage_Func() => Activate_Func(
        UI_StagePorgress_Manager.GetWorldStr_Func(Progress.GetCurrentWorldData_Func()), Progress.GetCurrentWorldElementalType_Func(),
        Progress.GetDeployHeroData_Func(StageType.Normal), StageType.Normal);

    /// <summary>
    /// The tower's stored party is looked up by element as well as by stage type, so each element
    /// can have its own.
    /// </summary>
    public void Activate_InifiniteTowerStage_Func(ElementalType elementalType, int floorID)
    {
        const StageType Tower = StageType.InfiniteTower;
        string tower = Texts.GetLcz_InfiniteTowerName_Func(elementalType);
        UI_Top_Manager.Instance.Deactivate_Func();
        Activate_Func(
            $"{tower} {UI_Dungeon_Manager.GetFloorStr_Func(Tower, floorID)}", elementalType,
            Progress.GetDeployHeroData_Func(Tower, elementalType), Tower);
    }

    /// <summary>For the floor that is selected in the dungeon menu.</summary>
    public void Activate_EquipDungeon_Func()
    {
        UI_Top_Manager.Instance.Deactivate_Func();
        Activate_Func(
            Lcz.Text(GameDataKeys.Localize_UIDungeonName4), Progress.GetCurrentWorldElementalType_Func(),
            Progress.GetDeployHeroData_Func(StageType.EquipDungeon), StageType.EquipDungeon);
    }

    /// <summary>
    /// The order matters. The plates compare each hero with the stage's element, so
    /// stageElementalData comes before them, and heroes are found by key in the list, so
    /// deployHeroClass must have built it before the party is placed.
    /// </summary>
    public void Activate_Func(string stageName, ElementalType elementalType, Party party, StageType stageType)
    {
        groupObj.Shown = true;
        this.stageType = stageType;
        stageElementalData.Activate_Func(stageName, elementalType);
        partySelectClass.Activate_Func(party);
        deployHeroClass.Activate_Func();
        OnDeployHero_Func(party);
        enterBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIAdventure);
        UI_TutorialSystem_Manager.Instance.OnBegin_UiActivate_BattlePrepare_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            stageElementalData.Deactivate_Func();
            deployHeroClass.Deactivate_Func();
            partySelectClass.Deactivate_Func();
        }

        groupObj.Shown = false;
    }

    public void OnDeployHero_Func(UI_BattlePrepare_HeroListElem_Script elemClass)
    {
        deployHeroClass.OnDeployHero_Func(elemClass);
        RefreshParty();
    }

    /// <summary>
    /// A plate passes itself as plateClass; a list row leaves it null, and the plate is then
    /// searched for.
    /// </summary>
    public void OnDisbandHero_Func(UI_BattlePrepare_HeroListElem_Script elemClass, UI_DeployHero_PlateElem_Script? plateClass = null)
    {
        deployHeroClass.OnDisbandHero_Func(elemClass, plateClass);
        RefreshParty();
    }

    /// <summary>Places a whole party, and stores nothing.</summary>
    public void OnDeployHero_Func(Party party)
    {
        // All plates are emptied before any is filled. Suppose a hero moves from slot 2 to slot 0:
        // in a single pass, filling slot 2 would first disband the old occupant and so clear the
        // marks of a hero who now stands on slot 0.
        for (int slot = 0; slot < party.Length; slot++) deployHeroClass.OnDisbandHero_Func(slot);
        for (int slot = 0; slot < party.Length; slot++) deployHeroClass.OnDeployHero_Func(party[slot], slot);
        SetPartyBuffIcon_Func();
    }

    /// <summary>Lights one icon for each hero who counts towards the bonus.</summary>
    public void SetPartyBuffIcon_Func()
    {
        var ui = Data.ui;
        // Grades count from 0, so grade 0 lights two icons and grade 1 lights three. Without a
        // bonus none is lit.
        int lit = User.battle.TryGetPartyBuff_Func(out int grade, Deployed) ? grade + 2 : 0;
        foreach (var (i, icon) in partyBuffIconImgArr.Index())
            icon.Color = i < lit ? ui.partyBuffIconActiveColor : ui.partyBuffIconDeactiveColor;
    }

    public void StageEnter_Func(Party party)
    {
        var (stageKey, element) = GetDestination();
        if (stageType != StageType.Normal) UI_BottomMenu_Manager.Instance.Deactivate_Func();
        // The party goes to the stage's own record and, if one is selected, to the preset. The one
        // Saving.Soon call comes after both.
        Progress.SetDeployHero_Func(stageType, element, party, isSave: false);
        StoreInPreset(party);
        Saving.Soon();
        Field_Lobby_Manager.Instance.ExitLobby_Func(stageKey, party, stageType);
        Deactivate_Func();
    }

    public void CallBtn_Back_Func()
    {
        // For a normal stage only the plates and the list are cleared here, and the lobby manager
        // takes over. The other types bring back the top bar that their entry methods took away,
        // and then close the whole screen.
        deployHeroClass.Deactivate_Func();
        if (stageType == StageType.Normal)
        {
            Field_Lobby_Manager.Instance.CancleNormalStagePrepare_Func();
            return;
        }

        UI_Top_Manager.Instance.Activate_Func();
        Deactivate_Func();
    }

    public void CallBtn_PartyBuff_Func()
    {
        // The result is ignored and only the grade is passed on. The pop-up ticks the rows up to
        // and including it, so grade 1 ticks rows 0 and 1.
        User.battle.TryGetPartyBuff_Func(out int grade, Deployed);
        partyBuffClass.Activate_Func(grade);
    }

    public void CallBtn_ElemenalCorrelation_Func() => UI_ElementalCorrelation_Manager.Instance.Activate_Func();

    public Node CallTuto_GetTargetData_AdventureBtn_Func() => adventureBtnRtrf;

    /// <summary>
    /// Goes through the button's own click handler, so the tutorial takes the same path as a press.
    /// </summary>
    public void CallTuto_SelectTarget_AdventureBtn_Func() => adventureBtnClass.OnPointerClick_Func(isInvokeBtn: true);

    /// <param name="heroGrade">None stands for any grade, here and in the three hooks below.</param>
    public Node? CallTuto_GetTargetData_DeploySlot_Func(HeroType heroType, HeroGrade heroGrade) =>
        deployHeroClass.GetPlateElem_Func(heroType, heroGrade)?.targetClassData.CallTuto_GetTargetData_Func();

    public void CallTuto_SelectTarget_PartySlot_Func(HeroType heroType, HeroGrade heroGrade) =>
        deployHeroClass.GetPlateElem_Func(heroType, heroGrade)?.targetClassData.CallTuto_SelectTarget_Func();

    public Node? CallTuto_GetTargetData_UserHeroElem_Func(HeroType heroType, HeroGrade heroGrade)
    {
        if (deployHeroClass.GetHeroListElem_Func(heroType, heroGrade) is not { } elem) return null;
        // The row may lie outside the visible part of the list, so it is scrolled into view before
        // its node is handed out as a target.
        deployHeroClass.heroListScroll.Reveal(elem.Node);
        return elem.targetClassData.CallTuto_GetTargetData_Func();
    }

    public void CallTuto_SelectTarget_UserHeroElem_Func(HeroType heroType, HeroGrade heroGrade) =>
        deployHeroClass.GetHeroListElem_Func(heroType, heroGrade)?.targetClassData.CallTuto_SelectTarget_Func();

    /// <summary>
    /// For changes of a single hero. Placing a whole party skips this, so opening the screen or
    /// picking a preset does not write back to the preset.
    /// </summary>
    private void RefreshParty()
    {
        SetPartyBuffIcon_Func();
        StoreInPreset(Deployed);
    }

    private void StoreInPreset(Party party)
    {
        // The selected ID is -1 when no preset is selected, and the change then stays on the
        // plates until the stage is entered.
        if (partySelectClass.GetSelectedPartyID >= 0) Progress.SetDeployHero_Party_Func(partySelectClass.GetSelectedPartyID, party);
    }

    /// <summary>
    /// Tower and dungeon keys come from the floor that the dungeon menu has selected at this
    /// moment, so the menu must still hold that selection. Only the tower gives an element, which
    /// StageEnter_Func passes on when it stores the party; the others give None.
    /// </summary>
    private (string StageKey, ElementalType Element) GetDestination()
    {
        var (stages, menu) = (Data.stage, UI_Dungeon_Manager.Instance);
        return stageType switch
        {
            StageType.InfiniteTower =>
                (stages.GetTowerData_Func(menu.GetSelectedElementalType, menu.GetSelectedFloorID).key, menu.GetSelectedElementalType),
            StageType.EquipDungeon => (stages.GetEquipDungeonData_Func(menu.GetSelectedFloorID).key, ElementalType.None),
            _ => (Progress.GetCurrentStageData_Func().key, ElementalType.None),
        };
    }

    /// <summary>The stage's name, and the element that beats the stage's own.</summary>
    public sealed class StageElementalData
    {
        public required Label stageNameTmp, stageElementalDescTmp;
        public required UI_ElementalInfo_Script elementalInfoClass;

        public ElementalType GetStageElementalType { get; private set; }

        /// <summary>
        /// Takes the place of the stage progress display, which Deactivate_Func brings back, so the
        /// two calls belong in pairs. The stored element is what the plates read when a hero is
        /// deployed.
        /// </summary>
        public void Activate_Func(string stageName, ElementalType elementalType)
        {
            stageNameTmp.Text = stageName;
            UI_StagePorgress_Manager.Instance.Deactivate_Func();
            GetStageElementalType = elementalType;
            elementalInfoClass.Activate_Func(Data.battle.GetInferiorityElementalType_Func(elementalType));
            stageElementalDescTmp.SetLcz_Func(GameDataKeys.Localize_UIBattlePrepareStageElemental);
        }

        public void Deactivate_Func() => UI_StagePorgress_Manager.Instance.Activate_Func();
    }
}
