/*
 * Holds the lobby's screens and drives them as a group. Init_Cor has to run with layer 0 first,
 * which sets Instance and initialises the screens, and then with layer 1, which gives some of them
 * a second step. After that Activate_Func and Deactivate_Func show and hide the lobby, and
 * SetLanguage_Func rewrites its texts. Pop-ups move between this node and groupObj: under groupObj
 * they are hidden along with the lobby, and their sibling index decides what covers them.
 */
using static Driftward.Game.UI_BottomMenu_Manager;

namespace Driftward.Game;

/// <summary>The root of the lobby's screens: it starts them in order, shows and hides them together and layers their pop-ups.</summary>
public sealed class UI_Lobby_Manager : Component
{
    public static UI_Lobby_Manager Instance = null!;

    public required Node groupObj;
    public required UI_Top_Manager uI_Top_Manager;
    public required UI_BottomMenu_Manager uI_Bottom_Manager;
    public required UI_MainLobby_Manager uI_MainLobby_Manager;
    public required UI_HeroManagement_Manager uI_HeroManagement_Manager;
    public required UI_BattlePrepare_Manager uI_BattlePrepare_Manager;
    public required UI_Gacha_Manager uI_Gacha_Manager;
    public required UI_HeroInfo_Manager uI_HeroInfo_Manager;
    public required UI_HeroEvolution_Manager uI_HeroEvolution_Manager;
    public required UI_Port_Manager uI_Port_Manager;
    public required UI_Shop_Manager uI_Shop_Manager;
    public required UI_WorldMap_Manager uI_WorldMap_Manager;
    public required UI_IdleReward_Manager uI_IdleReward_Manager;
    public required UI_Inventory_Manager uI_Inventory_Manager;
    public required UI_StagePorgress_Manager uI_StagePorgress_Manager;
    public required UI_TimeWarp_Manager uI_TimeWarp_Manager;
    public required UI_Dungeon_Manager uI_InfiniteTower_Manager;
    public required UI_StoneUse_Manager uI_StoneUse_Manager;
    public required UI_ElementalCorrelation_Manager uI_ElementalCorrelation_Manager;
    public required UI_Quest_Manager uI_Quest_Manager;
    public required UI_BattlePass_Manager uI_BattlePass_Manager;
    public required UI_ConfirmPopUp_Manager uI_ConfirmPopUp_Manager;
    public required UI_UserLvUp_Manager uI_UserLvUp_Manager;
    public required UI_Option_Manager uI_Option_Manager;
    public required UI_Review_Manager uI_Review_Manager;
    public required UI_GachaPerInfo_Manager uI_GachaPerInfo_Manager;
    public required UI_FrontPackage_Manager uI_FrontPackage_Manager;

    /// <summary>Front is directly under the target screen; Back is one screen further down.</summary>
    public enum LayerType { Front = 0, Back = 1 }

    public IEnumerator Init_Cor(int layer)
    {
        // Another layer does nothing at all and skips the loading call at the end too.
        if (layer is not (0 or 1)) yield break;
        // Layer 0 is waited for because it contains a coroutine, while layer 1 runs through in one
        // go. Either way the front packages start only after the other screens have finished the
        // same layer.
        if (layer == 0) yield return Prepare_Cor();
        else BindToRecord();
        yield return uI_FrontPackage_Manager.Init_Cor(layer);
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    /// <param name="isUiActivate">False leaves the bars and buttons hidden, as while a cleared world is celebrated.</param>
    public void Activate_Func(bool isUiActivate = true)
    {
        groupObj.Shown = true;
        // With false only the group is shown; a second call with true brings up the screens.
        if (!isUiActivate) return;
        uI_Top_Manager.Activate_Func();
        uI_Bottom_Manager.Activate_Func();
        uI_MainLobby_Manager.Activate_Func();
        UI_StageMap_Manager.Instance.Activate_Func();
        uI_StagePorgress_Manager.Activate_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // With isInit the screens are left alone, so the call does not depend on their having been
        // initialised.
        if (!isInit)
        {
            // Activate_Func does not open battle preparation, the dungeon screen or the idle
            // reward, but they may have been opened since. Closing them keeps them from
            // reappearing with the lobby, and for the idle reward it also ends the timer
            // subscription.
            uI_BattlePrepare_Manager.Deactivate_Func();
            uI_Top_Manager.Deactivate_Func();
            uI_Bottom_Manager.Deactivate_Func();
            uI_StagePorgress_Manager.Deactivate_Func();
            uI_InfiniteTower_Manager.Deactivate_Func();
            uI_IdleReward_Manager.Deactivate_Func();
        }

        groupObj.Shown = false;
    }

    /// <summary>Lays an opening pop-up on top of the lobby, or puts a closed one back under the root.</summary>
    public void SetSibling_Func(bool isOn, Node targetTrf) => targetTrf.SetParent(isOn ? groupObj : Node, keepWorld: false);

    /// <summary>Slips a pop-up in under a lobby screen.</summary>
    public void SetPopUpSibling_Func(LayerType layerType, Node popUpTrf, Node targetTrf)
    {
        // The new parent comes first, because a sibling index only has meaning among children of
        // the same node, and the target is expected to lie under groupObj.
        SetSibling_Func(true, popUpTrf);
        // Taking the target's index pushes the target up by one. With the target at 5, Front puts
        // the pop-up at 5 and the target moves to 6; Back puts it at 4, the screen that was there
        // moves to 5 and the target to 6. Back therefore needs a screen below the target, since
        // index 0 would give -1.
        popUpTrf.SiblingIndex = targetTrf.SiblingIndex - (layerType == LayerType.Back ? 1 : 0);
    }

    /// <summary>Rewrites what is in view; the other screens write their texts whenever they open.</summary>
    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        uI_Top_Manager.UserExpClass.SetLvTmp_Func();
        uI_Bottom_Manager.SetLanguage_Func(languageType);
        uI_MainLobby_Manager.SetLanguage_Func(languageType);
        // Hero cards are found by walking the shown nodes, so a screen that holds cards needs no
        // line of its own here. Nodes without the component are passed over.
        foreach (var node in groupObj.Subtree(shownOnly: true)) node.Get<UI_HeroCard_Script>()?.SetLanguage_Func();
        // The main lobby needs no case, because its texts are rewritten above whichever menu is
        // open. A new menu with texts of its own in view does need one.
        switch (uI_Bottom_Manager.GetCurrentMenu_Func())
        {
            case MenuType.Evolution: uI_HeroEvolution_Manager.SetLanguage_Func(); break;
            case MenuType.HeroManagement: uI_HeroManagement_Manager.SetLanguage_Func(languageType); break;
            case MenuType.Shop: uI_Shop_Manager.SetLanguage_Func(languageType); break;
            case MenuType.Dungeon: uI_InfiniteTower_Manager.SetLanguage_Func(); break;
        }
    }

    private IEnumerator Prepare_Cor()
    {
        // Set before anything else, so that the screens can reach the root from within their own
        // initialisation.
        Instance = this;
        uI_Top_Manager.Init_Func(0);
        uI_Bottom_Manager.Init_Func();
        uI_HeroManagement_Manager.Init_Func(0);
        uI_BattlePrepare_Manager.Init_Func();
        // The only step here that can span frames. The screens below are not initialised until it
        // ends, so nothing that runs in the meantime may rely on them.
        yield return uI_MainLobby_Manager.Init_Cor();

        uI_Gacha_Manager.Init_Func();
        uI_HeroInfo_Manager.Init_Func();
        uI_HeroEvolution_Manager.Init_Func(0);
        uI_Port_Manager.Init_Func();
        uI_Shop_Manager.Init_Func(0);
        uI_WorldMap_Manager.Init_Func(0);
        uI_IdleReward_Manager.Init_Func(0);
        uI_Inventory_Manager.Init_Func();
        uI_StagePorgress_Manager.Init_Func();
        uI_TimeWarp_Manager.Init_Func();
        uI_InfiniteTower_Manager.Init_Func(0);
        uI_StoneUse_Manager.Init_Func();
        uI_ElementalCorrelation_Manager.Init_Func();
        uI_Quest_Manager.Init_Func();
        uI_BattlePass_Manager.Init_Func(0);
        uI_ConfirmPopUp_Manager.Init_Func();
        uI_UserLvUp_Manager.Init_Func();
        uI_Option_Manager.Init_Func(0);
        uI_Review_Manager.Init_Func(0);
        uI_GachaPerInfo_Manager.Init_Func();
    }

    /// <summary>
    /// Gives the second step to the same screens that were called with 0 in Prepare_Cor; those
    /// called without a layer are complete after the first. A new screen that takes a layer must be
    /// added to both methods.
    /// </summary>
    private void BindToRecord()
    {
        uI_Top_Manager.Init_Func(1);
        uI_HeroManagement_Manager.Init_Func(1);
        uI_WorldMap_Manager.Init_Func(1);
        uI_HeroEvolution_Manager.Init_Func(1);
        uI_IdleReward_Manager.Init_Func(1);
        uI_Option_Manager.Init_Func(1);
        uI_Review_Manager.Init_Func(1);
        uI_BattlePass_Manager.Init_Func(1);
        uI_Shop_Manager.Init_Func(1);
        uI_InfiniteTower_Manager.Init_Func(1);
    }
}
