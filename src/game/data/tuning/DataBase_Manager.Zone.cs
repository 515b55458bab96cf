/*
 * Maps each named zone size to its extent in a table that Init_Func must fill before the first
 * lookup.
 */
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The extents of ground zones.</summary>
    public sealed class Zone
    {
        public Vector2 zoneSize_Small = new(2, 1), zoneSize_Medium = new(3, 2);
        public Vector2 zoneSize_Large = new(4.5f, 3), zoneSize_ExtraLarge = new(5.5f, 4);

        private Dictionary<ZoneSizeType, Vector2> zoneSizeValueDic = [];

        /// <summary>
        /// Takes the sizes as they are at this call; a size changed later counts only after another
        /// call.
        /// </summary>
        public void Init_Func() => zoneSizeValueDic = new()
        {
            [ZoneSizeType.Small] = zoneSize_Small,
            [ZoneSizeType.Medium] = zoneSize_Medium,
            [ZoneSizeType.Large] = zoneSize_Large,
            [ZoneSizeType.ExtraLarge] = zoneSize_ExtraLarge,
        };

        /// <summary>
        /// Sets nothing, despite its name: it only looks up the extent.
        /// </summary>
        public Vector2 SetSizeValue_Func(ZoneSizeType sizeType) => zoneSizeValueDic.GetValue_Func(sizeType);
    }
}
