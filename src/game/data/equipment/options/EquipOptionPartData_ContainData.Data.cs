/*
 * Turns the stored values of a part into text for an option's description. A holder formats its
 * number, then replaces its own placeholder in the template; GenericData runs the holders in turn,
 * each working on the text the last one filled. FloatData is the kind that prints something, as a
 * single number, a possible range, or a number with its level bonus.
 */
namespace Driftward.Game;

public abstract partial class EquipOptionPartData_ContainData
{
    /// <summary>How one value appears in an option's description.</summary>
    public abstract class Data
    {
        /// <summary>The value is multiplied by the bonus that the weapon rolled.</summary>
        public bool isEffectedRandValue;

        /// <summary>The placeholder that it fills, such as "{0}"; empty for none.</summary>
        public string formatID = "";

        /// <summary>Highlighted, and followed by what the weapon's level adds.</summary>
        public bool isRichTxt;

        public bool isAddPlus;

        public virtual string GetFormattingStr_Func(float bonusValue, float skillValue) => "";

        public bool TryGetAutoFormatting_Func(string lcz, float bonusValue, float skillValue, out string result)
        {
            result = "";
            // string.Replace throws on an empty search text, so a value without a placeholder must
            // leave here.
            if (string.IsNullOrEmpty(formatID))
                return false;

            var text = (isAddPlus ? StringBuilder_C.Plus : "") + GetFormattingStr_Func(bonusValue, skillValue);
            result = lcz.Replace(formatID, isRichTxt ? RichText_C.GetColor_Func(text, DataBase_Manager.Instance.ui.HighlightColor) : text);
            return true;
        }
    }

    public abstract class Data<T> : Data
    {
        public T result = default!;
    }

    /// <summary>The stat that a part works on. It prints as nothing.</summary>
    public sealed class CharStatTypeData : Data<CharStatType>;

    public sealed class FloatData : Data<float>
    {
        public const string OptionDescFormat = "{0} ~ {1}";

        public FormattingType formattingType = FormattingType.Time;

        public enum FormattingType { Percent = 0, Time = 1, Integer = 2 }

        public static string GetFormatting_Func(float value, FormattingType type) => type switch
        {
            FormattingType.Percent => value.GetPercentStr_Func(),
            FormattingType.Time => value.ToString_Func(1),
            FormattingType.Integer => value.ToInt().ToString_Func(),
            _ => "",
        };

        public override string GetFormattingStr_Func(float bonusValue, float skillValue)
        {
            // AnyBonus is -1, a marker and not a factor, so it must be caught before the
            // multiplication below. The range leaves out the level's part.
            if (isEffectedRandValue && bonusValue == EquipOptionData.AnyBonus)
            {
                return string.Format(OptionDescFormat,
                    Print(result * Tuning.Value(GameDataKeys.Define_EQUIP_OPTION_RANDOMVALUE_MIN)),
                    Print(result * Tuning.Value(GameDataKeys.Define_EQUIP_OPTION_RANDOMVALUE_MAX)));
            }

            // With a result of 0.1, a bonus of 1.2 and a skillValue of 0.5, a rich value prints
            // 0.12 and then 0.06 in brackets, each in the chosen format.
            var value = isEffectedRandValue ? result * bonusValue : result;
            return skillValue > 0 && isRichTxt ? $"{Print(value)}(+{Print(value * skillValue)})" : Print(value);
        }

        private string Print(float value) => GetFormatting_Func(value, formattingType);
    }
}
