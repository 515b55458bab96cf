/*
 * Maps each shielded target to one control that sums its shields, in static state shared by the
 * whole battle. Attach_Func finds or creates the control, TryOnDamaged_Func passes damage through
 * it, and Detach_Func removes it with the last shield. A key in the dictionary therefore means
 * that the target holds at least one shield, which is all that IsShieldHave_Func checks.
 */
namespace Driftward.Game;

/// <summary>Pools the protection shields of each target into one value that damage uses up before it costs hit points.</summary>
public static partial class ProtectShieldManager
{
    private static readonly Dictionary<IFieldSearchable, ProtectShieldControl> protectShieldControlListDic = [];
    private static readonly Queue<ProtectShieldControl> pooling = [];

    public static void Attach_Func(IFieldSearchable target, Abnormal_Function_ProtectShield shield)
    {
        // A control enters the queue only when its last shield has gone and its sums are back at
        // 0, so it is reused without a reset.
        if (!protectShieldControlListDic.TryGetValue(target, out var control))
            protectShieldControlListDic[target] = control = pooling.TryDequeue(out var spare) ? spare : new ProtectShieldControl();

        control.Add(shield);
        UI_FieldCharHpBar_Manager.Instance.Activate_Func(target, false);
        UI_DamagePrint_Script.Activate_Func(target, shield.ShieldValue, DamagePrintType.ProtectShield, BoneType.Hitted, true);
    }

    public static void Detach_Func(IFieldSearchable target, Abnormal_Function_ProtectShield shield)
    {
        // The indexer throws for a target without a control, so every detach needs an earlier
        // attach with the same target.
        var control = protectShieldControlListDic[target];
        control.Remove(shield);
        if (!control.IsEmpty)
            return;

        protectShieldControlListDic.Remove(target);
        pooling.Enqueue(control);
    }

    /// <returns>Whether the target had a shield.</returns>
    public static bool TryOnDamaged_Func(IFieldSearchable target, int damageValue, out int remainDmg)
    {
        remainDmg = damageValue;
        if (!protectShieldControlListDic.TryGetValue(target, out var control))
            return false;

        // With 20 left, a hit of 30 leaves 10 in remainDmg. The method returns true even when this
        // hit uses up the shield.
        remainDmg = control.Absorb(damageValue);
        UI_FieldCharHpBar_Manager.Instance.Activate_Func(target, false);
        return true;
    }

    public static bool IsShieldHave_Func(IFieldSearchable target) => protectShieldControlListDic.ContainsKey(target);

    public static bool TryGetRemainPer_Func(IFieldSearchable target, out float remainPer)
    {
        var control = protectShieldControlListDic.GetValueOrDefault(target);
        remainPer = control?.RemainPer ?? 0;
        return control is not null;
    }
}
