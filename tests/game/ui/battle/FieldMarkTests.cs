/*
 * Checks the marks drawn over characters: health bars, printed numbers and stat changes, status
 * icons and emotions. Each test runs inside Alone, which hands it a single hero on a quiet field,
 * then calls the managers directly and looks the marks up by name with Sight. Characters stand in
 * world units and marks in canvas units, so positions are compared after conversion by the camera
 * manager.
 */
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class FieldMarkTests
{
    [Fact]
    public void ATargetHasOneHealthBarWhichStaysAfterTheLastChange() => Alone((game, hero) =>
    {
        var battle = Tables.battle;
        hero.ShowFieldCharHpBar_Func(isDie: false);
        game.Wait(battle.lastTime - .1);
        hero.ShowFieldCharHpBar_Func(isDie: false);
        // Nearly two full lastTime spans have now gone by since the first call, so a bar at full
        // opacity shows that the second call started the span again. The later wait covers the
        // last .1, the fade and .1 to spare.
        game.Wait(battle.lastTime - .1);

        var bar = Assert.Single(Sight.Find("HealthBar"));
        Assert.Equal(1, bar.Opacity);
        Assert.False(bar.Get<UI_FieldCharHpBar_Script>()!.shieldGaugeClass.groupObj.Shown);
        game.Wait(battle.fadeTime + .2);
        Assert.False(game.Sees("HealthBar"));
    });

    [Fact]
    public void StatChangesArePrintedInTurnAndAHealWithItsSign() => Alone((game, hero) =>
    {
        foreach (var stat in (CharStatType[])[CharStatType.Damage, CharStatType.HpMax])
            UI_DamagePrint_Manager.Instance.Activate_StatChanger_Func(hero, stat, isBuff: true, TargetAlly.Ally);
        UI_DamagePrint_Script.Activate_Func(hero, 1234, DamagePrintType.Heal, BoneType.Hitted, isWorldPos: true);
        Assert.True(game.Sees("+1,234"));
        // Both stat changes were asked for at once, but the second waits for the interval to pass.
        // The heal isn't held back by them.
        Assert.Single(Sight.Find("StatChange"));

        game.Wait(Tables.ui.dmgPrintStatChangerInterval + .05);
        Assert.Equal(2, Sight.Find("StatChange").Count());
        game.Wait(2);
        Assert.False(game.Sees("StatChange") || game.Sees("Heal"));
    });

    [Fact]
    public void AFlurryOfPrintsKeepsApartAndOffTheFace() => Alone((game, hero) =>
    {
        var face = CameraSystem_Manager.Instance.GetScreenPos_Func(
            Vector2.Lerp(hero.GetBonePos_Func(BoneType.Hitted), hero.GetBonePos_Func(BoneType.Overhead), .4f));
        for (int step = 0; step < 60; step++)
        {
            var kind = step % 3 == 0 ? DamagePrintType.CriticalHit : DamagePrintType.NormalHit;
            if (step % 5 == 0) UI_DamagePrint_Script.Activate_Func(hero, 2246, kind, BoneType.Hitted, isWorldPos: true);
            game.Step();

            Rect[] boxes = [.. Sight.Find("2,246").Select(text => Rect.Around(text.Position, text.Get<Label>()!.TextSize))];
            Assert.NotEmpty(boxes);
            // A box overlaps itself, so a count of one means that it touches no other print.
            Assert.All(boxes, box => Assert.Equal((1, false), (boxes.Count(box.Overlaps), box.Contains(face))));
        }
    });

    [Fact]
    public void APrintGoesAlongWithItsCharacterAndCanBeReadAtTheEdgeOfTheView() => Alone((game, hero) =>
    {
        UI_DamagePrint_Manager.Instance.Activate_StatChanger_Func(hero, CharStatType.Damage, isBuff: true, TargetAlly.Ally);
        game.Step();
        var word = Sight.Find("StatChange").Single();
        var before = word.Position;
        hero.Node.Position += new Vector2(1, .5f);
        game.Step();
        // One world unit is 100 canvas units, hence (100, 50) for a move of (1, .5). Rounding
        // absorbs the little that the print moves by itself in one step.
        Assert.Equal(new Vector2(100, 50), Vector2.Round(word.Position - before));

        hero.Node.Position = CameraSystem_Manager.Instance.GetWorldPos_Func(new(Canvas.Size.X - 5, 900));
        hero.OnDamaged_Func(1_234_567, null, DamagePrintType.CriticalHit);
        game.Step();
        var number = Sight.Find("CriticalHit").Single();
        var width = number.Get<UI_DamagePrint_Script>()!.printTMP.TextSize.X;
        // The position is the middle of the text, so half its width must still fit between it and
        // the right edge, although the hero stands only 5 units from that edge.
        Assert.InRange(number.Position.X, 900 - width, Canvas.Size.X - width / 2);
    });

    [Fact]
    public void ARowHoldsOneIconOfAKindAndGoesWithItsLast() => Alone((game, hero) =>
    {
        var icons = UI_Abnormal_Manager.Instance;
        icons.DeactivateElem_Func(hero, CharStatType.CritDmg, BuffType.Buff);
        Assert.False(icons.IsElemActivate_Func(hero));

        foreach (var arrow in (BuffType[])[BuffType.Buff, BuffType.Buff, BuffType.Debuff])
            icons.ActivateElem_Func(hero, CharStatType.CritDmg, arrow);
        // Stat and arrow together make a kind: the second Buff adds no icon, the Debuff does.
        Assert.Equal(2, Sight.Find("Status").Count());

        // Activations aren't counted: one call removes the Buff that was activated twice, and the
        // row goes with its last icon.
        icons.DeactivateElem_Func(hero, CharStatType.CritDmg, BuffType.Buff);
        icons.DeactivateElem_Func(hero, CharStatType.CritDmg, BuffType.Debuff);
        Assert.False(game.Sees("Statuses"));
    });

    [Fact]
    public void AnEmotionFollowsItsCallerAndEndsByItself() => Alone((game, hero) =>
    {
        UI_CharEmotion_Manager.Instance.Activate_Func(CharEmotionType.Exclamation, hero.Node);
        hero.Node.Position += Vector2.UnitX;
        game.Step();
        Assert.Equal(
            CameraSystem_Manager.Instance.GetScreenPos_Func(hero.GetPos_Func()).X, Sight.Find("Exclamation").Single().Position.X, 1f);
        game.UntilGone("Exclamation", 2);
    });

    /// <summary>One hero on a field whose banner is held, so that nothing else happens.</summary>
    private static void Alone(Action<GameDriver, Hero_Script> story) => GameDriver.Play(
        new GameSetup { Record = record => record.SetParty(HeroGrade.Normal, 1, HeroType.Red) },
        game =>
        {
            // The banner must be up before it can be taken down, and the hero is fetched only once
            // the field has been set up and has come to rest.
            SetOut("Normal_01");
            game.Until("StageBanner");
            UI_ChapterEnter_Manager.Instance.Deactivate_Func();
            game.Wait(5);
            story(game, Heroes[0]);
        });
}
