/*
 * Lifts the boss off the field under two protective statuses, summons monsters one by one, and
 * lowers it once they are all dead. OnProgressSkill_Cor runs these phases in order, while the
 * summon and death callbacks keep the counter and the list on which its wait depends.
 * Deactivate_Func can cut in at any phase, so it ends the statuses and clears that shared state
 * itself.
 */
using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Game;

/// <summary>The boss flies out of reach, sends small monsters, and comes down when the last of them is dead.</summary>
public sealed class Skill_ChapBoss_HideAndSummons : Skill_ChapBoss_Script
{
    private const float PauseAtTheTop = .3f, WarningRadius = .5f;

    public AnimationType jumpReadyAniType = AnimationType.Damaged, landingAniType = AnimationType.Damaged;
    public float jumpTime = 1;
    public required float summonInterval, summonTime;

    private readonly List<Monster_Script> summonMonsterClassList = [];
    private readonly StatusHold untargetable = new(), immunity = new();
    /// <summary>
    /// Summons announced whose monster has not appeared yet. With three summons .5 seconds apart
    /// and a summonTime of 2, Summon_Cor ends after 1.5 seconds with the list still empty; without
    /// this count the boss would come down before its monsters arrived.
    /// </summary>
    private int pendingSummonNum;

    public override SkillType GetSkillType => SkillType.ChapBoss_HideAndSummons;

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        base.Deactivate_Func(isDeactivateImmediately);
        EndProtection();
        // The monsters live on, so their later deaths must no longer reach this skill.
        foreach (var monster in summonMonsterClassList) monster.Unsubscribe_Death_Func(CallDel_Die_Func);
        summonMonsterClassList.Clear();
        pendingSummonNum = 0;
    }

    protected override IEnumerator OnProgressSkill_Cor()
    {
        var boss = subscribedCharClass;
        var top = DataBase_Manager.Instance.battle.characterMaxFieldHeight;
        boss.SetCollderEnable_Func(false);
        // Both statuses are held in fields so that EndProtection can lift them from the landing as
        // well as from Deactivate_Func.
        untargetable.Hold(Abnormal_Script.Activate_Untargetable_Func(boss, 0));
        immunity.Hold(Abnormal_Script.Activate_DmgEvtCtrl_Func(boss, 0, DmgEvtCtrlData.GetAllActivate_Func()));
        PlayAni_Func(jumpReadyAniType);
        while (boss.GetCurrentAniState_Func() == jumpReadyAniType) yield return null;

        boss.OnShadowResize_Func(true);
        yield return Lift_Cor(0, top);
        yield return Coroutine_C.GetWaitForSeconds_Cor(PauseAtTheTop);
        yield return Summon_Cor();
        while (pendingSummonNum > 0 || summonMonsterClassList.Count > 0) yield return null;
        yield return Lift_Cor(top, 0);

        boss.OnShadowResize_Func(false);
        PlayAni_Func(landingAniType);
        CombatCue.Play(EffectType.Landing_Large, CharPos);
        // Puts the body exactly on the ground, whatever height the last step of the lift left.
        boss.SetBodyHeight_Func(0);
        boss.SetCollderEnable_Func(true);
        EndProtection();
    }

    /// <summary>
    /// The height follows the elapsed share of jumpTime: from 0 to a top of 10 in 1 second, it is 5
    /// after half a second. Swapping the two ends brings the boss down.
    /// </summary>
    private IEnumerator Lift_Cor(float from, float to) =>
        Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => subscribedCharClass.SetBodyHeight_Func(float.Lerp(from, to, elapsed / jumpTime)), jumpTime);

    private IEnumerator Summon_Cor()
    {
        foreach (var (spot, hero) in PlanSummons())
        {
            // Counted before the routine starts, so that the callback cannot take off a summon
            // that was not yet added.
            pendingSummonNum++;
            StartRoutine(SkillData_Function.SummonMonster_Cor(
                spot, subscribedCharClass.MonsterType, summonTime, hero, CallDel_Summoned_Func, MonsterGrade.Normal, WarningRadius));
            yield return Coroutine_C.GetWaitForSeconds_Cor(summonInterval);
        }
    }

    /// <summary>
    /// Runs on landing and again on Deactivate_Func, so the holds may already be empty.
    /// </summary>
    private void EndProtection()
    {
        untargetable.End();
        immunity.End();
    }

    private void CallDel_Summoned_Func(Monster_Script monster)
    {
        pendingSummonNum--;
        monster.Subscribe_Death_Func(CallDel_Die_Func);
        summonMonsterClassList.Add(monster);
    }

    private void CallDel_Die_Func(IFieldSearchable dead) => summonMonsterClassList.Remove((Monster_Script)dead);
}
