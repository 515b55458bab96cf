namespace Driftward.Driver;

/// <summary>Taps the card or icon of a certain hero, weapon or item in whichever list is open.</summary>
public static class Picking
{
    extension(GameDriver game)
    {
        public void TapHero(int userHeroKey) => game.TapEntry(node =>
            node.Get<UI_HeroManagement_HeroListElem_Script>()?.GetUserHeroKey == userHeroKey
            || node.Get<UI_HeroEvolution_HeroListElem_Script>()?.UserHeroKey == userHeroKey);

        public void TapWeapon(int userEquipKey) =>
            game.TapEntry(
                node => node.Get<UI_ItemElem_Equip_Script>() is { IsSelectable: true } icon && icon.GetUserEquipKey == userEquipKey);

        public void TapItem(ItemType type) =>
            game.TapEntry(node => node.Get<UI_ItemElem_Common_Script>() is { IsSelectable: true } icon && icon.GetItemType == type);

        /// <summary>From the lobby to an owned hero's page.</summary>
        public void OpenHero(int userHeroKey)
        {
            game.Tap("HeroManagementTab");
            game.TapHero(userHeroKey);
            game.Until("HeroInfo");
        }

        private void TapEntry(Func<Node, bool> isWanted)
        {
            game.Until(() => Sight.Nodes.Any(isWanted), 4, "the entry");
            game.Tap(Sight.Nodes.Last(isWanted).GetAllBelow<Button>().First().Node);
        }
    }

    /// <summary>Adds a weapon to a record that is being prepared, and gives its key.</summary>
    public static int AddWeapon(this UserData record, EquipmentType type, int level = 1, int wornBy = 0)
    {
        var weapon = record.equipmentData.AddEquip_Func(type, isSave: false, UserData_Equipment.GenerateOptionDataArr_Func(type), level);
        record.haveHeroDataList.Find(hero => hero.userHeroKey == wornBy)?.SetArmed_Func(weapon.userEquipKey);
        return weapon.userEquipKey;
    }
}
