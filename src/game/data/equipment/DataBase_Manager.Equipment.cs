/*
 * Indexes weapons by type and by job with grade, options by key and by category, and level costs
 * by position. Init_Func rebuilds all of these from the tables and the authored options, and has
 * to run before any lookup. Lookups of weapons and option categories throw on an unknown key,
 * while lookups by option key answer null or false. The stats themselves are calculated by
 * EquipData.
 */
using System.Diagnostics.CodeAnalysis;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Weapons, the cost of their levels, and the options that they can roll.</summary>
    public sealed class Equipment
    {
        private Dictionary<EquipmentType, EquipData> equipDataDic = [];
        /// <summary>
        /// Holds the same EquipData objects as equipDataDic, reached by job and then by grade.
        /// </summary>
        private Dictionary<HeroJob, Dictionary<HeroGrade, EquipData>> equipDataJobDicDic = [];
        private Dictionary<string, EquipOptionData> equipOptionDataDic = [];
        private Dictionary<OptionCategory, List<EquipOptionData>> equipOptionDataListDic = [];
        /// <summary>
        /// Level 1 sits at index 0, so the rows of the table have to be in level order without
        /// gaps.
        /// </summary>
        private EquipUpCostData[] upCostDataArr = [];

        /// <summary>The last level that has a row.</summary>
        public int HighestLv => upCostDataArr.Length;

        public void Init_Func(DataTool_EquipOption dataTool)
        {
            equipDataDic = [];
            foreach (var row in GameData.Rows(EquipRow.Schema, key => new EquipData(key)))
            {
                // A second row for a type is an error in the data and stops the loading. IndexBy
                // would silently keep the first row instead.
                if (!equipDataDic.TryAdd(row.equipType, row))
                    throw row.Damaged(nameof(row.equipType), $"{row.equipType} has a row already.");
            }

            // If two weapons share a job and grade, this index keeps the first; the other can
            // still be found by its type.
            equipDataJobDicDic = equipDataDic.Values.GroupBy(row => row.heroJob)
                .ToDictionary(job => job.Key, job => job.IndexBy(row => row.equipGrade));
            equipOptionDataDic = dataTool.eodArr.IndexBy(option => option.GetOptionKey);
            equipOptionDataListDic = dataTool.eodArr.ListsBy(option => option.optionCategory);
            upCostDataArr = GameData.Rows(EquipUpCostRow.Schema, key => new EquipUpCostData(key));
        }

        public EquipData GetEquipData_Func(EquipmentType equipType) => equipDataDic.Required(equipType);

        /// <summary>
        /// Throws when the job has no weapons, and also when it has none of this grade.
        /// </summary>
        public EquipData GetEquipData_Func(HeroJob heroJob, HeroGrade equipGrade) =>
            equipDataJobDicDic.Required(heroJob).Required(equipGrade);

        public EquipData GetEquipData_Func(GachaSystem_Manager.GachaResult_EquipOrScroll drawn) =>
            GetEquipData_Func(drawn.jobType, drawn.equipGrade);

        public EquipData.DefaultStat GetDefaultStat_Func(EquipmentType equipType, int level) =>
            GetEquipData_Func(equipType).GetDefaultStat_Func(level);

        /// <summary>-1 for a grade that no weapon has.</summary>
        public int GetMaxLv_Func(HeroGrade equipGrade) => equipGrade switch
        {
            HeroGrade.Normal => Tuning.Count(Define_EQUIP_MAXLV_NORMAL),
            HeroGrade.Rare => Tuning.Count(Define_EQUIP_MAXLV_RARE),
            HeroGrade.Epic => Tuning.Count(Define_EQUIP_MAXLV_EPIC),
            HeroGrade.Legend => Tuning.Count(Define_EQUIP_MAXLV_LEGEND),
            _ => -1,
        };

        /// <summary>
        /// Valid from 1 to HighestLv; anything else is outside the array and throws.
        /// </summary>
        public EquipUpCostData GetUpCostData_Func(int level) => upCostDataArr[level - 1];

        public EquipOptionData? GetOptionData_Func(string optionKey) => equipOptionDataDic.GetValue_Func(optionKey);

        public bool IsContainOptionData_Func(string optionKey) => equipOptionDataDic.ContainsKey(optionKey);

        public List<EquipOptionData> GetEodList_Func(OptionCategory optionCategory) =>
            equipOptionDataListDic.Required(optionCategory);

        /// <summary>
        /// Draws within one category, which must have at least one option or the lookup throws.
        /// </summary>
        public string GetRandOptionKey_Func(OptionCategory optionCategory) =>
            GetEodList_Func(optionCategory).GetRandItem_Func().GetOptionKey;

        /// <summary>
        /// Draws from the keys of all categories together, without choosing a category first.
        /// </summary>
        public string GetRandOptionKey_Func() => equipOptionDataDic.GetKeys_Func().GetRandItem_Func();

        public bool TryGetEquipOptionData_Func(
            string optionKey, OptionPartType partType, [NotNullWhen(true)] out EquipOptionPartData[]? parts)
        {
            // Assigned up front because an unknown key skips the call below, which would leave the
            // out parameter unset. The missing result then becomes false.
            parts = null;
            return GetOptionData_Func(optionKey)?.TryGetValue_Func(partType, out parts) ?? false;
        }
    }
}
