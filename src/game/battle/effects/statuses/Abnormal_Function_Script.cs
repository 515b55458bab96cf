namespace Driftward.Game;

/// <summary>One thing that a status effect does to its owner. Many kinds only lie in the owner's registry, for others to find.</summary>
public abstract class Abnormal_Function_Script : Component
{
    /// <summary>The owner, while the function runs.</summary>
    protected Character_Script? subscribedCharClass;

    public abstract AbnormalFunctionType FunctionType { get; }
    public Abnormal_Script? AbnormalClass { get; private set; }

    public virtual void Init_Func() { }

    public void Activate_Func(Character_Script subscribeCharClass, Abnormal_Script abnormalClass)
    {
        (subscribedCharClass, AbnormalClass) = (subscribeCharClass, abnormalClass);
        Apply(subscribeCharClass);
    }

    public virtual void Deactivate_Func(bool isInit, bool isOverLap, bool isByDeath, bool isListOut)
    {
        if (subscribedCharClass is not null)
            Undo(subscribedCharClass);
        (subscribedCharClass, AbnormalClass) = (null, null);
    }

    /// <summary>Ends the whole effect.</summary>
    public void Finished_Func() => AbnormalClass?.Finished_Func();

    protected virtual void Apply(Character_Script owner) { }

    /// <summary>Called only after <see cref="Apply"/>, when the function has left the registry.</summary>
    protected virtual void Undo(Character_Script owner) { }
}
