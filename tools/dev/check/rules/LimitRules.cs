/*
 * Holds the constants of the Define table to ranges, to an order among themselves and to stages
 * that exist. Check runs three passes: Limits gives each listed key an inclusive range, Ascending
 * compares pairs of keys, and RequireStage ties a stage constant to the world constant beside it.
 * The passes complete each other, since some constants are bounded at one end by a range and at
 * the other by their partner in a pair. A new constant is checked once its key is added to one of
 * these lists.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>Every constant lies where the formulas work and its feature is still of use to a player.</summary>
public sealed class LimitRules : ContentRules
{
    /// <summary>
    /// The ranges include their ends, so AboveZero serves as the least value where 0 itself must
    /// fail, and 1 + AboveZero where a factor of exactly 1 would change nothing. Hour and Day are
    /// in seconds.
    /// </summary>
    private const float AboveZero = .01f, Hour = 3600, Day = 24 * Hour, Many = 1_000_000;

    /// <summary>
    /// Equal values pass, so a minimum may match its maximum. Longer orders are chained from
    /// neighbouring pairs: the three defeat conditions take two pairs and the four equipment grades
    /// take three. A new step in the middle of a chain needs a pair on both sides.
    /// </summary>
    private static readonly (string Lower, string Upper)[] Ascending =
    [
        (Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMIN, Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMAX),
        (Define_MONSTER_DROP_GOLD_MIN_AMOUNT, Define_MONSTER_DROP_GOLD_MAX_AMOUNT),
        (Define_TOWERKEY_AD_REWARDMIN, Define_TOWERKEY_AD_REWARDMAX), (Define_PASS_LVUP_EXP, Define_PASS_LVUP_EXP_MAX),
        (Define_WINADS_MULTIPLE_MIN, Define_WINADS_MULTIPLE_MAX), (Define_REVIEW_USERLEVEL1, Define_USERLEVEL_MAX),
        (Define_RV_DEFEAT_REWARD_CONDITION1, Define_RV_DEFEAT_REWARD_CONDITION2),
        (Define_RV_DEFEAT_REWARD_CONDITION2, Define_RV_DEFEAT_REWARD_CONDITION3),
        (Define_EQUIP_OPTION_RANDOMVALUE_MIN, Define_EQUIP_OPTION_RANDOMVALUE_MAX),
        (Define_EQUIP_MAXLV_NORMAL, Define_EQUIP_MAXLV_RARE), (Define_EQUIP_MAXLV_RARE, Define_EQUIP_MAXLV_EPIC),
        (Define_EQUIP_MAXLV_EPIC, Define_EQUIP_MAXLV_LEGEND),
    ];

    /// <summary>
    /// This is a property because some bounds are read from the loaded data: with 10 worlds the
    /// last index, and so the highest unlock world, is 9, and an idle limit of 7200 caps the
    /// minimum time for its advertisement at 120. The growth factors have narrow ranges because
    /// they compound: over 100 levels 1.02 grows to about 7.2, but 1.15 to about 1.17 million.
    /// </summary>
    private static (float Least, float Most, string[] Keys)[] Limits =>
    [
        // Raised to the level.
        (1, 1.02f, [Define_HERO_HP_POW, Define_HERO_ATK_POW, Define_MONSTER_HP_POW, Define_MONSTER_ATK_POW]),
        (1, 1.15f, [Define_USERLEVEL_EXP_POW]),

        // Counts and prices, which must not truncate to 0.
        (1, Many,
        [
            Define_MONSTER_DROP_GOLD_MIN_AMOUNT, Define_TOWERKEY_MAX, Define_TOWERKEY_AD_REWARDMIN, Define_TOWERKEY_AD_MAX,
            Define_DUNGEONEQUIP_KEY_MAX, Define_USERLEVEL_EXP, Define_USERLEVEL_REWARD_INTERVAL, Define_USERLEVEL_REWARD_LOW,
            Define_USERLEVEL_REWARD_HIGH, Define_RV_DEFEAT_INTERVAL, Define_RV_DEFEAT_MAXCOUNT, Define_EQUIP_OPTION_RATE_INTERVAL,
            Define_EQUIPLVUP_INCREASE_MULTIPLE_INVERVAL, Define_HEROINFO_LVREFUNDCOST, Define_HERO_SLOT_DIA, Define_HERO_SLOT_INCREASE,
            Define_PASS_LVUP_DIA, Define_PASS_LVUP_EXP, Define_DRAW_EPICCOUNT, Define_DRAW_EQUIPMENT_EPICCOUNT, Define_EQUIP_MAXLV_NORMAL,
            Define_DIAMINE_BASIC_REPEATREWARD, Define_DIAMINE_PREMIUM_REPEATREWARD, Define_IDLE_MONSTER_MAXCOUNT,
        ]),
        (0, Many, [Define_HERO_SLOT_DIA_INCREASE, Define_PASS_LVUP_EXP_INCREASE]),
        (10, Many, [Define_HERO_SLOT_DEFAULT]),
        (2, Many, [Define_USERLEVEL_MAX, Define_REVIEW_USERLEVEL1]),

        // Spans, in the unit of the table.
        (Hour, 2 * Day, [Define_IDLE_MAX_TIME]),
        (60, Day, [Define_TOWERKEY_CHARGEINTERVAL, Define_DUNGEONEQUIP_KEY_CHARGEINTERVAL]),
        (30, Hour, [Define_STAGE_BOSSBATTLETIME, Define_BEGINNER_BOSSBATTLE_TIME, Define_DUNGEONEQUIP_BATTLETIME]),
        (AboveZero, 60,
        [
            Define_POISON_INTERVAL, Define_FIREAREA_INTERVAL, Define_IDLE_MONSTERISLET_DELAY, Define_LOBBY_REVIVALTIME,
            Define_CHAPTERBOSS_PATTERNDELAY,
        ]),
        (1, 2880,
        [
            Define_STAGECLEAR_REWARD_TIME, Define_RAPIDHUNTING_TIME, Define_RV_DEFEAT_REWARD_TIME1, Define_RV_DEFEAT_REWARD_TIME2,
            Define_RV_DEFEAT_REWARD_TIME3,
        ]),
        (0, Constant(Define_IDLE_MAX_TIME) / 60, [Define_IDLEREWARD_RV_MINTIME]),
        (2, 365, [Define_DIAMINE_TERM]),

        // Shares and chances.
        (AboveZero, 1,
        [
            Define_IDLE_MONSTER_REGENPER, Define_WINADS_IMPRESSION_PERCENT, Define_PICKUPGACHA_RATE, Define_HERO_MP_RECOVERY_DAMAGED,
            Define_PARTYBURF_COUNT2, Define_PARTYBURF_COUNT3, Define_PARTYBURF_COUNT4, Define_EQUIP_OPTION_RANDOMVALUE_MIN,
        ]),
        (0, 1, [Define_STAGE_EXPLORATORYRATE, Define_EQUIPLVUP_FAIL_ADDPERCENT, Define_EQUIP_OPTION_RATE_DEFAULT]),

        // Factors that make something better.
        (1 + AboveZero, 100,
        [
            Define_CRIT_DMG, Define_ELEMENTAL_DMGRATE, Define_MAX_ATTACKSPEED, Define_IDLEREWARD_RV_BONUSRATE, Define_USERLEVEL_REWARD_RATE,
            Define_WINADS_MULTIPLE_MIN, Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE,
        ]),
        (AboveZero, Many,
        [
            Define_HERO_HP_INCREASERATE, Define_HERO_ATK_INCREASERATE, Define_HERO_ARMOR_INCREASERATE, Define_MONSTER_HP_INCREASE_RATE,
            Define_MONSTER_ATK_INCREASE_RATE, Define_MONSTER_ARMOR_INCREASE_RATE, Define_POWER_CAL_HP, Define_POWER_CAL_ATK,
            Define_POWER_CAL_RANGE, Define_DEFENCE_REVISION, Define_HERO_MP_MAX, Define_BEGINNER_ENERGY_BONUS,
            Define_EQUIPLVUP_INCREASE_RATE, Define_EQUIP_OPTION_RATE_INCREASE,
        ]),

        // Worlds, the last of which must still be reached.
        (1, Data.world.GetWorldDataNum_Func() - 1,
        [
            Define_UNLOCK_FIRETOWER_WORLD, Define_UNLOCK_ICETOWER_WORLD, Define_UNLOCK_GRASSTOWER_WORLD, Define_EQUIP_UNLOCK_WORLD,
            Define_DUNGEONEQUIP_UNLOCK_WORLD,
        ]),
        (0, Data.world.GetWorldDataNum_Func() - 1,
        [
            Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD, Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD, Define_RV_DEFEAT_REWARD_CONDITION1,
            Define_RV_DEFEAT_REWARD_CONDITION3,
        ]),
    ];

    public override void Check()
    {
        // Both ends pass, and the test runs key by key, so the message names the one constant that
        // is out of range.
        foreach (var (least, most, keys) in Limits)
            foreach (string key in keys)
                RequireOfRow(Constant(key) >= least && Constant(key) <= most, key, $"must be from {least} to {most}");
        // The report goes to the row of the lower constant, though raising the upper one would
        // satisfy the rule as well.
        foreach (var (lower, upper) in Ascending)
            RequireOfRow(Constant(lower) <= Constant(upper), lower, $"must not be above {upper}");
        RequireStage(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD, Define_ROUGHTUTORIAL_UNLOCK_2SPEED_STAGE);
        RequireStage(Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD, Define_ROUGHTUTORIAL_UNLOCK_AUTO_STAGE);
    }

    /// <summary>
    /// Stages count from 0, so a world of 10 stages accepts 0 to 9. The world constant is cut to a
    /// whole index; if no world has that index, StageNum is null, the comparison is false and the
    /// stage constant is reported.
    /// </summary>
    private void RequireStage(string worldKey, string stageKey)
    {
        var world = Data.world.GetWorldDataArr_Func().ElementAtOrDefault((int)Constant(worldKey));
        RequireOfRow(Constant(stageKey) >= 0 && Constant(stageKey) < world?.StageNum, stageKey, $"{worldKey} has no such stage");
    }
}
