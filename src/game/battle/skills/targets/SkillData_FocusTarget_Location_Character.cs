namespace Driftward.Game;

/// <summary>A location target under the name that skills aiming at characters' positions use.</summary>
public sealed class SkillData_FocusTarget_Location_Character : SkillData_FocusTarget_Location;
