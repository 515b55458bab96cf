/*
 * Brings hits and heals to a character. The shorter OnDamaged_Func overloads fill in what the
 * caller left out, such as a NormalHit print or a null attacker, and end in
 * damagedClass.OnDamaged_Func. The two that take DmgEvtCtrlData go straight to OnDamagedDone_Func
 * with the reactions they were given. A heal is settled here instead: it changes HealthPoint,
 * shows the bar, tells the listeners and prints the amount, in that order.
 */
namespace Driftward.Game;

// The ways in which a hit or a heal reaches a character. Without an element of its own, a hit has its attacker's.
public abstract partial class Character_Script
{
    public void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, float pushValue = 0) =>
        OnDamaged_Func(damageValue, attacker, out _, DamagePrintType.NormalHit, pushValue);

    public void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, float pushValue, out int realDmg) =>
        OnDamaged_Func(damageValue, attacker, out realDmg, DamagePrintType.NormalHit, pushValue);

    /// <summary>
    /// For damage that nobody in particular deals: the attacker is null, so the element has to be
    /// given.
    /// </summary>
    public void OnDamaged_Func(int damageValue, ElementalType elementalType, float pushValue = 0) =>
        OnDamaged_Func(damageValue, null, elementalType, out _, DamagePrintType.NormalHit, pushValue);

    public void OnDamaged_Func(int damageValue, ElementalType elementalType, DamagePrintType damagePrintType, float pushValue = 0) =>
        OnDamaged_Func(damageValue, null, elementalType, out _, damagePrintType, pushValue);

    public void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, DamagePrintType damagePrintType, float pushValue = 0) =>
        OnDamaged_Func(damageValue, attacker, out _, damagePrintType, pushValue);

    /// <summary>
    /// The attacker's element is read at the moment of this call, so a projectile in flight doesn't
    /// fix it beforehand.
    /// </summary>
    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, out int realDmg, DamagePrintType damagePrintType, float pushValue = 0) =>
        OnDamaged_Func(damageValue, attacker, GetElement(attacker), out realDmg, damagePrintType, pushValue);

    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, DamagePrintType damagePrintType, float pushValue = 0) =>
        OnDamaged_Func(damageValue, attacker, elementalType, out _, damagePrintType, pushValue);

    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, out int realDmg, DamagePrintType damagePrintType,
        float pushValue = 0) =>
        damagedClass.OnDamaged_Func(damageValue, attacker, elementalType, out realDmg, damagePrintType, pushValue);

    /// <summary>
    /// Enters at OnDamagedDone_Func, past damagedClass.OnDamaged_Func, because the caller already
    /// has the reactions.
    /// </summary>
    public void OnDamaged_Func(
        int damageValue, Character_Damaged.DmgEvtCtrlData reactions, ElementalType elementalType, DamagePrintType damagePrintType,
        float pushValue = 0) =>
        damagedClass.OnDamagedDone_Func(damageValue, null, reactions, elementalType, out _, damagePrintType, pushValue);

    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, Character_Damaged.DmgEvtCtrlData reactions, DamagePrintType damagePrintType,
        float pushValue = 0) =>
        damagedClass.OnDamagedDone_Func(damageValue, attacker, reactions, GetElement(attacker), out _, damagePrintType, pushValue);

    /// <summary>Prints the whole amount, also what did not fit. The dead stay dead.</summary>
    public void OnHeal_Func(int healValue, bool isCritical)
    {
        // The dying stay on the field until their clip ends, so a heal can still reach them; it
        // would give them hit points and bring their bar back.
        if (!IsAlive)
            return;

        // The cast drops the fraction: with a HealBonus of 1.25, a heal of 50 comes to 62.5 and
        // gives 62.
        var amount = (int)(HealBonus * healValue);
        // Adding as long keeps a huge heal from overflowing before the cap is applied. At 90 of
        // 100, a heal of 62 makes 152, which is cut to 100.
        HealthPoint = (int)Math.Min((long)HealthPoint + amount, HealthPointMax);
        ShowFieldCharHpBar_Func(isDie: false);
        // The assignment above tells nobody, so listeners hear of it here, even if the character
        // was at full health and nothing changed.
        NotifyHpChanged();
        var printType = isCritical ? DamagePrintType.CriticalHeal : DamagePrintType.Heal;
        UI_DamagePrint_Script.Activate_Func(this, amount, printType, BoneType.Hitted, true);
    }

    public bool TryPush_Func(Vector2 attackerPos, float pushValue) => damagedClass.TryPush_Func(attackerPos, pushValue);

    public virtual void ShowFieldCharHpBar_Func(bool isDie) => UI_FieldCharHpBar_Manager.Instance.Activate_Func(this, isDie);

    public void Subscribe_OnDamagedValue_Func(Action<int> callback) => damagedClass.damagedObserverClass.Subscribe_Func(callback);

    public void Unsubscribe_OnDamagedValue_Func(Action<int> callback) => damagedClass.damagedObserverClass.Unsubscribe_Func(callback);

    /// <summary>
    /// The callback must accept null, as some overloads of OnDamaged_Func have no attacker to pass.
    /// </summary>
    public void Subscribe_OnDamagedAttacker_Func(Action<IFieldSearchable?> callback) =>
        damagedClass.attackerObsClass.Subscribe_Func(callback);

    public void Unsubscribe_OnDamagedAttacker_Func(Action<IFieldSearchable?> callback) =>
        damagedClass.attackerObsClass.Unsubscribe_Func(callback);

    /// <summary>Runs once for every hit on the living, before anything else, by whichever way it came.</summary>
    protected internal abstract void BeforeDamaged_Func(IFieldSearchable? attacker);

    /// <summary>
    /// A missing attacker makes the conditional call yield null, which becomes None.
    /// </summary>
    private static ElementalType GetElement(IFieldSearchable? attacker) => attacker?.GetElementalType_Func() ?? ElementalType.None;
}
