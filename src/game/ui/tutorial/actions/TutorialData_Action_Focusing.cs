namespace Driftward.Game;

/// <summary>Frames an element and waits for a tap on it.</summary>
public sealed class TutorialData_Action_Focusing : TutorialData_Action
{
    /// <summary>Whether the tap also presses the element.</summary>
    public bool isInvokeBtnFunc = true;

    public required TutorialData_A_FocusingTarget focusingTargetClass;

    public override ActionType GetActionType => ActionType.Focusing;

    public void SelectTarget_Func()
    {
        if (isInvokeBtnFunc) focusingTargetClass.SelectTarget_Func();
    }
}
