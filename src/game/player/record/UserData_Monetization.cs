/*
 * Holds separate totals of tries, failures and successes, which nothing here adds up or checks
 * against each other.
 */
namespace Driftward.Game;

/// <summary>Advertisement and purchase statistics.</summary>
public sealed class UserData_Monetization
{
    public int showAdTryCnt;
    public int showAdFailCnt;
    public int showAdDoneCnt;
    public float totalInAppCost;
    public int inAppTryCnt;
    public int inAppFailCnt;
    public int inAppSuccessCnt;
    public List<string> purhcasedPackageKeyList = [];
}
