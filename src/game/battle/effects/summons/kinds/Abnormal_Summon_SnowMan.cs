/*
 * Ties a snow man's attack component to its life on the field. SpawnDone_Func starts the attacks
 * and joins SnowManManager, whose notices reset the attack interval when the number changes, and
 * StopWork leaves the manager and stops the attacks. The Exit field event ends the unit through
 * Finished_Func.
 */
namespace Driftward.Game;

/// <summary>Throws snowballs at its summoner's target, the faster the more snow men there are.</summary>
public sealed partial class Abnormal_Summon_SnowMan : Abnormal_Summon_Script
{
    public required Abnormal_Summon_Attack_Script attackClass;

    private float dmgPer, atkSpdUpValue;

    private static float AttackInterval => DataBase_Manager.Instance.skill.snowManInterval;

    public override void Init_Func()
    {
        base.Init_Func();
        attackClass.Init_Func(this);
    }

    public override void SpawnDone_Func()
    {
        base.SpawnDone_Func();
        PlayAni_Func(AnimationType.Idle, isLoop: true);
        attackClass.SpawnDone_Func(AttackInterval, (int)(dmgPer * GetSubscribeChar_Func().Damage));
        FieldSystem_Manager.Instance.Subscribe_FieldEvent_Func(CallDel_FieldEvent_Func);
        // This calls SetInterval_Func at once, so it comes after attackClass.SpawnDone_Func, which
        // is given the plain interval.
        SnowManManager.Spawn_Func(this);
    }

    /// <summary>
    /// Activate_Summon_SnowMan_Func rewrites one shared settings object per call, so each unit
    /// copies the values here.
    /// </summary>
    protected override void SetData_Summon_Func(SkillData_Abnormal_Summon_Type settings)
    {
        var snowMan = (SkillData_Abnormal_Summon_SnowMan)settings;
        (dmgPer, atkSpdUpValue) = (snowMan.GetDmgPer, snowMan.GetAtkSpdUpValue);
    }

    protected override void StopWork()
    {
        FieldSystem_Manager.Instance.Unsubscribe_FieldEvent_Func(CallDel_FieldEvent_Func);
        SnowManManager.Remove_Func(this);
        attackClass.Deactivate_Func();
    }

    /// <summary>
    /// With an atkSpdUpValue of 0.5, a lone snow man keeps the full interval, and three divide it
    /// by 1 + 0.5 * 2 = 2.
    /// </summary>
    private void CallDel_SnowManNum_Func(int count) => attackClass.SetInterval_Func(AttackInterval / (1 + atkSpdUpValue * (count - 1)));

    private void CallDel_FieldEvent_Func(FieldSystem_Manager.FieldEvent fieldEvent)
    {
        if (fieldEvent == FieldSystem_Manager.FieldEvent.Exit)
            Finished_Func();
    }
}
