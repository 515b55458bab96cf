namespace Driftward.Game;

public sealed partial class LocalizationSystem_Manager
{
    /// <summary>A label and the key of its text. The text may hold {0} and no other placeholder.</summary>
    public struct LczData(string lczKey, Label tmp)
    {
        public string lczKey = lczKey;
        public Label tmp = tmp;

        public readonly string GetLczKey => lczKey;

        public readonly string GetLcz_Func(LanguageType languageType = Players) => Instance.GetLcz_Func(lczKey, languageType);

        public readonly void SetLcz_Func(string formatStr, LanguageType langType = Players) =>
            tmp.Text = string.Format(GetLcz_Func(langType), formatStr);

        public readonly void SetLcz_Func(LanguageType languageType = Players) => SetLcz_Func(GetLcz_Func(languageType));

        public readonly void SetEmpty_Func() => tmp.Text = "";
    }
}
