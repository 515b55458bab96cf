/*
 * Leaps at a target point while a normal monster is on the stage, and heals the boss if one is
 * under it on landing. Without a monster or a point the pattern ends at once.
 */
namespace Driftward.Game;

/// <summary>The boss leaps onto one of its own small monsters and swallows it to heal.</summary>
public sealed class Skill_ChapBoss_EatMonster : Skill_ChapBoss_Leaping
{
    public EffectType healEffectClass;

    public override SkillType GetSkillType => SkillType.ChapBoss_EatMonster;

    private float HealRate => chapBossSkillData.fVar1;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (StageSystem_Manager.Instance.CheckNormalMonsterHave_Func() && GetTargetPos_Func() is { } point)
            yield return Leap_Cor(point, CallDel_Landing_Func, isWarningPrint: false);
    }

    private void CallDel_Landing_Func(List<IFieldSearchable> underfoot)
    {
        // The meal is the first normal monster underfoot, not necessarily the one aimed at; if
        // there is none, the leap brings no healing.
        if (underfoot.OfType<Monster_Script>().FirstOrDefault(monster => monster.MonsterGrade == MonsterGrade.Normal) is not { } meal)
            return;
        meal.OnDeath_Monster_Func(isReward: false, attacker: null, isImmediately: false);
        // The cast drops the fraction: a rate of .1 with 1005 maximum hit points heals 100.
        subscribedCharClass.OnHeal_Func((int)(HealRate * subscribedCharClass.HealthPointMax), false);
        CombatCue.Play(healEffectClass, subscribedCharClass);
    }
}
