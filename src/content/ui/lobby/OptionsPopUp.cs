/*
 * Builds the options pop-up and wires it to its script. Build puts two pages into the same body,
 * the switches and a grid of languages, and hands both to UI_Option_Manager along with the labels
 * and images it works on. Row makes one line of the first page, LanguageButton one entry of the
 * second. The handlers are attached last because they are methods of the script, which takes the
 * finished widgets.
 */
namespace Driftward.Content;

/// <summary>Two switches and the language, which opens a page of all languages.</summary>
public static class OptionsPopUp
{
    public static UI_Option_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Options", height: 860);
        var main = Kit.Layer(popUp.Body, "Switches");
        var languages = Kit.Grid(popUp.Body, 0, 0, new Vector2(392, 120)).Stretched().Named("Languages");
        var (musicName, music) = Row(main, 80, "Music", "music", 240);
        var (effectsName, effects) = Row(main, 256, "Effects", "sound", 240);
        Kit.Divider(main, 760).Top(448);
        var (languageName, language) = Row(main, 504, "Language", "language", 340);
        // The language buttons come from the enum itself, so a new LanguageType value gets a
        // button without a change here; None is left out because it is no choice.
        var options = popUp.Root.Add(new UI_Option_Manager
        {
            groupObj = popUp.Group, mainGroupObj = main, langGroupObj = languages, titleTmp = popUp.Title, closeDescTmp = popUp.Hint,
            soundTmp = Kit.InkText(main, 44, 760).Top(8).Tinted(Palette.Brown),
            bgmTmp = musicName, bgmStateTmp = music.Label, bgmBtnImg = music.Back,
            sfxTmp = effectsName, sfxStateTmp = effects.Label, sfxBtnImg = effects.Back,
            langClass = new() { titleTmp = languageName, btnTmp = language.Label },
            langClassArr = [.. Enum.GetValues<LanguageType>().Except([LanguageType.None]).Select(each => LanguageButton(languages, each))],
        });
        // Both switches take a double click as one, since a second click would otherwise undo the
        // first.
        music.TakingDoubleClickAsOne().Clicked += options.CallBtn_Bgm_Func;
        effects.TakingDoubleClickAsOne().Clicked += options.CallBtn_Sfx_Func;
        language.Clicked += options.CallBtn_Language_Func;
        popUp.ClosesBy(options.CallBtn_Close_Func);
        return options;
    }

    private static (Label Name, KitButton Button) Row(Node page, float top, string name, string icon, float buttonWidth)
    {
        var card = Kit.Card(page, 808, 160).Top(top);
        Kit.Icon(card, $"icons/symbols/{icon}", 96).Left(28, 6);
        // The right margin makes way for the button: at a width of 240 it is 280, which is the
        // button, its inset of 24 and a gap of 16.
        var label = Kit.InkText(card, 44, 0).AlignedLeft().Stretched(148, 12, buttonWidth + 40, 24);
        return (label, Kit.Button(card, name, Tone.Blue, buttonWidth, 104).Right(24, 4));
    }

    private static UI_Option_Language_Script LanguageButton(Node list, LanguageType language)
    {
        var button = Kit.Button(list, $"Language{language}", Tone.Grey, height: 120);
        var script = button.Node.Add(new UI_Option_Language_Script { languageType = language, tmp = button.Label, btnImg = button.Back });
        button.Clicked += script.CallBtn_Func;
        return script;
    }
}
