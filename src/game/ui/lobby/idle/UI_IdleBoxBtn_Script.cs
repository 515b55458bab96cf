/*
 * Lays a button over the storage box in the field and opens the idle reward on a tap. The box's
 * position is converted to a screen position once for each activation, so the button does not
 * follow a camera that moves afterwards.
 */
namespace Driftward.Game;

/// <summary>The button that lies over the ship's storage box.</summary>
public sealed class UI_IdleBoxBtn_Script : Component
{
    public required Node groupObj;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData => targetClassData;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func()
    {
        // While the tutorial keeps it locked, the button stays as it was, which is hidden after
        // Init_Func or Deactivate_Func.
        if (!UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.IdleBox)) return;
        groupObj.Shown = true;
        groupObj.Position = CameraSystem_Manager.Instance.GetScreenPos_Func(Field_Lobby_Manager.Instance.GetStoragePos_Func());
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Func() => UI_IdleReward_Manager.Instance.Activate_Func();
}
