/*
 * Pairs the slots of cushionDataArr with the targets found, marks the targets one after another,
 * then dashes to them in the same order and damages each on arrival. The shorter of the two lists
 * sets the number of dashes. Deactivate_Func takes down the marks of all slots, so that a run cut
 * short does not leave them on the heroes.
 */
namespace Driftward.Game;

/// <summary>The boss marks several heroes, then bounces from one to the next like a billiard ball.</summary>
public sealed class Skill_ChapBoss_Cushion_Script : Skill_ChapBoss_Script
{
    public float cushionInterval = .1f, targetingTime = .5f, moveSpeed = 1;
    public required CushionData[] cushionDataArr;

    public override void Init_Func()
    {
        foreach (var slot in cushionDataArr) slot.warningClass.Init_Func();
        base.Init_Func();
    }

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        foreach (var slot in cushionDataArr) slot.warningClass.Deactivate_Func(Node);
        base.Deactivate_Func(isDeactivateImmediately);
    }

    protected override IEnumerator OnProgressSkill_Cor()
    {
        // A null or empty target array ends the pattern before anything is shown.
        if (cushionDataArr.Zip(GetTargetCharClassArr_Func(0) ?? []).ToArray() is not [var first, ..] dashes) yield break;
        subscribedCharClass.SetDirection_Func(first.Second);
        PlayAni_Func(AnimationType.Move, isLooping: true);
        Routine? marking = null;
        // With three targets and the default times, the marks start after .1, .2 and .3 seconds
        // and each fills for .5. The last one started is the last to finish, at .8, so waiting for
        // it alone covers them all.
        foreach (var (index, (slot, target)) in dashes.Index())
            marking = StartRoutine(Mark_Cor(slot.warningClass, target, cushionInterval * (index + 1)));
        yield return marking;

        foreach (var (slot, target) in dashes)
        {
            // The position is passed as a method, not as a point, so the dash can follow a hero
            // who moves.
            yield return Dash_Cor(target.GetPos_Func, moveSpeed);
            PlayAni_Func(AnimationType.Attack);
            target.OnDamaged_Func(OfBossDamage(slot.cushionDamage), subscribedCharClass, 0f);
            CallLater(SkillData_Warning.LingerSeconds, () => slot.warningClass.Deactivate_Func(Node));
            yield return Coroutine_C.GetWaitForSeconds_Cor(cushionInterval);
        }
    }

    private IEnumerator Mark_Cor(Skill_ChapBoss_Warning_Dynamic mark, Character_Script target, float delay)
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(delay);
        mark.Activate_Func(target.GetCharBone_Func());
        yield return mark.Fill_Cor(targetingTime);
    }

    /// <summary>The mark and the damage factor of one dash.</summary>
    public sealed record CushionData(Skill_ChapBoss_Warning_Dynamic warningClass, float cushionDamage);
}
