namespace Driftward.Driver;

/// <summary>The running game's field, as the tools and the tests look at it.</summary>
public static class Battlefield
{
    /// <summary>A stage is being played.</summary>
    public static bool IsFighting => FieldSystem_Manager.Instance is
    {
        GetFieldType: FieldSystem_Script.FieldType.Stage,
        GetFieldState: FieldSystem_Manager.FieldState.Playing,
    };

    /// <summary>Ends the stage's spawning and takes away the monsters that have come.</summary>
    public static void CallOffWaves()
    {
        var stage = StageSystem_Manager.Instance;
        stage.CurrentStageFieldClass!.StopSpawning_Func();
        foreach (var monster in stage.GetMonsterList_Func().ToArray()) monster.OnDeath_Immediately_Func();
    }
}
