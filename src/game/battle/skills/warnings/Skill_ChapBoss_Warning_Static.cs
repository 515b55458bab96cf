namespace Driftward.Game;

/// <summary>A shape on the ground, aimed from a chapter boss. It is part of its pattern's template and has no pool.</summary>
public abstract class Skill_ChapBoss_Warning_Static : SkillData_Warning
{
    public abstract void Activate_Func(Vector2 targetPos);

    public override void ReturnPool_Func() => throw new NotSupportedException($"{GetType().Name} belongs to its skill and has no pool.");
}
