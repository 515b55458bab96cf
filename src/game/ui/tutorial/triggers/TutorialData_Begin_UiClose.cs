/*
 * Compares a closed screen with the one given at construction; CheckBegin_Func holds only when the
 * two values are equal.
 */
namespace Driftward.Game;

/// <summary>A screen has been closed.</summary>
public sealed class TutorialData_Begin_UiClose(TutorialData_Begin_UiClose.CloseUi closeUiType) : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.UiClose;

    public enum CloseUi { None = 0, Gacha = 10, IdleReward = 20 }

    public bool CheckBegin_Func(CloseUi closeUi) => closeUi == closeUiType;
}
