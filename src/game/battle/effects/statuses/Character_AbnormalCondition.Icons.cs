/*
 * Switches a character's status icons on and off by comparing the icons of one effect with those
 * of the effects in abnormalClassList. SetIcons splits the effect into stat entries and filed
 * functions, and SetStatIcon or SetFunctionIcon then looks for another effect that accounts for
 * the same icon. The attach and detach methods must therefore call it before listing the effect
 * and after removing it.
 */
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

// An icon comes with the first effect that shows it and goes with the last. Effects without icons do not count.
public sealed partial class Character_AbnormalCondition
{
    private IEnumerable<Abnormal_Function_Script> FunctionsWithIcons =>
        abnormalClassList.Where(effect => effect.ShowsIcons).SelectMany(effect => effect.functionClassArr);

    /// <summary>
    /// Only the sign counts: 5 gives Buff, -5 gives Debuff and 0 gives None.
    /// </summary>
    private static BuffType GetBuffType(StatData entry) =>
        entry.value switch { > 0 => BuffType.Buff, < 0 => BuffType.Debuff, _ => BuffType.None };

    /// <summary>Called while the effect is not in the list, so that it never counts against itself.</summary>
    private void SetIcons(Abnormal_Script effect, bool isOn)
    {
        foreach (var function in effect.functionClassArr)
        {
            if (function is Abnormal_Function_StatChanger_Script changer)
            {
                foreach (var entry in changer.CurrentStatDataArr)
                    SetStatIcon(entry, isOn);
            }
            else if (functionControlClass.IsContainKey_Func(function.FunctionType))
            {
                SetFunctionIcon(function.FunctionType, isOn);
            }
        }
    }

    private void SetStatIcon(StatData entry, bool isOn)
    {
        var icons = UI_Abnormal_Manager.Instance;
        var buffType = GetBuffType(entry);
        // Stat and direction must both match, so a buff and a debuff of one stat are separate
        // icons. An entry of 0 is never shared.
        var isShared = buffType != BuffType.None && FunctionsWithIcons.OfType<Abnormal_Function_StatChanger_Script>()
            .SelectMany(changer => changer.CurrentStatDataArr)
            .Any(other => other.charStatType == entry.charStatType && GetBuffType(other) == buffType);

        // A shared icon is still activated when IsElemActivate_Func is false for the character.
        // Switching off depends on the sharing alone.
        if (isOn && !(isShared && icons.IsElemActivate_Func(charClass)))
            icons.ActivateElem_Func(charClass, entry.charStatType, buffType);
        else if (!isOn && !isShared)
            icons.DeactivateElem_Func(charClass, entry.charStatType, buffType);
    }

    private void SetFunctionIcon(AbnormalFunctionType type, bool isOn)
    {
        if (FunctionsWithIcons.Any(other => other.FunctionType == type))
            return;

        if (isOn)
            UI_Abnormal_Manager.Instance.ActivateElem_Func(charClass, type, BuffType.None);
        else
            UI_Abnormal_Manager.Instance.DeactivateElem_Func(charClass, type, BuffType.None);
    }
}
