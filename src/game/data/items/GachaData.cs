namespace Driftward.Game;

/// <summary>A draw: a weight for each grade, and a pool of candidates.</summary>
public sealed class GachaData : GachaRow
{
    public new readonly PoolCategory poolCategory;

    /// <summary>Null for the category None.</summary>
    public readonly PoolData? poolData;

    public GachaData(string key) : base(key)
    {
        poolCategory = ReadEnum<PoolCategory>(nameof(poolCategory));
        poolData = poolCategory switch
        {
            PoolCategory.Hero => new HeroTypePoolData(ReadList(nameof(poolArr), ParseEnum<HeroType>)),
            PoolCategory.Weapon or PoolCategory.Scroll => new HeroJobPoolData(ReadList(nameof(poolArr), ParseEnum<HeroJob>)),
            PoolCategory.NewHero => new NewHeroPoolData(),
            _ => null,
        };
    }

    public enum PoolCategory { None = 0, Hero = 10, Weapon = 20, Scroll = 30, NewHero = 40 }

    public HeroGrade GetGachaGrade_Func() => GetGachaGrade_Func(Random_C.Random_Func(0f, totalPer));

    /// <summary>The grade for a roll from 0 to the total. Myth takes what the lower grades leave of the total, if they leave any.</summary>
    public HeroGrade GetGachaGrade_Func(float roll)
    {
        ReadOnlySpan<(HeroGrade Grade, float Weight)> weights =
            [(HeroGrade.Normal, normalPer), (HeroGrade.Rare, rarePer), (HeroGrade.Epic, epicPer), (HeroGrade.Legend, legendPer)];
        var highest = HeroGrade.Myth;
        foreach (var (grade, weight) in weights)
        {
            if (roll < weight)
                return grade;
            roll -= weight;
            if (weight > 0)
                highest = grade;
        }

        // The roll includes the total itself, and rounding can leave a crumb of it over: neither is a share for Myth.
        const float crumb = 1e-5f;
        var mythShare = totalPer - (normalPer + rarePer + epicPer + legendPer);
        return mythShare > totalPer * crumb ? HeroGrade.Myth : highest;
    }

    /// <summary>The candidates of a draw.</summary>
    public abstract class PoolData;

    /// <summary>A candidate that is listed twice is twice as likely.</summary>
    public abstract class PoolData<T>(T[] poolArr) : PoolData
    {
        public readonly T[] poolArr = poolArr;

        public T GetRandItem_Func() => poolArr.GetRandItem_Func();
    }

    public sealed class HeroTypePoolData(HeroType[] poolArr) : PoolData<HeroType>(poolArr);

    public sealed class HeroJobPoolData(HeroJob[] poolArr) : PoolData<HeroJob>(poolArr);

    /// <summary>Has no candidates of its own: they are the heroes that the player lacks.</summary>
    public sealed class NewHeroPoolData() : PoolData<bool>([]);
}
