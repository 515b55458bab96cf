using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_RewardPopUp_Manager
{
    /// <summary>One icon of the pop-up, and what closing does for it.</summary>
    /// <param name="Debt">The items that fly from it.</param>
    /// <param name="Present">Makes known a hero who has joined unannounced.</param>
    private sealed record Reward(UI_ItemElem_Script Elem, Debt? Debt = null, Action? Present = null)
    {
        public void Deliver()
        {
            if (Debt is not null)
                UI_Curve_Manager.Instance.Activate_Wealth_Func(Elem.Node.Position, Debt, Math.Min(Debt.Quantity, Data.ui.curveElemNum));
            Present?.Invoke();
            Elem.Deactivate_Func();
        }
    }
}
