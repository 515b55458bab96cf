namespace Driftward.Game;

public partial class Abnormal_Script
{
    /// <summary>A chance to poison. The damage is a fraction of a damage stat, spread over the seconds of the duration.</summary>
    public struct PoisonData(float poisoningPer, float damagePer, float durationTime)
    {
        public float poisoningPer = poisoningPer, damagePer = damagePer, durationTime = durationTime;

        public readonly AbnormalType GetAbnormalType => AbnormalType.Poison;

        public readonly PoisonData GetData_Func() => this;

        public readonly bool CheckPoisonable_Func() => VKT_Library.CheckRandom_Func(poisoningPer);

        /// <summary>Logs an error for each value that makes no sense.</summary>
        public readonly void CallUnitTest_Func()
        {
            if (poisoningPer is < 0 or > 1)
                Log.Error($"poisoningPer : {poisoningPer}");
            if (damagePer < 0)
                Log.Error($"damagePer : {damagePer}");
            if (durationTime < 0)
                Log.Error($"durationTime : {durationTime}");
        }
    }
}
