/*
 * Recolours the background images, walls, fires and stairs from the one colour set that Data.ui
 * keeps for an element.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_HeroInfo_Manager
{
    /// <summary>The hall in which the hero stands, coloured by its element.</summary>
    public sealed class BgData
    {
        public required Image bgGrad, backGraImg;
        public required Image[] wallImgArr, fireGradArr, stairGImgArr, stairCImgArr;

        public void Activate_Func(ElementalType elementalType)
        {
            var colors = Data.ui.GetHeroInfoBgColorData_Func(elementalType);
            bgGrad.Gradient = GradientOf(colors.bgColorArr);
            backGraImg.Color = colors.backGraColor;
            foreach (var wall in wallImgArr) wall.Color = colors.wallColor;
            foreach (var fire in fireGradArr) fire.Gradient = GradientOf(colors.fireColorArr);
            foreach (var stair in stairCImgArr) stair.Color = colors.stairCColor;
            foreach (var stair in stairGImgArr) stair.Color = colors.stairGColor;
        }

        /// <summary>
        /// Reads index 0 as the top and index 1 as the bottom, so the array needs at least two
        /// colours and any further ones are ignored. UI_HeroInfo_Manager also uses it for its own
        /// background.
        /// </summary>
        internal static Gradient GradientOf(Color[] topAndBottom) => Gradient.Vertical(topAndBottom[0], topAndBottom[1]);
    }
}
