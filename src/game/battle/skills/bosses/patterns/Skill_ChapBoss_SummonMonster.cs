/*
 * Borrows one summon way from the pool, starts a summon with it for each planned spot at
 * summonInterval, and gives it up after the last interval. The way is kept in a field so that
 * Deactivate_Func can give it up too when the pattern is cut short.
 */
namespace Driftward.Game;

/// <summary>The boss calls small monsters of its own kind, one after another.</summary>
public sealed class Skill_ChapBoss_SummonMonster : Skill_ChapBoss_Script
{
    public required float summonInterval;

    private SkillData_SummonWay? summonWay;

    public override SkillType GetSkillType => SkillType.ChapBoss_Summon;

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        ReturnSummonWay();
        base.Deactivate_Func(isDeactivateImmediately);
    }

    protected override IEnumerator OnProgressSkill_Cor()
    {
        var boss = subscribedCharClass;
        summonWay = PoolingSystem_Manager.Instance.GetSummonWay_Func(chapBossSkillData.strVar)!;
        foreach (var (spot, hero) in PlanSummons())
        {
            StartRoutine(summonWay.OnSummonWay_Func(boss, spot, boss.MonsterType, hero, null, MonsterGrade.Normal, chapBossSkillData.area));
            PlayAni_Func(AnimationType.Attack);
            yield return Coroutine_C.GetWaitForSeconds_Cor(summonInterval);
        }

        ReturnSummonWay();
    }

    /// <summary>
    /// Clearing the field makes a second call do nothing, as when Deactivate_Func follows a pattern
    /// that ran to its end.
    /// </summary>
    private void ReturnSummonWay()
    {
        summonWay?.Deactivate_Func();
        summonWay = null;
    }
}
