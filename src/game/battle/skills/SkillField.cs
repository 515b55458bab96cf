namespace Driftward.Game;

/// <summary>What skills ask about the current field.</summary>
internal static class SkillField
{
    public static bool IsPlaying => FieldSystem_Manager.Instance.GetFieldState == FieldSystem_Manager.FieldState.Playing;

    public static bool IsStage => FieldSystem_Manager.Instance.GetFieldType == FieldSystem_Script.FieldType.Stage;

    /// <summary>A copy of the living characters of one side.</summary>
    public static Character_Script[] Side(CharacterType side) => side switch
    {
        CharacterType.Hero => FieldSystem_Manager.Instance.GetHeroClassArr_Func(),
        CharacterType.Monster => FieldSystem_Manager.Instance.GetMonsterClassArr_Func(),
        _ => [],
    };
}
