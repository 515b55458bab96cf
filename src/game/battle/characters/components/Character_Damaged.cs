/*
 * Works out what a hit costs a character and what it sets off. OnDamaged_Func judges from the raw
 * damage whether the hit is heavy and passes on to OnDamagedDone_Func, which callers can also use
 * directly to choose the reactions themselves. There the guards are read, observers told and
 * damage reflected; what remains is shared, reduced and offered to the shields before Survive or
 * Die settles the hit points. The order matters, since observers, reflection and sharing can run
 * other code that changes this same character.
 */
using Guard = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;

namespace Driftward.Game;

/// <summary>The one road that every hit on a character takes: reductions, shields, hit points, reactions, the number and mana.</summary>
public class Character_Damaged : CharacterComponent
{
    /// <summary>The hit points that a hit is about to cost.</summary>
    internal readonly Observer_Action<int> damagedObserverClass = new();

    /// <summary>
    /// Told of each hit on a living character, even one that is then blocked; the attacker may be
    /// null.
    /// </summary>
    internal readonly Observer_Action<IFieldSearchable?> attackerObsClass = new();

    /// <summary>The word for a target that cannot be hurt. Nothing reads it: a blocked hit prints nothing.</summary>
    public static string UnbeatableStr { get; private set; } = "";

    public static void SetUnbeatableStr_Func(LanguageType languageType) =>
        UnbeatableStr = LocalizationSystem_Manager.Instance.GetLcz_Func(GameDataKeys.Localize_BattleUnbeatable, languageType);

    /// <summary>A hit that stops, flinches and pushes only when it is a large enough share of the maximum.</summary>
    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, out int realDmg, DamagePrintType printType,
        float pushValue)
    {
        // The cast keeps the division from being a whole-number one, which would give 0 for any
        // hit below the maximum. A hit of 30 on a maximum of 200 gives 0.15, which must be above
        // the threshold, not equal to it. Defence and shields play no part yet.
        var isHeavy = (float)damageValue / charClass.HealthPointMax > Battle.damageInteractionMinValue;
        OnDamagedDone_Func(damageValue, attacker, new(isHeavy, isHeavy, isHeavy), elementalType, out realDmg, printType, pushValue);
    }

    /// <param name="realDmg">What got past the shields, overkill included; -1 when nothing did.</param>
    public void OnDamagedDone_Func(
        int damageValue, IFieldSearchable? attacker, DmgEvtCtrlData reactions, ElementalType elementalType, out int realDmg,
        DamagePrintType printType, float pushValue)
    {
        // Set first, so that each early return reports a hit that cost nothing.
        realDmg = -1;
        if (!charClass.IsAlive)
            return;

        charClass.BeforeDamaged_Func(attacker);
        // Guards can only switch off a reaction that the caller asked for, never add one.
        reactions = new(
            reactions.isStop && !Has(Guard.Unstoppable),
            reactions.isFlinch && !Has(Guard.Unflinch),
            reactions.isPush && !Has(Guard.Unpushable));
        // Both guards are read before any observer or reflection runs, so a guard gained or lost
        // through those does not alter this hit.
        var (isUnbeatable, grudge) = (Has(Guard.Unbeatable), Has(Guard.Indifference) ? null : attacker);
        attackerObsClass.Notify_Func(attacker);
        // Reflection works from the raw damage, and an unbeatable character reflects too.
        Reflect(damageValue, attacker, printType);
        // Sharing comes before the reductions, so those who share receive a part of the unreduced
        // damage. An unbeatable character skips both steps and passes nothing on.
        var damage = isUnbeatable ? 0 : Reduce(Share(damageValue, attacker, printType), elementalType);

        // Reflected and shared hits can come back round and kill before this one lands.
        if (!charClass.IsAlive)
            return;

        // Reductions can bring a small hit down to 0. It then ends here: no shield is used,
        // nothing is printed, and there is no stop, flinch, push or mana.
        if (damage < 1)
        {
            charClass.SetHealthPoint_Func(charClass.HealthPoint);
            Notice(grudge);
            return;
        }

        ProtectShieldManager.TryOnDamaged_Func(charClass, damage, out var remain);
        // Of 50 damage with 20 left after the shields, the loss and realDmg are 20. With nothing
        // left, realDmg stays -1 and the observer hears nothing, but the hit still goes on to the
        // reactions below.
        var loss = Math.Max(0, remain);
        if (loss > 0)
            damagedObserverClass.Notify_Func(realDmg = loss);
        if (reactions.isStop)
            charClass.StopMove_Func(isTargetOrderChange: true);

        // Read only now: the observer may have healed.
        var healthPoint = charClass.HealthPoint - loss;
        // With 30 hit points, a loss of 50 gives -20 and so death; realDmg still reports the full
        // 50.
        if (healthPoint < 1)
            Die(attacker);
        else
            Survive(healthPoint, reactions.isFlinch && loss > 0, reactions.isPush ? attacker : null, pushValue, grudge);

        // The number shown is the damage after reductions but before shields, so it can be higher
        // than the loss.
        Print(damage, printType);
        if (loss > 0)
            charClass.ManaRegen_Damaged_Func(loss);
    }

    public bool TryPush_Func(Vector2 attackerPos, float pushValue)
    {
        if (Has(Guard.Unpushable))
            return false;

        OnPush_Func(attackerPos, pushValue);
        return true;
    }

    /// <summary>
    /// Moves straight away from the attacker: from (5, 0), with the attacker at (2, 0) and a push
    /// of 2, the aim is (7, 0), which the field then corrects to a valid place. Unpushable is not
    /// checked here, so callers must have done it.
    /// </summary>
    public void OnPush_Func(Vector2 attackerPos, float pushValue) =>
        Node.Position = FieldSystem_Manager.Instance.GetValidPos_Func(CharPos + (CharPos - attackerPos).Normalized() * pushValue);

    public void DeathDone_Func()
    {
        damagedObserverClass.UnsubscribeAll_Func();
        attackerObsClass.UnsubscribeAll_Func();
    }

    protected virtual void AddTarget_Func(IFieldSearchable attacker) => charClass.AddTarget_Func(attacker);

    private bool Has(Guard guard) => charClass.IsDmgEvtCtrl_Func(guard);

    private void Reflect(int damage, IFieldSearchable? attacker, DamagePrintType printType)
    {
        if (attacker is null
            || !charClass.TryGetAbnormalFunctionClassList_Func(AbnormalFunctionType.ReflectDmg, out var mirrors, isInstance: true))
            return;

        foreach (var mirror in mirrors)
            ((Abnormal_Function_ReflectDmg_Script)mirror).OnReflect_Func(damage, attacker, printType);
    }

    private int Share(int damage, IFieldSearchable? attacker, DamagePrintType printType)
    {
        if (charClass.TryGetAbnormalFunctionClassList_Func(AbnormalFunctionType.DamageShare, out var shares, isInstance: true))
        {
            // Each sharer gets what the one before it left, starting from the newest, until less
            // than 1 remains. Going backwards keeps the index valid if an entry removes itself.
            for (var i = shares.Count - 1; i >= 0 && damage >= 1; i--)
                damage = ((Abnormal_Function_DamageShare_Script)shares[i]).OnShareDamage_Func(damage, attacker, printType);
        }

        return damage;
    }

    /// <summary>
    /// Element first, then defence, then each resist in turn on the result so far. The defence step
    /// drops fractions: 50 at a rate of 0.25 gives 37.5, kept as 37.
    /// </summary>
    private int Reduce(int damage, ElementalType elementalType)
    {
        damage = Battle.GetSuperiorityDmg_Func(elementalType, damage, charClass.GetElementalType_Func());
        damage = (int)((1 - charClass.DefRate) * damage);
        if (charClass.TryGetAbnormalFunctionClassList_Func(AbnormalFunctionType.DamageResist, out var resists))
        {
            foreach (var resist in resists)
                damage = ((Abnormal_Function_DamageResist)resist).CalcResistResult_Func(damage);
        }

        return damage;
    }

    private void Survive(int healthPoint, bool isFlinch, IFieldSearchable? pusher, float pushValue, IFieldSearchable? grudge)
    {
        charClass.SetHealthPoint_Func(healthPoint);
        if (isFlinch)
            charClass.PlayAni_Func(AnimationType.Damaged);
        // A push of 0 means that the caller named no strength, so the common knock-back applies.
        if (pusher is not null)
            OnPush_Func(pusher.GetPos_Func(), pushValue == 0 ? Battle.knockBackValue : pushValue);
        Notice(grudge);
        charClass.ShowFieldCharHpBar_Func(isDie: false);
    }

    /// <summary>What even a blocked hit does.</summary>
    private void Notice(IFieldSearchable? grudge)
    {
        // The grudge is null when there is no attacker or the character is indifferent; it then
        // takes no new target but still changes colour.
        if (grudge is not null)
            AddTarget_Func(grudge);
        charClass.OnDamagedColor_Func();
    }

    private void Die(IFieldSearchable? killer)
    {
        // Overkill is not stored: the hit points are set to 0 before the death is passed on.
        charClass.SetHealthPoint_Func(0);
        charClass.OnDeath_Func(killer);
        charClass.ShowFieldCharHpBar_Func(isDie: true);
    }

    private void Print(int damage, DamagePrintType printType)
    {
        if (printType == DamagePrintType.None)
            return;

        var position = charClass.GetBonePos_Func(BoneType.Hitted);
        UI_DamagePrint_Script.Activate_Func(charClass, damage, printType, BoneType.Hitted, true);
        if (printType is DamagePrintType.NormalHit or DamagePrintType.CriticalHit)
            Effect_Script.Activate_Func(
                printType == DamagePrintType.NormalHit ? EffectType.Damanged_Common : EffectType.Damanged_Common_Crit, position);
    }

    /// <summary>What a hit does besides its damage.</summary>
    public readonly record struct DmgEvtCtrlData(bool isStop, bool isFlinch, bool isPush)
    {
        public static DmgEvtCtrlData Init(bool isStop, bool isFlinch, bool isPush) => new(isStop, isFlinch, isPush);
    }
}
