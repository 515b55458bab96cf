/*
 * Holds the shop's counts and purchase flags next to the moments at which they run out. Most
 * moments are raw ticks that the properties turn into dates, while the mines store theirs as
 * DateTimeTick. Nothing here compares them with the clock or resets them.
 */
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Game;

/// <summary>The shop's counters and the moments at which they reset.</summary>
public sealed class UserData_Shop
{
    public sealed class UserData_DiaMine(MineGrade elemGrade)
    {
        public MineGrade mineGrade = elemGrade;
        public bool isPurchase;
        public DateTimeTick resetTakeTimeTick;
        public DateTimeTick resetMineTimeTick;
    }

    public int adEquipTakeCnt;
    public long adEquipResetTimeTick;
    public int adDiaTakeCnt;
    public long adDiaResetTimeTick;
    public bool[] isDailyProductPurchasedArr = new bool[3];
    public long dailyProductResetTimeTick;
    public bool isPackagePurchase;
    public long packageResetTimeTick;
    public List<string> packageKeyList = [];
    public UserData_DiaMine[] userDiaMineArr = NewMines();

    public DateTime AdEquipResetTime => DateTimeTick.ToTime(adEquipResetTimeTick);
    public DateTime AdDiaResetTime => DateTimeTick.ToTime(adDiaResetTimeTick);
    public DateTime DailyProductResetTime => DateTimeTick.ToTime(dailyProductResetTimeTick);
    public DateTime PackageResetTime => DateTimeTick.ToTime(packageResetTimeTick);

    /// <summary>
    /// Builds new objects on each call, so records do not share mines; Normal comes first and
    /// Premium second in the saved array.
    /// </summary>
    internal static UserData_DiaMine[] NewMines() => [new(MineGrade.Normal), new(MineGrade.Premium)];
}
