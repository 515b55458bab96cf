namespace Driftward.Content;

/// <summary>The cast: every hero and monster as a figure with its skin and clips.</summary>
public static class Figures
{
    /// <summary>From the feet to the top of a hero's hat, in pixels of the figure.</summary>
    private const float Height = 220;

    private static readonly HeroGrade[] HeroGrades = [HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend, HeroGrade.Myth];
    private static readonly MonsterGrade[] MonsterGrades = [MonsterGrade.Normal, MonsterGrade.Boss, MonsterGrade.ChapBoss];
    private static readonly Dictionary<Figure, PoseClip[]> Clips = [];

    public static IEnumerable<(HeroType Type, HeroGrade Grade)> Heroes =>
        from type in Enum.GetValues<HeroType>().Except([HeroType.None, HeroType.Test])
        from grade in HeroGrades
        select (type, grade);

    public static IEnumerable<(MonsterType Type, MonsterGrade Grade)> Monsters =>
        from type in Enum.GetValues<MonsterType>().Except([MonsterType.None, MonsterType.Test])
        from grade in MonsterGrades
        select (type, grade);

    /// <summary>A plus grade looks like its base grade.</summary>
    public static SkeletonData Of(HeroType hero, HeroGrade grade) => Dress(
        Figure.Get("figures/heroes", hero),
        EnumChange.GetEnumID_Func(grade) is > 0 and var step ? AssetName.Of(HeroGrades[step]) : null,
        figure => RigClips.ForHero(figure, SkillHits.Of(hero)));

    public static SkeletonData Of(MonsterType monster, MonsterGrade grade) => Dress(
        FigureOf(monster, grade),
        grade switch { MonsterGrade.Normal or MonsterGrade.None => null, MonsterGrade.Boss => "elite", MonsterGrade.ChapBoss => "boss" },
        RigClips.ForMonster);

    /// <summary>A chapter boss is its monster in a crown, but for the King of the Deep, whose spawn the blue slimes are.</summary>
    public static Figure FigureOf(MonsterType monster, MonsterGrade grade) =>
        (monster, grade) is (MonsterType.Slime_Blue, MonsterGrade.ChapBoss)
            ? Figure.Get("figures/monsters/king-of-the-deep")
            : Figure.Get("figures/monsters", monster);

    /// <summary>A figure in a screen, standing on its node and breathing. Without one it is empty until it is given a hero.</summary>
    /// <param name="height">A hero's height, in canvas pixels.</param>
    public static Skeleton Show(Node parent, float height, SkeletonData? data = null, string name = "figure")
    {
        var skeleton = parent.AddChild(name).Add(new Skeleton { PixelsPerUnit = Height / height, InRealTime = true });
        skeleton.SetSDA_Func(data);
        skeleton.Play(ClipNames.Idle, loop: true);
        return skeleton;
    }

    private static SkeletonData Dress(Figure figure, string? skin, Func<Figure, PoseClip[]> animate)
    {
        if (!Clips.TryGetValue(figure, out var clips))
            Clips[figure] = clips = animate(figure);
        return new SkeletonData(figure, skin, clips);
    }
}
