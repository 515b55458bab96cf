/*
 * Shows the held amount of one item type and punches its icon on request. Activate_Func subscribes
 * the virtual CallDel_AmountChanged_Func, so a subclass can change what a new amount does.
 * Deactivate_Func must pass the same method to take it off again.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One counter of the top bar.</summary>
public class UI_Top_Resource_Script : Component
{
    public required Label amountTMP;
    public required Node iconImgTrf;
    public required ItemType resourceType;

    private Tween? pucnchTwn;

    public ItemType ResourceType => resourceType;

    public void Init_Func(int layer)
    {
        // One kept tween is built paused and replayed by OnPunch_Func, so quick hits restart it
        // instead of stacking.
        if (layer == 0) pucnchTwn = iconImgTrf.PunchScale(1, .2f, swingsPerSecond: 1).Kept().Pause();
        else if (layer == 1) Node.Shown = true;
    }

    public virtual void Activate_Func() =>
        User.item.Subscribe_ItemQuantityChanged_Func(resourceType, CallDel_AmountChanged_Func, true);

    public void Deactivate_Func() =>
        User.item.Unsubscribe_ItemQuantityChanged_Func(resourceType, CallDel_AmountChanged_Func);

    public Vector2 GetIconPos_Func() => iconImgTrf.Position;

    public void OnPunch_Func() => pucnchTwn?.Restart();

    public virtual void CallCurveElem_OnPunch_Func() => OnPunch_Func();

    protected virtual void CallDel_AmountChanged_Func(ItemType itemType, int amount) => amountTMP.Text = amount.ToString_Func();
}
