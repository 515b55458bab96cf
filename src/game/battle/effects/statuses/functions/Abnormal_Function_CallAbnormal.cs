/*
 * Spreads a second status from the owner to others: Apply starts the focus-target search and
 * activates callAbnormalData on each character it returns. Undo ends only the search and does not
 * touch the statuses already handed out.
 */
namespace Driftward.Game;

/// <summary>Puts a second status effect on the characters that a focus target finds for its owner.</summary>
public sealed class Abnormal_Function_CallAbnormal : Abnormal_Function_Script
{
    public required SkillData_FocusTarget focusTargetClass;
    public required SkillData_Function_Abnormal callAbnormalData;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.CallAbnormal;
    public SkillData_Function_Abnormal CallAbnormalData => callAbnormalData;

    public override void Init_Func() => focusTargetClass.Init_Func();

    protected override void Apply(Character_Script owner)
    {
        focusTargetClass.Activate_Func(owner);
        // OfType drops targets that are not characters, and a null result counts as nobody found.
        foreach (var character in focusTargetClass.GetSearchableArr_Func(owner)?.OfType<Character_Script>() ?? [])
            callAbnormalData.Activate_Abnormal_Func(character);
    }

    protected override void Undo(Character_Script owner) => focusTargetClass.Deactivate_Func();
}
