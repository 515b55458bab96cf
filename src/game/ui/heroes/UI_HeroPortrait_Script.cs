/*
 * Draws a hero from its type and grade: the hero data gives the picture and the element, and the
 * grade gives the background, the frame and the plus marks. The main Activate_Func runs the
 * separate setters, which a subclass can also call alone to show a grade or an element without a
 * hero. Taps go to one delegate that CallBtn_Func invokes. Deactivate_Func empties it, so a caller
 * subscribes again for each use.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A hero's picture in the frame of its grade, with its element.</summary>
public class UI_HeroPortrait_Script : Component
{
    /// <summary>
    /// The alpha of the black flash at a factor of 1, so full dimming still leaves half of the
    /// picture's own colour.
    /// </summary>
    private const float DeepestDimming = .5f;

    public required Image bgImg, portraitImg, frameImg;
    public required UI_ElementalInfo_Script elementalInfoClass;
    public required Image[] plusImgArr;
    public required PortraitType portraitType;

    /// <summary>One frame for each base grade, from Normal up.</summary>
    public required Sprite[] frameSpriteArr;

    /// <summary>What greys and dims with the portrait.</summary>
    public required Visual[] uiEffectClassArr;

    /// <summary>
    /// Null while nobody is subscribed, which IsSelectable tests. Removing the last callback makes
    /// it null again.
    /// </summary>
    private Action? selectedBtnDel;

    public enum PortraitType { None = 0, Card = 10, Small = 20, CollectionBookElem = 30 }

    public PortraitType GetPortraitType => portraitType;

    public HeroType GetHeroType { get; private set; }

    public HeroGrade GetHeroGrade { get; private set; }

    public DataBase_Manager.Hero.BaseHeroData GetBaseHeroData => new(GetHeroType, GetHeroGrade);

    /// <summary>Whether a tap on the portrait does anything.</summary>
    public bool IsSelectable => selectedBtnDel is not null;

    public void Init_Func() => selectedBtnDel = null;

    public void Activate_Func(HeroType heroType, HeroGrade heroGrade, float alpha = 1, bool isSetBgImage = true)
    {
        Node.Shown = true;
        SetHeroImgAlpha_Func(alpha);
        (GetHeroType, GetHeroGrade) = (heroType, heroGrade);
        var heroData = Data.hero.GetHeroData_Func(heroType);
        // Where no portrait data exists for the grade and portrait type, the picture is left as it
        // was.
        heroData.GetPortraitData_Func(heroGrade, portraitType)?.SetPortrait_Func(portraitImg, portraitType);
        SetElemental_Func(heroData.elementalType);
        // Without isSetBgImage the frame and the plus marks stay untouched too, as SetGrade_Func
        // sets all three.
        if (isSetBgImage) SetGrade_Func(heroGrade);
    }

    /// <summary>
    /// Forwards to the virtual overload, so a subclass that overrides that one changes this call as
    /// well.
    /// </summary>
    public void Activate_Func(int userHeroKey) => Activate_Func(userHeroKey, out _);

    /// <summary>Shows only the frame of an owned hero; a card shows all of it.</summary>
    public virtual void Activate_Func(int userHeroKey, out HeroGrade heroGrade)
    {
        heroGrade = User.hero.GetUserHeroData_Func(userHeroKey)!.heroGrade;
        SetGrade_Func(heroGrade);
    }

    public virtual void Activate_Func(Hero_Script heroClass) => Activate_Func(heroClass.HeroType, heroClass.HeroGrade);

    public void SetGrade_Func(HeroGrade heroGrade)
    {
        var ui = Data.ui;
        bgImg.Sprite = ui.GetPortraitBgSprite_Func(heroGrade);
        // The id must lie within the array, which has a frame for each base grade. What sets a
        // plus grade apart is the marks below.
        frameImg.Sprite = frameSpriteArr[EnumChange.GetEnumID_Func(heroGrade)];
        bool isPlus = ui.TryGetPortraitPlusSprite_Func(heroGrade, out var plusSprite);
        // Switching the images off matters as much as switching them on: a reused portrait would
        // otherwise keep the plus marks of its last hero.
        foreach (var image in plusImgArr) (image.Enabled, image.Sprite) = (isPlus, plusSprite);
    }

    public void SetElemental_Func(ElementalType elementalType) => elementalInfoClass.Activate_Func(elementalType);

    public void SetHeroImgAlpha_Func(float value) => portraitImg.SetFade_Func(value);

    public void SetGray_Func(bool isOn)
    {
        foreach (var visual in uiEffectClassArr) visual.Greyscale = isOn;
        elementalInfoClass.SetGray_Func(isOn);
    }

    /// <summary>Dims the picture, from 0 for not at all to 1.</summary>
    public void SetEffectFactor_Func(float factor)
    {
        // The factor scales the deepest dimming: .4 gives an alpha of .2, and 0 removes the flash.
        foreach (var visual in uiEffectClassArr) visual.Flash = Color.Black.WithAlpha(factor * DeepestDimming);
    }

    public virtual void Deactivate_Func()
    {
        Node.Shown = false;
        // Drops the callbacks, so that a tap in the portrait's next use does not reach its former
        // user.
        selectedBtnDel = null;
        (GetHeroType, GetHeroGrade) = (HeroType.None, HeroGrade.None);
    }

    public void Subscribe_SelectedBtn_Func(Action callback) => selectedBtnDel += callback;

    public void Unsubscribe_SelectedBtn_Func(Action callback) => selectedBtnDel -= callback;

    public virtual void CallBtn_Func() => selectedBtnDel?.Invoke();
}
