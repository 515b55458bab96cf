/*
 * Base of the text parts of a shop group, with a formatter for the guaranteed Epic that the draw
 * groups share. Init_Func builds the styled placeholder; each text is then made in two steps, the
 * number into that placeholder and the result into the localized sentence.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A line of text that several groups of the shop have.</summary>
public abstract class UI_ShopGroup_CP_Script : Component
{
    public abstract void SetLanguage_Func(LanguageType languageType = LanguageType.None);

    /// <summary>Writes the promise of an Epic, with the number of draws picked out.</summary>
    public static class FixedFormat
    {
        private static string FixedFormatStr = "";

        /// <summary>
        /// Needs the shop data, and must run before a text is formatted. Once the placeholder is
        /// built, further calls change nothing.
        /// </summary>
        public static void Init_Func()
        {
            if (FixedFormatStr.Length > 0) return;

            var shop = Data.shop;
            FixedFormatStr = RichText_C.GetColor_Func(
                RichText_C.GetSize_Func(RichText_C.GetBold_Func("{0}"), shop.epicFixedFontSize), shop.epicFixedFontColor);
        }

        public static string GetFixedFormat_Func(
            string drawEpicCountDefineKey, int noEpicCount, string fixedLczKey, LanguageType language) =>
            GetFixedFormat_Func(Tuning.Count(drawEpicCountDefineKey), noEpicCount, fixedLczKey, language);

        public static string GetFixedFormat_Func(int drawEpicCount, int noEpicCount, string fixedLczKey, LanguageType language)
        {
            // With an Epic promised at 10 draws and 3 made without one, the number shown is 7.
            string draws = string.Format(FixedFormatStr, drawEpicCount - noEpicCount);
            return string.Format(Texts.GetLcz_Func(fixedLczKey, language), draws);
        }
    }
}
