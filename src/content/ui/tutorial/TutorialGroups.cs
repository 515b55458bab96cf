namespace Driftward.Content;

/// <summary>The tutorial, in the order of play.</summary>
public static class TutorialGroups
{
    public static TutorialData_Manager Build() => new([]);
}
