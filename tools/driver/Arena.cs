using Driftward.Content;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Driver;

/// <summary>A real stage without its waves, in which a test or the gallery sets up the fight that it wants.</summary>
public sealed class Arena(GameDriver game)
{
    /// <summary>More than a test can take off a character.</summary>
    private const int Bottomless = 1_000_000_000;

    private const string OpenIsland = "Normal_01";

    /// <summary>The record that an arena needs: one of every hero, some weapons, and skills that only fire by hand.</summary>
    public static GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            record.userAdventureData.currentWorldID = 4;
            record.userAdventureData.isIngameOption_AutoSkillUse = false;
        },
    };

    public static List<Hero_Script> Heroes => Stage.GetHeroClassList_Func();
    public static List<Monster_Script> Monsters => Stage.GetMonsterList_Func();

    private static StageSystem_Manager Stage => StageSystem_Manager.Instance;
    private static FieldSystem_Manager Router => FieldSystem_Manager.Instance;

    /// <summary>A point of the field, from its centre.</summary>
    public static Vector2 At(float x, float y) => Router.GetFieldCenterPos_Func() + new Vector2(x, y);

    /// <summary>A monster that cannot be killed and stays where it is without attacking.</summary>
    public static Monster_Script Dummy(float x, float y, MonsterType type = MonsterType.PinkSlime, MonsterGrade grade = MonsterGrade.Normal)
    {
        var monster = Spawn(x, y, type, grade);
        monster.SetHealthPoint_Func(Bottomless);
        monster.SetOrder_OnEvent_Func(isClearTarget: true);
        return monster;
    }

    public static Monster_Script Spawn(
        float x, float y, MonsterType type = MonsterType.PinkSlime, MonsterGrade grade = MonsterGrade.Normal) =>
        Stage.MonsterSpawn_Func(type, At(x, y), grade);

    /// <summary>A chapter boss that cannot be killed and waits for its rotation to be started.</summary>
    public static WorldBoss_Script Boss(MonsterType type = MonsterType.Golem) => (WorldBoss_Script)Dummy(0, 2, type, MonsterGrade.ChapBoss);

    /// <summary>Makes one row of the boss skill table the boss's whole rotation, to fire once.</summary>
    public static Skill_ChapBoss_Script Rehearse(WorldBoss_Script boss, string skillKey)
    {
        boss.skillPatternClass.SetPatterns([new(skillKey, float.MaxValue, skillDelay: -1)]);
        boss.OnActivatePattern_Func();
        return boss.skillPatternClass.Patterns[0].Skill;
    }

    /// <summary>Starts one of the <see cref="SpareBossSkills"/>, aimed at the nearest heroes.</summary>
    public static Skill_ChapBoss_Script RehearseSpare(WorldBoss_Script boss, string name)
    {
        var skill = SpareBossSkills.Build(name);
        skill.Init_Func();
        skill.Subscribed_ChapBoss_Func(boss, new WorldBossSkillData(GameDataKeys.WorldBossSkill_Jump_basic), afterWaitTime: 0);
        skill.Activate_Func();
        return skill;
    }

    /// <summary>The hero stands there and makes no normal attacks; skills still work.</summary>
    public static Hero_Script Pin(Hero_Script hero, float x, float y)
    {
        hero.SetOrder_OnEvent_Func();
        hero.StopMove_Func(false);
        hero.Node.Position = At(x, y);
        return hero;
    }

    /// <summary>Summons a unit that stays until it is ended.</summary>
    public static Abnormal_Summon_Script Summon(Character_Script summoner, SkillData_Abnormal_Summon_Type settings, Vector2 position)
    {
        var pool = PoolingSystem_Manager.GetPoolingType_Func(settings.GetSummonType);
        var unit = PoolingSystem_Manager.Instance.Spawn_Func<Abnormal_Summon_Script>(pool)!;
        settings.Activate_Func(summoner);
        unit.SetData_Summon_Func(position, settings);
        unit.Activate_Func(summoner, null);
        return unit;
    }

    public static void MakeUnkillable(Character_Script character) => character.SetHealthPoint_Func(Bottomless);

    public static void SetHealth(Character_Script character, float share) =>
        character.SetHealthPoint_Func((int)(character.HealthPointMax * share));

    /// <summary>Fills the gauge and fires the active skill by hand, at the nearest monster.</summary>
    public static bool Cast(Hero_Script hero)
    {
        if (Monsters.MinBy(monster => Vector2.Distance(monster.GetPos_Func(), hero.GetPos_Func())) is { } nearest)
            hero.AddTarget_Func(nearest, true);
        hero.ManaRegen_Func(Bottomless);
        return hero.GetHeroActiveSkill_Func()!.TryActivateManual_Func();
    }

    /// <summary>Starts a new fight. The first hero has both skills at the level; the others, as at level 0, are beginners.</summary>
    public Hero_Script Enter(int skillLevel, params HeroType[] heroes)
    {
        var heroLevel = skillLevel == 0
            ? 1
            : DataBase_Manager.Instance.skill.GetSkillUnlockConditionLv_Func(Skill_Hero_Script.HeroSkillType.Passive, skillLevel);
        var party = Party.Initialize();
        foreach (var (slot, type) in heroes.Index())
        {
            var hero = Owned(type);
            (hero.level, party[slot]) = (slot == 0 ? heroLevel : 1, hero.userHeroKey);
        }
        return Enter(party);
    }

    /// <summary>Starts a new fight with heroes as the record has them, and gives the first.</summary>
    public Hero_Script Enter(Party party)
    {
        var stage = UserSystem_Manager.Instance.stage.GetCurrentStageData_Func();
        stage.levelDesignList[0] = OpenIsland;
        if (Router.GetFieldType == FieldSystem_Script.FieldType.Lobby)
        {
            Field_Lobby_Manager.Instance.ExitLobby_Func(stage.key, party, StageType.Normal);
        }
        else
        {
            Leave();
            Stage.EnterStage_Func(stage.key, party, StageType.Normal);
        }

        game.Until(() => Stage.CurrentStageFieldClass is not null);
        Battlefield.CallOffWaves();
        game.Until(() => Battlefield.IsFighting);
        Stage.SetTimer_Func(3600);
        return Heroes[0];
    }

    /// <summary>Cleans the stage away and stays behind the curtain.</summary>
    public void Leave()
    {
        if (Stage.CurrentStageFieldClass is null) return;
        game.Until(() => !UI_Loading_Manager.Instance.IsActivate);
        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.None, default);
        game.Until(() => Stage.CurrentStageFieldClass is null);
    }

    public UserData_Hero Owned(HeroType type) => game.Record.haveHeroDataList.First(hero => hero.heroType == type);
}
