using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class BattleHudTests
{
    [Fact]
    public void PausingFreezesTheBattleAndGoesOnAtTheChosenSpeed() => GameDriver.Play(At(6, 1), game =>
    {
        game.Fight("Normal_01");
        Disarm();
        game.Tap("Speed");
        game.Tap("Pause");
        float timer = Stage.StageTimer;
        game.Wait(5);
        Assert.Equal(timer, Stage.StageTimer);

        game.Tap("Continue");
        Assert.Equal(Tables.battle.timeScale_2, Time.Scale);
        game.Wait(2);

        game.Tap("Pause");
        timer = Stage.StageTimer;
        game.Tap("Retry");
        game.Until("StageBanner");
        Assert.True(Stage.StageTimer > timer);
    });

    [Fact]
    public void TheStageCannotBeLeftBeforeItsBannerIsThrough() => GameDriver.Play(At(1, 1), game =>
    {
        SetOut("Normal_01");
        game.Until("StageBanner");
        game.Tap("Pause");
        game.Tap("Exit");

        Assert.True(game.Sees("Toast"));
        game.Until(() => IsFighting);
    });

    [Fact]
    public void TheSwitchesUnlockOneAfterTheOther() => GameDriver.Play(At(0, 0), game =>
    {
        var adventure = game.Record.userAdventureData;
        (bool Fast, bool AutoShown, bool Auto) TryAt(int world, int stage)
        {
            (adventure.currentWorldID, adventure.currentStageID) = (world, stage);
            adventure.isIngameOption_SpeedDouble = adventure.isIngameOption_AutoSkillUse = false;
            UI_HeroSkillController_Manager.Instance.Activate_Func();
            game.Tap("Speed");
            if (game.Sees("Auto")) game.Tap("Auto");
            return (adventure.isIngameOption_SpeedDouble, game.Sees("Auto"), adventure.isIngameOption_AutoSkillUse);
        }

        game.Fight("Normal_01");
        Disarm();
        var (speedWorld, speedStage) =
            (Constant(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD), Constant(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_STAGE));

        Assert.Equal((false, false, false), TryAt(speedWorld, speedStage - 1));
        Assert.Equal((true, true, false), TryAt(speedWorld, speedStage));
        Assert.Equal((true, true, true), TryAt(Constant(Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD) + 1, 0));
    });

    [Theory]
    [InlineData("Skill1")]
    [InlineData("Auto")]
    public void AChargedSkillWaitsForATapOrForAutomaticUse(string target) => GameDriver.Play(At(12, 1), game =>
    {
        game.Record.userAdventureData.isIngameOption_AutoSkillUse = false;
        game.Fight("Normal_01");
        var hero = Heroes[0];
        game.Until(() => hero.CheckTargetHave_Func());
        hero.ManaRegen_Func(9999);
        game.Wait(1);
        Assert.True(hero.IsManaCharged_Func() && game.Sees("Skill1/Ready"));

        game.Tap(target);
        game.Until(() => !hero.IsManaCharged_Func(), 8);
        game.Step(2);
        Assert.False(game.Sees("Skill1/Ready"));
    });

    [Fact]
    public void TheBossPanelTakesOverTheTimerAndCountsTheLastSeconds() => GameDriver.Play(At(1, 7), game =>
    {
        game.Fight("Intro_1", "Boss_Scorpion");
        game.SlayUntil(() => Stage.GetStageFieldType == StageFieldType.WorldBoss);
        game.Until("BossHealth");
        Disarm();
        Assert.False(game.Sees("Timer") || game.Sees("Countdown"));

        var boss = Monsters[0];
        boss.SetHealthPoint_Func(boss.HealthPointMax / 2);
        Assert.Equal(.5f, UI_ChapBossStage_Manager.Instance.hpImg.Fill, .01f);

        Stage.SetTimer_Func(8.9f);
        game.Wait(.3);
        Assert.Equal("9", game.Read("Countdown"));
        game.Wait(1);
        Assert.Equal("8", game.Read("Countdown"));
    });
}
