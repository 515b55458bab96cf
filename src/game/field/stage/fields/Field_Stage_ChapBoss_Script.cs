namespace Driftward.Game;

/// <summary>
/// A world's last field. The boss falls from the sky, and the fight starts once the party is there and the warning is over.
/// </summary>
public sealed class Field_Stage_ChapBoss_Script : Field_Stage_Script
{
    /// <summary>The id of the tutorial group that marks a player as past the first boss.</summary>
    public required string clearTutoGroup;

    private WorldBoss_Script? chapBossClass;
    private float remainTime;
    private bool isChapBossWarningDone, isActivateCalled;

    public override StageFieldType GetStageFieldType => StageFieldType.WorldBoss;

    public void ChapBossSpawn_Func(MonsterType monsterType, Vector2 spawnPos) => StartRoutine(ChapBossSpawn_Cor(monsterType, spawnPos));

    public override void Activate_Func()
    {
        isActivateCalled = true;
        TryActivate_Func();
    }

    public override void StageClear_Func(Monster_Script lastMonsterClass) => StageSystem_Manager.Instance.StageFieldClear_Func();

    public override void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) StageSystem_Manager.Instance.Unsubscribe_Timer_Func(CallDel_OnTimer_Func);
        (chapBossClass, isChapBossWarningDone, isActivateCalled) = (null, false, false);
        base.Deactivate_Func(isInit);
    }

    private IEnumerator ChapBossSpawn_Cor(MonsterType monsterType, Vector2 spawnPos)
    {
        UI_Stage_Manager.Instance.Deactive_Timer_Func();
        var battle = DataBase_Manager.Instance.battle;
        float height = battle.characterMaxFieldHeight;
        var boss = chapBossClass =
            (WorldBoss_Script)StageSystem_Manager.Instance.MonsterSpawn_Func(monsterType, spawnPos, MonsterGrade.ChapBoss, height);
        boss.OnShadowResize_Func(true);
        while (height >= 0)
        {
            height -= Time.Delta * battle.chapBossSpawnLandingSpeed;
            boss.SetBodyHeight_Func(Math.Max(0, height));
            yield return null;
            if (boss.IsAlive) continue;

            // Nothing is left to warn of.
            CallDel_ChapBossWarningDone_Func();
            yield break;
        }

        boss.OnShadowResize_Func(false);
        boss.PlayAni_Func(AnimationType.Damaged, false, 1);
        Effect_Script.Activate_Func(EffectType.Landing_Large, boss.GetPos_Func());
        UI_ChapBossStage_Manager.Instance.Activate_Func(monsterType, CallDel_ChapBossWarningDone_Func);
    }

    /// <summary>The warning runs on its own, and can end after the stage has been left.</summary>
    private void CallDel_ChapBossWarningDone_Func()
    {
        isChapBossWarningDone = chapBossClass is not null;
        TryActivate_Func();
    }

    private void TryActivate_Func()
    {
        var stage = StageSystem_Manager.Instance;
        if (!isActivateCalled || !isChapBossWarningDone || stage.IsStageEnd) return;
        if (!chapBossClass!.IsAlive)
        {
            // The stage counts no death while play is held.
            StageClear_Func(chapBossClass);
            return;
        }

        chapBossClass.OnActivatePattern_Func();
        UI_ChapBossStage_Manager.Instance.Activate_Hp_Func(chapBossClass);

        var player = UserSystem_Manager.Instance;
        bool isBeginner = player.stage.GetCurrentWorldID_Func() == 0 && !player.tutorial.IsClearTuto_Func(clearTutoGroup);
        remainTime = Tuning.Value(isBeginner ? GameDataKeys.Define_BEGINNER_BOSSBATTLE_TIME : GameDataKeys.Define_STAGE_BOSSBATTLETIME);
        stage.SetTimer_Func(remainTime);
        stage.Subscribe_Timer_Func(CallDel_OnTimer_Func, isCallback: true);
        base.Activate_Func();
    }

    private void CallDel_OnTimer_Func(float secondsLeft) => UI_ChapBossStage_Manager.Instance.SetTimer_Func(secondsLeft, remainTime);
}
