/*
 * Keeps a hero's portrait with its card placement and puts it on an image in the form a screen
 * needs. The small form halves both position and scale, so (40, -20) at scale 1 becomes (20, -10)
 * at 0.5. Other types show the sprite without the card placement.
 */
using PortraitType = Driftward.Game.UI_HeroPortrait_Script.PortraitType;

namespace Driftward.Game;

public sealed partial class HeroData
{
    /// <summary>A portrait and where it sits on its card.</summary>
    public sealed class PortraitData(PlacedSprite cardImg)
    {
        public readonly Sprite sprite = cardImg.Sprite;
        public readonly Vector2 pos_Card = cardImg.Position;
        public readonly Vector2 size_Card = cardImg.Scale;

        public void SetPortrait_Func(Image portraitImg, PortraitType portraitType)
        {
            var placed = portraitType switch
            {
                PortraitType.Card or PortraitType.CollectionBookElem => new PlacedSprite(sprite, pos_Card, size_Card),
                PortraitType.Small => new PlacedSprite(sprite, pos_Card / 2, size_Card / 2),
                _ => new PlacedSprite(sprite),
            };
            placed.ShowOn(portraitImg);
        }
    }
}
