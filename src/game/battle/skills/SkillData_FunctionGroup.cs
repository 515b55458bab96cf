/*
 * Applies a list of functions to whatever the focus target finds for the caster. Activate_Func
 * starts the search, then lets the target type decide between the first target alone, a row of
 * characters or a set of points. Init_Func, Finished_Func and Deactivate_Func pass the call on,
 * first to the focus target and then to the functions.
 */
using FocusTargetType = Driftward.Game.SkillData_FocusTarget.FocusTargetType;

namespace Driftward.Game;

/// <summary>What a skill does on one hit event of its clip: a way to find targets, and the functions applied to them.</summary>
public sealed class SkillData_FunctionGroup
{
    public SkillData_FocusTarget? focusTarget;
    public SkillData_Function[] functionClassArr = [];
    public int aniEventID;

    /// <summary>Running the last group finishes the skill.</summary>
    public bool IsLastData { get; set; }

    public void Init_Func(bool isLastData)
    {
        IsLastData = isLastData;
        focusTarget?.Init_Func();
        foreach (var function in functionClassArr) function.Init_Func();
    }

    public void Activate_Func(Character_Script callCharClass)
    {
        // Without a focus target no function runs at all.
        if (focusTarget is null) return;
        focusTarget.Activate_Func(callCharClass);
        switch (focusTarget.GetTargetType_Func())
        {
            // Only the first entry counts; if the result is empty or starts with null, the pattern
            // fails and nothing runs.
            case FocusTargetType.Targeted or FocusTargetType.Self when focusTarget.GetSearchableArr_Func(callCharClass) is [{ } target, ..]:
                foreach (var function in functionClassArr) function.Activate_Func(callCharClass, target);
                break;
            case FocusTargetType.Character when focusTarget.GetSearchableArr_Func(callCharClass) is [_, ..] targets:
                ApplyToCharacters(callCharClass, targets);
                break;
            case FocusTargetType.Location when focusTarget is SkillData_FocusTarget_Location location:
                ApplyToPoints(callCharClass, location);
                break;
        }
    }

    public void Finished_Func()
    {
        focusTarget?.Finished_Func();
        foreach (var function in functionClassArr) function.Finished_Func();
    }

    public void Deactivate_Func()
    {
        focusTarget?.Deactivate_Func();
        foreach (var function in functionClassArr) function.Deactivate_Func();
    }

    private void ApplyToCharacters(Character_Script caster, IFieldSearchable?[] targets)
    {
        foreach (var function in functionClassArr)
        {
            foreach (var target in targets)
            {
                // A null ends the row: from [a, b, null, null] the function reaches a and b.
                if (target is null) break;
                function.Activate_Func(caster, target);
            }

            // Called once per function after its last target, not once per target.
            function.ActivateDone_Func();
        }
    }

    /// <summary>
    /// Goes point by point, so all functions act on one point before the next is handled, whereas
    /// characters are handled function by function. Two points and three functions make six calls.
    /// </summary>
    private void ApplyToPoints(Character_Script caster, SkillData_FocusTarget_Location location)
    {
        var targetType = SkillData_FocusTarget.GetTargetFieldType_Func(caster, location.GetTargetAlly);
        foreach (var point in location.GetTargetPosArr_Func(caster))
        {
            foreach (var function in functionClassArr) function.Activate_Func(caster, point, targetType);
        }
    }
}
