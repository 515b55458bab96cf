/*
 * Works out one damage figure from the caster and hands it to the way object, which delivers it.
 * Init_Func must run first: it gives the way a callback and ties each deal-after part to this
 * deal. Recorded hits come back through that callback, and only then are kills notified and the
 * after-functions and deal-after parts run, hit by hit. With a splash radius the way is used once
 * for each living character of the wanted type in the circle.
 */
namespace Driftward.Game;

/// <summary>Deals a multiple of the caster's damage, at once or by projectile, to one target or to a splash circle.</summary>
public sealed class SkillData_Function_Deal : SkillData_Function
{
    public required SkillData_Function_Deal_Way wayClass;
    public float dealValueByAttackDamage = 1;

    /// <summary>With a radius, the main target is only struck as one of those in the circle.</summary>
    public float splashDealRange;

    public EffectType dealEffectOnTarget;
    public float pushValue;
    public SkillData_Function_DealAfter[] dealAfterFunctionClassArr = [];

    /// <summary>Not played for a splash.</summary>
    public SoundDataTable.SfxType dealSfxType;

    public override FunctionType GetFunctionType => FunctionType.Deal;
    public SkillData_Function_Deal_Way WayClass => wayClass;
    public float DealValueByAttackDamage => dealValueByAttackDamage;
    public float SplashDealRange => splashDealRange;
    public SkillData_Function_DealAfter[] DealAfterFunctionClassArr => dealAfterFunctionClassArr;

    public override void Init_Func()
    {
        base.Init_Func();
        wayClass.Init_Func(CallDel_OnTrigger_Func);
        foreach (var part in dealAfterFunctionClassArr) part.Init_Func(this);
    }

    /// <summary>
    /// Keeps the base from running the after-functions at the cast; CallDel_OnTrigger_Func runs
    /// them for each hit.
    /// </summary>
    public override bool IsAfterFunctionCallAnother_Func() => true;

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        // The base has to store the caster first, because an immediate way calls back into
        // CallDel_OnTrigger_Func before its own Activate_Func returns.
        base.Activate_Func(subscribedCharClass, targetCharClass);
        if (OnActivate_Done_Func(subscribedCharClass, targetCharClass.GetPos_Func(), targetCharClass.GetType_Func(), out var dealValue))
            return;
        wayClass.Activate_Func(subscribedCharClass, targetCharClass, dealValue, pushValue);
        CombatCue.Play(dealSfxType);
    }

    public override void Activate_Func(Character_Script subscribedCharClass, Vector2 targetPos, FieldSearchableType targetSearchableType)
    {
        base.Activate_Func(subscribedCharClass, targetPos, targetSearchableType);
        if (OnActivate_Done_Func(subscribedCharClass, targetPos, targetSearchableType, out var dealValue)) return;
        wayClass.Activate_Func(subscribedCharClass, targetPos, targetSearchableType, dealValue, pushValue);
        CombatCue.Play(dealSfxType);
    }

    public override void ActivateDone_Func()
    {
        foreach (var part in dealAfterFunctionClassArr) part.ActivateDone_Func();
    }

    /// <returns>Whether a splash has done all there is to do.</returns>
    private bool OnActivate_Done_Func(Character_Script caster, Vector2 point, FieldSearchableType targetType, out int dealValue)
    {
        CombatCue.Play(dealEffectOnTarget, point);
        // Truncated, not rounded: a multiple of 1.5 on 33 damage deals 49.
        dealValue = (int)(dealValueByAttackDamage * caster.Damage);
        if (splashDealRange <= 0) return false;
        SkillData_FocusTarget.TryGetEffectedTarget_Func(point, splashDealRange, out var found);
        foreach (var target in found.OfType<Character_Script>())
        {
            if (target.IsAlive && target.GetType_Func() == targetType) wayClass.Activate_Func(caster, target, dealValue, pushValue);
        }

        // True even if the circle held nobody, so the caller does not strike the main target on
        // its own.
        return true;
    }

    private void CallDel_OnTrigger_Func(PluralHitData.IPluralHitData source)
    {
        // The hits are copied and the source's list is cleared before any reaction runs. A hit
        // that a reaction adds to the same source is therefore left for its own trigger.
        var hits = PluralHitData.GetDataList_Func(source)!.ToArray();
        PluralHitData.TryClearList_Func(source);
        foreach (var hit in hits)
        {
            // Checked before the after-functions, so a death they cause does not count for this
            // hit. Only a hero caster is told.
            if (!hit.hittedIfs.IsAlive_Func()) (subscribedCharClass as Hero_Script)?.Notify_KillBySkill_Func();
            ActivateAfter_Func(subscribedCharClass, hit.hittedIfs);
            foreach (var part in dealAfterFunctionClassArr) part.Activate_Func(hit.dmg, subscribedCharClass, hit.hittedIfs);
        }
    }
}
