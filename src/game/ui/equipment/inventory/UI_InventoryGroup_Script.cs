namespace Driftward.Game;

/// <summary>The content of an inventory tab. The tabs take turns to fill one grid.</summary>
public abstract class UI_InventoryGroup_Script : Component
{
    public required ScrollView scrollRect;

    public enum TapType { None = 0, Item = 10, Equipment = 20 }

    public abstract TapType GetTapType { get; }

    protected Node ElemGroupTrf => scrollRect.Content;

    public virtual void Init_Func() { }

    public abstract void Actiavte_Func();

    public abstract void Deactivate_Func();
}
