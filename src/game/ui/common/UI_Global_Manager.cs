namespace Driftward.Game;

/// <summary>The root of the pop-ups that are drawn above every other screen, in the lobby and in battle.</summary>
public sealed class UI_Global_Manager : Component
{
    public static UI_Global_Manager Instance = null!;

    public required Node groupObj;
    public required UI_RewardPopUp_Manager uI_RewardPopUp_Manager;
    public required UI_Package_Manager uI_Package_Manager;
    public required UI_EquipInfo_Manager UI_EquipInfo_Manager;
    public required UI_EquipOptionInfo_Manager uI_EquipOptionInfo_Manager;
    public required UI_EquipUpgrade_Manager uI_EquipUpgrade_Manager;
    public required UI_EquipDismantle_Manager uI_EquipDismantle_Manager;

    public IEnumerator Init_Cor(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            uI_RewardPopUp_Manager.Init_Func();
            yield return uI_Package_Manager.Init_Cor(0);
            yield return UI_EquipInfo_Manager.Init_Cor();
            yield return uI_EquipOptionInfo_Manager.Init_Cor();
            yield return uI_EquipUpgrade_Manager.Init_Cor();
            yield return uI_EquipDismantle_Manager.Init_Cor();
        }
        else if (layer == 1)
        {
            yield return uI_Package_Manager.Init_Cor(1);
        }
    }

    /// <summary>Lays an opening pop-up on top of this layer, or puts a closed one back under the root.</summary>
    public void SetSibling_Func(bool isOn, Node targetTrf) => targetTrf.SetParent(isOn ? groupObj : Node, keepWorld: false);
}
