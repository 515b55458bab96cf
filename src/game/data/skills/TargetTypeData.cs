/*
 * Turns the target and range columns into typed aiming settings. The target text chooses the case
 * in the constructor, and that decides which enum the range column is read as: a location
 * condition, a character condition or, for Self and Targeted, none.
 */
using FocusTargetType = Driftward.Game.SkillData_FocusTarget.FocusTargetType;

namespace Driftward.Game;

/// <summary>Whom or where a chapter boss's skill aims at.</summary>
public sealed class TargetTypeData : TargetTypeRow
{
    public readonly FocusTargetType targetType;
    /// <summary>
    /// Set for Enemy and Ally alone. Here and in the two condition fields, the enum's zero value
    /// remains where the target does not use them, so check targetType first.
    /// </summary>
    public readonly TargetAlly targetAlly;
    public readonly SkillData_FocusTarget_Character.TargetConditionType targetConditionType_Character;
    public readonly SkillData_FocusTarget_Location.TargetConditionType targetConditionType_Location;

    public TargetTypeData(string key) : base(key)
    {
        switch (target)
        {
            case "Self":
                targetType = FocusTargetType.Self;
                break;
            case "Targeted":
                targetType = FocusTargetType.Targeted;
                break;
            case "Location":
                targetType = FocusTargetType.Location;
                targetConditionType_Location = ReadEnum<SkillData_FocusTarget_Location.TargetConditionType>(nameof(range));
                break;
            case "Enemy" or "Ally":
                targetType = FocusTargetType.Character;
                // The target text is read a second time as a TargetAlly, so Enemy and Ally must
                // also be names in that enum.
                targetAlly = ReadEnum<TargetAlly>(nameof(target));
                targetConditionType_Character = ReadEnum<SkillData_FocusTarget_Character.TargetConditionType>(nameof(range));
                break;
            default:
                throw Damaged(nameof(target), $"'{target}' is no target.");
        }
    }
}
