namespace Driftward.Game;

public sealed partial class UserData
{
    /// <summary>The timed offers, and the counter that issues their keys. A key is never used twice.</summary>
    public sealed class FrontPackageData
    {
        public int packageID;
        public List<UserData_FrontPackage> userPackageDataList = [];

        public UserData_FrontPackage Generate_Func(
            string packageKey, DateTime expireTime, out int userPackageKey, UserData_FrontPackage.Data data = default)
        {
            userPackageKey = ++packageID;
            var offer = new UserData_FrontPackage(userPackageKey, packageKey, expireTime, data);
            userPackageDataList.Add(offer);
            return offer;
        }
    }
}
