using static Driftward.Game.FieldSystem_Manager;

namespace Driftward.Tests;

/// <summary>What the tests of the lobby and the stages have in common.</summary>
internal static class Voyage
{
    public static FieldSystem_Manager Router => Instance;
    public static StageSystem_Manager Stage => StageSystem_Manager.Instance;
    public static Field_Lobby_Manager Lobby => Field_Lobby_Manager.Instance;
    public static List<Hero_Script> Heroes => Router.GetHeroClassList_Func();
    public static List<Monster_Script> Monsters => Router.GetMonsterList_Func();
    public static bool IsFighting => Battlefield.IsFighting;
    public static bool IsInLobby => Router.GetFieldType == FieldSystem_Script.FieldType.Lobby && !UI_Loading_Manager.Instance.IsActivate;
    public static UserSystem_Manager.Hero.DeploiedHeroData Party => Records.Live!.userAdventureData.deploiedHeroData_normalStage;

    /// <summary>Four seasoned heroes at a stage that they easily win.</summary>
    public static GameSetup At(int world, int stage) => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            record.StandAt(world, stage);
        },
    };

    public static StageData StageOf(UserData record) => Player.Tables.world.GetWorldData_Func(record.userAdventureData.currentWorldID)
        .GetStageData_Func(record.userAdventureData.currentStageID);

    /// <summary>The kind of world in which the monster lives.</summary>
    public static WorldType Home(this Monster_Script monster) => Enum.GetValues<WorldType>().Skip(1).Single(world =>
        Enum.GetValues<MonsterGroup>().Skip(1)
            .Any(group => Player.Tables.monster.GetMonsterType_Func(group, world) == monster.MonsterType));

    /// <summary>Takes the boarders and their coins off the ship, and lets no more come.</summary>
    public static void EmptyTheDeck()
    {
        Lobby.IslandControlClass.Deactivate_Func();
        foreach (var monster in Monsters.ToArray()) monster.OnDeath_Immediately_Func();
        FieldItemControl_Manager.Instance.CollectItemAll_Func();
    }

    /// <summary>Sets out for the current stage, which is then made of the given level designs.</summary>
    public static void SetOut(params string[] designs)
    {
        var stage = UserSystem_Manager.Instance.stage.GetCurrentStageData_Func();
        stage.levelDesignList.Clear();
        stage.levelDesignList.AddRange(designs);
        Lobby.ExitLobby_Func(stage.key, Party, StageType.Normal);
    }

    public static void Fight(this GameDriver game, params string[] designs)
    {
        SetOut(designs);
        game.Until(() => IsFighting);
    }

    /// <summary>Nobody can hurt anybody any more, so the fight goes on for as long as a test needs.</summary>
    public static void Disarm()
    {
        foreach (var character in Character_Script.CharClassList.ToArray()) Abnormal_Script.Activate_Unattackable_Func(character, 999);
    }

    /// <summary>Strikes down every monster as it comes, until the condition holds.</summary>
    public static void SlayUntil(this GameDriver game, Func<bool> condition) => game.Until(() =>
    {
        if (condition()) return true;
        if (IsFighting) Monsters.Find(monster => monster.IsCollderEnable)?.OnDeath_Func(null);
        return false;
    }, 60);
}
