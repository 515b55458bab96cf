/*
 * Keeps an ordered list whose front entry is the present target. AddTarget_Func fills and reorders
 * it, and TryGetTarget_Func drops the dead from the front before it answers. Enemies and
 * scarecrows are also subscribed to when they enter the list, so that their death takes them out
 * from any place in it. The list thus doubles as the record of subscriptions, and the
 * ClearTarget_Func overloads end both together.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>Whom a character fights, in order. The first that lives is its present target.</summary>
public class Character_Target : CharacterComponent
{
    private readonly List<IFieldSearchable> targetList = [];
    private readonly Action<IFieldSearchable> deathTargetDel;

    /// <summary>
    /// One delegate, made once, serves for subscribing and unsubscribing alike, so neither
    /// allocates a new one.
    /// </summary>
    public Character_Target() => deathTargetDel = CallDel_DeathTarget_Func;

    public bool IsHaveTarget => targetList.Count > 0;

    /// <summary>A known target moves to the front; a new one waits behind the others.</summary>
    /// <param name="isInsertForced">Gets through to a provoked character too.</param>
    public virtual void AddTarget_Func(IFieldSearchable? target, bool isInsertForced)
    {
        // Unless forced, a provoked character's list is left entirely as it is: a known target
        // does not move to the front either.
        if (!CheckTargetable_Func(target) || (!isInsertForced && charClass.IsAbnormalFunctionState_Func(AbnormalFunctionType.Provoke)))
            return;

        // A successful removal means that the target was listed and subscribed before, so it goes
        // back without a second subscription. From A, B, C, adding C gives C, A, B, while adding a
        // new D gives A, B, C, D.
        if (targetList.Remove(target))
        {
            targetList.Insert(0, target);
        }
        else if (target.IsAlive_Func())
        {
            SubscribeClearTarget_Func(target);
            targetList.Add(target);
        }
    }

    /// <summary>
    /// The untargetable state counts only for characters of another kind. The character's own kind
    /// and things that are not characters pass whatever their state.
    /// </summary>
    public bool CheckTargetable_Func([NotNullWhen(true)] IFieldSearchable? target) => target is not null
        && (IsOwnKind(target) || target is not Character_Script || !target.IsAbnormalFunctionState_Func(AbnormalFunctionType.Untargetable));

    public bool TryGetTarget_Func([NotNullWhen(true)] out IFieldSearchable? target)
    {
        // Only the front is pruned. A dead entry farther back may stay until it comes to the
        // front, so IsHaveTarget can be true although nobody in the list lives.
        while (targetList is [var first, ..] && !first.IsAlive_Func())
            ClearTarget_Func(first);
        target = IsHaveTarget ? targetList[0] : null;
        return target is not null;
    }

    public void ClearTarget_Func(IFieldSearchable target)
    {
        if (targetList.Remove(target))
            UnsubscribeClearTarget_Func(target);
    }

    public void ClearTarget_Func()
    {
        // Has to come before Clear, since afterwards nothing tells whose death notices are still
        // subscribed to.
        foreach (var target in targetList)
            UnsubscribeClearTarget_Func(target);
        targetList.Clear();
    }

    protected virtual void CallDel_DeathTarget_Func(IFieldSearchable target) => targetList.Remove(target);

    private bool IsOwnKind(IFieldSearchable target) => target.GetType_Func() == charClass.GetType_Func();

    private void SubscribeClearTarget_Func(IFieldSearchable target)
    {
        switch (target)
        {
            // Targets of the character's own kind get no subscription, so after their death it is
            // TryGetTarget_Func that drops them.
            case Character_Script character when !IsOwnKind(target): character.Subscribe_Death_Func(deathTargetDel); break;
            case Abnormal_Summon_ScareCrow scareCrow: scareCrow.Subscribe_Death_Func(deathTargetDel); break;
        }
    }

    private void UnsubscribeClearTarget_Func(IFieldSearchable target)
    {
        switch (target)
        {
            case Character_Script character: character.Unsubscribe_Death_Func(deathTargetDel); break;
            case Abnormal_Summon_ScareCrow scareCrow: scareCrow.Unsubscribe_Death_Func(deathTargetDel); break;
        }
    }
}
