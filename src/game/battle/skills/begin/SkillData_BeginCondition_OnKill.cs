/*
 * Hooks the callback straight to the owner's kill events, with the flags in killWay choosing
 * normal attacks, skills or both.
 */
namespace Driftward.Game;

/// <summary>Fires when the owner kills. Only heroes report kills by skill.</summary>
public sealed class SkillData_BeginCondition_OnKill : SkillData_BeginCondition
{
    public KillWay killWay = KillWay.All;

    [Flags]
    public enum KillWay
    {
        Normal = 2,
        Skill = 4,
        All = Normal | Skill,
    }

    protected override void Listen(Character_Script owner)
    {
        if (killWay.HasFlag(KillWay.Normal)) owner.Subscribe_KillByNormalAtk_Func(Fire);
        // For an owner that is not a Hero_Script this does nothing, so with Skill alone the
        // condition stays silent.
        if (killWay.HasFlag(KillWay.Skill)) (owner as Hero_Script)?.Subscribe_KillBySkill_Func(Fire);
    }

    protected override void StopListening(Character_Script owner)
    {
        // Both handlers are removed without looking at killWay, so changing the flags while
        // subscribed leaves none behind.
        owner.Unsubscribe_KillByNormalAtk_Func(Fire);
        (owner as Hero_Script)?.Unsubscribe_KillBySkill_Func(Fire);
    }
}
