namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tuning of the orders that the player gives by touch. Times are seconds and distances world units.</summary>
    public sealed class Order
    {
        public required float maxForcedOrderPreiod;
        public required float[] touchRangeArr;
        public required int touchMaxSearch;
        public required float targetPosRange, retouchDistanceGap, retouchIntervalGap, waitTimeWhenArriveByMoveOrder;
    }
}
