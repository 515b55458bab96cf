namespace Driftward.Game;

/// <summary>The boss threatens the ground before it. The sweep deals no damage.</summary>
public sealed class Skill_ChapBoss_MeleeAreaAttack_Script : Skill_ChapBoss_Aimed
{
    public float attackTime = 1;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (GetTargetPos_Func() is not { } point) yield break;
        yield return Aim_Cor(point, attackTime);
        CallLater(SkillData_Warning.LingerSeconds, warningClass.Deactivate_Func);
    }
}
