namespace Driftward.Game;

public sealed partial class HeroData
{
    /// <summary>The figure and clips of a hero at one base grade, for showing it inside a screen.</summary>
    public sealed class SdaData(Character_View_Script view)
    {
        public readonly SkeletonData sda = view.GetSDA_Func();
        public readonly PoseClip[] idleAniArr = Clips(view, AnimationType.Idle);
        public readonly PoseClip[] moveAniArr = Clips(view, AnimationType.Move);
        public readonly PoseClip[] attackAniArr = Clips(view, AnimationType.Attack);
        public readonly PoseClip[] damagedAniArr = Clips(view, AnimationType.Damaged);
        public readonly PoseClip[] deathAniArr = Clips(view, AnimationType.Death);
        public readonly PoseClip[] actSkillAniArr_1 = Clips(view, AnimationType.Hero_ActiveSkill_1);
        public readonly PoseClip[] actSkillAniArr_2 = Clips(view, AnimationType.Hero_ActiveSkill_2);
        public readonly PoseClip[] psvSkillAniArr_1 = Clips(view, AnimationType.Hero_PassiveSkill_1);

        /// <summary>The first clip stands in for a number past the last; null when the hero has no clip of that kind.</summary>
        public PoseClip? GetSkeletalAni_Func(AnimationType aniType, int aniID = 0)
        {
            var clips = aniType switch
            {
                AnimationType.Idle => idleAniArr,
                AnimationType.Move => moveAniArr,
                AnimationType.Attack => attackAniArr,
                AnimationType.Damaged => damagedAniArr,
                AnimationType.Death => deathAniArr,
                AnimationType.Hero_ActiveSkill_1 => actSkillAniArr_1,
                AnimationType.Hero_ActiveSkill_2 => actSkillAniArr_2,
                AnimationType.Hero_PassiveSkill_1 => psvSkillAniArr_1,
                _ => [],
            };
            return clips.ElementAtOrDefault(aniID) ?? clips.FirstOrDefault();
        }

        private static PoseClip[] Clips(Character_View_Script view, AnimationType aniType) =>
            [.. (view.GetAniArr_Func(aniType) ?? []).OfType<PoseClip>()];
    }
}
