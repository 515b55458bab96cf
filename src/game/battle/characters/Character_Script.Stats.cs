/*
 * Works out a character's stats from their origins and the status effects on it, and keeps its hit
 * points in step with the maximum. The constructor gives each stat a DataControl with a formula;
 * its property works the value out again only when it is dirty. SetBaseStats_Func sets the origins
 * for a life, and SetStatCalc_Func takes the report of an effect, with GetStat finding the
 * control. HealthPoint is a plain number beside them, and two observers announce its changes.
 */
namespace Driftward.Game;

// The ten stats, and the hit points that follow the maximum.
public abstract partial class Character_Script
{
    /// <summary>However many slows pile up, a character still attacks at this share of its speed.</summary>
    private const float MinAttackSpeed = .1f;

    protected readonly DataControl<int> healthPointMaxClass, damageClass, defencePointClass;
    protected readonly DataControl<float> moveSpeedClass, attackIntervalClass, critPerClass, critDmgClass;

    private readonly DataControl<float> manaBonusClass, healPowerClass, healBonusClass;
    private readonly Observer_Action<int, int> hpChangedDetailObsClass = new();
    private readonly Observer_Action hpChangedObsClass = new();

    protected Character_Script()
    {
        // The number type of the control picks the int or the float overload of Scaled.
        healthPointMaxClass = new(this, CharStatType.HpMax, Scaled);
        damageClass = new(this, CharStatType.Damage, Scaled);
        defencePointClass = new(this, CharStatType.DefencePoint, Scaled);
        // This stat alone has a hook. It first runs when a value is set, not in this constructor,
        // where moveClass is still empty.
        moveSpeedClass = new(this, CharStatType.MoveSpeed, Scaled) { Changed = SetMoveSpeed_Func };
        // A higher speed means a shorter interval, so the factor divides. An origin of 2 seconds
        // and a factor of 1.25 give 1.6, if the tuned maximum allows it; a factor of -.5 is raised
        // to .1 and gives 20, not a negative time. Math.Clamp throws if the maximum is below
        // MinAttackSpeed. Without changers DataControl skips the formula, and the clamp with it.
        attackIntervalClass = new(this, CharStatType.AttackInterval, static (origin, factor) =>
            origin / Math.Clamp(factor, MinAttackSpeed, Tuning.Value(GameDataKeys.Define_MAX_ATTACKSPEED)));
        // Changers add to the chance instead of scaling it: an origin of .1 and a changer of .2
        // make the factor 1.2 and the result .3, where scaling would give .12. So even an origin
        // of 0 can be raised.
        critPerClass = new(this, CharStatType.CritPer, static (origin, factor) => origin + factor - 1);
        critDmgClass = new(this, CharStatType.CritDmg, Scaled);
        manaBonusClass = new(this, CharStatType.EnergyBonus, Scaled);
        healPowerClass = new(this, CharStatType.HealPower, Scaled);
        healBonusClass = new(this, CharStatType.HealBonus, Scaled);
    }

    public int HealthPoint { get; private set; }

    /// <summary>
    /// The cast keeps the division from being done in whole numbers, where 50 of 200 would give 0
    /// and not .25.
    /// </summary>
    public float HealthPointPer => (float)HealthPoint / HealthPointMax;

    public int HealthPointMax => healthPointMaxClass.CurrentValue;

    /// <summary>The maximum before status effects.</summary>
    public int BaseHpMax => healthPointMaxClass.OriginValue;

    public float MoveSpeed => moveSpeedClass.CurrentValue;

    public int Damage => damageClass.CurrentValue;

    /// <summary>Seconds from one hit until the next attack may start.</summary>
    public float AttackInterval => attackIntervalClass.CurrentValue;

    public float CritPer => critPerClass.CurrentValue;

    public float CritDmg => critDmgClass.CurrentValue;

    public float ManaBonus => manaBonusClass.CurrentValue;

    public float HealPower => healPowerClass.CurrentValue;

    public float HealBonus => healBonusClass.CurrentValue;

    public int DefencePoint => defencePointClass.CurrentValue;

    /// <summary>The share of a hit that defence takes away.</summary>
    public float DefRate => DataBase_Manager.Instance.battle.GetDefRate_Func(Math.Max(0, DefencePoint));

    /// <summary>
    /// The -1 stands for a type that GetStat doesn't know; test for it before calculating with the
    /// result.
    /// </summary>
    public float GetCurrentStat_Func(CharStatType statType) => GetStat(statType)?.Value ?? -1;

    /// <summary>Reports that a stat changer has begun or ended.</summary>
    /// <param name="value">The share of the origin that it adds; negated when it ends.</param>
    public void SetStatCalc_Func(CharStatType statType, float value)
    {
        // The list of changers must be up to date before this call: MoveSpeed is read at once by
        // its hook, and HpMax by the notification below.
        GetStat(statType)?.SetCurrentValue_Func(isCalculating: false);
        // Hit points move by as much as the maximum. At 60 of 100, a value of .5 gives 110 of 150,
        // and its end takes that back to 60 of 100. The floor of 1 keeps the end of an effect from
        // killing: at 30 of 150 it leaves 1, not -20.
        if (statType == CharStatType.HpMax)
            SetHealthPoint_Func(IsAlive ? Math.Max(1, HealthPoint + (int)(BaseHpMax * value)) : 0);
    }

    /// <summary>
    /// Stores the number as given, without a cap or a floor, and reaching 0 starts no death by
    /// itself; both are up to the caller.
    /// </summary>
    public void SetHealthPoint_Func(int healthPoint)
    {
        HealthPoint = healthPoint;
        NotifyHpChanged();
    }

    public void Subscribe_HpChanged_Func(Action callback, bool isCallback = false)
    {
        hpChangedObsClass.Subscribe_Func(callback);
        // Lets a new listener show the present state without waiting for a change.
        if (isCallback)
            callback();
    }

    /// <summary>The callback takes the hit points and their maximum.</summary>
    public void Subscribe_HpChanged_Func(Action<int, int> callback, bool isCallback = false)
    {
        hpChangedDetailObsClass.Subscribe_Func(callback);
        if (isCallback)
            callback(HealthPoint, HealthPointMax);
    }

    public void Unsubscribe_HpChanged_Func(Action callback) => hpChangedObsClass.Unsubscribe_Func(callback);

    public void Unsubscribe_HpChanged_Func(Action<int, int> callback) => hpChangedDetailObsClass.Unsubscribe_Func(callback);

    /// <summary>Starts a life at full health.</summary>
    protected void SetBaseStats_Func(int healthPointMax, int defence, int damage)
    {
        healthPointMaxClass.SetOriginValue_Func(healthPointMax);
        HealthPoint = healthPointMax;
        defencePointClass.SetOriginValue_Func(defence);
        damageClass.SetOriginValue_Func(damage);
    }

    /// <summary>
    /// The cast drops the fraction: 15 at a factor of 1.5 gives 22.
    /// </summary>
    private static int Scaled(int origin, float factor) => (int)(origin * factor);

    private static float Scaled(float origin, float factor) => origin * factor;

    private void NotifyHpChanged()
    {
        hpChangedObsClass.Notify_Func();
        hpChangedDetailObsClass.Notify_Func(HealthPoint, HealthPointMax);
    }

    /// <summary>
    /// A new stat needs a case here; without one SetStatCalc_Func leaves its control untouched and
    /// GetCurrentStat_Func answers -1.
    /// </summary>
    private IDataControl? GetStat(CharStatType statType) => statType switch
    {
        CharStatType.MoveSpeed => moveSpeedClass,
        CharStatType.AttackInterval => attackIntervalClass,
        CharStatType.Damage => damageClass,
        CharStatType.CritPer => critPerClass,
        CharStatType.CritDmg => critDmgClass,
        CharStatType.HpMax => healthPointMaxClass,
        CharStatType.EnergyBonus => manaBonusClass,
        CharStatType.HealPower => healPowerClass,
        CharStatType.HealBonus => healBonusClass,
        CharStatType.DefencePoint => defencePointClass,
        _ => null,
    };
}
