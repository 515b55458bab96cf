namespace Driftward.Content;

/// <summary>Figures on a screen that rules fill with heroes. They breathe as soon as they have one.</summary>
public static class PartyFigures
{
    public const int PartySize = 4;

    /// <summary>Stands on the parent's middle and faces right.</summary>
    public static Skeleton One(Node parent, float height)
    {
        var figure = Figures.Show(parent, height);
        figure.ScaleX = -1;
        figure.Node.Add(new Breath(figure));
        return figure;
    }

    /// <summary>A party side by side, filled from the middle outwards so that a small one stays together.</summary>
    public static Skeleton[] Line(Node parent, float height, float pitch) =>
        [.. new[] { .5f, -.5f, 1.5f, -1.5f }.Select(place => One(parent, height).At(place * pitch, 0))];

    /// <summary>A line that shows the party of the last battle whenever it comes into view.</summary>
    public static Skeleton[] Recent(Node parent, float height, float pitch) =>
        parent.Add(new RecentParty(Line(parent, height, pitch))).Line;

    private sealed class Breath(Skeleton figure) : Component, IUpdated
    {
        public void Update()
        {
            if (figure.Current is null) figure.Play(ClipNames.Idle, loop: true);
        }
    }

    private sealed class RecentParty(Skeleton[] line) : Component
    {
        public Skeleton[] Line => line;

        protected override void OnShown() =>
            UserSystem_Manager.Instance.stage.GetDeployHeroData_Recent_Func().OnDeploySkeletonGraphic_Func(line);
    }
}
