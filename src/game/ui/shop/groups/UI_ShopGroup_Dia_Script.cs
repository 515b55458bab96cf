namespace Driftward.Game;

/// <summary>Diamonds, for money or for an advertisement.</summary>
public sealed class UI_ShopGroup_Dia_Script : UI_ShopGroup_Script
{
    public required UI_ShopElem_Dia_Script[] diaElemClassArr;

    public override GroupType GetGroupType => GroupType.Dia;

    public override IEnumerable<UI_ShopElem_Script> Elems => diaElemClassArr;
}
