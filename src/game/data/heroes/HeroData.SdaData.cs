namespace Driftward.Game;

public sealed partial class HeroData
{
    /// <summary>The figure and clips of a hero at one base grade, for showing it inside a screen.</summary>
    public sealed class SdaData(Character_View_Script view)
    {
        public readonly SkeletonData sda = view.GetSDA_Func();
        public readonly PoseClip[] idleAniArr = view.GetAniArr_Func(AnimationType.Idle);
        public readonly PoseClip[] moveAniArr = view.GetAniArr_Func(AnimationType.Move);
        public readonly PoseClip[] attackAniArr = view.GetAniArr_Func(AnimationType.Attack);
        public readonly PoseClip[] damagedAniArr = view.GetAniArr_Func(AnimationType.Damaged);
        public readonly PoseClip[] deathAniArr = view.GetAniArr_Func(AnimationType.Death);
        public readonly PoseClip[] actSkillAniArr_1 = view.GetAniArr_Func(AnimationType.Hero_ActiveSkill_1);
        public readonly PoseClip[] actSkillAniArr_2 = view.GetAniArr_Func(AnimationType.Hero_ActiveSkill_2);
        public readonly PoseClip[] psvSkillAniArr_1 = view.GetAniArr_Func(AnimationType.Hero_PassiveSkill_1);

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
    }
}
