/*
 * Plays a tree of spawn groups. Activate_Func starts OnSpawnGroup_Cor, which waits out the delay,
 * starts one Spawn_Cor per entry and then activates the children, who do the same. Monsters of
 * normal and boss grade end in SpawnDone_Func, which picks their first target, counts them and
 * hands them to the wave controller. That count answers IsSpawnDone_Func, while spawnState only
 * tells how far the group's own start has come. Init_Func must run before the first use, and
 * Deactivate_Func resets the whole tree between uses.
 */
namespace Driftward.Game;

/// <summary>
/// One group of a field's spawn plan. It waits its delay, starts its entries, and then starts its child groups on their own delays.
/// </summary>
public sealed partial class MonsterLevelDesign_Script : Component, IPooler
{
    /// <summary>Seconds.</summary>
    public required float groupDelay;

    public required List<SpawnData> spawnDataList;
    public MonsterLevelDesign_Script[] nextSpawnDataGroupArr = [];

    /// <summary>The child groups start early once all of this group's monsters have died.</summary>
    public bool isUseWaveSystem;

    private WaveSystem.WaveController? waveControllerClass;
    private SpawnState spawnState;
    private WorldType worldType;
    private Vector2 initPos;
    private int spawnDoneCnt;

    public enum SpawnState { None = 0, WaitSpawn = 1, Spawning = 2, SpawnDone = 3 }

    public SpawnState GetSpawnState => spawnState;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func()
    {
        foreach (var group in nextSpawnDataGroupArr) group.Init_Func();
        // The built position is kept before any activation moves the node; adding the centre to
        // Node.Position itself would make a child drift with each use.
        initPos = Node.Position;
        Deactivate_Func(isInit: true);
    }

    /// <summary>
    /// Chapter bosses are included: 3 entries and two childless groups of 2 make 7.
    /// </summary>
    public int GetTotalMonsterNum_Func() => spawnDataList.Count + nextSpawnDataGroupArr.Sum(group => group.GetTotalMonsterNum_Func());

    /// <summary>A chapter boss never counts as spawned, so a plan with one is never done.</summary>
    public bool IsSpawnDone_Func() => spawnDoneCnt == spawnDataList.Count && nextSpawnDataGroupArr.All(group => group.IsSpawnDone_Func());

    public void Activate_Func(WorldType worldType, Vector2 fieldCenterPos, bool isMain)
    {
        Node.Shown = true;
        // A child built at (2, 3) in a field centred on (0, 40) goes to (2, 43), while the main
        // group takes the centre itself.
        Node.Position = isMain ? fieldCenterPos : initPos + fieldCenterPos;
        (this.worldType, spawnDoneCnt) = (worldType, 0);
        if (isUseWaveSystem) waveControllerClass = WaveSystem.Spawn_Func(this, spawnDataList.Count);
        StartRoutine(OnSpawnGroup_Cor(fieldCenterPos));
    }

    /// <summary>Hiding the group ends its routines.</summary>
    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
            foreach (var group in nextSpawnDataGroupArr) group.Deactivate_Func();
        if (waveControllerClass is not null) WaveSystem.Despawn_Func(waveControllerClass);

        // A child group that kept its count would pass for done in the plan's next use, before its parent has started it.
        (waveControllerClass, spawnState, spawnDoneCnt) = (null, SpawnState.None, 0);
        Node.Shown = false;
    }

    /// <summary>Cuts the group's delay short.</summary>
    public void SetSpawningState_Func()
    {
        // An idle or already started group keeps its state; a waiting one leaves its delay loop at
        // the next check.
        if (spawnState == SpawnState.WaitSpawn) spawnState = SpawnState.Spawning;
    }

    public void SetSpawnMonsterAnnihilation_Func()
    {
        if (!isUseWaveSystem) return;
        foreach (var group in nextSpawnDataGroupArr) group.SetSpawningState_Func();
    }

    public void SpawnDone_Func(Monster_Script monster, SpawnData spawnData, Vector2 spawnPos)
    {
        // An entry without target data goes for the nearest hero. If the search finds nobody, the
        // monster gets no first target.
        var condition = spawnData.targetClass?.targetConditionType ?? SkillData_FocusTarget_Character.TargetConditionType.Nearest;
        if (SkillData_FocusTarget_Character.GetCharClassArr_Func(spawnPos, CharacterType.Hero, condition, 1, null) is [{ } hero, ..])
            monster.AddTarget_Func(hero, false);
        if (FieldSystem_Manager.Instance.GetFieldState == FieldSystem_Manager.FieldState.Event) monster.SetOrder_OnEvent_Func(false);
        // A leaping monster may land after its group was deactivated, and must not leave a count
        // on an idle plan.
        if (spawnState == SpawnState.None) return;
        spawnDoneCnt++;
        waveControllerClass?.SpawnMonster_Func(monster);
    }

    private IEnumerator OnSpawnGroup_Cor(Vector2 fieldCenterPos)
    {
        spawnState = SpawnState.WaitSpawn;
        // A delay of zero or less starts the group without waiting a frame. Otherwise the loop
        // ends when the time is up or SetSpawningState_Func has changed the state.
        for (float delay = groupDelay; delay > 0 && spawnState == SpawnState.WaitSpawn; delay -= Time.Delta) yield return null;

        spawnState = SpawnState.Spawning;
        foreach (var entry in spawnDataList) StartRoutine(Spawn_Cor(entry));
        foreach (var group in nextSpawnDataGroupArr) group.Activate_Func(worldType, fieldCenterPos, isMain: false);
        // The entries are under way by now, but their monsters may still be in a delay, a leap or
        // a warning, so this state does not mean that they have arrived.
        spawnState = SpawnState.SpawnDone;
    }

    private IEnumerator Spawn_Cor(SpawnData entry)
    {
        if (entry.whenClass.spawnDelay > 0) yield return Coroutine_C.GetWaitForSeconds_Cor(entry.whenClass.spawnDelay);

        var (stage, who, pos) = (StageSystem_Manager.Instance, entry.whoClass, entry.whereClass.spawnPosTrf.Position);
        var type = DataBase_Manager.Instance.monster.GetMonsterType_Func(
            who.monsterGroup, who.worldType == WorldType.None ? worldType : who.worldType);
        // These grades go straight to the stage and skip SpawnDone_Func, so they add nothing to
        // spawnDoneCnt and are not handed to the wave controller.
        if (who.monsterGrade is not (MonsterGrade.Normal or MonsterGrade.Boss))
        {
            stage.ChapBossSpawn_Func(type, pos);
        }
        else if (entry.howClass is SpawnData_How_Jump jump)
        {
            // The monster exists from the start of the leap but is counted only when Jump_Func
            // calls back.
            var monster = stage.MonsterSpawn_Func(type, jump.jumpStartPosTrf.Position, who.monsterGrade);
            SkillData_Function_Jump.Jump_Func(
                monster, pos, jump.jumpHeight, jump.spawnTime, jump.warningRadius, _ => SpawnDone_Func(monster, entry, pos), true);
        }
        else
        {
            yield return Warn_Cor(entry.howClass, pos);
            SpawnDone_Func(stage.MonsterSpawn_Func(type, pos, who.monsterGrade), entry, pos);
        }
    }

    private static IEnumerator Warn_Cor(SpawnData_How how, Vector2 pos)
    {
        var warning = SkillData_Warning.Activate_CircleArea_Func(how.warningRadius, pos, 0, false, null);
        // Progress is the share of spawnTime that has passed: 0.75 seconds of 1.5 gives 0.5.
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => warning.OnWarningProgress_Func(elapsed / how.spawnTime, -1), how.spawnTime);
        warning.Deactivate_Func();
    }

    /// <summary>One monster of a plan: who comes when, where and how, and whom it attacks first.</summary>
    public sealed record SpawnData(
        SpawnData_Who whoClass, SpawnData_When whenClass, SpawnData_Where whereClass, SpawnData_How howClass,
        SpawnData_Target? targetClass = null);
}
