namespace Driftward.Game;

/// <summary>
/// The player actions that quests and achievements count. The numbers are saved. Whatever performs a new one must report it, as
/// <see cref="UserSystem_Manager.Log"/> does: a quest for an action that nobody reports passes every check and never ends.
/// </summary>
public enum LogType
{
    None = 0,
    EnterStage = 1000,
    ClearStage = 1010,
    TakeIdleReward = 2000,
    TimeWarp = 2010,
    KillMonster = 3000,
    HireHero = 4000,
    GetHero = 4010,
    GetHero_Grade = 4012,
    GetHero_Elem = 4014,
    EvolutionHero = 4020,
    LvUpHero = 4030,
    BattleWithHero_Elem = 4040,
    BattleWithHero2_Elem = 4041,
    BattleWithHero3_Elem = 4042,
    BattleWithHero4_Elem = 4043,
    BattleWithHero_Job = 4050,
    BattleWithHero2_Job = 4051,
    BattleWithHero3_Job = 4052,
    UnlockHero = 4060,
    ReachedHeroLv = 4070,
    ReachedHeroGrade = 4080,
    WorldClear = 5000,
    UseHeroStone = 6000,
    UseHeroStone_Elem = 6010,
    EnterTower = 7000,
    ClearTower = 7010,
    ClearHighestTowerTotal = 7020,
    UserLvUp = 8000,
    ReachedUserPower = 8010,
    GetEquipment = 9000,
    UpgradeEquiment = 9010,
    ClearEquipDungeon = 9020,
    ReachedEquipLV = 9100,
    WatchAD = 10000,
    ReachedWatchAD = 10010,
}
