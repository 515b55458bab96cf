namespace Driftward.Game;

/// <summary>An equipment draw that is paid for with keys.</summary>
public sealed class UI_ShopElem_EquipGacha_Script : UI_ShopElem_Dia_Script;
