/*
 * Supplies the hero screen's level-up button, which the base class frames and presses.
 */
namespace Driftward.Game;

/// <summary>The hero screen's level-up button.</summary>
public sealed class TutorialData_A_FT_HeroInfo_LvUpBtn : TutorialData_A_FT_Button
{
    public override TargetType GetTargetType => TargetType.HeroInfo_LvUpBtn;

    protected override TargetClassData? Button => UI_HeroInfo_Manager.Instance.targetClassData_lvUpBtn;
}
