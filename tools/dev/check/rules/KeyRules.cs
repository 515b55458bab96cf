using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>Keys are unique, and the constants lie where the formulas work.</summary>
public sealed class KeyRules : ContentRules
{
    /// <summary>Intervals, minimums, prices and the like, which must not truncate to 0.</summary>
    private static readonly string[] Counts =
    [
        Define_MONSTER_DROP_GOLD_MIN_AMOUNT, Define_TOWERKEY_CHARGEINTERVAL, Define_TOWERKEY_AD_REWARDMIN,
        Define_DUNGEONEQUIP_KEY_CHARGEINTERVAL,
        Define_USERLEVEL_REWARD_INTERVAL, Define_RV_DEFEAT_INTERVAL, Define_EQUIP_OPTION_RATE_INTERVAL,
        Define_EQUIPLVUP_INCREASE_MULTIPLE_INVERVAL, Define_HEROINFO_LVREFUNDCOST, Define_HERO_SLOT_DIA, Define_PASS_LVUP_DIA,
        Define_PASS_LVUP_EXP, Define_USERLEVEL_EXP, Define_IDLE_MAX_TIME, Define_DRAW_EPICCOUNT, Define_DRAW_EQUIPMENT_EPICCOUNT,
        Define_WINADS_MULTIPLE_MIN, Define_UNLOCK_FIRETOWER_WORLD, Define_UNLOCK_ICETOWER_WORLD, Define_UNLOCK_GRASSTOWER_WORLD,
        Define_EQUIP_UNLOCK_WORLD, Define_DUNGEONEQUIP_UNLOCK_WORLD,
    ];

    private static readonly string[] Positive =
        [Define_POISON_INTERVAL, Define_FIREAREA_INTERVAL, Define_IDLE_MONSTERISLET_DELAY, Define_DEFENCE_REVISION, Define_HERO_MP_MAX];

    private static readonly string[] Powers = [Define_HERO_HP_POW, Define_HERO_ATK_POW, Define_MONSTER_HP_POW, Define_MONSTER_ATK_POW];

    public override void Check()
    {
        var uses = GameData.Schemas.SelectMany(schema => GameData.Keys(schema).Select(key => (Key: key, Schema: schema)));
        foreach (var use in uses.GroupBy(use => use.Key, use => use.Schema).Where(use => use.Count() > 1))
            Require(false, FileOf(use.Last()), use.Key, $"the key is taken already in {FileOf(use.First())}");

        foreach (var key in Counts)
            RequireOfRow(Constant(key) >= 1, key, "must be 1 or more");
        foreach (var key in Positive)
            RequireOfRow(Constant(key) > 0, key, "must be above 0");
        foreach (var key in Powers)
            RequireOfRow(Constant(key) is >= 1 and <= 1.02f, key, "is raised to the level, so it must stay between 1 and 1.02");
    }
}
