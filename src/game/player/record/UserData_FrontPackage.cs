/*
 * Ties an expiry moment and rolled content to a package key, by which the rest of the offer is
 * looked up on demand. Remaining time and expiry are judged against the game clock at each call.
 */
namespace Driftward.Game;

/// <summary>One timed offer, with the content that was rolled for it when it appeared.</summary>
public sealed partial class UserData_FrontPackage(
    int userPackageKey, string packageKey, DateTime expireTime, UserData_FrontPackage.Data data = default)
{
    public int userPackageKey = userPackageKey;
    public string packageKey = packageKey;
    public DateTimeTick expireTimeTick = expireTime;
    public Data data = data;

    private UserData_FrontPackage() : this(0, "", default) { }

    public DateTime GetRemainTime => expireTimeTick.GetRemainTime;
    /// <summary>
    /// At the exact expiry tick the offer still stands, although its remaining time is already
    /// zero.
    /// </summary>
    public bool IsExpired => expireTimeTick.GetTime < TimeSystem_Manager.Now;

    public PackageData GetPackageData_Func() =>
        DataBase_Manager.Instance.package.GetPackageData_Func(packageKey, PackageData.DataType.None);
}
