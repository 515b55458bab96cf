namespace Driftward.Game;

/// <summary>A field: the lobby or a stage.</summary>
public abstract class FieldSystem_Script : Component
{
    public enum FieldType
    {
        None = 0,
        Lobby = 1,
        Stage = 2,
    }
}
