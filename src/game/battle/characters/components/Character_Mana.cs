/*
 * Keeps the mana gauge between 0 and its maximum and tells subscribers of its amount and of its
 * full state. Hits and lost hit points both arrive at ManaRegen_Func, and TryExhaust_Func empties
 * the gauge once it is full. Spawn_Func must run first, as it sets the gain per hit.
 */
namespace Driftward.Game;

/// <summary>The gauge that fires a hero's active skill. Landed hits and lost hit points fill it.</summary>
public sealed class Character_Mana : CharacterComponent
{
    private readonly Observer_Action<float> currentManaObs = new();
    private readonly Observer_Action<bool> manaChargeStateObs = new();
    private float manaRegenValueOnHitted;

    public float CurrentMana { get; private set; }

    public bool IsManaFull { get; private set; }

    private static float MaxMana => Tuning.Value(GameDataKeys.Define_HERO_MP_MAX);

    /// <summary>
    /// The hero's figure is the number of hits that fill the gauge before any bonus: a maximum of
    /// 100 and 20 hits give 5 each. Others gain nothing by hitting.
    /// </summary>
    public void Spawn_Func() => manaRegenValueOnHitted =
        charClass is Hero_Script hero ? MaxMana / DataBase_Manager.Instance.hero.GetHeroData_Func(hero.HeroType).manaRegenByHit : 0;

    public void ManaRegen_Func(float value)
    {
        CurrentMana = Math.Clamp(CurrentMana + charClass.ManaBonus * value, 0, MaxMana);
        // The flag lets the full state be announced once per filling, not at each later gain.
        if (CurrentMana >= MaxMana && !IsManaFull)
        {
            IsManaFull = true;
            manaChargeStateObs.Notify_Func(true);
        }

        currentManaObs.Notify_Func(CurrentMana);
    }

    public void NormalHitTheTarget_Func() => ManaRegen_Func(manaRegenValueOnHitted);

    /// <summary>
    /// With a factor of 0.5, a maximum of 100 and 30 of 200 hit points lost, 7.5 is cut to 7.
    /// </summary>
    public void Damaged_Func(int dmg) =>
        ManaRegen_Func((int)(Tuning.Value(GameDataKeys.Define_HERO_MP_RECOVERY_DAMAGED) * dmg / charClass.HealthPointMax * MaxMana));

    /// <summary>Spends a full gauge.</summary>
    public bool TryExhaust_Func(bool isJustCheck)
    {
        if (!IsManaFull)
            return false;

        if (!isJustCheck)
            Empty();
        return true;
    }

    public void Subcribe_CurrentMana_Func(Action<float> callback, bool isCallback)
    {
        currentManaObs.Subscribe_Func(callback);
        if (isCallback)
            callback(CurrentMana);
    }

    public void Unsubcribe_CurrentMana_Func(Action<float> callback) => currentManaObs.Unsubscribe_Func(callback);

    public void Subcribe_ChargeState_Func(Action<bool> callback, bool isCallback)
    {
        manaChargeStateObs.Subscribe_Func(callback);
        if (isCallback)
            callback(IsManaFull);
    }

    public void Unsubcribe_ChargeState_Func(Action<bool> callback) => manaChargeStateObs.Unsubscribe_Func(callback);

    public void DeathDone_Func()
    {
        // Emptied before the observers are cleared, so subscribers still hear of the reset.
        Empty();
        currentManaObs.UnsubscribeAll_Func();
        manaChargeStateObs.UnsubscribeAll_Func();
    }

    private void Empty()
    {
        (IsManaFull, CurrentMana) = (false, 0);
        manaChargeStateObs.Notify_Func(false);
        currentManaObs.Notify_Func(0);
    }
}
