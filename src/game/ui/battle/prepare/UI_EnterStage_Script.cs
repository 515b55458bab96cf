/*
 * Shows the lobby button with its label set anew each time, and passes a press on to
 * Field_Lobby_Manager. Besides the visibility and the label it keeps no state.
 */
namespace Driftward.Game;

/// <summary>The lobby's button that sets off for the current stage.</summary>
public sealed class UI_EnterStage_Script : Component
{
    public required Label tmp;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    public void Activate_Func()
    {
        Node.Shown = true;
        SetLanguage_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None) =>
        tmp.SetLcz_Func(GameDataKeys.Localize_UIAdventure, languageType);

    public void Deactivate_Func() => Node.Shown = false;

    public void CallBtn_Func() => Field_Lobby_Manager.Instance.EnterStage_Func();
}
