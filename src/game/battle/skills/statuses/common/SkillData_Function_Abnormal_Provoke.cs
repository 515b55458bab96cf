/*
 * Applies the status to the chosen target through the base class, then to the caster's enemies
 * around it.
 */
namespace Driftward.Game;

/// <summary>Makes the target go for the caster, and with it every enemy within the range.</summary>
public sealed class SkillData_Function_Abnormal_Provoke : SkillData_Function_Abnormal
{
    public float range;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_Provoke;

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        base.Activate_Func(subscribedCharClass, targetCharClass);
        // A range of 0 or less keeps the provocation to the target alone.
        if (range <= 0) return;
        var enemies = EnumChange.GetTargetAlly_Func(subscribedCharClass, TargetAlly.Enemy);
        // The circle is centred on the target, not on the caster.
        SkillData_FocusTarget.TryGetEffectedTarget_Func(targetCharClass.GetPos_Func(), range, out var found, enemies);
        // Goes straight to the status, so the cues and after-functions aren't repeated for each
        // enemy.
        foreach (var enemy in found) Activate_Abnormal_Func(enemy);
    }

    /// <summary>
    /// Keeps the caster from being provoked by itself, but a search around it still follows.
    /// </summary>
    protected override bool IsActivate_Func(Character_Script target) => target != subscribedCharClass;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_Provoke_Script>().SetData_Func(subscribedCharClass);
}
