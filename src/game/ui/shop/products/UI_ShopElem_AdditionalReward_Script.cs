namespace Driftward.Game;

/// <summary>The badge that shows how much a product gives on top. It stays hidden on a product that gives nothing more.</summary>
public sealed class UI_ShopElem_AdditionalReward_Script : Component
{
    public required Node groupObj;
    public required Label qunatityTmp;

    public void Init_Func(int quantity) => (groupObj.Shown, qunatityTmp.Text) = (true, $"+{quantity.ToString_Func()}");
}
