namespace Driftward.Game;

/// <summary>The base for parts from which a boss pattern can be composed.</summary>
public abstract class Skill_ChapBoss_Function : Component
{
    public SkillData_FocusTarget? focusTargetClass;

    protected Skill_ChapBoss_Script? skillChapBossClass;

    public virtual void Init_Func(Skill_ChapBoss_Script skillChapBossClass) => this.skillChapBossClass = skillChapBossClass;

    public virtual void OnSkillDone_Func() { }

    public abstract void Activate_Func();

    public abstract void Deactivate_Func();
}
