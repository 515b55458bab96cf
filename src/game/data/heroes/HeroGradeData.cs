namespace Driftward.Game;

/// <summary>A grade. Its ingredient columns describe evolving from it, and their count includes the hero itself.</summary>
public sealed class HeroGradeData : HeroGradeRow
{
    public new readonly HeroGrade heroGrade, ingredientGrade;

    public HeroGradeData(string key) : base(key)
    {
        heroGrade = ReadEnum<HeroGrade>(nameof(heroGrade));
        ingredientGrade = heroGrade == HeroGrade.Myth_Plus ? HeroGrade.None : ReadEnum<HeroGrade>(nameof(ingredientGrade));
    }
}
