/*
 * Passes the hero type to the skill controller, which supplies the node to frame and also carries
 * out the press.
 */
namespace Driftward.Game;

/// <summary>A hero's skill button.</summary>
public sealed class TutorialData_A_FT_Ingame_HeroControlElem(HeroType heroType) : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.Ingame_HeroControlElem;

    public override TargetData GetTargetData_Func() => new(UI_HeroSkillController_Manager.Instance.CallTuto_GetTargetData_Func(heroType));

    public override void SelectTarget_Func() => UI_HeroSkillController_Manager.Instance.CallTuto_SelectTarget_Func(heroType);
}
