/*
 * Indexes the text table by key and picks the column of the language asked for. A key without a
 * row and a language without a column both give an empty text instead of an error, so a missing
 * text shows up as a blank label.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Every text in every language.</summary>
    public sealed class Localize
    {
        private Dictionary<string, LocalizeRow> lczDataDic = [];

        /// <summary>
        /// Replaces the whole index; until then every key counts as unknown.
        /// </summary>
        public void Init_Func() => lczDataDic = RowIndex.ByKey(LocalizeRow.Schema, key => new LocalizeRow(key));

        /// <summary>Empty for the language None; <see cref="LocalizationSystem_Manager"/> knows the player's.</summary>
        public string GetLcz_Func(string lczID, LanguageType languageType) => lczDataDic.GetValue_Func(lczID) is not { } row
            ? ""
            : languageType switch
            {
                LanguageType.English => row.en,
                LanguageType.Japanese => row.jp,
                LanguageType.Tw => row.tw,
                LanguageType.De => row.de,
                LanguageType.Fr => row.fr,
                LanguageType.Pt => row.pt,
                LanguageType.Es => row.es,
                LanguageType.Ru => row.ru,
                LanguageType.Korea => row.ko,
                _ => "",
            };
    }
}
