/*
 * Identifies the plate by hero type and grade, and asks battle preparation for it on each call.
 */
namespace Driftward.Game;

/// <summary>A deployed hero's plate.</summary>
public sealed class TutorialData_A_FT_BattlePrepare_PartySlot(DataBase_Manager.Hero.BaseHeroData baseHeroData)
    : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.BattlePrepare_PartySlot;

    /// <summary>
    /// Asked again while the frame is shown, so the frame can follow the plate.
    /// </summary>
    public override TargetData GetTargetData_Func() =>
        new(UI_BattlePrepare_Manager.Instance.CallTuto_GetTargetData_DeploySlot_Func(baseHeroData.heroType, baseHeroData.heroGrade));

    public override void SelectTarget_Func() =>
        UI_BattlePrepare_Manager.Instance.CallTuto_SelectTarget_PartySlot_Func(baseHeroData.heroType, baseHeroData.heroGrade);
}
