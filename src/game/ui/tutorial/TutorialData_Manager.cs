namespace Driftward.Game;

/// <summary>The whole tutorial. Of two groups on one trigger the earlier blocks the later, also while its conditions fail.</summary>
public sealed record TutorialData_Manager(TutorialData_Group[] groupClassArr);
