namespace Driftward.Game;

/// <summary>A pulsing frame over an element of another screen. A tap on it presses the element, if the step says so.</summary>
public sealed class UI_Tutorial_Focusing_Script : Component, ILateUpdated
{
    public required Node groupObj, focusRtrf;
    public required ClipPlayer focusAnim;

    private TutorialData_Action_Focusing? focusingDataClass;

    public void Init_Func() => Deactivate_Func();

    /// <returns>False, with nothing shown, when the step's target is not there.</returns>
    public bool Activate_Func(TutorialData_Action_Focusing focusingData)
    {
        if (TargetOf(focusingData) is not { } target) return false;
        focusingDataClass = focusingData;
        groupObj.Shown = true;
        Cover(target);
        focusAnim.Play_Func();
        return true;
    }

    public void Deactivate_Func()
    {
        groupObj.Shown = false;
        focusingDataClass = null;
    }

    public void CallBtn_Func()
    {
        // The press may start the next group and show a new frame, so this group and this frame are done with first.
        var step = focusingDataClass!;
        bool isCleared = UI_TutorialSystem_Manager.Instance.IsTutoClear_Func();
        Deactivate_Func();
        step.SelectTarget_Func();
        if (!isCleared) UI_TutorialSystem_Manager.Instance.NextStep_Func();
    }

    // A target's screen is usually still springing open when the frame appears.
    void ILateUpdated.LateUpdate()
    {
        if (focusingDataClass is null) return;
        if (TargetOf(focusingDataClass) is { } target)
        {
            Cover(target);
            return;
        }

        // The target has gone, as when a battle ends under the frame.
        Deactivate_Func();
        UI_TutorialSystem_Manager.Instance.NextStep_Func();
    }

    private static Node? TargetOf(TutorialData_Action_Focusing step) =>
        step.focusingTargetClass.GetTargetData_Func().targetRtrf is { IsLive: true } target ? target : null;

    private void Cover(Node element)
    {
        element.Parent?.GetAbove<ScrollView>()?.Reveal(element);
        (focusRtrf.Size, focusRtrf.Position) = (element.WorldRect.Size, element.WorldRect.Center);
    }
}
