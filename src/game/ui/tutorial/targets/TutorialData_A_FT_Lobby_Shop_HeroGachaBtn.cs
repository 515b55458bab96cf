/*
 * Reaches the hero draws through the shop's group of that type, then lets the group find the
 * button for the given gachaType.
 */
namespace Driftward.Game;

/// <summary>One of the shop's hero draws.</summary>
public sealed class TutorialData_A_FT_Lobby_Shop_HeroGachaBtn(UI_ShopGroup_HeroGatcha_Script.GachaType gachaType)
    : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.Lobby_Shop_HeroGachaBtn;

    /// <summary>
    /// The shop must have this group, as both callers use the result without a null check.
    /// </summary>
    private static UI_ShopGroup_HeroGatcha_Script Draws =>
        UI_Shop_Manager.Instance.GetShopGroupClass_Func<UI_ShopGroup_HeroGatcha_Script>(UI_ShopGroup_Script.GroupType.HeroGacha)!;

    public override TargetData GetTargetData_Func() => new(Draws.CallTuto_GetTargetData_Func(gachaType));

    public override void SelectTarget_Func() => Draws.CallTuto_SelectTarget_Func(gachaType);
}
