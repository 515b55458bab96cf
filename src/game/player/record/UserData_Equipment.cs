/*
 * Holds one piece's key, type, level and options, and asks the equipment table for its stats,
 * grade, job and name. Options are rolled first by GenerateOptionDataArr_Func, and the array is
 * then handed to Generate_Func, which stores it. The upgrade methods change only the level and the
 * failure count; saving and the level cap are left to the caller.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>One owned piece of equipment with its rolled options.</summary>
public sealed class UserData_Equipment
{
    public struct UserOptionData
    {
        public string optionKey;
        public float bonusValue;

        /// <summary>A bonus of exactly 0 asks for a random one.</summary>
        public static UserOptionData Generate_Func(string optionKey, float bonusValue = 0) => new()
        {
            optionKey = optionKey,
            bonusValue = bonusValue != 0 ? bonusValue : Rng.Range(
                Tuning.Value(GameDataKeys.Define_EQUIP_OPTION_RANDOMVALUE_MIN),
                Tuning.Value(GameDataKeys.Define_EQUIP_OPTION_RANDOMVALUE_MAX)),
        };

        /// <summary>
        /// The array is certain to be there only when the result is true, so test that first.
        /// </summary>
        public readonly bool TryGetEOD_Func(
            Equipment.OptionPartType optionCategoryType, [NotNullWhen(true)] out EquipOptionPartData[]? equipOptionDataArr) =>
            Table.TryGetEquipOptionData_Func(optionKey, optionCategoryType, out equipOptionDataArr);
    }

    public int userEquipKey;
    public EquipmentType equipType;
    public int equipLv = 1;
    public UserOptionData[] optionDataArr = [];
    public int upgradeFailCnt;

    /// <summary>
    /// The default object hash is not unique and can differ between runs, so use userEquipKey for
    /// anything that is saved.
    /// </summary>
    public int GetInstance => GetHashCode();

    private static DataBase_Manager.Equipment Table => DataBase_Manager.Instance.equipment;

    /// <summary>
    /// The option array is kept and not copied, so a later change to it also changes the piece.
    /// </summary>
    public static UserData_Equipment Generate_Func(
        int userEquipKey, EquipmentType equipmentType, UserOptionData[] userOptionDataArr, int lv = 1) =>
        new() { userEquipKey = userEquipKey, equipType = equipmentType, equipLv = lv, optionDataArr = userOptionDataArr };

    /// <summary>
    /// Rolls one option for each category that the type lists, in the table's order; a category
    /// listed twice is rolled twice.
    /// </summary>
    public static UserOptionData[] GenerateOptionDataArr_Func(EquipmentType equipType) =>
        [.. Table.GetEquipData_Func(equipType).optionCategoryArr.Select(GenerateOptionData_Func)];

    public static UserOptionData GenerateOptionData_Func(Equipment.OptionCategory optionCategory) =>
        UserOptionData.Generate_Func(Table.GetRandOptionKey_Func(optionCategory));

    public EquipData.DefaultStat GetDefaultStat_Func() => Table.GetDefaultStat_Func(equipType, equipLv);

    public EquipData GetEquipData_Func() => Table.GetEquipData_Func(equipType);

    public HeroGrade GetEquipGrade_Func() => GetEquipData_Func().equipGrade;

    public HeroJob GetJob_Func() => GetEquipData_Func().heroJob;

    public int GetMaxLv_Func() => Table.GetMaxLv_Func(GetEquipGrade_Func());

    public string GetNameLcz_Func() => GetEquipData_Func().GetNameLcz_Func();

    /// <summary>
    /// The hero holds the link to its piece and the piece holds none back, so the manager has to be
    /// asked.
    /// </summary>
    public bool IsArmed_Func() => UserSystem_Manager.Instance.equipment.IsArmed_Func(userEquipKey);

    public void SetUpgradeSuccess_Func()
    {
        equipLv++;
        // Starting over here makes the counter the number of failures since the last success.
        upgradeFailCnt = 0;
    }

    public void SetUpgradeFail_Func() => upgradeFailCnt++;

    public UI_ItemElem_Equip_Script GetSpawnEquipElemClass_Func(
        Node parentTrf, float scale = 1, bool isEquiped = false, Action<UI_ItemElem_Script>? selectCallback = null,
        bool isAniPlay = true) =>
        UI_ItemElem_Equip_Script.Activate_Func(this, parentTrf, scale, isEquiped, selectCallback, isAniPlay);
}
