namespace Driftward.Game;

/// <summary>The base for boss behaviour that runs outside the four phases.</summary>
public class Skill_ChapBoss_Pattern_Script : Component
{
    protected WorldBoss_Script? chapBossClass;

    public virtual void Init_Func() { }

    public virtual void Subscribe_Func(WorldBoss_Script chapBossClass) => this.chapBossClass = chapBossClass;

    public virtual void Activate_Func() { }

    public virtual void Deactivate_Func() { }
}
