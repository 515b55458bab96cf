/*
 * Gives the shop's groups one life cycle over the products that a subclass returns from Elems.
 * Opening activates the products and then writes the texts; subclasses wrap their own
 * subscriptions and countdowns around the base calls, or replace ActivateElems to open only some
 * products.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A titled section of the shop. It starts, opens, closes and translates its products with itself.</summary>
public abstract class UI_ShopGroup_Script : Component
{
    public required UI_ShopGroup_CP_Title_Script titleClass;

    public enum GroupType { None = 0, Package = 1, HeroGacha = 2, Daily = 3, Dia = 4, EquipGacha = 10, DiaMine = 20 }

    /// <summary>A group that counts down to a guaranteed Epic.</summary>
    public interface IFixedEpic
    {
        void SyncEpicFixedValue_Func();
    }

    public abstract GroupType GetGroupType { get; }

    /// <summary>
    /// Read anew by each operation, so it must give the same products each time, or one that was
    /// opened could miss its closing.
    /// </summary>
    public abstract IEnumerable<UI_ShopElem_Script> Elems { get; }

    protected static UserSystem_Manager.Shop Shop => User.shop;

    public void Init_Func()
    {
        foreach (var elem in Elems) elem.Init_Func();
    }

    public virtual void Activate_Func()
    {
        ActivateElems();
        SetLanguage_Func();
    }

    public virtual void Deactivate_Func()
    {
        foreach (var elem in Elems) elem.Deactivate_Func();
    }

    public virtual void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleClass.SetLanguage_Func(languageType);
        foreach (var elem in Elems) elem.SetLanguage_Func(languageType);
    }

    protected virtual void ActivateElems()
    {
        foreach (var elem in Elems) elem.Activate_Func();
    }

    /// <summary>
    /// Both calls are virtual, so a subclass gives up its subscriptions before it makes them again.
    /// </summary>
    protected void Reopen()
    {
        Deactivate_Func();
        Activate_Func();
    }
}
