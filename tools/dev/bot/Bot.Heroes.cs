/*
 * Decides who fights and spends the bot's goods on them by tapping the game's buttons. Party is
 * worked out afresh from the roster at each use, so it follows every evolution and level. Evolve
 * merges heroes until neither way of merging finds any more. Train takes back what benched heroes
 * hold, then arms the party, then levels it with what is left. Retire, Raise and Arm each start
 * with Open and end with HeroInfo/Back, so that the next hero can be opened.
 */
using static Driftward.Game.GameDataKeys;
using Control = Driftward.Game.TutorialData_Action_UiControl.UiControlType;

namespace Driftward.Dev;

// Choosing the party and making it stronger.
public sealed partial class Bot
{
    private const int PartySize = 4, LowestLevelWorthAReset = 15;

    /// <summary>A weapon's upgrade may take one part in so many of the gold.</summary>
    private const int GoldPerUpgrade = 10;

    private const double RepeatTime = .1;

    private List<UserData_Hero> Roster => game.Record.haveHeroDataList;

    /// <summary>The four of the highest grades, with one healer and one tank at most.</summary>
    private List<UserData_Hero> Party =>
    [
        .. Roster.OrderByDescending(hero => (hero.heroGrade, hero.level, -hero.userHeroKey)).DistinctBy(hero => hero.heroType)
            .DistinctBy(hero => hero.GetHeroJob_Func() is var job and (HeroJob.Support or HeroJob.Tank) ? job : (Enum)hero.heroType)
            .Take(PartySize),
    ];

    private float Power => Party.Sum(hero => hero.GetDPS_Func(UserData_Hero.StatType.Total));

    /// <summary>
    /// Evolving by hand goes first, and the automatic way is tried only if no recipe is found. Each
    /// merge changes the roster, so both look again after it.
    /// </summary>
    private void Evolve()
    {
        if (!Tutorial.IsUnlockUi_Func(Control.LobbyBottomTap_Evolution)) return;
        while (TryEvolveByHand() || TryAutoEvolve()) Settle();
    }

    private bool TryEvolveByHand()
    {
        // From Legend on, the ingredients are Epic heroes who have themselves evolved.
        var party = Party;
        // The party is sorted by grade, so its last hero has the lowest. The roster must not be
        // empty.
        var wanted = Data.hero.GetHeroGradeData_Func(party[^1].heroGrade).ingredientGrade;
        var ingredients = Roster.Where(hero => hero.heroGrade >= HeroGrade.Epic && hero.heroGrade < wanted);
        // Party members come before the bench heroes that are being raised as ingredients, so an
        // evolution in the party itself wins.
        if (party.Concat(ingredients).Select(Recipe).FirstOrDefault(heroes => heroes is not null) is not { } recipe) return false;
        Tap("EvolutionTab");
        foreach (var hero in recipe)
            Tap(ButtonOf(Shown<UI_HeroEvolution_HeroListElem_Script>().First(card => card.UserHeroKey == hero.userHeroKey)));
        Tap("Evolution/Evolve");
        Tap("ConfirmEvolution");
        Tap("EvolutionDone");
        return true;
    }

    /// <summary>The hero and the ingredients that the bench has for it, or null.</summary>
    private UserData_Hero[]? Recipe(UserData_Hero hero)
    {
        var grade = Data.hero.GetHeroGradeData_Func(hero.heroGrade);
        var fitting = Roster.Except([hero, .. Party]).Where(other => other.heroGrade == grade.ingredientGrade
            && (grade.isSameHeroType ? other.heroType == hero.heroType : other.GetElementalType == hero.GetElementalType));
        // The hero counts as one ingredient: a count of 3 needs two more from the bench, lowest
        // levels first. With too few, the array falls short and the answer is null.
        UserData_Hero[] heroes = [hero, .. fitting.OrderBy(other => other.level).Take(grade.ingredientCount - 1)];
        return heroes.Length == grade.ingredientCount ? heroes : null;
    }

    private bool TryAutoEvolve()
    {
        // The search takes a step for each hero.
        game.Step(2 * Roster.Count);
        if (!UI_AutoEvolute_Script.IsEvoluteHeroHave) return false;
        Tap("EvolutionTab");
        Tap("AutoEvolve");
        Tap("EvolveAll");
        return true;
    }

    private void Train()
    {
        if (!Tutorial.IsUnlockUi_Func(Control.LobbyBottomTap_HeroManage)) return;
        // This comes first so that what is given back can be spent on the party. The list is fixed
        // beforehand, since a reset changes the levels by which it is chosen.
        foreach (var benched in Roster.Except(Party).Where(hero => hero.level >= LowestLevelWorthAReset).ToList()) Retire(benched);
        if (Progress.currentWorldID >= Constant(Define_EQUIP_UNLOCK_WORLD)) Party.ForEach(Arm);
        foreach (var (hero, level) in PlanLevels().Where(plan => plan.Value > plan.Key.level)) Raise(hero, level);
    }

    /// <summary>Takes back what a hero who has left the party was given.</summary>
    private void Retire(UserData_Hero hero)
    {
        if (Held(ItemType.Diamond) < Constant(Define_HEROINFO_LVREFUNDCOST)) return;
        Open(hero);
        Tap("ResetLevel");
        Tap("ConfirmReset");
        Tap("RewardPopUp/Outside", FlightTime);
        if (hero.IsArmed)
            foreach (string target in (string[])["WeaponSlot", "Unequip", "CloseEquipment"]) Tap(target);
        Tap("HeroInfo/Back");
    }

    /// <summary>Spends what there is on whoever is lowest.</summary>
    private Dictionary<UserData_Hero, int> PlanLevels()
    {
        var levels = Party.ToDictionary(hero => hero, hero => hero.level);
        var (gold, meat, stars) = (Held(ItemType.Gold), Held(ItemType.Meat), Held(ItemType.Star));
        // In each round the lowest hero who can still be paid for rises by one, and the loop ends
        // when MinBy finds nobody and gives null. Levels 10, 12 and 12 all reach 12 before anyone
        // gets to 13, if the goods suffice.
        while (levels.Keys.Where(CanRise).MinBy(hero => levels[hero]) is { } lowest)
        {
            // The price is that of the level before the increase. The amounts are local copies,
            // and the game is paid only when Raise taps.
            var cost = Data.hero.GetLvUpCostData_Func(levels[lowest]++);
            (gold, meat, stars) = (gold - cost.Gold, meat - cost.Meat, stars - cost.Star);
        }

        return levels;

        bool CanRise(UserData_Hero hero) => levels[hero] < Data.hero.GetHeroGradeData_Func(hero.heroGrade).maxLv
            && Data.hero.GetLvUpCostData_Func(levels[hero]) is var cost && cost.Gold <= gold && cost.Meat <= meat && cost.Star <= stars;
    }

    private void Raise(UserData_Hero hero, int level)
    {
        Open(hero);
        // The number of taps is fixed at the start, as hero.level itself rises with them.
        for (int left = level - hero.level; left > 0; left--) Tap("LevelUpHero", RepeatTime);
        Tap("HeroInfo/Back");
    }

    private void Arm(UserData_Hero hero)
    {
        // Candidates match the hero's job, are not above the hero's grade and are worn by nobody
        // else. Grade decides, then level, and on a tie the hero's own weapon wins, which avoids a
        // needless swap.
        var weapon = game.Record.equipmentData.userEquipDataList
            .Where(each => each.GetJob_Func() == hero.GetHeroJob_Func() && each.GetEquipGrade_Func() <= hero.heroGrade)
            .Where(each => each.userEquipKey == hero.userEquipKey || !each.IsArmed_Func())
            .MaxBy(each => (each.GetEquipGrade_Func(), each.equipLv, each.userEquipKey == hero.userEquipKey));
        if (weapon is null || weapon.userEquipKey == hero.userEquipKey && !CanUpgrade(weapon)) return;

        Open(hero);
        Tap("WeaponSlot");
        if (weapon.userEquipKey != hero.userEquipKey)
        {
            game.TapWeapon(weapon.userEquipKey);
            Tap("Equip");
        }

        if (CanUpgrade(weapon)) Upgrade(weapon);
        Tap("CloseEquipment");
        Tap("HeroInfo/Back");
    }

    private void Upgrade(UserData_Equipment weapon)
    {
        Tap("Upgrade");
        while (CanUpgrade(weapon))
        {
            bool isEnhancing = weapon.equipLv == weapon.GetMaxLv_Func();
            Tap("TryUpgrade");
            if (isEnhancing) Tap("ConfirmEnhance");
            // The next check of CanUpgrade must see the new level and the goods that are left, so
            // the forging has to be over.
            game.UntilGone("Forging");
        }

        Tap("EquipUpgrade/Close");
    }

    private bool CanUpgrade(UserData_Equipment weapon)
    {
        // At its top level a weapon can only be enhanced, and the bot does that for Epic ones
        // alone.
        if (weapon.equipLv == weapon.GetMaxLv_Func()) return weapon.GetEquipGrade_Func() == HeroGrade.Epic;
        var cost = Data.equipment.GetUpCostData_Func(weapon.equipLv);
        // A price of 100 gold needs 1000 in hand, while scrolls may be used up to the last.
        return cost.itemValue * GoldPerUpgrade <= Held(ItemType.Gold)
            && cost.scrollValue <= Held(cost.GetScrollType_Func(weapon.GetJob_Func()));
    }

    private void Open(UserData_Hero hero)
    {
        if (!game.Sees("Heroes")) Tap("HeroManagementTab");
        Tap(ButtonOf(Shown<UI_HeroManagement_HeroListElem_Script>().First(card => card.GetUserHeroKey == hero.userHeroKey)));
    }
}
