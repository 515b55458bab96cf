namespace Driftward.Content;

/// <summary>The pop-ups that can open over the lobby and over a battle. Each is brought to the front as it opens.</summary>
public static class GlobalPopUps
{
    public static UI_Global_Manager Build(Node canvas) => canvas.Add(new UI_Global_Manager
    {
        groupObj = Kit.Layer(canvas, "OpenPopUps"),
        uI_RewardPopUp_Manager = RewardPopUp.Build(canvas),
        uI_Package_Manager = PackagePopUp.Build(canvas),
        UI_EquipInfo_Manager = EquipInfoPopUp.Build(canvas),
        uI_EquipOptionInfo_Manager = EquipOptionInfoPopUp.Build(canvas),
        uI_EquipUpgrade_Manager = EquipUpgradePopUp.Build(canvas),
        uI_EquipDismantle_Manager = EquipDismantlePopUp.Build(canvas),
    });
}
