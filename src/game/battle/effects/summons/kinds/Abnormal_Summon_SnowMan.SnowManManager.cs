/*
 * Uses its subscriber list as the count of living snow men, and sends the new count to those
 * subscribed whenever one joins or leaves.
 */
namespace Driftward.Game;

public sealed partial class Abnormal_Summon_SnowMan
{
    /// <summary>Tells the living snow men how many they are.</summary>
    public static class SnowManManager
    {
        private static readonly Observer_Action<int> SnowManNumObs = new();

        public static void Initialize() => SnowManNumObs.UnsubscribeAll_Func();

        public static void Spawn_Func(Abnormal_Summon_SnowMan snowMan)
        {
            // Joining comes before the notice, so the newcomer is counted and gets its own
            // interval from the same call.
            SnowManNumObs.Subscribe_Func(snowMan.CallDel_SnowManNum_Func);
            SnowManNumObs.Notify_Func(SnowManNumObs.GetSubscriberNum_Func());
        }

        public static void Remove_Func(Abnormal_Summon_SnowMan snowMan)
        {
            // Leaving comes first, so the notice carries the reduced count and skips the one that
            // is dying.
            SnowManNumObs.Unsubscribe_Func(snowMan.CallDel_SnowManNum_Func);
            SnowManNumObs.Notify_Func(SnowManNumObs.GetSubscriberNum_Func());
        }
    }
}
