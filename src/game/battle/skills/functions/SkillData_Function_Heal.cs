/*
 * Lets the base play the cues and run the after-functions, then heals the target by an amount
 * taken from the caster's chosen stat and healing power.
 */
namespace Driftward.Game;

/// <summary>Heals by a share of one of the caster's stats.</summary>
public sealed class SkillData_Function_Heal : SkillData_Function
{
    public float healValuePer;
    public EffectType effectClass;
    public CharStatType charStatType = CharStatType.Damage;
    public SoundDataTable.SfxType healSfxType;

    public override FunctionType GetFunctionType => FunctionType.Heal;
    public float HealValuePer => healValuePer;

    public override void SetData_EquipOption_Function_Func(
        EquipOptionPartData.IEquipOptionPartData_Function iFunctionData, float bonusValue)
    {
        // The bonus scales the share, not the stat. Data of another kind leaves the fields as they
        // were.
        if (iFunctionData is EquipOptionPartData_Function_Heal { dataGroup: var values })
            (healValuePer, charStatType) = (values.healValuePerData.result * bonusValue, values.charStatTypeData.result);
    }

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        base.Activate_Func(subscribedCharClass, targetCharClass);
        CombatCue.Play(effectClass, targetCharClass);
        // Fractions are dropped twice: a stat of 101.9 becomes 101, a share of 0.5 makes that
        // 50.5, and a HealPower of 1.2 makes it 60.6, so 60 is healed.
        var stat = (int)subscribedCharClass.GetCurrentStat_Func(charStatType);
        targetCharClass.OnHeal_Func((int)(subscribedCharClass.HealPower * (healValuePer * stat)), false);
        CombatCue.Play(healSfxType);
    }
}
