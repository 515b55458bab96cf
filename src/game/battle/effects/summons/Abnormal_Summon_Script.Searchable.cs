/*
 * Lets a summoned unit be treated as a battle target, answering position and bone queries from its
 * node and view, and element and target queries from its summoner. The other damage overloads all
 * end in the virtual one that has realDmg and no element, so a kind with its own damage rules can
 * override that one.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

// As a target, a unit only flinches unless its kind has hit points. It is never pushed or healed.
public abstract partial class Abnormal_Summon_Script
{
    public virtual float HealthPointPer => 0;

    /// <summary>
    /// The elemental overload without realDmg also passes through here, so an override sees those
    /// hits, but not the ones that ask for realDmg.
    /// </summary>
    public virtual void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, DamagePrintType damagePrintType, float pushValue) =>
        OnDamaged_Func(damageValue, attacker, out _, damagePrintType, pushValue);

    public virtual void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, out int realDmg, DamagePrintType damagePrintType, float pushValue)
    {
        // Callers get -1 whether or not the unit flinches, as no damage is worked out here.
        realDmg = -1;
        // A flinch would replace the spawn or death clip, whose end the unit is waiting for.
        if (isAlive && viewClass.ViewRendererClass.IsSpawnDone)
            PlayAni_Func(AnimationType.Damaged);
    }

    /// <summary>
    /// The element is dropped, so by itself it makes no difference to a unit.
    /// </summary>
    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, DamagePrintType damagePrintType, float pushValue) =>
        OnDamaged_Func(damageValue, attacker, damagePrintType, pushValue);

    public void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, out int realDmg, DamagePrintType damagePrintType,
        float pushValue) =>
        OnDamaged_Func(damageValue, attacker, out realDmg, damagePrintType, pushValue);

    public void OnHeal_Func(int healValue, bool isCritical) { }

    public bool TryPush_Func(Vector2 attackerPos, float pushValue) => false;

    public bool IsAlive_Func() => isAlive;

    /// <summary>
    /// Status checks such as Untargetable or Unhittable therefore never hold for a unit.
    /// </summary>
    public bool IsAbnormalFunctionState_Func(AbnormalFunctionType type) => false;

    public Vector2 GetPos_Func() => Node.Position;

    public Node GetTrf_Func() => Node;

    public FieldSearchableType GetType_Func() => FieldSearchableType.AbnormalSummon;

    public Vector2 GetBonePos_Func(BoneType boneType) => viewClass.ViewRendererClass.GetBonePos_Func(boneType);

    public float GetBoneRot_Func(BoneType boneType) => viewClass.ViewRendererClass.GetBoneRot_Func(boneType);

    public ElementalType GetElementalType_Func() => subscribedCharClass?.GetElementalType_Func() ?? ElementalType.None;

    public bool GetLookDir_Func() => true;

    /// <summary>The summoner's target.</summary>
    public bool TryGetTarget_Func([NotNullWhen(true)] out IFieldSearchable? target)
    {
        // Without a summoner the ?. below skips the call, and the out parameter must still have a
        // value.
        target = null;
        // Comparing with true turns a missing summoner's null into false, and the null test keeps
        // the NotNullWhen promise.
        return subscribedCharClass?.TryGetTarget_Func(out target) == true && target is not null;
    }

    public Vector2 GetFirePos_Func() => GetBonePos_Func(BoneType.FirePos);
}
