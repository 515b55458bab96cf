/*
 * Runs the boss's pattern cycle as a small state machine: WaitTime, Prepared, Proceeding and back
 * to WaitTime. Init_Func must come before Spawn_Func or SetPatterns, because the entries are bound
 * to the boss as they are built. Activate_Func starts the timer routine that turns WaitTime into
 * Prepared. OnPattern_Func then fires a due pattern, and PatternDone_Func starts the next rest.
 */
namespace Driftward.Game;

/// <summary>A chapter boss's rotation: it rests, then goes round its patterns until one is due.</summary>
public sealed partial class WorldBoss_SkillPattern : Component
{
    /// <summary>
    /// Visits that each pattern can get in one OnPattern_Func call. A visit also counts down a
    /// delay, so a delay of up to 9 can run out within a single call.
    /// </summary>
    private const int PassesPerPick = 10;

    private WorldBoss_Script worldBossClass = null!;
    private PatternData[] patternDataArr = [];
    private PatternState patternState;
    private int patternDataIdPivot;

    public enum PatternState
    {
        None = 0,
        WaitTime = 1,
        Prepared = 2,
        Proceeding = 3,
    }

    public PatternState CurrentPatternState => patternState;
    public IReadOnlyList<PatternData> Patterns => patternDataArr;

    public void Init_Func(WorldBoss_Script worldBossClass) => this.worldBossClass = worldBossClass;

    public void Spawn_Func(MonsterType monsterType) =>
        SetPatterns(DataBase_Manager.Instance.skill.GetWorldBossPatternDataArr_Func(monsterType));

    /// <summary>Replaces the rotation, which then starts from its first entry.</summary>
    public void SetPatterns(IEnumerable<WorldBossData.PatternBaseData> entries)
    {
        DropPatterns(isImmediately: true);
        patternDataArr = [.. entries.Select(entry => new PatternData(worldBossClass, entry))];
        // The old position could lie past the end of a shorter rotation.
        patternDataIdPivot = 0;
    }

    public void Activate_Func()
    {
        patternState = PatternState.WaitTime;
        // Stopping first keeps a second activation from leaving two timers at work on the same
        // state.
        StopRoutines();
        StartRoutine(PatternStartDelayTimer_Cor());
    }

    public void OnPattern_Func()
    {
        if (patternState != PatternState.Prepared) return;
        var hpRate = worldBossClass.HealthPointPer;
        // A pattern can be over within the call that fires it, and its report only counts while one is proceeding.
        patternState = PatternState.Proceeding;
        // An empty rotation gives 0 tries, so the index and the modulo below are not reached.
        for (var tries = PassesPerPick * patternDataArr.Length; tries > 0; tries--)
        {
            var pattern = patternDataArr[patternDataIdPivot];
            patternDataIdPivot = (patternDataIdPivot + 1) % patternDataArr.Length;
            if (pattern.TryOnPattern_Func(hpRate)) return;
        }

        // Nothing was due, so the next call may try again without another rest.
        patternState = PatternState.Prepared;
    }

    public void PatternDone_Func(bool isCallDeath)
    {
        if (isCallDeath || patternState == PatternState.Proceeding) patternState = PatternState.WaitTime;
    }

    public void OnDeath_Func(bool isImmediately)
    {
        // The state leaves Proceeding before the skills are shut down, so a done report from one
        // of them changes nothing.
        PatternDone_Func(isCallDeath: true);
        StopRoutines();
        DropPatterns(isImmediately);
    }

    private void DropPatterns(bool isImmediately)
    {
        foreach (var pattern in patternDataArr) pattern.Deactivate_Func(isImmediately);
        patternDataArr = [];
    }

    private IEnumerator PatternStartDelayTimer_Cor()
    {
        var delay = Tuning.Value(GameDataKeys.Define_CHAPTERBOSS_PATTERNDELAY);
        var countdown = delay;
        while (worldBossClass.IsAlive)
        {
            // A pause status or a running pattern freezes the countdown where it stands; it is
            // refilled once it reaches 0.
            if (patternState == PatternState.WaitTime
                && !worldBossClass.IsAbnormalFunctionState_Func(AbnormalFunctionType.WorldBossPatternPause))
            {
                countdown -= Time.Delta;
                if (countdown <= 0) (patternState, countdown) = (PatternState.Prepared, delay);
            }

            yield return null;
        }

        patternState = PatternState.Prepared;
    }
}
