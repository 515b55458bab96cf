/*
 * Keeps a decoy's hit points and provokes monsters at intervals. The settings give it its place,
 * health and timing, SpawnDone_Func starts the provoking routine and listens for field events, and
 * StopWork drops that listener and tells the death observers. Running out of hit points ends the
 * unit through Deactivate_Func, and a cleared field does so through Finished_Func.
 */
namespace Driftward.Game;

/// <summary>A decoy with hit points that keeps provoking the monsters around it, until the field is cleared.</summary>
public class Abnormal_Summon_ScareCrow : Abnormal_Summon_Script
{
    private readonly Observer_Action<IFieldSearchable> deathObsClass = new();
    private int hp, hpMax;
    private float provokeTime, provokeRange, provokeInterval;

    /// <summary>
    /// An overkill hit leaves hp negative, so the test keeps the fraction at 0: 30 hp less 50 gives
    /// -20, which reads as 0.
    /// </summary>
    public override float HealthPointPer => hp > 0 ? (float)hp / hpMax : 0;

    public void Subscribe_Death_Func(Action<IFieldSearchable> action) => deathObsClass.Subscribe_Func(action);

    public void Unsubscribe_Death_Func(Action<IFieldSearchable> action) => deathObsClass.Unsubscribe_Func(action);

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        StartRoutine(Ticker.Repeat_Cor(provokeInterval, Provoke, isFirstAtOnce: true));
        FieldSystem_Manager.Instance.Subscribe_FieldEvent_Func(CallDel_FieldEvent_Func);
    }

    /// <summary>Stray hits from the summoner's own side cost nothing.</summary>
    public override void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, out int realDmg, DamagePrintType damagePrintType, float pushValue)
    {
        base.OnDamaged_Func(damageValue, attacker, out realDmg, damagePrintType, pushValue);
        // On this early return realDmg keeps what the base call set. A null attacker matches no
        // side, so its damage does count.
        if (!IsAlive_Func() || attacker?.GetType_Func() == GetSubscribeChar_Func().GetType_Func())
            return;

        hp -= damageValue;
        realDmg = damageValue;
        if (damagePrintType != DamagePrintType.None)
            UI_DamagePrint_Script.Activate_Func(GetBonePos_Func(BoneType.Hitted), damageValue.ToString_Func(), damagePrintType, true);
        UI_FieldCharHpBar_Manager.Instance.Activate_Func(this, hp <= 0);
        if (hp <= 0)
            Deactivate_Func();
    }

    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var scareCrow = (SkillData_Abnormal_Summon_ScareCrow)settings;
        // Shifts the place that the base has just stored; the base then corrects it to valid
        // ground if the unit does not float, so the shift has to happen here.
        spawnPos = spawnPos.GetCircumferencePos_Func(DataBase_Manager.Instance.battle.scareCrowRadius);
        hp = hpMax = scareCrow.GetHpTotal_Func();
        (provokeTime, provokeRange, provokeInterval) = (scareCrow.ProvokeTime, scareCrow.ProvokeRange, scareCrow.ProvokeInterval);
    }

    protected override void StopWork()
    {
        FieldSystem_Manager.Instance.Unsubscribe_FieldEvent_Func(CallDel_FieldEvent_Func);
        // Observers are told before the list is emptied; emptying it keeps them from hearing of
        // this pooled unit's next death.
        deathObsClass.Notify_Func(this);
        deathObsClass.UnsubscribeAll_Func();
    }

    private void Provoke()
    {
        foreach (var monster in FindAround(provokeRange, CharacterType.Monster))
            Activate_Provoke_Func(this, monster, provokeTime);
    }

    private void CallDel_FieldEvent_Func(FieldSystem_Manager.FieldEvent fieldEvent)
    {
        if (fieldEvent == FieldSystem_Manager.FieldEvent.Clear)
            Finished_Func();
    }
}
