/*
 * Shows one dialogue step at a time: the tutorial manager hides the view at start-up and fills it
 * through Activate_Func, and a tap on it hands control back through NextStep_Func.
 */
namespace Driftward.Game;

/// <summary>A hero and a line of speech, until they are tapped.</summary>
public sealed class UI_Tutorial_Dialogue_Script : Component
{
    public required Node groupObj;
    public required ClipPlayer mainAnim;
    public required Clip startAniClip, repeatAniClip;
    public required Label speakerNameTmp, dialogueTmp;
    public required Skeleton speakerSG;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(TutorialData_Action_Dialogue dialogueData)
    {
        groupObj.Shown = true;
        // The name is looked up here and set as plain text, while the line below hands its key to
        // the label.
        speakerNameTmp.Text = LocalizationSystem_Manager.Instance.GetLcz_Func(dialogueData.speacker);
        speakerSG.ShowHero(dialogueData.speacker, dialogueData.speackerGrade, dialogueData.speackerAniType);
        dialogueTmp.SetLcz_Func(dialogueData.dialogueLczKey);
        mainAnim.Play(dialogueData.aniType switch
        {
            TutorialData_Action_Dialogue.DialogueAni.Start => startAniClip,
            TutorialData_Action_Dialogue.DialogueAni.Repeat => repeatAniClip,
            _ => null,
        });
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Func()
    {
        // Hiding must come first: the next step may be speech too and would show this same node
        // again.
        Deactivate_Func();
        UI_TutorialSystem_Manager.Instance.NextStep_Func();
    }
}
