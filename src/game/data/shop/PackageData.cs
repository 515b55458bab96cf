/*
 * Joins a package row to its product, its hero and the conditions that begin it. The constructor
 * turns the columns into typed values, and the Package index then sorts the rows by dataType and
 * by kind of condition. A caller tests an offer with IsBeginConditionDone_Func, which finds the
 * matching condition and compares it with a given value or, by default, with the player's present
 * one.
 */
using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Game;

/// <summary>How and when a product is offered: in the shop's rotation (Default) or as a timed offer (Front).</summary>
public sealed class PackageData : PackageRow
{
    /// <summary>As the value to test a condition with: the player's present one.</summary>
    public const int CurrentValue = -1;

    public new readonly PackageBgType packageBgType;
    public new readonly DataType dataType;
    /// <summary>
    /// Read for timed offers alone. For other packages this and heroGrade keep their enums' zero
    /// value, and so does the result of GetBaseHeroData.
    /// </summary>
    public new readonly HeroType heroType;
    public new readonly HeroGrade heroGrade;
    public new readonly BeginConditionData[] beginConditionDataArr;

    public PackageData(string key) : base(key)
    {
        packageBgType = ReadEnum<PackageBgType>(nameof(packageBgType));
        dataType = ReadEnum<DataType>(nameof(dataType));
        if (dataType == DataType.Front)
            (heroType, heroGrade) = (ReadEnum<HeroType>(nameof(heroType)), ReadEnum<HeroGrade>(nameof(heroGrade)));
        // Each condition has three fields: kind, min and max. MaxEquipLevel is the kind that uses
        // max, but the field must be present for the others too.
        beginConditionDataArr = ReadList(nameof(beginConditionDataArr), text =>
        {
            var fields = Split(text, 3);
            return new BeginConditionData(ParseEnum<BeginCondition>(fields[0]), fields[1].ToInt(), fields[2].ToInt());
        });
    }

    public enum DataType { None = 0, Default = 10, Front = 20 }

    public BaseHeroData GetBaseHeroData => new(heroType, heroGrade);

    public BaseHeroData GetBaseHeroData_Func() => GetBaseHeroData;

    public GoodsData GetGoodsData_Func() => DataBase_Manager.Instance.goods.GetGoodsData_Func(goodsDataKey);

    public string? GetTitleLczStr_Func()
    {
        var texts = LocalizationSystem_Manager.Instance;
        // The name text of a timed offer is a format string into which the hero's name is put; a
        // rotating package uses its text unchanged. A package of type None has no title.
        return dataType switch
        {
            DataType.Default => texts.GetLcz_Func(GetGoodsData_Func().nameKey),
            DataType.Front => string.Format(texts.GetLcz_Func(GetGoodsData_Func().nameKey), texts.GetLcz_Func(heroType)),
            _ => null,
        };
    }

    public void OnImpressionLog_Func() => LogSystem_Manager.Instance.SetPackage_Impression_Func(impressionLogKey);

    public bool TryGetBeginConditionDataArr_Func(out BeginConditionData[] conditions)
    {
        // Hands out the package's own array, not a copy, so callers must not change its entries.
        conditions = beginConditionDataArr;
        return conditions.Length > 0;
    }

    /// <summary>Tests the first condition of that kind; false when there is none.</summary>
    public bool IsBeginConditionDone_Func(BeginCondition beginCondition, int value = CurrentValue) =>
        Array.Find(beginConditionDataArr, condition => condition.beginCondition == beginCondition)?.IsDone_Func(value) ?? false;

    /// <summary>What the player must have reached for the package to be offered.</summary>
    public sealed record BeginConditionData(BeginCondition beginCondition, int min, int max)
    {
        public bool IsDone_Func(int value = CurrentValue)
        {
            // A value of -1 means that the player's state is read, so -1 itself cannot be tested
            // as a value.
            var reached = value == CurrentValue ? GetPlayersValue() : value;
            // With min 3, WorldClear holds at world 3 alone and WorldOver from world 4 on. The
            // kinds compared with == stop holding once the player has gone past min, while
            // MaxEquipLevel includes both of its ends.
            return beginCondition switch
            {
                BeginCondition.EquipDungeonClear or BeginCondition.UserLVUP or BeginCondition.WorldClear => reached == min,
                BeginCondition.MaxEquipLevel => min <= reached && reached <= max,
                BeginCondition.WorldOver => reached > min,
                _ => false,
            };
        }

        /// <summary>
        /// Picks the figure that belongs to the kind of condition. The 0 for other kinds has no
        /// effect, as IsDone_Func answers false for them whatever the value.
        /// </summary>
        private int GetPlayersValue()
        {
            var player = UserSystem_Manager.Instance;
            return beginCondition switch
            {
                BeginCondition.EquipDungeonClear => player.stage.GetCurrentDungeonFloor_Func(StageType.EquipDungeon, ElementalType.None),
                BeginCondition.UserLVUP => player.common.UserLv,
                BeginCondition.MaxEquipLevel => player.equipment.GetBestEquipLv,
                BeginCondition.WorldOver or BeginCondition.WorldClear => player.stage.GetCurrentWorldID_Func(),
                _ => 0,
            };
        }
    }
}
