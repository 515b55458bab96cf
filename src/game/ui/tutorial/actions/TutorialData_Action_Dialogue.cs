/*
 * Holds the data of a speech step, which the tutorial manager passes to the dialogue view; only
 * the text key must be given, as the other fields have defaults.
 */
namespace Driftward.Game;

/// <summary>A hero says one line, which waits for a tap.</summary>
public sealed class TutorialData_Action_Dialogue : TutorialData_Action
{
    public enum DialogueAni { None = 0, Start = 10, Repeat = 20 }

    public required string dialogueLczKey;
    public HeroType speacker = HeroType.Red;
    public HeroGrade speackerGrade = HeroGrade.Normal;
    public AnimationType speackerAniType = AnimationType.Idle;
    public DialogueAni aniType = DialogueAni.Start;

    public override ActionType GetActionType => ActionType.Dialogue;
}
