/*
 * Adds the clips that only a hero has to the common view. They are looked up once at
 * initialisation and reach PlayAni_Func through the hook that the base class asks for types it
 * does not hold.
 */
namespace Driftward.Game;

/// <summary>A hero's body, which also has clips for collecting and for skills.</summary>
public sealed class Hero_View_Script : Character_View_Script
{
    public const string activeSkillAniName_1 = "07_Act_1", activeSkillAniName_2 = "08_Act_2", passiveSkillAniName_1 = "09_Psv_1";

    public required string[] collectAniNameArr;

    private PoseClip[] collectAniArr = [];
    private PoseClip[][] skillAniArr = [];

    public override void Init_Func(int layer)
    {
        // The base goes first: it fills the idle clips, which stand in when collectAniNameArr is
        // empty.
        base.Init_Func(layer);
        collectAniArr = Init_GetAni_Func(collectAniNameArr);
        // The order matters, since GetOverrideAni_Func picks these by index: 0 and 1 are the
        // active skills, 2 the passive one.
        skillAniArr =
            [Init_GetAni_Func(activeSkillAniName_1), Init_GetAni_Func(activeSkillAniName_2), Init_GetAni_Func(passiveSkillAniName_1)];
    }

    protected override PoseClip[] GetOverrideAni_Func(AnimationType aniType) => aniType switch
    {
        AnimationType.Collect => collectAniArr,
        AnimationType.Hero_ActiveSkill_1 => skillAniArr[0],
        AnimationType.Hero_ActiveSkill_2 => skillAniArr[1],
        AnimationType.Hero_PassiveSkill_1 => skillAniArr[2],
        _ => [],
    };
}
