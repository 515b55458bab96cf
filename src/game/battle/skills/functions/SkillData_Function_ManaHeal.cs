/*
 * Runs the base application, then gives the target a fixed amount of mana or the tuned hero
 * maximum, and can print the figure on the target.
 */
namespace Driftward.Game;

/// <summary>Gives mana.</summary>
public sealed class SkillData_Function_ManaHeal : SkillData_Function
{
    public float manaHealValue;
    public bool isChargeMax;
    public EffectType effectClass;
    public bool isPrintDmgTxt = true;

    public override FunctionType GetFunctionType => FunctionType.ManaHeal;
    public float ManaHealValue => manaHealValue;

    /// <summary>
    /// With isChargeMax the tuned maximum replaces manaHealValue altogether, whatever mana the
    /// target already has.
    /// </summary>
    public float GetManaHealValue_Func() => isChargeMax ? Tuning.Value(GameDataKeys.Define_HERO_MP_MAX) : manaHealValue;

    public override void SetData_EquipOption_Function_Func(
        EquipOptionPartData.IEquipOptionPartData_Function iFunctionData, float bonusValue)
    {
        // The option brings an amount of its own, so isChargeMax has to be off or that amount
        // would be ignored.
        if (iFunctionData is EquipOptionPartData_Function_ManaHeal mana)
            (manaHealValue, isChargeMax, isPrintDmgTxt) = (mana.floatDataGroup.floatData.result * bonusValue, false, true);
    }

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        base.Activate_Func(subscribedCharClass, targetCharClass);
        CombatCue.Play(effectClass, targetCharClass);
        var mana = GetManaHealValue_Func();
        targetCharClass.ManaRegen_Func(mana);
        // Only the printed figure loses its fraction: for 7.8 mana the text shows 7.
        if (isPrintDmgTxt)
            UI_DamagePrint_Script.Activate_Func(targetCharClass, (int)mana, DamagePrintType.EnergyRecovery, BoneType.Hitted, true);
    }
}
