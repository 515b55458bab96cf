namespace Driftward.Game;

/// <summary>A warning that follows a character. It is part of its pattern's template and has no pool.</summary>
public abstract class Skill_ChapBoss_Warning_Dynamic : SkillData_Warning
{
    public void Activate_Func(Character_View_Script.ICharacterBone targetBone)
    {
        Node.SetParent(null);
        StartRoutine(Follow_Cor(targetBone));
        Activate_Func();
    }

    /// <summary>Puts the warning back under its skill.</summary>
    public void Deactivate_Func(Node skillTrf)
    {
        StopRoutines();
        Node.SetParent(skillTrf);
        Node.LocalPosition = Vector2.Zero;
        Deactivate_Func();
    }

    public override void ReturnPool_Func() => throw new NotSupportedException($"{GetType().Name} belongs to its skill and has no pool.");

    protected abstract void Activate_Func();

    protected abstract void SetFollow_Func(Vector2 followPos);

    private IEnumerator Follow_Cor(Character_View_Script.ICharacterBone targetBone)
    {
        while (true)
        {
            SetFollow_Func(targetBone.GetBonePos_Func(BoneType.Overhead));
            yield return null;
        }
    }
}
