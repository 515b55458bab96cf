/*
 * Turns a request to attack into hits at the moments marked in the attack clip. TryAttack_Func
 * checks states and the interval, then starts the clip; the clip's events come back through
 * CallEvt_Func, which restarts the interval and passes the current target to OnAttack_Func. That
 * walks the subscribed skills in list order, and landed hits return through
 * NormalHitTheTarget_Func for mana and observers. Spawn_Func must hook the skeleton before a clip
 * can strike, Activate_Func starts the timer, and DeathDone_Func unhooks the skeleton and empties
 * the skill list.
 */
namespace Driftward.Game;

/// <summary>The attack cycle: waits out the interval, starts the clip, and runs the subscribed skills at the clip's hit events.</summary>
public class Character_Attack : CharacterComponent
{
    internal readonly Observer_Action<int> normalHitTheTargetObsClass = new();
    internal readonly Observer_Action normalAtkBeginObsClass = new(), normalAtkTryObsClass = new(), normalAtkDoneObsClass = new();
    internal readonly Observer_Action onSkillObsClass = new(), killByNormalAtkObsClass = new();

    private readonly List<Skill_Script> subscribeSkillList = [];
    /// <summary>
    /// Seconds since the last hit event. It counts up and stops growing once it has reached the
    /// interval.
    /// </summary>
    private float attackIntervalCalc;
    /// <summary>
    /// Where the target stood when the clip began, kept as the aim for a hit event that finds no
    /// target.
    /// </summary>
    private Vector2 targetPos;
    /// <summary>
    /// How many times hero skills have been run since the skill list last changed; the first run
    /// gets 0, the next 1.
    /// </summary>
    private int skillAniCallOrder;

    public virtual void Spawn_Func()
    {
        var skeleton = charClass.GetAnimationState_Func();
        skeleton.Emitted += CallEvt_Func;
        skeleton.Completed += CallAni_Func;
    }

    public void Activate_Func()
    {
        // Starting with a full timer lets the first attack go out without a wait.
        attackIntervalCalc = charClass.AttackInterval;
        charClass.StartRoutine(AttackInterval_Cor());
    }

    /// <summary>
    /// The interval is read afresh at each check, so a change in attack speed also counts for a
    /// wait already under way.
    /// </summary>
    public bool CheckAttackIntervalReady_Func() => attackIntervalCalc >= charClass.AttackInterval;

    public bool CheckAttackRange_Func(IFieldSearchable target) =>
        CharPos.CheckClose_Func(target.GetPos_Func(), GetAttackRange_Func(target));

    public virtual float GetAttackRange_Func(IFieldSearchable target) => charClass.AttackRange;

    public bool TryAttack_Func(IFieldSearchable target)
    {
        if (charClass.IsAbnormalFunctionState_Func(AbnormalFunctionType.Unattackable)
            || target.IsAbnormalFunctionState_Func(AbnormalFunctionType.Unhittable))
            return false;

        // The turn comes before the interval check, so a character that is still waiting keeps
        // facing its target.
        charClass.SetDirection_Func(isLeft: target.GetPos_Func().X <= CharPos.X, isImmediateChange: true);
        if (!CheckAttackIntervalReady_Func())
        {
            // A running attack clip is left to play out; other clips give way to idling during the
            // wait.
            if (CheckIdleAniPlayState_Func(charClass.GetCurrentAniState_Func()))
                charClass.PlayAni_Func(AnimationType.Idle, isLoop: true);
            return false;
        }

        // The timer is not reset here but at the hit event, so a clip broken off before its hit
        // costs no interval.
        targetPos = target.GetPos_Func();
        normalAtkBeginObsClass.Notify_Func();
        var change = charClass.GetAbnormalFunction_Func<Abnormal_Function_ChangeAtkAni_Script>(AbnormalFunctionType.ChangeAtkAni);
        PlayAni_Attack_Func(target, change?.GetAtkAniType ?? AnimationType.Attack);
        return true;
    }

    /// <summary>
    /// List order is the order of execution, and the head also decides whether an attack try is
    /// announced, so insertFirst changes more than timing. Pass callbackSubscribe as false when the
    /// skill must not receive its Subscribed_Func call from here.
    /// </summary>
    public void Subscribe_AttackEvent_Func(Skill_Script skill, bool callbackSubscribe, bool insertFirst)
    {
        if (callbackSubscribe)
            skill.Subscribed_Func(charClass);
        subscribeSkillList.InsertNewItem_Func(insertFirst ? 0 : subscribeSkillList.Count, skill);
        skillAniCallOrder = 0;
    }

    public void Unsubscribe_AttackEvent_Func(Skill_Script skill)
    {
        subscribeSkillList.Remove_Func(skill);
        skillAniCallOrder = 0;
    }

    /// <summary>
    /// The damage handed on can be -1, when shields or a guard let nothing through; observers must
    /// allow for it.
    /// </summary>
    public void NormalHitTheTarget_Func(IFieldSearchable hitTarget, int dmg)
    {
        charClass.ManaRegen_HitTheTarget_Func();
        NotifyHit(hitTarget, dmg);
    }

    /// <summary>One shot gives its mana once, however many it hits.</summary>
    public void NormalHitTheTarget_Func(Projectile_Script projectile)
    {
        charClass.ManaRegen_HitTheTarget_Func();
        // Without a recorded hit the list may be null; the comparison is then false and the loop
        // does not run, though the mana has been given.
        var hits = PluralHitData.GetDataList_Func(projectile);
        for (var i = 0; i < hits?.Count; i++)
            NotifyHit(hits[i].hittedIfs, hits[i].dmg);
        // Cleared only after the loop, which still reads the list.
        PluralHitData.TryClearList_Func(projectile);
    }

    /// <param name="critDmg">The damage of this hit, critical or not.</param>
    public bool TryGetCritDmg_Func(out int critDmg)
    {
        var isCritical = VKT_Library.CheckRandom_Func(charClass.CritPer);
        // The cast drops the fraction: damage 15 at a critical factor of 1.5 gives 22.5, dealt as
        // 22.
        critDmg = isCritical ? (int)(charClass.CritDmg * charClass.Damage) : charClass.Damage;
        return isCritical;
    }

    public virtual void DeathDone_Func()
    {
        var skeleton = charClass.GetAnimationState_Func();
        skeleton.Emitted -= CallEvt_Func;
        skeleton.Completed -= CallAni_Func;
        // Walks a copy, so a skill that unsubscribes while it is deactivated does not disturb the
        // loop.
        foreach (var skill in subscribeSkillList.ToArray())
            skill.Deactivate_Func(false);
        subscribeSkillList.Clear();
        normalHitTheTargetObsClass.UnsubscribeAll_Func();
        normalAtkBeginObsClass.UnsubscribeAll_Func();
        normalAtkTryObsClass.UnsubscribeAll_Func();
    }

    /// <param name="targetPos">Where to aim when the target is gone.</param>
    protected virtual void OnAttack_Func(IFieldSearchable? target, Vector2 targetPos)
    {
        // The count is read again on each pass, because a skill that runs may add or remove
        // subscriptions.
        for (var i = 0; i < subscribeSkillList.Count; i++)
        {
            var skill = subscribeSkillList[i];
            if (!skill.CheckActivate_Func())
                continue;

            if (skill is Skill_NormalAttack_Script normalAttack)
            {
                Strike(normalAttack, target, targetPos);
                AttackDone_Func(target);
            }
            else if (skill is Skill_Hero_Script heroSkill)
            {
                heroSkill.ActivateEachFunction_Func(skillAniCallOrder++);
                // Once, and last: what a skill sets off is not rolled for every hit, and does not add to the skill itself.
                if (!heroSkill.IsRunning)
                    onSkillObsClass.Notify_Func();
            }

            // Such a skill ends this hit event, and the skills behind it in the list do not run.
            if (skill.IsLastAttackEvent_Func())
                break;
        }
    }

    protected virtual void AttackDone_Func(IFieldSearchable? target) => normalAtkDoneObsClass.Notify_Func();

    /// <summary>A clip that is longer than the interval is sped up to fit it.</summary>
    protected virtual void PlayAni_Attack_Func(IFieldSearchable target, AnimationType aniType)
    {
        // A clip of 1.2 seconds at an interval of 0.8 plays at 1.5 times its speed; one of 0.5
        // seconds stays at 1. When there is no clip for the type, nothing plays, and so no hit
        // event follows.
        if (charClass.GetAniArr_Func(aniType).GetRandItem_Func() is { } clip)
            charClass.PlayAni_Func(aniType, isLoop: false, Math.Max(1, clip.Duration / charClass.AttackInterval), clip);
    }

    /// <summary>Whether idling may replace this clip while the interval runs.</summary>
    protected virtual bool CheckIdleAniPlayState_Func(AnimationType aniType) => aniType != AnimationType.Attack;

    private IEnumerator AttackInterval_Cor()
    {
        // Ends by itself at death, so each new life needs its own Activate_Func call.
        while (charClass.IsAlive)
        {
            if (!CheckAttackIntervalReady_Func())
                attackIntervalCalc += Time.Delta;
            yield return null;
        }
    }

    private void CallEvt_Func(PoseClip.Event clipEvent)
    {
        // Clips carry other events too; only the attack event may strike.
        if (clipEvent.Value != DataBase_Manager.Battle.OnAttackEvent)
            return;

        // A clip with two hit events restarts the wait twice, so the interval runs from the last
        // of them.
        attackIntervalCalc = 0;
        if (subscribeSkillList is [Skill_NormalAttack_Script, ..])
            normalAtkTryObsClass.Notify_Func();
        // The target is asked for anew, so the hit goes to whoever is the target now, not
        // necessarily the one the clip started on.
        OnAttack_Func(charClass.TryGetTarget_Func(out var target) ? target : null, targetPos);
    }

    private void CallAni_Func(PoseClip clip)
    {
        if (charClass.CheckCallAni_Func(clip, AnimationType.Attack))
            charClass.AttackDone_Func();
    }

    private void Strike(Skill_NormalAttack_Script attack, IFieldSearchable? target, Vector2 position)
    {
        // Ranged attacks take their own path because only they accept a spread and a replacement
        // projectile.
        if (attack is Skill_NormalRangeAttack_Script ranged)
            Shoot(ranged, target, position);
        else if (target is not null)
            attack.Activate_Func(target);
        else
            attack.Activate_Func(position);
    }

    private void Shoot(Skill_NormalRangeAttack_Script attack, IFieldSearchable? target, Vector2 position)
    {
        var change = charClass.GetAbnormalFunction_Func<Abnormal_Function_ChangeProjectile>(AbnormalFunctionType.ChangeProjectile);
        var disperse =
            charClass.GetAbnormalFunction_Func<Abnormal_Function_DisperseProjectile_Script>(AbnormalFunctionType.DisperseProjectile);
        // None tells the attack to keep its own projectile, and the default spread is 0 for both
        // space and angle.
        var projectileType = change?.projectileType ?? ProjectileType.None;
        var spread = disperse?.GetDisperseData_Func() ?? default;
        if (target is not null)
            attack.Activate_Func(target, spread.space, spread.angle, projectileType);
        else
            attack.Activate_Func(position, spread.space, spread.angle, projectileType);
    }

    private void NotifyHit(IFieldSearchable hitTarget, int dmg)
    {
        normalHitTheTargetObsClass.Notify_Func(dmg);
        // Checked after the hit observers have run, so a target that dies through one of them
        // counts as a kill as well.
        if (!hitTarget.IsAlive_Func())
            killByNormalAtkObsClass.Notify_Func();
    }
}
