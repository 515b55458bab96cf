/*
 * Keeps one dungeon's party, floor and refill start. The start is a raw tick count in which 0
 * means that no refill is running, and the methods here all work on that one field.
 */
using DeploiedHeroData = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

public sealed partial class UserData
{
    /// <summary>Party, floor and key refill of one tower or of the equipment dungeon.</summary>
    public sealed class InfiniteTowerData
    {
        public DeploiedHeroData deploiedHeroData = DeploiedHeroData.Initialize();
        public int currentFloorID;
        public long keyRefillBeginTimeTick;

        public bool IsKeyFillBeginTime_Func() => keyRefillBeginTimeTick > 0;

        public bool TryGetKeyRefillBeginTime_Func(out DateTime time)
        {
            // Filled in even when the result is false; a count of 0 then gives the first moment of
            // the calendar.
            time = GetKeyRefillBeginTime_Func();
            return IsKeyFillBeginTime_Func();
        }

        public DateTime GetKeyRefillBeginTime_Func() => DateTimeTick.ToTime(keyRefillBeginTimeTick);

        public void SetKeyRefillBeginTime_Func(DateTime time) => keyRefillBeginTimeTick = time.Ticks;

        public void SetKeyRefillBeginTimeOff_Func() => keyRefillBeginTimeTick = 0;
    }
}
