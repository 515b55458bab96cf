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

    /// <summary>A party side by side about the parent's middle, whichever of its slots are empty.</summary>
    public static Skeleton[] Line(Node parent, float height, float pitch)
    {
        Skeleton[] line = [.. Enumerable.Range(0, PartySize).Select(_ => One(Kit.Box(parent, "place"), height))];
        parent.Add(new Abreast(line, pitch));
        return line;
    }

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

    /// <summary>The rules leave the figure of an empty slot transparent.</summary>
    private sealed class Abreast(Skeleton[] line, float pitch) : Component, ILateUpdated
    {
        public void LateUpdate()
        {
            float x = (1 - line.Count(figure => figure.Color.A > 0)) * pitch / 2;
            foreach (var figure in line)
            {
                figure.Node.Parent!.At(x, 0);
                if (figure.Color.A > 0) x += pitch;
            }
        }
    }

    private sealed class RecentParty(Skeleton[] line) : Component
    {
        public Skeleton[] Line => line;

        protected override void OnShown() =>
            UserSystem_Manager.Instance.stage.GetDeployHeroData_Recent_Func().OnDeploySkeletonGraphic_Func(line);
    }
}
