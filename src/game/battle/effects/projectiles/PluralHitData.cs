namespace Driftward.Game;

/// <summary>Where the source of a blow writes down whom it hit, for its launcher's callback to read and empty.</summary>
public static class PluralHitData
{
    private static readonly Dictionary<IPluralHitData, List<HitTheTargetData>> DataDic = [];

    public enum KeyType { Projectile, SkillData_DealWay_Immediately }

    /// <summary>A source of hits.</summary>
    public interface IPluralHitData
    {
        KeyType GetKeyType_Func();
    }

    public static void AddHitData_Func(IPluralHitData iPluralHitData, IFieldSearchable iFs, int dmg)
    {
        if (!DataDic.TryGetValue(iPluralHitData, out var list))
            DataDic[iPluralHitData] = list = [];
        list.Add(new HitTheTargetData(iFs, dmg));
    }

    /// <summary>Logs an error and gives null for a source that has never hit.</summary>
    public static List<HitTheTargetData>? GetDataList_Func(IPluralHitData iPluralHitData) => DataDic.GetValue_Func(iPluralHitData);

    /// <returns>False for a source that has never hit.</returns>
    public static bool TryClearList_Func(IPluralHitData iPluralHitData)
    {
        var list = DataDic.GetValueOrDefault(iPluralHitData);
        list?.Clear();
        return list is not null;
    }

    public readonly record struct HitTheTargetData(IFieldSearchable hittedIfs, int dmg);
}
