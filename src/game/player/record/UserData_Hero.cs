/*
 * Computes a hero's stats on demand from the hero tables and the worn piece, with StatType
 * choosing which of the two count. Hit points and defence rate make up the hpWorth, damage with
 * the critical values and attack interval makes up the DPS, and the table turns both into power.
 * The power is cached in totalPower behind isDirtyValue: a new level or grade raises the flag, and
 * the next GetPower_Func recomputes.
 */
namespace Driftward.Game;

/// <summary>One owned hero. Its stats combine the hero tables with the piece it wears; its power is cached and not saved.</summary>
public sealed class UserData_Hero
{
    [Flags]
    public enum StatType
    {
        None = 0,
        Hero = 2,
        Equip = 4,
        /// <summary>
        /// The two sources are separate bits, 2 and 4, so Total is 6 and HasFlag finds either of
        /// them in it.
        /// </summary>
        Total = Hero | Equip,
    }

    public int userHeroKey;
    public HeroType heroType;
    public HeroGrade heroGrade;
    public int level = 1;
    /// <summary>
    /// Keys are issued from 1 upwards, which leaves 0 to mean that nothing is worn.
    /// </summary>
    public int userEquipKey;

    /// <summary>
    /// A hero made by the parameterless constructor starts with the flag down and a power of 0, so
    /// SetPower_Func must run before its power is read.
    /// </summary>
    private bool isDirtyValue;
    private float totalPower;

    public UserData_Hero(int userHeroKey, DataBase_Manager.Hero.BaseHeroData baseHeroData, int level = 1)
    {
        this.userHeroKey = userHeroKey;
        heroType = baseHeroData.heroType;
        heroGrade = baseHeroData.heroGrade;
        this.level = level;
        // Has to come last, as the calculation reads the type, grade and level set above.
        SetPower_Func(StatType.Total);
    }

    private UserData_Hero() { }

    public int UserHeroKey => userHeroKey;
    public HeroType HeroType => heroType;
    public HeroGrade HeroGrade => heroGrade;
    public int Level => level;
    public int UserEquipKey => userEquipKey;
    public bool IsArmed => userEquipKey > 0;
    public ElementalType GetElementalType => GetElementalType_Func();
    public int GetInstance => GetHashCode();

    private static DataBase_Manager.Hero Table => DataBase_Manager.Instance.hero;
    private HeroData Row => Table.GetHeroData_Func(heroType);

    public void LevelUp_Func()
    {
        level++;
        isDirtyValue = true;
    }

    public void LevelReset_Func()
    {
        level = 1;
        isDirtyValue = true;
    }

    public void OnEvolve_Func()
    {
        heroGrade = Table.GetEvolutionGrade_Func(heroGrade);
        isDirtyValue = true;
    }

    /// <summary>
    /// Changes only the link and leaves the cached power as it is; SetPower_Func is what renews it
    /// afterwards.
    /// </summary>
    public void SetArmed_Func(int userEquipKey) => this.userEquipKey = userEquipKey;

    public void SetDisarmed_Func() => userEquipKey = 0;

    public bool TryGetUserEquipData_Func(out int userEquipKey)
    {
        // An unarmed hero hands out -1 here, although the field itself holds 0.
        userEquipKey = IsArmed ? this.userEquipKey : -1;
        return IsArmed;
    }

    /// <summary>Recomputes the cached power now, or leaves that to its next reader.</summary>
    public void SetPower_Func(bool isCalculating = false)
    {
        isDirtyValue = !isCalculating;
        if (isCalculating) SetPower_Func(StatType.Total);
    }

    /// <summary>
    /// An argument of 0 means not given and is worked out from statType. The result replaces the
    /// cached power, while the flag is left to the caller.
    /// </summary>
    public int SetPower_Func(StatType statType, float hpWorth = 0, float dps = 0)
    {
        if (hpWorth == 0) hpWorth = GetHpWorth_Func(statType);
        if (dps == 0) dps = GetDPS_Func(statType);
        int power = Table.GetPower_Func(hpWorth, dps, heroType);
        totalPower = power;
        return power;
    }

    public float GetPower_Func(StatType statType, float hpWorth = 0, float dps = 0)
    {
        if (!isDirtyValue) return totalPower;
        isDirtyValue = false;
        return SetPower_Func(statType, hpWorth, dps);
    }

    public int GetHp_Func(StatType statType) =>
        Saturating.Add(statType.HasFlag(StatType.Hero) ? Table.GetHp_Func(heroType, level, heroGrade) : 0, WornStat(statType).hp);

    public int GetDmg_Func(StatType statType) =>
        Saturating.Add(statType.HasFlag(StatType.Hero) ? Table.GetDmg_Func(heroType, level, heroGrade) : 0, WornStat(statType).dmg);

    /// <summary>
    /// Only the exact value Equip gives 0, since no defence is taken from the worn piece; Total
    /// gives the same as Hero.
    /// </summary>
    public int GetDef_Func(StatType statType) => statType == StatType.Equip ? 0 : Table.GetDef_Func(heroType, level);

    public float GetDefRate_Func(StatType statType, int def = 0) =>
        DataBase_Manager.Instance.battle.GetDefRate_Func(def == 0 ? GetDef_Func(statType) : def);

    /// <summary>
    /// Known figures can be passed in to spare their lookup; a 0 counts as not given and is looked
    /// up.
    /// </summary>
    public float GetHpWorth_Func(StatType statType, int hp = 0, float defRate = 0) =>
        Table.GetHpWorth_Func(hp == 0 ? GetHp_Func(statType) : hp, defRate == 0 ? GetDefRate_Func(statType) : defRate);

    public float GetDPS_Func(StatType statType, int totalDmg = 0) => Table.GetDPS_Func(
        totalDmg == 0 ? GetDmg_Func(statType) : totalDmg,
        GetCritPer_Func(statType), GetCritDmg_Func(statType), GetAtkInterval_Func(statType));

    public float GetCritPer_Func(StatType statType) => statType == StatType.Equip ? 0 : Row.critPer;

    public float GetCritDmg_Func(StatType statType) => statType == StatType.Equip ? 0 : Tuning.Value(GameDataKeys.Define_CRIT_DMG);

    public float GetAtkInterval_Func(StatType statType) => statType == StatType.Equip ? 0 : Row.attackInterval;

    public float GetMoveSpeed_Func(StatType statType) => statType == StatType.Equip ? 0 : Row.moveSpeed;

    public ElementalType GetElementalType_Func() => Row.elementalType;

    public HeroJob GetHeroJob_Func() => Row.heroJob;

    public int GetSkillLv_Func(Skill_Hero_Script.HeroSkillType heroSkillType) =>
        DataBase_Manager.Instance.skill.GetSkillLv_Func(level, heroSkillType);

    public LvUpCostRow GetLvUpCostData_Func() => Table.GetLvUpCostData_Func(level);

    /// <summary>
    /// Finds the piece by its key through the equipment manager, which must therefore hold it
    /// before an armed hero's stats are read. Without a piece, or without the Equip flag, the
    /// default adds nothing.
    /// </summary>
    private EquipData.DefaultStat WornStat(StatType statType) => IsArmed && statType.HasFlag(StatType.Equip)
        ? UserSystem_Manager.Instance.equipment.GetUserEquipData_Func(userEquipKey).GetDefaultStat_Func()
        : default;
}
