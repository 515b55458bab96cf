namespace Driftward.Game;

/// <summary>Puts a character on the field.</summary>
public class Character_Spawn : CharacterComponent
{
    public void Spawn_Func() => Node.Shown = true;

    public void OnSpawn_Func(Vector2 spawnPos)
    {
        Node.Position = spawnPos;
        charClass.SpawnDone_Func();
    }
}
