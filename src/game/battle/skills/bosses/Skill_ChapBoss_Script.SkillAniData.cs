namespace Driftward.Game;

public abstract partial class Skill_ChapBoss_Script
{
    /// <summary>What the boss plays in one phase of a pattern, and what ends the phase.</summary>
    public sealed class SkillAniData
    {
        public AnimationType aniType;
        public ConditionType conditionType;

        /// <summary>Seconds, for Looping.</summary>
        public float duration;

        public enum ConditionType
        {
            /// <summary>Over at once, without a clip.</summary>
            None = 0,
            Looping = 10,
            Complete = 20,

            /// <summary>Loops until the pattern's routine ends, which only suits the Progress phase.</summary>
            Callback = 21,
        }
    }
}
