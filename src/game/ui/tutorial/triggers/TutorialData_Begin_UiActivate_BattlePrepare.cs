/*
 * Carries only its type, so opening battle preparation is enough to match.
 */
namespace Driftward.Game;

/// <summary>Battle preparation has opened.</summary>
public sealed class TutorialData_Begin_UiActivate_BattlePrepare : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.UiActivate_BattlePrepare;
}
