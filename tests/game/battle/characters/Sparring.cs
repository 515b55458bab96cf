using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

/// <summary>An open stage field on which nothing happens until a test makes it: no waves, no clock, everybody held.</summary>
internal static class Sparring
{
    public static Hero_Script Hero => Voyage.Heroes[0];

    public static DataBase_Manager.Battle Battle => DataBase_Manager.Instance.battle;

    public static void Spar(Action<GameDriver> story) => Spar([HeroType.Red], story);

    /// <summary>Spars with Red, who is of fire, under <see cref="PinRoundNumbers"/>.</summary>
    public static void SparInRoundNumbers(Action<GameDriver> story) => Spar([HeroType.Red], story, PinRoundNumbers);

    public static void Spar(HeroType[] party, Action<GameDriver> story, Action<UserData>? prepare = null) => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                Records.MidGame(record);
                record.SetParty(HeroGrade.Normal, 1, party);
                record.StandAt(1, 1);
                prepare?.Invoke(record);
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

    /// <summary>Red and Robin have no defence, and the slime, which is of grass, loses a quarter of every hit to its own.</summary>
    public static void PinRoundNumbers(UserData record)
    {
        Pin((Define_CRIT_DMG, 1.75f), (Define_ELEMENTAL_DMGRATE, 1.25f), (Define_DEFENCE_REVISION, 300), (Define_MAX_ATTACKSPEED, 4),
            (Define_HERO_MP_MAX, 200), (Define_HERO_MP_RECOVERY_DAMAGED, .5f), (Define_POISON_INTERVAL, 1),
            (Define_FIREAREA_INTERVAL, .5f));
        Battle.Init_Func();
        (Battle.damageInteractionMinValue, Battle.knockBackValue) = (.25f, .5f);
        foreach (var type in (HeroType[])[HeroType.Red, HeroType.Robin])
        {
            var row = Tables.hero.GetHeroData_Func(type);
            Pin(row, new { healthPoint = 1000, attackDamage = 200, defencePoint = 0, critPer = 0, manaRegenByHit = 5 });
            Pin(row, new { normalAttackCount = 1, attackRange = 2.5f, attackInterval = 2, moveSpeed = 3 });
        }

        Pin(Voyage.StageOf(record), new { monsterLv = 1 });
        var slime = Tables.monster.GetMonsterData_Func(MonsterType.PinkSlime, MonsterGrade.Normal);
        Pin(slime, new { healthPoint = 10_000, attackDamage = 50, defencePoint = 100, critPer = 1 });
        Pin(slime, new { attackRange = 2, attackInterval = 3, moveSpeed = 1.5f });
    }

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

    /// <summary>The hit points that the character loses by it.</summary>
    public static int LossBy(this Character_Script character, Action deed)
    {
        var before = character.HealthPoint;
        deed();
        return before - character.HealthPoint;
    }

    /// <summary>The number that last rose from somebody.</summary>
    public static (DamagePrintType, string) LastPrint() => UI_DamagePrint_Manager.Instance.Node.GetAllBelow<UI_DamagePrint_Script>()
        .Where(print => print.IsActive).Select(print => (print.damagePrintType, print.printTMP.Text)).Last();
}
