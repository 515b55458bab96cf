/*
 * Defines the value types in which the ui settings keep sprites and colours for buttons, status
 * icons, dungeons, packages and hero screens. Most carry no key of their own: what an entry stands
 * for follows from its place in the settings array, such as Fire, Ice, Grass. Records that hold
 * arrays compare them by reference, so two with equal colours in separate arrays are not equal.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    // The small records that the look-ups hand out.
    public sealed partial class UI
    {
        /// <summary>
        /// The button sprites are listed in this order from Gray on, so a new type needs its sprite
        /// at the matching place.
        /// </summary>
        public enum BtnType { None = 0, Gray = 1, Green = 2, Orange = 3, Violet = 4, Yellow = 5, Blue = 6, SkyBlue = 7 }

        public record AbnormalIconData(AbnormalFunctionType abnormalFunctionType, Sprite iconSprite);

        /// <summary>
        /// Fixes the function type to StatChanger, so only the stat tells these icons apart.
        /// </summary>
        public sealed record StatChangerIconData(CharStatType charStatType, Sprite iconSprite)
            : AbnormalIconData(AbnormalFunctionType.StatChanger, iconSprite);

        public static class ElementalIconData
        {
            public enum IconType { None = 0, Simple = 10, Detail = 20 }
        }

        public sealed record ElementalColorData(
            Color MainColor, Color HeroInfo_BgColor, Color[] HeroInfo_GradationColorArr, Color HeroInfo_ShineColor)
        {
            public enum ColorType { None = 0, Main = 1, HeroInfo_Bg = 2, HeroInfo_Shine = 3 }

            /// <summary>
            /// None and unknown values give a clear colour, so a wrong type shows as nothing
            /// instead of throwing. The gradation has no ColorType, being an array, and is read
            /// through GetGradationColorArr_Func.
            /// </summary>
            public Color GetColor_Func(ColorType colorType) => colorType switch
            {
                ColorType.Main => MainColor,
                ColorType.HeroInfo_Bg => HeroInfo_BgColor,
                ColorType.HeroInfo_Shine => HeroInfo_ShineColor,
                _ => Color.Clear,
            };

            /// <summary>
            /// Hands out the record's own array, so a caller that writes to it changes the colours
            /// for everyone.
            /// </summary>
            public Color[] GetGradationColorArr_Func() => HeroInfo_GradationColorArr;
        }

        public readonly record struct StatIconSpriteData(CharStatType charStatType, Sprite sprite);

        public record DungeonResourceData(Sprite dungeonListElem_mainSprite);

        /// <summary>
        /// The list sprite is passed on to the base record, so code that only lists dungeons can
        /// treat a tower like any other.
        /// </summary>
        public sealed record DungeonResourceData_Tower(
            Sprite dungeonListElem_mainSprite, Sprite floorLobby_mainSprite, Color[] fireGradientColorArr, Color fireWhiteColor)
            : DungeonResourceData(dungeonListElem_mainSprite);

        /// <summary>
        /// One entry for the locked look and one for the unlocked.
        /// </summary>
        public readonly record struct EquipDungeonElemData(Color bgColor, Color titleBgColor, Color strokeColor);

        public readonly record struct EquipDungeonBgColorData(Color topBgColor, Color bottomBgColor);

        /// <summary>
        /// Names its own type, so its place in the array carries no meaning.
        /// </summary>
        public readonly record struct PackageBgData(PackageBgType packageBgType, Sprite packageBgSprite);

        public readonly record struct CollectionElemColorData(
            Color bgGradientTopColor, Color bgGradientBottomColor, Color strokeColor, Color nameBgColor);

        /// <summary>
        /// One for each element, in the same order as the element's icons and colours.
        /// </summary>
        public sealed record HeroInfoBgColorData(
            Color[] bgColorArr, Color backGraColor, Color wallColor, Color[] fireColorArr, Color stairCColor, Color stairGColor);
    }
}
