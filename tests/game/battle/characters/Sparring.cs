namespace Driftward.Tests;

/// <summary>An open stage field on which nothing happens until a test makes it: no waves, no clock, everybody held.</summary>
internal static class Sparring
{
    public static Hero_Script Hero => Voyage.Heroes[0];

    public static DataBase_Manager.Battle Battle => DataBase_Manager.Instance.battle;

    public static void Spar(Action<GameDriver> story) => Spar([HeroType.Red], story);

    public static void Spar(HeroType[] party, Action<GameDriver> story) => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                Records.MidGame(record);
                record.SetParty(HeroGrade.Normal, 1, party);
                record.StandAt(1, 1);
            },
        },
        game =>
        {
            game.Fight("Normal_01");
            Battlefield.CallOffWaves();
            Voyage.Stage.SetTimerOn_Func(false);
            foreach (var hero in Voyage.Heroes)
            {
                hero.skillClass.OnDeath_Func();
                hero.SetOrder_OnEvent_Func();
                hero.Node.Position = Spot(-2, 0);
            }

            story(game);
        });

    /// <summary>Measured from the middle of the field.</summary>
    public static Vector2 Spot(float x, float y) => Arena.At(x, y);

    public static Monster_Script Dummy(float x, float y = 0, MonsterType type = MonsterType.PinkSlime)
    {
        var monster = Arena.Spawn(x, y, type);
        monster.SetOrder_OnEvent_Func();
        return monster;
    }

    /// <summary>Takes away its defence and gives it more hit points than a test can use up.</summary>
    public static T Padded<T>(this T character) where T : Character_Script
    {
        character.Change(CharStatType.HpMax, 200);
        character.Change(CharStatType.DefencePoint, -1);
        return character;
    }

    public static void Change(this Character_Script character, CharStatType stat, float share, float seconds = 999) =>
        Abnormal_Script.Activate_StatChange_Func(character, seconds, new Abnormal_Function_StatChanger_Script.StatData(stat, share));

    /// <summary>Puts a status on the character that is made of this function alone.</summary>
    public static void Give<T>(this Character_Script character, Action<T> fill) where T : Abnormal_Function_Script, new()
    {
        var node = Node.Create("Status");
        var function = node.Add(new T());
        var status = node.Add(new Abnormal_Script { abnormalType = AbnormalType.Common_DamageShare, functionClassArr = [function] });
        ((IPooler)status).InitializedByPoolingSystem();
        fill(function);
        status.Activate_Func(character, PoolingSystem_Manager.Instance.Spawn_Func<Abnormal_FinishCondition_Script>(
            PoolingType.Abnormal_FinishCondition_Infinite));
    }

    public static int Lost(this Character_Script character) => character.HealthPointMax - character.HealthPoint;

    public static IFieldSearchable? Target(this Character_Script character) => character.TryGetTarget_Func(out var target) ? target : null;
}
