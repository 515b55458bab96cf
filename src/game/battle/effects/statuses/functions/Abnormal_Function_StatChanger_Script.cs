/*
 * Adds signed fractions to its owner's stats on Apply and takes them back on Undo by sending the
 * same values negated. Two parallel arrays hold the entries and their stat types, index for index,
 * so a lookup finds the position in one and reads the value from the other. SetData_Func fills
 * both before Apply, and they must stay unchanged until Undo.
 */
namespace Driftward.Game;

/// <summary>Raises or lowers stats.</summary>
public sealed class Abnormal_Function_StatChanger_Script : Abnormal_Function_Script, ITagDic<CharStatType>
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.StatChanger;
    public CharStatType[] CharStatTypeArr { get; private set; } = [];
    public StatData[] CurrentStatDataArr { get; private set; } = [];

    public void SetData_Func(params StatData[] statDataArr)
    {
        // Copied so that a later change to the caller's array cannot make Undo subtract something
        // other than what Apply added.
        CurrentStatDataArr = [.. statDataArr];
        CharStatTypeArr = Array.ConvertAll(statDataArr, entry => entry.charStatType);
    }

    public CharStatType[] GetTagKey_Func() => CharStatTypeArr;

    /// <summary>1 for a stat that it does not touch.</summary>
    public float GetValue_Func(CharStatType stat) => TryGetValue_Func(stat, out var value) ? value : 1;

    public bool TryGetValue_Func(CharStatType stat, out float value)
    {
        var index = Array.IndexOf(CharStatTypeArr, stat);
        // A miss gives 0 here, while GetValue_Func turns it into 1. If a stat is listed twice, the
        // lookup returns the first entry.
        value = index < 0 ? 0 : CurrentStatDataArr[index].value;
        return index >= 0;
    }

    public override void Deactivate_Func(bool isInit, bool isOverLap, bool isByDeath, bool isListOut)
    {
        // Goes first because Undo still reads the entries; clearing them earlier would leave the
        // change on the owner.
        base.Deactivate_Func(isInit, isOverLap, isByDeath, isListOut);
        (CurrentStatDataArr, CharStatTypeArr) = ([], []);
    }

    protected override void Apply(Character_Script owner)
    {
        var (isHero, isPrinted) = (owner.CharType == CharacterType.Hero, AbnormalClass!.IsActivateTxt);
        foreach (var entry in CurrentStatDataArr.Where(entry => entry.value != 0))
        {
            owner.SetStatCalc_Func(entry.charStatType, entry.value);
            if (isPrinted)
            {
                // A rise is good news on a hero and a drop is good news on anyone else, so -0.2 on
                // an enemy prints as favourable.
                var isFavourable = isHero ? entry.value > 0 : entry.value < 0;
                UI_DamagePrint_Manager.Instance.Activate_StatChanger_Func(
                    owner, entry.charStatType, isFavourable, isHero ? TargetAlly.Ally : TargetAlly.Enemy);
            }
        }
    }

    protected override void Undo(Character_Script owner)
    {
        foreach (var entry in CurrentStatDataArr)
            owner.SetStatCalc_Func(entry.charStatType, -entry.value);
    }

    /// <summary>A fraction added to a stat's multiplier; negative lowers it.</summary>
    public struct StatData(CharStatType charStatType, float value)
    {
        public CharStatType charStatType = charStatType;
        public float value = value;
    }
}
