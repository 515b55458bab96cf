using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>Anything on a field that can be searched for, targeted, hit, healed and pushed.</summary>
public interface IFieldSearchable
{
    float HealthPointPer { get; }

    void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, DamagePrintType damagePrintType, float pushValue = 0);

    /// <param name="realDmg">The hit points that the hit cost, overkill included; -1 when it cost none.</param>
    void OnDamaged_Func(int damageValue, IFieldSearchable? attacker, out int realDmg, DamagePrintType damagePrintType, float pushValue = 0);

    void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, out int realDmg, DamagePrintType damagePrintType,
        float pushValue = 0);

    void OnDamaged_Func(
        int damageValue, IFieldSearchable? attacker, ElementalType elementalType, DamagePrintType damagePrintType, float pushValue = 0);

    void OnHeal_Func(int healValue, bool isCritical);

    bool TryPush_Func(Vector2 attackerPos, float pushValue);

    bool IsAlive_Func();

    bool IsAbnormalFunctionState_Func(AbnormalFunctionType functionType);

    Vector2 GetPos_Func();

    Node GetTrf_Func();

    FieldSearchableType GetType_Func();

    Vector2 GetBonePos_Func(BoneType boneType);

    /// <summary>Degrees anticlockwise, as a node's rotation.</summary>
    float GetBoneRot_Func(BoneType boneType);

    ElementalType GetElementalType_Func();

    /// <summary>True while it faces left.</summary>
    bool GetLookDir_Func();

    bool TryGetTarget_Func([NotNullWhen(true)] out IFieldSearchable? target);
}
