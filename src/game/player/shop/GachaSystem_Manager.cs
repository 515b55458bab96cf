using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;

namespace Driftward.Game;

/// <summary>Every random draw that gives heroes, weapons or scrolls.</summary>
public sealed class GachaSystem_Manager : Component
{
    /// <summary>Where a draw comes from.</summary>
    [Flags]
    public enum GachaType { None = 0, ShopGachaCommonHero = 2, HeroStone = 4, ShopGachaCommonEquip = 8, GachaItem = 16 }

    /// <param name="isNewHero">The type had never been owned before this result.</param>
    public record struct GachaResult_Hero(BaseHeroData baseHeroData, bool isNewHero);

    public readonly record struct GachaResult_EquipOrScroll(HeroGrade equipGrade, HeroJob jobType);

    /// <summary>The grade at which a hero already met comes as a reward.</summary>
    public const HeroGrade KnownHeroGrade = HeroGrade.Epic;

    public static GachaSystem_Manager Instance = null!;

    /// <summary>Everybody's very first hero from the shop.</summary>
    private static readonly BaseHeroData FirstDraw = new(HeroType.Kiba, HeroGrade.Epic);

    private static UserSystem_Manager User => UserSystem_Manager.Instance;

    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    public void Init_Func() => Instance = this;

    public void Activate_AllHero_Func(string gachaKey, int cnt, HeroType pickHero = HeroType.None) =>
        Activate_Hero_Func(gachaKey, cnt, GachaType.ShopGachaCommonHero, pickHero);

    public void Activate_HeroStone_Func(string gachaKey, int cnt, ElementalType elementalType)
    {
        Activate_Hero_Func(gachaKey, cnt, GachaType.HeroStone);
        User.log.SetUseHeroStone_Func(elementalType, cnt);
    }

    public void Activate_HeroStone_Func(string gachaKey, int cnt, HeroGrade heroGrade)
    {
        Activate_Hero_Func(gachaKey, cnt, GachaType.HeroStone);
        User.log.SetUseHeroStone_Func(cnt);
    }

    /// <summary>Draws, adds and shows heroes. The slot limit is not checked, so a ten-draw may pass it.</summary>
    public void Activate_Hero_Func(string gachaKey, int cnt, GachaType gachaType, HeroType pickHeroType = HeroType.None)
    {
        var gachaData = Tables.gacha.GetGachaData_Func(gachaKey, GachaData.PoolCategory.Hero);
        List<GachaResult_Hero> results = [];
        for (int i = 0; i < cnt; i++)
        {
            var drawn = DrawHero(gachaType, gachaData, pickHeroType);
            results.Add(new GachaResult_Hero(drawn, User.hero.IsHeroLock_Func(drawn.heroType)));
            User.hero.AddHero_Func(drawn, isLog: true, isNotifyAndSave: false);
            User.shop.AddGachaCount_Func(gachaType, 1, isSave: false);
        }

        if (gachaType == GachaType.HeroStone)
            UI_StoneUse_Manager.Instance.Activate_Func(results.OrderByDescending(result => result.baseHeroData.heroGrade).ToList());
        else if (gachaType == GachaType.ShopGachaCommonHero)
            UI_Gacha_Manager.Instance.Activate_Hero_Func(results);

        User.hero.Notify_UserHeroNumChanged_Func();
        Saving.AtOnce();
    }

    public void Activate_Equip_Func(
        string gachaKey, int cnt, GachaType gachaType = GachaType.ShopGachaCommonEquip, bool isAddUserData = true)
    {
        var gachaData = Tables.gacha.GetGachaData_Func(gachaKey, GachaData.PoolCategory.Weapon);
        List<int> userEquipKeyList = [];
        for (int i = 0; i < cnt; i++)
        {
            var equipType = DrawWeapon(gachaType, gachaData);
            if (!isAddUserData) continue;

            userEquipKeyList.Add(User.equipment.AddEquip_Func(equipType, isSave: false, isSort: false).userEquipKey);
            User.shop.AddGachaCount_Func(gachaType, 1, isSave: false);
        }

        User.equipment.Sort_Func();
        UI_Gacha_Manager.Instance.Activate_Equip_Func(userEquipKeyList);
        Saving.AtOnce();
    }

    public void SelectGrade_Func(out HeroGrade grade, GachaType gachaType, GachaData gachaData) => grade = gachaType switch
    {
        GachaType.ShopGachaCommonHero => RollWithPity(gachaType, gachaData, GameDataKeys.Define_DRAW_EPICCOUNT),
        GachaType.ShopGachaCommonEquip => RollWithPity(gachaType, gachaData, GameDataKeys.Define_DRAW_EQUIPMENT_EPICCOUNT),
        GachaType.HeroStone or GachaType.GachaItem => gachaData.GetGachaGrade_Func(),
        _ => HeroGrade.None,
    };

    /// <summary>New types come at Epic or better; lower grades repeat a type once owned, when the pool has any.</summary>
    public void SelectHero_Func(out HeroType heroType, GachaType gachaType, HeroGrade selectGrade, GachaData gachaData, HeroType pickHero)
    {
        if (pickHero != HeroType.None && Rng.Value < Tuning.Value(GameDataKeys.Define_PICKUPGACHA_RATE))
        {
            heroType = pickHero;
            return;
        }

        var pool = ((GachaData.HeroTypePoolData)gachaData.poolData!).poolArr;
        var familiar = Array.FindAll(pool, User.hero.GetUnlockHeroTypeList_Func().Contains);
        heroType = (selectGrade < HeroGrade.Epic && familiar.Length > 0 ? familiar : pool).GetRandItem_Func();
    }

    public GachaResult_EquipOrScroll GetGachaResult_Equip_Func(GachaType gachaType, GachaData gachaData)
    {
        SelectGrade_Func(out var grade, gachaType, gachaData);

        return new GachaResult_EquipOrScroll(grade, ((GachaData.HeroJobPoolData)gachaData.poolData!).GetRandItem_Func());
    }

    /// <summary>The weapon behind a gacha item. The caller adds it.</summary>
    public EquipmentType GetGachaItemResult_Equip_Func(GachaData gachaData) =>
        gachaData.poolCategory == GachaData.PoolCategory.Weapon ? DrawWeapon(GachaType.GachaItem, gachaData) : EquipmentType.None;

    /// <summary>The scroll behind a gacha item. The caller earns it.</summary>
    public ItemType GetGachaItemResult_Func(GachaData gachaData)
    {
        if (gachaData.poolCategory != GachaData.PoolCategory.Scroll) return ItemType.None;

        var (grade, job) = GetGachaResult_Equip_Func(GachaType.GachaItem, gachaData);
        return EnumChange.GetScrollType_Func(job, grade);
    }

    /// <summary>What a reward adds to the player's items: itself, or a scroll drawn for it. None for a hero or a weapon.</summary>
    public ItemType DrawItem(ItemType reward) => Tables.item.GetItemData_Func(reward).itemCategory switch
    {
        ItemCategory.Wealth or ItemCategory.Stone or ItemCategory.Key or ItemCategory.Scroll or ItemCategory.Box => reward,
        ItemCategory.Gacha => GetGachaItemResult_Func(GachaOf(reward)),
        _ => ItemType.None,
    };

    public HeroType DrawKnownHero() => User.hero.GetUnlockHeroTypeList_Func().GetRandItem_Func();

    public static GachaData GachaOf(ItemType gachaItem) =>
        Tables.gacha.GetGachaData_Func(Tables.gacha.GetGachaDataKey_Func(gachaItem)!, GachaData.PoolCategory.None);

    /// <summary>An icon of one draw of a new hero or a scroll. Nothing is added to the record.</summary>
    public UI_ItemElem_Script? GetGachaResult_ItemElem_Func(GachaData gachaData, Node parentTrf, int quantity, float scale = 1) =>
        gachaData.poolCategory switch
        {
            GachaData.PoolCategory.NewHero => TryGetGachaResult_NewHeroType_Func(gachaData, out var drawn)
                ? UI_ItemElem_Hero_Script.Activate_Func(drawn.heroType, drawn.heroGrade, parentTrf, scale)
                : UI_ItemElem_Hero_Script.Activate_Func(DrawKnownHero(), KnownHeroGrade, parentTrf, scale),
            GachaData.PoolCategory.Scroll =>
                UI_ItemElem_Common_Script.Activate_Func(GetGachaItemResult_Func(gachaData), quantity, parentTrf, scale),
            _ => null,
        };

    /// <summary>Any type never owned, at a grade from the table; false when there is none left.</summary>
    public bool TryGetGachaResult_NewHeroType_Func(GachaData gachaData, out BaseHeroData baseHeroData)
    {
        bool isAnyLeft = User.hero.IsHeroLock_Func(out var locked);
        baseHeroData = isAnyLeft ? new BaseHeroData(locked.GetRandItem_Func(), gachaData.GetGachaGrade_Func()) : default;
        return isAnyLeft;
    }

    /// <summary>The draw that would make so many in a row without an Epic is one. A better grade still counts as a miss.</summary>
    private static HeroGrade RollWithPity(GachaType gachaType, GachaData gachaData, string limitKey)
    {
        int draws = User.shop.GetNoEpicCount_Func(gachaType) + 1;
        var grade = draws < Tuning.Count(limitKey) ? gachaData.GetGachaGrade_Func() : HeroGrade.Epic;
        User.shop.SetNoEpicCount_Func(gachaType, grade == HeroGrade.Epic ? 0 : draws, isSave: false);
        return grade;
    }

    private BaseHeroData DrawHero(GachaType gachaType, GachaData gachaData, HeroType pickHero)
    {
        if (gachaType == GachaType.ShopGachaCommonHero && User.shop.GetGachaCount_Func(gachaType) == 0) return FirstDraw;

        SelectGrade_Func(out var grade, gachaType, gachaData);
        SelectHero_Func(out var heroType, gachaType, grade, gachaData, pickHero);
        return new BaseHeroData(heroType, grade);
    }

    private EquipmentType DrawWeapon(GachaType gachaType, GachaData gachaData)
    {
        var (grade, job) = GetGachaResult_Equip_Func(gachaType, gachaData);
        return Tables.equipment.GetEquipData_Func(job, grade).equipType;
    }
}
