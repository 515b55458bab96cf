/*
 * Carries out the rewards that change what the player has unlocked or earns, or that start a
 * gacha. The shorter overload finds the reward's data row by its key and passes the row's type to
 * the longer one, whose switch calls the system concerned. The amount comes from the reward and
 * the details come from the row, so one row can serve rewards of different sizes.
 */
namespace Driftward.Game;

/// <summary>Applies the benefits that goods grant besides items. It keeps no state: each grant applies its benefit again.</summary>
public sealed class OnceSystem_Manager : Component
{
    public static OnceSystem_Manager Instance = null!;

    public void Init_Func() => Instance = this;

    public void SetOnce_Func(GoodsData.RewardData_Once onceReward)
    {
        // Without a data row nothing is applied and nothing is logged.
        if (DataBase_Manager.Instance.once.GetOnceData_Func(onceReward.onceDataKey) is { } onceData)
            SetOnce_Func(onceData.onceType, onceReward, onceReward.onceDataKey, onceData, isInit: false);
    }

    public void SetOnce_Func(
        OnceType onceType, GoodsData.RewardData_Once onceReward, string onceDataKey, OnceData onceData, bool isInit = false)
    {
        // Calls made for initialisation must stop here, because going on would apply the benefit
        // once more.
        if (isInit)
            return;

        var user = UserSystem_Manager.Instance;
        var value = onceReward.rewardValue;
        // A type without a case does nothing. Pass and LvResetFree are plain unlocks and ignore
        // the amount.
        switch (onceType)
        {
            case OnceType.Gacha_AllHero:
                // Falls back to None when the row carries no gacha data or data of another kind.
                var pickUp = (onceData.valueData as OnceData.ValueData_Gacha)?.heroType ?? HeroType.None;
                GachaSystem_Manager.Instance.Activate_AllHero_Func(GameDataKeys.Gacha_Gacha_HeroSummon_All, (int)value, pickUp);
                // Logs the same whole number that was summoned; the cast drops a fraction, so 10.9
                // counts as 10.
                user.log.SetHireHero_Func((int)value);
                break;
            case OnceType.Gacha_Equip:
                GachaSystem_Manager.Instance.Activate_Equip_Func(onceData.value1, (int)value);
                break;
            case OnceType.Pass:
                user.pass.PurchasePremium_Func();
                break;
            case OnceType.IdleGold:
                user.idle.AddIdleBonus_Func(ItemType.Gold, value);
                break;
            case OnceType.IdleMeat:
                user.idle.AddIdleBonus_Func(ItemType.Meat, value);
                break;
            case OnceType.IdleStar:
                user.idle.AddIdleBonus_Func(ItemType.Star, value);
                break;
            case OnceType.IdleMaxTime:
                user.idle.AddIdleMaxMinTime_Func((int)value);
                break;
            case OnceType.PassExpUP:
                user.pass.AddPassPointBonus_Func(value);
                break;
            case OnceType.LvResetFree:
                user.common.SetLvResetFree_Func(isSave: true);
                break;
        }
    }
}
