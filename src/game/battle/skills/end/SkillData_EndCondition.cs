namespace Driftward.Game;

/// <summary>Decides when a skill whose last group has run is over.</summary>
public abstract class SkillData_EndCondition : Component
{
    protected Action endDel = null!;

    public void Init_Func(Action endDel) => this.endDel = endDel;

    public abstract void OnSkillActivateDone_Func();

    public virtual void Finished_Func() { }

    public virtual void Deactivate_Func() { }
}
