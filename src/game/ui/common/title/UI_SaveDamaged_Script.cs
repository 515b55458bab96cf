namespace Driftward.Game;

/// <summary>Tells the player that the save was damaged, and what is played in its place.</summary>
public sealed class UI_SaveDamaged_Script : UI_TitleMessage_Script
{
    protected override string InfoKey => SaveSystem_Manager.Instance.HasLoaded
        ? GameDataKeys.Localize_UINoticeSaveBackup
        : GameDataKeys.Localize_UINoticeSaveLost;

    public IEnumerator Activate_Cor() => Show_Cor(Preferences.IsDamaged);
}
