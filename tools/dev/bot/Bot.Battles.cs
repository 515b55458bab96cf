/*
 * Leads the bot through one battle, from a tap in the lobby to the return to the ship. TryStage
 * and TryFloor reach battle preparation and Enter does the rest; the answer is true for a win and
 * false for a loss, and TryFloor gives null if there is nothing to try. The outcome travels in
 * wasVictory: PlayBattle sets it and Enter reads it after ReturnToShip, so the battle has to be
 * played by then.
 */
using static Driftward.Game.GameDataKeys;
using Dungeon = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Dev;

// Stages, tower floors and the vault.
public sealed partial class Bot
{
    private static readonly TimeSpan LongestBattle = TimeSpan.FromMinutes(10);

    private static readonly (Dungeon Dungeon, string UnlockKey)[] Dungeons =
    [
        (new(StageType.EquipDungeon, ElementalType.None), Define_DUNGEONEQUIP_UNLOCK_WORLD),
        (new(StageType.InfiniteTower, ElementalType.Fire), Define_UNLOCK_FIRETOWER_WORLD),
        (new(StageType.InfiniteTower, ElementalType.Ice), Define_UNLOCK_ICETOWER_WORLD),
        (new(StageType.InfiniteTower, ElementalType.Grass), Define_UNLOCK_GRASSTOWER_WORLD),
    ];

    private bool wasVictory;

    private static StageSystem_Manager Stage => StageSystem_Manager.Instance;

    private static bool IsInBattle => Battlefield.IsFighting && !Stage.IsStageEnd;

    private IEnumerable<Dungeon> OpenDungeons =>
        from each in Dungeons where Progress.currentWorldID >= Constant(each.UnlockKey) select each.Dungeon;

    private bool? TryStage()
    {
        Tap("MainLobby/Adventure");
        return Enter();
    }

    private bool? TryFloor(Dungeon dungeon)
    {
        bool isVault = dungeon.stageType == StageType.EquipDungeon;
        int floors = isVault ? Data.stage.GetEquipDungeonHighestFloorID_Func() : Data.stage.GetTowerFloorNum_Func(dungeon.elementalType);
        int floor = User.stage.GetCurrentDungeonFloor_Func(dungeon) + 1;
        // Without a key there is no try. A tower is finished after its last floor, whereas the
        // vault goes on.
        if (Held(EnumChange.GetDungeonKeyItemType_Func(dungeon)) == 0 || !isVault && floor > floors) return null;

        Tap("DungeonTab");
        Tap(isVault ? "Vault" : $"{dungeon.elementalType}Tower");

        // The vault's floors can be run again, so one that is too deep is left for the one above.
        if (isVault && floor > 1 && (floor > floors || Data.stage.GetEquipDungeonData_Func(floor - 1).monsterLv > AdventureLevel)) floor--;
        // In a vault of 20 floors, 21 has become 20 here, and a floor 8 whose monsters are above
        // AdventureLevel has become 7.
        Tap($"{(isVault ? "Depth" : "Floor")}{floor}/Challenge");
        return Enter();
    }

    private static int AdventureLevel => User.stage.GetCurrentStageData_Func().monsterLv;

    /// <summary>Plays from battle preparation until the party is back on the ship, and says whether it won.</summary>
    private bool Enter()
    {
        WaitFor(() => game.Sees("BattlePrepare"), "battle preparation");
        // During a tutorial this method neither changes the party nor taps Enter.
        if (!Tutorial.IsTutorialing)
        {
            Deploy();
            Tap("BattlePrepare/Enter");
        }

        ReturnToShip();
        return wasVictory;
    }

    private void Deploy()
    {
        int[] party = [.. Party.Select(hero => hero.userHeroKey)];
        var misplaced = Shown<UI_BattlePrepare_HeroListElem_Script>().Where(card => card.IsDeployed != party.Contains(card.UserHeroKey));
        // False sorts before true, so heroes who must leave are tapped first and free their places
        // for the others. The list is fixed before the first tap, as taps change what it was
        // filtered by.
        foreach (var card in misplaced.OrderBy(card => !card.IsDeployed).ToList()) Tap(card.targetClassData.targetBtnClass.Node);
    }

    private void PlayBattle()
    {
        // Taken before the fight, because a victory can move the progress on, and the log needs
        // the stage that was fought.
        var (world, stage, type) = (Progress.currentWorldID, User.stage.GetCurrentStageData_Func().Index, Stage.GetStageType);
        var (start, deadline) = (Time.Game, game.Now + LongestBattle);
        var switches = UI_HeroSkillController_Manager.Instance;
        game.Wait(TapTime);
        if (!switches.GetSpeedDouble_Func()) game.TryTap("SkillBar/Speed");
        if (!switches.GetAutoSkillState_Func()) game.TryTap("SkillBar/Auto");
        while (!Stage.IsStageEnd)
        {
            if (game.Now > deadline) throw new DriverException("The battle does not end.");
            // The tap on the switch may have missed, so as long as automatic skills are off the
            // bot uses them by hand.
            if (!TryRead() && !switches.GetAutoSkillState_Func()) UseSkills();
            game.TryUntil(() => Stage.IsStageEnd, TapTime);
        }

        double seconds = Time.Game - start;
        WaitFor(() => game.Sees("Victory") || game.Sees("Defeat"), "the result");
        wasVictory = game.Sees("Victory");
        if (type == StageType.Normal) log.Stages.Add((log.Today, stage, wasVictory, seconds, Time.Real));
        // A higher world than before means that this stage was the last of its world.
        if (Progress.currentWorldID > world) log.WorldEnds.Add(stage);
    }

    private void UseSkills()
    {
        var charged = Stage.GetHeroClassArr_Func().Where(hero => hero.IsManaCharged_Func()).Select(hero => hero.HeroType).ToList();
        // OfType drops the heroes for whom no card is found.
        foreach (var card in charged.Select(UI_HeroSkillController_Manager.Instance.CallTuto_GetTargetData_Func).OfType<Node>())
            game.TryTap($"SkillBar/{card.Name}");
    }
}
