using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

// The search for evolutions. It runs a target a step whenever heroes come or go, and at once when a screen needs its answer.
public sealed partial class UI_AutoEvolute_Script
{
    private static readonly HeroGrade[] HeroGradeArr = [HeroGrade.Rare_Plus, HeroGrade.Rare, HeroGrade.Normal_Plus, HeroGrade.Normal];
    private static readonly List<AutoEvoluteData> AutoEvoluteDataList = [];

    private static bool IsCalcImmediately;
    private static Routine? CalcEvoluteUserHeroKeyListCor;

    public static bool IsEvoluteHeroHave => AutoEvoluteDataList.Count > 0;

    public static void SetCalcImmediately_Func(bool isImmediately) => IsCalcImmediately = isImmediately;

    /// <param name="isNew">False keeps the results of a finished search, if it had any.</param>
    public static void SetCalc_Func(bool isNew)
    {
        if (!isNew && IsEvoluteHeroHave && CalcEvoluteUserHeroKeyListCor is not { IsRunning: true }) return;

        Coroutine_C.StopCoroutine_Func(CalcEvoluteUserHeroKeyListCor);
        CalcEvoluteUserHeroKeyListCor = Coroutine_C.StartCoroutine_Func(SetCalc_Cor());
    }

    private static void CallDel_UserHeroNumChanged_Func()
    {
        SetCalcImmediately_Func(false);
        SetCalc_Func(isNew: true);
    }

    private static IEnumerator SetCalc_Cor()
    {
        AutoEvoluteDataList.Clear();
        foreach (var grade in HeroGradeArr)
        {
            if (!IsCalcImmediately) yield return null;

            List<UserData_Hero> free = [.. User.hero.GetUserHeroData_Func(grade)];
            while (free.Count > 0)
            {
                if (TakeFirstEvolution(free, Data.hero.GetHeroGradeData_Func(grade)) is { } found) AutoEvoluteDataList.Add(found);
                if (!IsCalcImmediately) yield return null;
            }
        }
    }

    /// <summary>Takes the first hero out of the list, and its partners too if there are enough of them. Level plays no part.</summary>
    private static AutoEvoluteData? TakeFirstEvolution(List<UserData_Hero> free, HeroGradeData recipe)
    {
        var target = free[0];
        free.RemoveAt(0);
        if (recipe.ingredientCount is not (2 or 3)) return null;

        UserData_Hero[] partners = [.. free.Where(Fits).Take(recipe.ingredientCount - 1)];
        if (partners.Length < recipe.ingredientCount - 1) return null;

        free.RemoveAll(partners.Contains);
        return new AutoEvoluteData(target.userHeroKey, [.. partners.Select(partner => partner.userHeroKey)]);

        bool Fits(UserData_Hero hero) =>
            recipe.isSameHeroType ? hero.heroType == target.heroType : hero.GetElementalType == target.GetElementalType;
    }

    /// <summary>One possible evolution: a hero and the one or two of its own grade that it would use up.</summary>
    public readonly record struct AutoEvoluteData(int evolutionUserHeroKey, int[] ingredientUserHeroKeyArr);
}
