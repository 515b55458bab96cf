/*
 * Plays battles through GameDriver and checks the controls and gauges of the battle screen: pause,
 * speed, automatic skills, skill cards and the boss panel. A test starts at a world and stage
 * counted from zero, brings about a state by taps or by direct calls on the game's objects, and
 * lets game time pass before it reads the result. Stage, tables, time scale and screens are shared
 * static state, so an option must be stored before the code that reads it is activated.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;
using Guard = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;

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
        // Assert.All accepts an empty collection, so without this check the next one could pass
        // with no monster on the field.
        Assert.NotEmpty(Monsters);
        Assert.All(Monsters, monster => Assert.True(monster.IsDmgEvtCtrl_Func(Guard.Unbeatable)));
        game.Until("StageBanner");
        // The timer counts down, so a value above the one at the pause shows that the stage began
        // afresh.
        Assert.True(Stage.StageTimer > timer);
    });

    [Fact]
    public void TheStageCannotBeLeftBeforeItsBannerIsThrough() => GameDriver.Play(At(1, 1), game =>
    {
        SetOut("Normal_01");
        game.Until("StageBanner");
        Assert.EndsWith(" 2", UI_ChapterEnter_Manager.Instance.topTmp.Text);
        game.Tap("Pause");
        game.Tap("Exit");

        Assert.True(game.Sees("Toast"));
        game.Until(() => IsFighting);
    });

    [Fact]
    public void TheSwitchesUnlockOneAfterTheOtherAndKeepTheirSetting() => GameDriver.Play(
        At(0, 0) with
        {
            Tables = tables => tables
                .Constant(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD, 1).Constant(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_STAGE, 4)
                .Constant(Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD, 3).Constant(Define_ROUGHTUTORIAL_UNLOCK_AUTO_STAGE, 2),
        },
        game =>
        {
            // State reads what is in force. TryAt first moves the record, stores both options as
            // wasOn and activates the switches again so that they take this in. Its taps toggle,
            // so with wasOn true an unlocked switch ends up off.
            var (adventure, switches) = (game.Record.userAdventureData, UI_HeroSkillController_Manager.Instance);
            (bool Fast, bool AutoShown, bool Auto) State() => (Time.Scale > 1, game.Sees("Auto"), switches.GetAutoSkillState_Func());
            (bool Fast, bool AutoShown, bool Auto) TryAt(int world, int stage, bool wasOn = false)
            {
                game.Record.StandAt(world, stage);
                adventure.isIngameOption_SpeedDouble = adventure.isIngameOption_AutoSkillUse = wasOn;
                switches.Activate_Func();
                game.Tap("Speed");
                if (game.Sees("Auto")) game.Tap("Auto");
                return State();
            }

            game.Fight("Normal_01");
            Disarm();
            (Tables.battle.timeScale_1, Tables.battle.timeScale_2) = (1, 2);
            // Places compare by world first and by stage only within the same world: speed opens
            // at (1, 4) and is therefore open at (2, 2), although 2 is below 4. Auto is shown from
            // (1, 4) on, but a tap turns it on only from (3, 2).
            Assert.Equal((false, false, false), TryAt(0, 4));
            Assert.Equal((false, false, false), TryAt(1, 3));
            game.Until(Lcz.Format(Localize_ToastUnlockStage, $"{Lcz.Text(Localize_WorldName2)} 4"), 1);
            Assert.False(TryAt(1, 3, wasOn: true).Auto);
            Assert.Equal((true, true, false), TryAt(1, 4));
            Assert.Equal((true, true, false), TryAt(2, 2));
            Assert.Equal((false, true, false), TryAt(3, 1, wasOn: true));
            Assert.Equal((true, true, true), TryAt(3, 2));
            Assert.Equal((false, true, false), TryAt(4, 0, wasOn: true));
            Assert.Equal((true, true, true), TryAt(4, 0));

            // Slowed down by hand, so that a fast result proves that activation restored the
            // stored option.
            Time.Scale = 1;
            switches.Activate_Func();
            Assert.Equal((true, true, true), State());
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
        var card = UI_HeroSkillController_Manager.Instance.skillControllerClassArr[0];
        hero.SetHealthPoint_Func(hero.HealthPointMax * 3 / 4);
        Assert.Equal(.75f, card.hpImg.Fill, .01f);
        // Takes more than the hero has, which leaves zero and no debt: the quarter added next
        // brings the gauge to just .25. Dividing by ManaBonus cancels the factor that
        // ManaRegen_Func applies.
        hero.ManaRegen_Func(-9999);
        hero.ManaRegen_Func(Constant(Define_HERO_MP_MAX) / 4f / hero.ManaBonus);
        Assert.Equal(.25f, card.coolTimeImg.Fill, .01f);
        hero.ManaRegen_Func(9999);
        game.Wait(1);
        Assert.True(hero.IsManaCharged_Func() && game.Sees("Skill1/Ready"));

        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        game.Tap(target);
        game.Wait(1);
        Assert.True(hero.IsManaCharged_Func());

        Router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        // In the Auto case the tap during the event has already turned automatic use on; a second
        // tap would turn it off and the skill would stay charged.
        if (target != "Auto") game.Tap(target);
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

        // 8.9 less .3 is 8.6 and reads 9, and a second later 7.6 reads 8. Cutting off the fraction
        // would give 8 and 7.
        Stage.SetTimer_Func(8.9f);
        game.Wait(.3);
        Assert.Equal("9", game.Read("Countdown"));
        game.Wait(1);
        Assert.Equal("8", game.Read("Countdown"));

        var panel = UI_ChapBossStage_Manager.Instance;
        panel.Deactivate_Func();
        panel.SetTimer_Func(9.5f, maxTime: 38);
        Assert.Equal(("10", .25f), (panel.centerTimerTmp.Text, panel.timerImg.Fill));
    });
}
