namespace Driftward.Game;

/// <summary>A marker for scenes. In spite of its name it is no trigger, and it has no behaviour.</summary>
public sealed class TutorialData_Begin_UiIdleRewardDone : Component;
