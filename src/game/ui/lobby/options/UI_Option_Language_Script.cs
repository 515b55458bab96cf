/*
 * Stands for one language in the options list, sending its taps to UI_Option_Manager and changing
 * its sprite when the selection there moves.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The button of one language.</summary>
public sealed class UI_Option_Language_Script : Component, IWhichOne
{
    public required Label tmp;
    public required Image btnImg;
    public required LanguageType languageType;

    public LanguageType GetLanguageType => languageType;

    public void Init_Func()
    {
        tmp.Text = Texts.GetLanguageStr_Func(languageType);
        // The unselected sprite must be set first, because the selection below may replace it and
        // the player's own language would otherwise end up gray.
        SelectCancel_Func();
        if (languageType == User.common.GetLanguageType_Func())
            UI_Option_Manager.Instance.SelectLanguageBtn_Func(this);
    }

    public void Selected_Func(bool repeat) => btnImg.Sprite = UI_Option_Manager.BtnSprite(isOn: true);

    public void SelectCancel_Func() => btnImg.Sprite = UI_Option_Manager.BtnSprite(isOn: false);

    public void CallBtn_Func() => UI_Option_Manager.Instance.SelectLanguageBtn_Func(this);
}
