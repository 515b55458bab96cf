/*
 * Adds a level to the portrait and ties it to the object pools. The static methods take a card
 * from the pool of its portrait type and fill it, either from a type and grade or from an owned
 * hero's key. The overloads for a key and for a Hero_Script lead to the one that draws the
 * portrait and then the level. Deactivate_Func resets the card and returns it to its pool.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A pooled portrait with a level. Whoever takes one returns it.</summary>
public sealed class UI_HeroCard_Script : UI_HeroPortrait_Script, IPooler, UI_GachaElem_Script.IGachaElem
{
    /// <summary>
    /// The label stays blank for levels of 0 and below, so -1 stands for no level.
    /// </summary>
    private const int NoLevel = -1;

    public required LevelClass levelClass;

    public HeroGrade GetElemGrade => GetHeroGrade;

    public static UI_HeroCard_Script GetHeroCard_Func(PortraitType portraitType, Node parentTrf, float localScale = 1) =>
        ScreenPool.Take<UI_HeroCard_Script>(PoolingSystem_Manager.GetPoolingType_Func(portraitType), parentTrf, localScale);

    /// <summary>A card without a level, for a hero that is known only by type and grade.</summary>
    public static UI_HeroCard_Script Activate_Func(
        PortraitType portraitType, HeroType heroType, HeroGrade heroGrade, Node parentTrf, float localScale = 1)
    {
        var card = GetHeroCard_Func(portraitType, parentTrf, localScale);
        card.Activate_Func(heroType, NoLevel, heroGrade);
        return card;
    }

    public static UI_HeroCard_Script Activate_Func(PortraitType portraitType, int userHeroKey, Node parentTrf, float localScale = 1)
    {
        var card = GetHeroCard_Func(portraitType, parentTrf, localScale);
        // The inherited overload calls the override that takes an out grade, so the card gets its
        // level too.
        card.Activate_Func(userHeroKey);
        return card;
    }

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public override void Activate_Func(int userHeroKey, out HeroGrade heroGrade)
    {
        // The key must belong to an owned hero, since a null result would throw on the next line.
        var hero = User.hero.GetUserHeroData_Func(userHeroKey)!;
        heroGrade = hero.heroGrade;
        Activate_Func(hero.heroType, hero.level, heroGrade);
    }

    public override void Activate_Func(Hero_Script heroClass) => Activate_Func(heroClass.HeroType, heroClass.CharLv, heroClass.HeroGrade);

    public void Activate_Func(HeroType heroType, int lv, HeroGrade heroGrade, bool isSetBgImage = true)
    {
        // Naming alpha selects the portrait's overload. The value 1 also undoes the fainter
        // picture that an ingredient outline leaves on the card.
        Activate_Func(heroType, heroGrade, alpha: 1, isSetBgImage);
        SetLevel_Func(lv);
    }

    /// <summary>The faint outline of what an evolution still needs: a certain hero, or with None any hero of an element.</summary>
    public void Activate_Ingredient_Func(HeroType heroType, HeroGrade heroGrade, ElementalType elementalType)
    {
        SetData_HeroEvolution_Func();
        SetLevel_Func(NoLevel);
        if (heroType != HeroType.None)
        {
            Activate_Func(heroType, heroGrade, alpha: .5f);
            return;
        }

        // Without a hero type there is no picture to draw, so the portrait turns fully transparent
        // and only grade and element are shown. The portrait's own activation is skipped here, so
        // the node has to be shown by hand.
        Node.Shown = true;
        SetHeroImgAlpha_Func(0);
        SetGrade_Func(heroGrade);
        SetElemental_Func(elementalType);
    }

    /// <summary>Stands the card on its parent's middle.</summary>
    public void SetData_HeroEvolution_Func() => (Node.Pivot, Node.Offset) = (new Vector2(.5f, 0), Vector2.Zero);

    public void SetLevel_Func(int lv) => levelClass.SetLevel_Func(lv);

    /// <summary>
    /// Writes the label again from the stored level, which renews its localized text.
    /// </summary>
    public void SetLanguage_Func() => SetLevel_Func(levelClass.Lv);

    public override void Deactivate_Func()
    {
        // Undoes the pivot of SetData_HeroEvolution_Func, as the next user of a pooled card may
        // expect it centred.
        Node.Pivot = new Vector2(.5f);
        base.Deactivate_Func();
        var pool = PoolingSystem_Manager.GetPoolingType_Func(portraitType);
        if (pool != PoolingType.None) PoolingSystem_Manager.Instance.Despawn_Func(pool, this);
    }

    /// <summary>The level label with the plate behind it.</summary>
    public sealed class LevelClass
    {
        public required Label levelTmp;
        public Node? levelBgObj;

        public int Lv { get; private set; }

        public void SetLevel_Func(int lv)
        {
            // Stored even when the label is blank, so that SetLanguage_Func can repeat it.
            Lv = lv;
            levelTmp.Text = lv > 0 ? Lcz.Level(lv) : "";
            levelBgObj?.Shown = lv > 0;
        }
    }
}
