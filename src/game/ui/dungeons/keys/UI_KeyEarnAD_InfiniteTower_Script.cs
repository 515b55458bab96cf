/*
 * Reads the smallest and largest reward from the tuning constants, shows them as a range and draws
 * the number when the keys are paid out.
 */
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>The offer of tower keys. Their number is drawn after the advertisement.</summary>
public sealed class UI_KeyEarnAD_InfiniteTower_Script : UI_KeyEarnAD_Script
{
    public required Label descTmp;

    private static int GetEarnKeyQuantity_Min => Tuning.Count(GameDataKeys.Define_TOWERKEY_AD_REWARDMIN);
    private static int GetEarnKeyQuantity_Max => Tuning.Count(GameDataKeys.Define_TOWERKEY_AD_REWARDMAX);

    public override void Activate_Func(BaseStageData dungeon)
    {
        base.Activate_Func(dungeon);
        descTmp.SetLcz_Func(GameDataKeys.Localize_UITowerKeyShare);
    }

    /// <summary>
    /// The second argument is one above the maximum: limits of 1 and 3 give a call with 1 and 4.
    /// </summary>
    protected override int GetEarnKeyQuantity_Func() => Random_C.Random_Func(GetEarnKeyQuantity_Min, GetEarnKeyQuantity_Max + 1);

    protected override string GetEarnKeyQuantityStr_Func() => $"{GetEarnKeyQuantity_Min}{StringBuilder_C.Wave}{GetEarnKeyQuantity_Max}";
}
