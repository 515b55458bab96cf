namespace Driftward.Game;

/// <summary>A pooled skill, bound to the character that owns it.</summary>
public abstract class Skill_Script : Component, IPooler
{
    protected Character_Script? subscribeCharClass;

    public enum SkillCategory
    {
        None = 0,
        NormalAttack = 1,
        Hero = 2,
        ChapBoss = 3,
        Abnormal = 4,
    }

    public abstract SkillType GetSkillType { get; }
    public abstract SkillCategory GetSkillCategory { get; }

    public void InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func() { }

    public virtual void Subscribed_Func(Character_Script charClass)
    {
        subscribeCharClass = charClass;
        Node.SetParent(charClass.GetTrf_Func());
        Node.LocalPosition = Vector2.Zero;
    }

    /// <summary>Whether the skill takes part in an attack event.</summary>
    public virtual bool CheckActivate_Func() => true;

    /// <summary>Whether an attack event stops after this skill.</summary>
    public virtual bool IsLastAttackEvent_Func() => true;

    public virtual void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        subscribeCharClass = null;
        ReturnPool_Func();
    }

    public abstract void ReturnPool_Func();
}
