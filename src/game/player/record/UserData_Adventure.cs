using DeploiedHeroData = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

/// <summary>Saved stage progress, dungeons, parties and battle options.</summary>
public sealed class UserData_Adventure
{
    public int currentWorldID;
    public int currentStageID;
    public UserData.InfiniteTowerData fireTowerData = new();
    public UserData.InfiniteTowerData iceTowerData = new();
    public UserData.InfiniteTowerData grassTowerData = new();
    public UserData.InfiniteTowerData equipDungeonData = new();
    public bool isIngameOption_AutoSkillUse = true;
    public bool isIngameOption_SpeedDouble;
    public DeploiedHeroData deploiedHeroData_normalStage = DeploiedHeroData.Initialize();
    public DeploiedHeroData deploiedHeroData_Party0 = DeploiedHeroData.Initialize();
    public DeploiedHeroData deploiedHeroData_Party1 = DeploiedHeroData.Initialize();
    public DeploiedHeroData deploiedHeroData_Party2 = DeploiedHeroData.Initialize();
    public DeploiedHeroData deploiedHeroData_Recent;
    public int recentPartyPower;
    public int towerKeyEarnCnt;
    public DateTimeTick towerKeyEarnRemainResetTimeTick;
    public int defeatRvCnt;
    public DateTimeTick defeatRvCntResetTimeTick;

    /// <summary>The very last stage stays the current one once it is won, so the position cannot tell.</summary>
    public bool isLastStageWon;
}
