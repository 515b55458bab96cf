/*
 * Translates between the types of goods sold for money and the keys of their goods rows.
 * GetGoodsKey_Func derives a key from the member's name, apart from a few keys written out by
 * hand. goodsKeyInAppTypeDic is filled by running that method over the members other than None,
 * and GetInAppType_Func reads it for the way back. Names are therefore data: renaming a member
 * changes the key it stands for, and two members with the same key make the dictionary's
 * construction throw.
 */
namespace Driftward.Game;

public sealed partial class InAppSystem_Manager
{
    /// <summary>Every goods row that is sold for money.</summary>
    public enum InAppType
    {
        /// <summary>
        /// Left out of the reverse lookup, so GetInAppType_Func returns it only for a key that
        /// matches nothing.
        /// </summary>
        None = 0,
        /// <summary>
        /// The key cannot be derived from this name, so GetGoodsKey_Func maps it by hand to
        /// Goods_Pass_Hero1. A rename here leaves that key as it is.
        /// </summary>
        BattlePass_Premium = 1000,
        /// <summary>
        /// The usual case: the prefix is put before the name, which gives Goods_Shop_Dia2.
        /// </summary>
        Shop_Dia2 = 2000,
        Shop_Dia3 = 2010,
        Shop_Dia4 = 2020,
        Shop_Dia5 = 2030,
        Shop_Dia6 = 2040,
        Pack_StoneFire1 = 3000,
        Pack_StoneFire2 = 3010,
        Pack_StoneIce1 = 3100,
        Pack_StoneIce2 = 3110,
        Pack_StoneGrass1 = 3200,
        Pack_StoneGrass2 = 3210,
        Pack_StoneEpic1 = 3300,
        Pack_GoldBox48H1 = 3400,
        Pack_MeatBox48H1 = 3410,
        /// <summary>
        /// Unlike the Shop_Dia members, this one and Pack_Dia2 have keys that spell the word out,
        /// as in Goods_Pack_Diamond1, and so need their own cases in GetGoodsKey_Func.
        /// </summary>
        Pack_Dia1 = 3500,
        Pack_Dia2 = 3510,
        Pack_LvReset1 = 3600,
        Pack_EquipKeyMelee1 = 4000,
        Pack_EquipKeySupport1 = 4010,
        Pack_EquipKeyRanged1 = 4020,
        Pack_EquipKeyTank1 = 4030,
        Pack_EquipKeyMelee2 = 4040,
        Pack_EquipKeySupport2 = 4050,
        Pack_EquipKeyRanged2 = 4060,
        Pack_EquipKeyTank2 = 4070,
        Pack_EquipKeyMelee3 = 4080,
        Pack_EquipKeySupport3 = 4090,
        Pack_EquipKeyRanged3 = 4100,
        Pack_EquipKeyTank3 = 4110,
        /// <summary>
        /// The name already starts with Goods_. GetGoodsKey_Func strips that before adding it, so
        /// the key equals the name instead of carrying the prefix twice.
        /// </summary>
        Goods_Shop_DiaMineNormal = 5000,
        Goods_Shop_DiaMinePremium = 5010,
        FrontPack_EquipDungeonClear1 = 10000,
        FrontPack_EquipDungeonClear2 = 10010,
        FrontPack_EquipDungeonClear3 = 10020,
        FrontPack_EquipDungeonClear4 = 10030,
        FrontPack_EquipDungeonClear5 = 10040,
        FrontPack_EquipDungeonClear6 = 10050,
        FrontPack_EquipDungeonClear7 = 10060,
        FrontPack_EquipDungeonClear8 = 10070,
        FrontPack_EquipDungeonClear9 = 10080,
        FrontPack_UserLVUP1 = 11000,
        FrontPack_UserLVUP2 = 11010,
        FrontPack_UserLVUP3 = 11020,
        FrontPack_UserLVUP4 = 11030,
        FrontPack_UserLVUP5 = 11040,
        FrontPack_UserLVUP6 = 11050,
        FrontPack_UserLVUP7 = 11060,
        FrontPack_UserLVUP8 = 11070,
        FrontPack_UserLVUP9 = 11080,
        FrontPack_UserLVUP10 = 11090,
        FrontPack_UserLVUP11 = 11100,
        FrontPack_UserLVUP12 = 11110,
        FrontPack_UserLVUP13 = 11120,
        FrontPack_UserLVUP14 = 11130,
        FrontPack_UserLVUP15 = 11140,
        FrontPack_UserLVUP16 = 11150,
        FrontPack_UserLVUP17 = 11160,
        FrontPack_UserLVUP18 = 11170,
        FrontPack_UserLVUP19 = 11180,
        FrontPack_UserLVUP20 = 11190,
        FrontPack_UserLVUP21 = 11200,
        FrontPack_UserLVUP22 = 11210,
        FrontPack_UserLVUP23 = 11220,
        FrontPack_UserLVUP24 = 11230,
        FrontPack_UserLVUP25 = 11240,
        FrontPack_UserLVUP26 = 11250,
        FrontPack_UserLVUP27 = 11260,
        FrontPack_UserLVUP28 = 11270,
        FrontPack_UserLVUP29 = 11280,
        FrontPack_UserLVUP30 = 11290,
        FrontPack_UserLVUP31 = 11300,
        FrontPack_UserLVUP32 = 11310,
        FrontPack_UserLVUP33 = 11320,
        FrontPack_UserLVUP34 = 11330,
        FrontPack_UserLVUP35 = 11340,
        FrontPack_UserLVUP36 = 11350,
        Goods_FrontPack_NewHero1 = 11400,
        Goods_FrontPack_NewHero2 = 11410,
        Goods_FrontPack_NewHero3 = 11420,
        Goods_FrontPack_NewHero4 = 11430,
        Goods_FrontPack_NewHero5 = 11440,
        Goods_FrontPack_NewHero6 = 11450,
    }

    /// <summary>The goods row that a type names; empty for None and for a number that is no type.</summary>
    public static string GetGoodsKey_Func(InAppType inAppType) => inAppType switch
    {
        _ when !inAppType.IsKnown() => "",
        InAppType.BattlePass_Premium => "Goods_Pass_Hero1",
        InAppType.Pack_Dia1 => "Goods_Pack_Diamond1",
        InAppType.Pack_Dia2 => "Goods_Pack_Diamond2",
        InAppType.Pack_LvReset1 => "Goods_Pack_LVReset1",
        _ => "Goods_" + inAppType.ToString().Replace("Goods_", ""),
    };

    /// <summary>
    /// The match is exact, including case, and a null key throws. Callers must be ready for None.
    /// </summary>
    public InAppType GetInAppType_Func(string goodsKey)
    {
        if (goodsKeyInAppTypeDic.TryGetValue(goodsKey, out var inAppType))
            return inAppType;

        // The debug switch changes only how loudly an unknown key is reported; the result is None
        // either way.
        Action<string> report = DataBase_Manager.IsHardDebug ? Log.Error : Log.Warning;
        report($"다음의 Goods Key는 InApp Type으로 변환할 수 없습니다 : {goodsKey}");
        return InAppType.None;
    }
}
