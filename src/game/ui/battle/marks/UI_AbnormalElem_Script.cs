using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The icon of a status, with an arrow when it is a raised or lowered stat.</summary>
public sealed class UI_AbnormalElem_Script : Component, IPooler
{
    public required Image iconImg, arrowImg;

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_Func(Sprite sprite, BuffType buffType) =>
        (iconImg.Sprite, arrowImg.Sprite) = (sprite, Data.ui.GetAbnormalBuffArrowSprite_Func(buffType));

    /// <summary>What tells one icon of a row from another. Only a stat changer has a stat.</summary>
    public readonly record struct Kind(AbnormalFunctionType abnormalFunctionType, CharStatType charStatType, BuffType buffType);
}
