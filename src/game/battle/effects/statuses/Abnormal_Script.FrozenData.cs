namespace Driftward.Game;

public partial class Abnormal_Script
{
    /// <summary>A chance to freeze, and for how many seconds.</summary>
    public struct FrozenData(float frozenPer, float frozenTime)
    {
        public float frozenPer = frozenPer, frozenTime = frozenTime;

        public readonly AbnormalType GetAbnormalType => AbnormalType.Frozen;

        public readonly FrozenData GetData_Func() => this;

        /// <summary>Rolls the chance. Only characters freeze.</summary>
        public readonly void TryFreeze_Func(IFieldSearchable iTarget)
        {
            if (VKT_Library.CheckRandom_Func(frozenPer) && iTarget is Character_Script target)
                Activate_Frozen_Func(target, frozenTime);
        }
    }
}
