using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The offer of keys to the equipment dungeon.</summary>
public sealed class UI_KeyEarnAD_EquipDungeon_Script : UI_KeyEarnAD_Script
{
    protected override int GetEarnKeyQuantity_Func() => Data.stage.equipDungeon_KeyEarnAD;

    protected override string GetEarnKeyQuantityStr_Func() => GetEarnKeyQuantity_Func().ToString_Func();
}
