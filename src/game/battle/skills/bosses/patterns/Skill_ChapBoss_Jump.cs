/*
 * Repeats aim, leap, landing animation and pause as often as the skill's row asks, while the
 * landing callback deals the damage.
 */
namespace Driftward.Game;

/// <summary>The boss leaps onto the heroes, once or several times.</summary>
public sealed class Skill_ChapBoss_Jump : Skill_ChapBoss_Leaping
{
    private const float Scatter = .1f, Push = 2;

    public AnimationType landingAniType;
    public SoundDataTable.SfxType landingSfx;

    public override SkillType GetSkillType => SkillType.ChapBoss_Jump;

    private float DamagedValue => chapBossSkillData.attackRate;
    private float JumpInterval => chapBossSkillData.fVar1;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        // The count is tested after a leap, so at least one takes place; a count of 3 gives three
        // leaps and two pauses.
        for (var jump = 1; ; jump++)
        {
            // Taken anew for each leap. With no hero alive or no target found, the boss leaps
            // close to its own position.
            var aim = StageSystem_Manager.Instance.CheckHeroAlive_Func() ? GetTargetPos_Func() : null;
            yield return Leap_Cor((aim ?? CharPos).GetCircumferencePos_Func(Scatter), CallDel_Landing_Func, isWarningPrint: true);
            PlayAni_Func(landingAniType);
            if (jump >= chapBossSkillData.count) yield break;
            yield return Coroutine_C.GetWaitForSeconds_Cor(JumpInterval);
        }
    }

    /// <summary>
    /// Heroes underfoot are hurt and pushed; the shake and the sound come even when nobody is hit.
    /// </summary>
    private void CallDel_Landing_Func(List<IFieldSearchable> underfoot)
    {
        var damage = OfBossDamage(DamagedValue);
        foreach (var hero in underfoot.OfType<Hero_Script>()) hero.OnDamaged_Func(damage, subscribedCharClass, Push);
        CombatCue.Shake(CameraSystem_Manager.ShakeType.Medium);
        CombatCue.Play(landingSfx);
    }
}
