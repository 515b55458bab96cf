namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tuning of the shop.</summary>
    public sealed class Shop
    {
        /// <summary>The look of the number in the line that promises an Epic.</summary>
        public required int epicFixedFontSize;

        /// <inheritdoc cref="epicFixedFontSize"/>
        public required Color epicFixedFontColor;

        /// <summary>Minutes until the shop offers another package.</summary>
        public required int resetPackageTimeMin;
    }
}
