namespace Driftward.Game;

/// <summary>Routes field notices to the lobby or the stage.</summary>
public sealed class FieldSystem_Manager : Component
{
    public static FieldSystem_Manager Instance = null!;

    public FieldSystem_Script.FieldType GetFieldType => FieldSystem_Script.FieldType.None;

    public void Init_Func(int layer) { }
}
