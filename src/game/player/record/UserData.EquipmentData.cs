namespace Driftward.Game;

public sealed partial class UserData
{
    /// <summary>The owned pieces, and the counter that issues their keys. A key is never used twice.</summary>
    public sealed class EquipmentData
    {
        public int userEquipCnt;
        public List<UserData_Equipment> userEquipDataList = [];

        public UserData_Equipment AddEquip_Func(
            EquipmentType equipType, bool isSave, UserData_Equipment.UserOptionData[] userOptionDataArr, int lv = 1)
        {
            var piece = UserData_Equipment.Generate_Func(++userEquipCnt, equipType, userOptionDataArr, lv);
            userEquipDataList.Add(piece);
            Saving.Soon(isSave);
            return piece;
        }

        public void RemoveEquip_Func(UserData_Equipment userEquipData) => userEquipDataList.Remove(userEquipData);
    }
}
