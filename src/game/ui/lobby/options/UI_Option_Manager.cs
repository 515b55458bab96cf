/*
 * Runs the options pop-up and stores its choices in the account settings. Init_Func expects two
 * passes: layer 0 sets Instance, and layer 1 sets up the language buttons, which call back through
 * Instance. A sound button flips the stored value, redraws its row and passes the value to the
 * sound system. A language button goes through SelectLanguageBtn_Func to ChangeLanguage, which
 * saves the choice and redraws the texts here and in the lobby.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The options pop-up: music, effects and language.</summary>
public sealed class UI_Option_Manager : Component
{
    public static UI_Option_Manager Instance = null!;

    public required Node groupObj, mainGroupObj, langGroupObj;
    public required Label titleTmp, soundTmp, bgmTmp, sfxTmp, closeDescTmp, bgmStateTmp, sfxStateTmp;
    public required Image bgmBtnImg, sfxBtnImg;
    public required Language langClass;
    public required UI_Option_Language_Script[] langClassArr;

    /// <summary>
    /// Empty until the first selection, which is how SelectLanguageBtn_Func tells start-up from a
    /// tap.
    /// </summary>
    private readonly WhichOne<UI_Option_Language_Script> languageWhichOne = new();

    private static UserSystem_Manager.Common Settings => User.common;

    public void Init_Func(int layer)
    {
        if (layer == 0) Instance = this;
        if (layer != 1) return;
        Deactivate_Func();
        foreach (var button in langClassArr) button.Init_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        // The pop-up opens on its main page, even if it was last closed on the language list.
        ShowLanguageList(false);
        SetLanguage_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_Option, languageType);
        soundTmp.SetLcz_Func(GameDataKeys.Localize_Sound, languageType);
        bgmTmp.SetLcz_Func(GameDataKeys.Localize_Bgm, languageType);
        sfxTmp.SetLcz_Func(GameDataKeys.Localize_Sfx, languageType);
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace, languageType);
        langClass.SetLanguage_Func(languageType);
        // The on and off words are localized too, so both rows are redrawn along with the
        // language. This is also what loads the stored settings into the rows when the pop-up
        // opens.
        SetEnable_Func(bgmStateTmp, bgmBtnImg, Settings.GetBgm_Func());
        SetEnable_Func(sfxStateTmp, sfxBtnImg, Settings.GetSfx_Func());
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    /// <summary>The first call, at start-up, only marks the player's language.</summary>
    public void SelectLanguageBtn_Func(UI_Option_Language_Script langBtn)
    {
        // Must be asked before Selected_Func fills the selection, or start-up would run a full
        // language change. A tap on the current language also takes this path, which closes the
        // list.
        if (languageWhichOne.HasWhichOne_Func()) ChangeLanguage(langBtn.languageType);
        languageWhichOne.Selected_Func(langBtn);
    }

    public void CallBtn_Bgm_Func()
    {
        bool isOn = !Settings.GetBgm_Func();
        Settings.SetBgm_Func(isOn);
        SetEnable_Func(bgmStateTmp, bgmBtnImg, isOn);
        SoundSystem_Manager.Instance.SetBgm_Func(isOn);
    }

    public void CallBtn_Sfx_Func()
    {
        bool isOn = !Settings.GetSfx_Func();
        Settings.SetSfx_Func(isOn);
        SetEnable_Func(sfxStateTmp, sfxBtnImg, isOn);
        SoundSystem_Manager.Instance.SetSfx_Func(isOn);
    }

    public void CallBtn_Language_Func() => ShowLanguageList(true);

    public void CallBtn_Close_Func() => Deactivate_Func();

    internal static Sprite? BtnSprite(bool isOn) =>
        Data.ui.GetBtnSprite_Func(isOn ? DataBase_Manager.UI.BtnType.Blue : DataBase_Manager.UI.BtnType.Gray);

    /// <summary>
    /// Sets the word and the button colour together, blue for on and gray for off, so the two
    /// cannot disagree.
    /// </summary>
    private static void SetEnable_Func(Label label, Image image, bool isOn) =>
        (label.Text, image.Sprite) = (Lcz.Text(isOn ? GameDataKeys.Localize_UIOn : GameDataKeys.Localize_UIOff), BtnSprite(isOn));

    private void ShowLanguageList(bool isOn) => (mainGroupObj.Shown, langGroupObj.Shown) = (!isOn, isOn);

    private void ChangeLanguage(LanguageType languageType)
    {
        // The setting and the text language change before the redraws, since some labels, such as
        // the on and off words, are fetched without naming a language.
        Settings.SetLanguageType_Func(languageType, true);
        Texts.SetLangType_Func(languageType);
        SetLanguage_Func(languageType);
        UI_Lobby_Manager.Instance.SetLanguage_Func(languageType);
        Character_Damaged.SetUnbeatableStr_Func(languageType);
        ShowLanguageList(false);
    }

    /// <summary>The row that names the current language and opens the list.</summary>
    public sealed class Language
    {
        public required Label titleTmp, btnTmp;

        public void SetLanguage_Func(LanguageType languageType)
        {
            titleTmp.SetLcz_Func(GameDataKeys.Localize_UILanguage);
            // None stands for the player's stored language here, so the row shows a real language
            // name when the pop-up opens without one given.
            btnTmp.Text = Texts.GetLanguageStr_Func(
                languageType == LanguageType.None ? Settings.GetLanguageType_Func() : languageType);
        }
    }
}
