/*
 * Exercises battle effects and decorations against a simulated game and checks what can be seen of
 * them: lifetime, position, scale, sort order and height. Most tests hand a story to Spar and move
 * time with the driver's Step and Wait, while the decoration test runs in Fresh.Run and steps the
 * engine itself. Active effects sit in the static Effect_Script.EffectClassList, so a test that
 * goes round twice empties it in between, which also makes the second round draw on returned
 * effects.
 */
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class VisualTests
{
    [Fact]
    public void EveryEffectEndsByItselfUnlessItWaitsForItsOwnerAndPlaysAgainFromItsPool() => Spar(game =>
    {
        for (var round = 0; round < 2; round++)
        {
            // Skip(1) drops the lowest enum value. ToList activates the effects once, here; a lazy
            // query would activate them again at each later pass.
            var effects = Enum.GetValues<EffectType>().Skip(1).Select(type => Effect_Script.Activate_Func(type, Hero)).ToList();
            game.Step(5);
            Assert.All(effects, effect => Assert.True(effect.IsActive, $"{effect.EffectType}"));
            game.Wait(3);
            // After three more seconds the list must hold just the effects that wait for a call,
            // in the order of their activation.
            Assert.Equal(effects.OfType<Effect_WaitCall_Script>(), Effect_Script.EffectClassList);
            Effect_Script.DeactivateAll_Func();
        }
    });

    [Fact]
    public void AnEffectFollowsItsBoneAndFacingButSortsWithItsOwnersFeet() => Spar(game =>
    {
        var stars = Effect_Script.Activate_Func(EffectType.Abnormal_Stun, Hero);
        stars.isFollowLookDir = true;
        Hero.Node.Position = Spot(1, 2);
        Hero.SetDirection_Func(isLeft: false, isImmediateChange: true);
        game.Wait(1);

        Assert.Equal((Hero.GetBonePos_Func(BoneType.Overhead), -1), (stars.Node.Position, stars.Node.LocalScale.X));
        Assert.All(stars.Node.GetAllBelow<SpriteView>(), star => Assert.InRange(star.Order - Hero.GetAnimationState_Func().Order, 1, 50));
    });

    [Fact]
    public void AStatusVisualGrowsWithItsBearerAndShrinksBackForTheNext() => Spar(game =>
    {
        // The boss comes first, so that a scale left on his returned effect would show on the
        // hero, who must get exactly one.
        foreach (var bearer in (Character_Script[])[Arena.Boss(), Hero])
        {
            var ice = Effect_Script.Activate_Func(EffectType.Abnormal_Frozen_Ing, bearer);
            game.Step();
            Assert.Equal(bearer == Hero, ice.Node.LocalScale == Vector2.One);
            ice.Deactivate_Func();
        }
    });

    [Fact]
    public void WhatIsWornGoesUpWithABodyOfAnySizeAndWhatLiesOnTheGroundStays() => Spar(game =>
    {
        foreach (var bearer in (Character_Script[])[Arena.Boss(), Hero])
        {
            Effect_Script[] worn =
            [
                .. new[] { EffectType.Abnormal_ProtectShield, EffectType.Abnormal_Poison_Ing, EffectType.Ragnar_ProtectShieldOn }
                    .Select(type => Effect_Script.Activate_Func(type, bearer)),
            ];
            game.Step();
            // Matching the end of the name keeps "bubble" from finding "bubble-shield".
            float HeightOf(string piece) => worn.SelectMany(effect => effect.Node.Subtree()).First(node => node.Name.EndsWith(piece)).Position.Y;
            float[] Heights() => [HeightOf("bubble-shield"), HeightOf("bubble"), HeightOf("puddle"), HeightOf("thorn")];
            var before = Heights();
            bearer.SetBodyHeight_Func(3);
            game.Step();

            // Shield and bubble rise by the full 3, puddle and thorn by 0; rounding swallows float
            // error.
            Assert.Equal([3, 3, 0, 0], Heights().Zip(before, (now, then) => MathF.Round(now - then, 3)));
            Effect_Script.DeactivateAll_Func();
            bearer.SetBodyHeight_Func(0);
        }
    });

    [Fact]
    public void TheCleanUpReturnsAnOwnedEffectOnlyOnce() => Spar(game =>
    {
        Abnormal_Script.Activate_Stun_Func(Dummy(1), 9);
        Zone_Script.Activate_FireWall_Func(Hero, Zone_Script.ZoneSizeType.Small, Spot(0, 3), 9, 1);
        var warnings = new List<string>();
        Log.Written += (_, line) => warnings.Add(line);

        // Effects go before the zone and the stun, so these clean up when the effects are already
        // back. A line logged on the way fails the test.
        Effect_Script.DeactivateAll_Func();
        Zone_Script.DeactiveAll_Func();
        Abnormal_Script.DeactivateAll_Func();

        Assert.Empty(warnings);
    });

    [Fact]
    public void DecorationsRunOnGameTimeAndRelayTheirEvents() => Fresh.Run(() =>
    {
        var (wheel, coin, fountain) = (Node.Create("Wheel"), Node.Create("Coin"), Node.Create("Fountain"));
        var calls = 0;
        wheel.Add(new Rotate_Script { rotateSpeed = 45 });
        coin.Add(new Rotate());
        var vane = Node.Create("Vane").Add(new RotateY());
        var relay = wheel.Add(new CallAni_Script { sceneEvent = () => calls++ });
        wheel.Add(new ClipPlayer()).Play(new Clip("Ring", .5f).OnEnd(relay.CallAni_Func));
        fountain.Add(new ParticleEmitter { Sprite = Sprite.Get("effects/dot"), Burst = 3 });
        fountain.Add(new CallParticle_Script { sceneEvent = () => calls++ });

        // One real second of steps makes 1.8 s of game time, so the wheel turns 45 * 1.8 = 81
        // degrees and the vane 1.8.
        Time.Scale = 1.8f;
        for (var i = 0; i < Time.StepsPerSecond; i++)
            Engine.Step();

        Assert.Equal(81, wheel.LocalRotation, tolerance: .1f);
        Assert.Equal(-1, coin.LocalScale.X, tolerance: .01f);
        Assert.Equal(float.CosPi(1.8f / 180), vane.Node.LocalScale.X, tolerance: 1e-4f);
        // The clip's end and the fountain raise the same counter.
        Assert.Equal(2, calls);
    });
}
