namespace Driftward.Game;

/// <summary>A concern that only heroes have.</summary>
public abstract class HeroComponent : Component
{
    protected Hero_Script heroClass = null!;

    public virtual void Init_Func(Hero_Script heroClass) => this.heroClass = heroClass;
}
