/*
 * Fills and shows the pop-up of explanations. The texts are set at each opening, so a language
 * changed while it was closed shows the next time.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

/// <summary>The pop-up that explains the equipment dungeon.</summary>
public sealed class UI_EquipDungeon_Info_Script : Component
{
    private static readonly string[] LineKeys =
        [Localize_UIEquipDungeonDesc1, Localize_UIEquipDungeonDesc2, Localize_UIEquipDungeonDesc3, Localize_UIEquipDungeonDesc4];

    public required Node groupObj;
    public required Label titleTmp, subtitleTmp;
    public required Label[] descTitleTmpArr;

    public void Activate_Func()
    {
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        titleTmp.SetLcz_Func(Localize_UIDungeonInfo);
        subtitleTmp.SetLcz_Func(Localize_UIDungeonName4);
        // Pairs labels and keys by position and stops at the shorter list: with three labels the
        // fourth text is left out.
        foreach (var (line, key) in descTitleTmpArr.Zip(LineKeys)) line.SetLcz_Func(key);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
