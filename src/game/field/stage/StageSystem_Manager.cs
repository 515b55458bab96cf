/*
 * While a stage runs, the router is handed this object and passes through it to the heroes,
 * monsters and current field. The roster holds who is alive, and the outcome follows from it: the
 * last hero's death or an expired timer ends the stage in defeat, while a monster's death may
 * clear the field, which then calls StageFieldClear_Func. Results are decided only while the
 * router is playing and isStageEnd is false. Init_Func must run before anything uses Instance.
 */
namespace Driftward.Game;

/// <summary>Runs one stage, tower floor or dungeon floor from entry to exit. This part is the stage as the current field.</summary>
public sealed partial class StageSystem_Manager : Component, FieldSystem_Manager.IFieldSystemControl
{
    public static StageSystem_Manager Instance = null!;

    private readonly FieldRoster roster = new();
    private readonly Observer_Action<float> timerObserverClass = new();
    private readonly Observer_Action<int> activeHeroNumObsClass = new();
    private readonly RemainMonsterNum remainMonsterNumClass = new();
    private StageType stageType;
    private string stageDataKey = "";
    /// <summary>
    /// Null before the first field is chosen and again after the stage has been left.
    /// </summary>
    private Field_Stage_Script? currentStageFieldClass;
    private Routine? timerCor;
    private float stageTimer;
    /// <summary>
    /// isTimerOn only pauses the countdown, while isStageEnd shuts out every further result until
    /// the next entry.
    /// </summary>
    private bool isTimerOn, isStageEnd;
    /// <summary>
    /// Taken from the entry settings and given to each monster that MonsterSpawn_Func creates.
    /// </summary>
    private int monsterLv;

    public FieldSystem_Script.FieldType GetFieldType => FieldSystem_Script.FieldType.Stage;
    public Field_Stage_Script? CurrentStageFieldClass => currentStageFieldClass;
    /// <summary>
    /// Can be asked without a field and then answers None, unlike the members that go through
    /// Field.
    /// </summary>
    public StageFieldType GetStageFieldType => currentStageFieldClass?.GetStageFieldType ?? StageFieldType.None;
    public StageType GetStageType => stageType;
    public float StageTimer => stageTimer;

    /// <summary>True from the moment that the stage is won, lost or left.</summary>
    public bool IsStageEnd => isStageEnd;

    public int GetRemainMonsterNum => remainMonsterNumClass.GetRemainMonsterNum;

    private static FieldSystem_Manager Router => FieldSystem_Manager.Instance;
    /// <summary>
    /// Throws instead of returning null, so position, size and map queries are valid only while a
    /// field is in place.
    /// </summary>
    private Field_Stage_Script Field => currentStageFieldClass ?? throw new InvalidOperationException("The stage has no field.");

    public void Init_Func() => Instance = this;

    public void AddAgent_Func(Character_Script charClass) => roster.AddAgent(charClass);
    public void RemoveAgent_Func(Character_Script charClass) => roster.RemoveAgent(charClass);
    public List<NavAgent_Script> GetAllAgentList_Func() => roster.Agents;
    public Vector2 GetRandPosInFieldArea_Func(bool isCheckValidPos) => Field.GetRandPosInFieldArea_Func(isCheckValidPos);
    public Vector2 GetFieldCenterPos_Func() => Field.GetFieldCenterPos_Func();
    public FieldSystem_Script.FieldSizeData GetFieldSizeData_Func() => Field.GetFieldSizeData;
    public NavMap2D_Script GetNavMapClass_Func() => Field.NavMap2DClass;
    /// <summary>
    /// A copy, which can be walked through while deaths change the roster; GetMonsterList_Func
    /// hands out the live list instead. The hero getters differ in the same way.
    /// </summary>
    public Monster_Script[] GetMonsterClassArr_Func() => [.. roster.Monsters];
    public List<Monster_Script> GetMonsterList_Func() => roster.Monsters;
    public Hero_Script[] GetHeroClassArr_Func() => [.. roster.Heroes];
    public List<Hero_Script> GetHeroClassList_Func() => roster.Heroes;
    public int GetHeroNum_Func() => roster.Heroes.Count;
    public bool CheckHeroAlive_Func() => roster.Heroes.Count > 0;
    public bool CheckPlacementUserHero_Func(Hero_Script heroClass) => roster.Heroes.Contains(heroClass);
    public bool CheckNormalMonsterHave_Func() => roster.Monsters.Exists(static monster => monster.MonsterGrade == MonsterGrade.Normal);

    /// <summary>The party order -1 stands for any of the spawn points.</summary>
    public Hero_Script PlacementUserHero_Func(int userHeroKey, int partyOrderID)
    {
        var hero = roster.SpawnHero(
            userHeroKey, partyOrderID == -1 ? Field.GetHeroSpawnRandPos_Func() : Field.GetHeroSpawnPos_Func(partyOrderID));
        UI_HeroSkillController_Manager.Instance.ActivateHero_Func(hero, partyOrderID);
        // Observers are told the number of heroes on each placement and each death.
        activeHeroNumObsClass.Notify_Func(roster.Heroes.Count);
        return hero;
    }

    public void KilledUserHero_Func(Hero_Script heroClass)
    {
        // Removed before the check, so that the last hero's death finds a count of 0.
        roster.Heroes.Remove(heroClass);
        activeHeroNumObsClass.Notify_Func(roster.Heroes.Count);
        CheckAnnihilated_Func();
    }

    public void CheckAnnihilated_Func()
    {
        // Outside play an empty roster is no defeat, for instance while the field is being cleared
        // on the way out.
        if (roster.Heroes.Count == 0 && Router.IsPlaying) OnStageFinish_Func(FinishCondition.Defeat_HeroAnnihilated);
    }

    public Monster_Script MonsterSpawn_Func(MonsterType monsterType, Vector2 spawnPos, MonsterGrade monsterGrade, float height = 0)
    {
        var monster = roster.SpawnMonster(monsterType, monsterLv, spawnPos, monsterGrade, height);
        // A normal stage counts its monsters as they appear; for other types a spawn leaves the
        // count alone, and SetTotalMonsterNum_Func can set it as a whole.
        if (stageType == StageType.Normal) remainMonsterNumClass.Increase_Func(1);
        return monster;
    }

    /// <summary>
    /// Valid only on a boss field; on any other the cast throws.
    /// </summary>
    public void ChapBossSpawn_Func(MonsterType monsterType, Vector2 spawnPos) =>
        ((Field_Stage_ChapBoss_Script)Field).ChapBossSpawn_Func(monsterType, spawnPos);

    public void SetTotalMonsterNum_Func(int monsterNum) => remainMonsterNumClass.Set_Func(monsterNum);

    public void KilledMonster_Func(Monster_Script monsterClass, bool isLog)
    {
        // The count and the roster are kept right even when play is held; only the clear check and
        // the kill log need play to be running.
        remainMonsterNumClass.Decrease_Func(1);
        roster.Monsters.Remove(monsterClass);
        if (!Router.IsPlaying) return;

        var grade = monsterClass.MonsterGrade;
        // On a world boss field the boss's death is enough: with the boss down and four others
        // alive, the field is cleared at once. Elsewhere the roster has to be empty.
        bool isBossDown = grade == MonsterGrade.ChapBoss && GetStageFieldType == StageFieldType.WorldBoss;
        if (isBossDown || roster.Monsters.Count == 0) Field.StageClear_Func(monsterClass);
        if (isLog) UserSystem_Manager.Instance.log.SetKillMonster_Func(grade);
    }

    /// <summary>Gold that is picked up in a stage is only a show: the victory's reward is all that a stage pays.</summary>
    public void EarnGold_Func(int goldValue) { }

    public void Subscribe_ActiveHeroNum_Func(Action<int> del) => activeHeroNumObsClass.Subscribe_Func(del);
    public void Unsubscribe_ActiveHeroNum_Func(Action<int> del) => activeHeroNumObsClass.Unsubscribe_Func(del);

    public void Subscribe_Timer_Func(Action<float> del, bool isCallback)
    {
        timerObserverClass.Subscribe_Func(del);
        // Gives a new observer the present time at once, instead of leaving it blank until the
        // next tick.
        if (isCallback) del(stageTimer);
    }

    public void Unsubscribe_Timer_Func(Action<float> del) => timerObserverClass.Unsubscribe_Func(del);
    /// <summary>
    /// Timer_Cor reads this value on every pass, so setting it replaces the time left in the
    /// running countdown; the boss fight gets its own limit this way.
    /// </summary>
    public void SetTimer_Func(float seconds) => stageTimer = seconds;
    public void SetTimerOn_Func(bool isOn) => isTimerOn = isOn;

    public void SetTimeScale_Func(bool isDouble) =>
        Time.Scale = isDouble ? DataBase_Manager.Instance.battle.timeScale_2 : DataBase_Manager.Instance.battle.timeScale_1;

    /// <summary>
    /// Returns to the speed the player has chosen, after a moment that forced the normal one.
    /// </summary>
    public void SetTimeScaleOriginal_Func() => SetTimeScale_Func(UserSystem_Manager.Instance.battle.GetIsSpeedDouble);

    private IEnumerator Timer_Cor(float stageTime)
    {
        (stageTimer, isTimerOn) = (stageTime, true);
        while (stageTimer > 0)
        {
            yield return null;
            // Frames outside play or with the timer off are waited out without taking any time.
            if (!Router.IsPlaying || !isTimerOn) continue;
            stageTimer -= Time.Delta;
            timerObserverClass.Notify_Func(stageTimer);
        }
        OnStageFinish_Func(FinishCondition.Defeat_TimeOver);
        // The last step can pass below zero: 0.010 seconds left and a frame of 0.016 report
        // -0.006. This closing call leaves the observers at exactly 0.
        timerObserverClass.Notify_Func(0);
    }

    /// <summary>The count of monsters still to be beaten, which the stage screen shows.</summary>
    public sealed class RemainMonsterNum
    {
        public int GetRemainMonsterNum { get; private set; }
        public bool IsRemain => GetRemainMonsterNum > 0;

        public void Increase_Func(int num) => Set_Func(GetRemainMonsterNum + num);
        public void Decrease_Func(int num) => Set_Func(GetRemainMonsterNum - num);

        /// <summary>
        /// Both Increase_Func and Decrease_Func go through here, which keeps the number on the
        /// stage screen equal to the stored one.
        /// </summary>
        public void Set_Func(int num)
        {
            GetRemainMonsterNum = num;
            UI_Stage_Manager.Instance.SetRemainMonsterNum_Func(num);
        }
    }
}
