namespace Driftward.Game;

/// <summary>One step of a group.</summary>
public sealed record TutorialData_Step(TutorialData_Action actionClass);
