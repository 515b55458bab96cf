/*
 * Drives orders through simulated taps and checks what they do to swings, skills and gauges. Each
 * test enters a new Arena at level 0 or 1, sets heroes and dummies at fixed points, then taps a
 * monster, the ground or the skill card, or casts directly. Results are read from event counters,
 * health and the mana gauge once enough game time has passed. TapField turns a field position into
 * the screen position that a tap needs.
 */
using static Driftward.Game.HeroType;

namespace Driftward.Tests;

/// <summary>The player's finger on the field and on the cards.</summary>
public class OrderTests
{
    [Fact]
    public void TappingMonstersAgainAndAgainCostsNoHitAndRestartsNoSwing() => GameDriver.Play(Arena.Setup, game =>
    {
        (int Swings, int Hits) Fight(HeroType type, params int[] tapped)
        {
            var hero = new Arena(game).Enter(0, type);
            hero.Node.Position = Arena.At(0, 0);
            Monster_Script[] monsters = [Arena.Dummy(1.2f, 0), Arena.Dummy(-1.2f, 0)];
            // A pushed monster could drift out of reach and change the count of hits, so both are
            // made unpushable.
            foreach (var monster in monsters) Abnormal_Script.Activate_DmgEvtCtrl_Func(monster, 0, new(isUnpushable: true));
            var (swings, hits) = (0, 0);
            hero.Subscribe_NormalAtkBegin_Func(() => swings++);
            hero.Subscribe_NormalHitTheTarget_Func(_ => hits++);
            for (var quarter = 0; quarter < 40; quarter++)
            {
                // Without targets the hero fights undisturbed, and Step(3) takes the place of the
                // tap. The counts are comparable only while both last equally long. The targets 0,
                // 1 make the taps alternate between the two monsters, while a lone 0 repeats the
                // first.
                if (tapped.Length == 0) game.Step(3);
                else TapField(game, monsters[tapped[quarter % tapped.Length]].GetBonePos_Func(BoneType.Hitted));
                game.Step(12);
            }

            return (swings, hits);
        }

        foreach (var type in (HeroType[])[Red, Robin])
        {
            // The same fight without taps sets the measure for the tapped ones.
            var undisturbed = Fight(type).Hits;
            Assert.All([Fight(type, 0), Fight(type, 0, 1)], tapped =>
            {
                Assert.InRange(tapped.Hits, undisturbed - 1, undisturbed + 1);
                // A swing restarted by a tap would count as begun without ever hitting. Only one
                // swing may lack its hit, the one still under way at the end: 10 hits allow 10 or
                // 11 swings.
                Assert.InRange(tapped.Swings, tapped.Hits, tapped.Hits + 1);
            });
        }
    });

    /// <summary>
    /// Seven heroes times seven scenes give 49 cases, each in a new arena. Walking orders the hero
    /// off before the card is pressed, sent away orders it off just after.
    /// </summary>
    [Fact]
    public void APressedCardEitherStrikesOrKeepsItsGaugeAndShakes() => GameDriver.Play(Arena.Setup, game => Assert.All(
        from type in (HeroType[])[Red, Sigurd, Robin, Kiba, Thunderer, Meteus, Brunhild]
        from scene in (string[])["near", "far", "walking", "sent away", "stunned", "past a leaper", "alone"]
        select (type, scene), each =>
        {
            var (type, scene) = each;
            var hero = Arena.Pin(new Arena(game).Enter(1, type), -2, -2);
            var dummy = scene == "far" ? Arena.Dummy(3, 4) : Arena.Dummy(-.5f, -2);
            Abnormal_Script.Activate_Unattackable_Func(hero, 0);
            game.Wait(.5);
            if (scene == "alone") Abnormal_Script.Activate_Untargetable_Func(dummy, 0);
            // The near dummy can still be targeted here, so the skill must strike it despite the
            // second one that cannot.
            if (scene == "past a leaper") Abnormal_Script.Activate_Untargetable_Func(Arena.Dummy(3, 4), 0);
            if (scene == "stunned") Abnormal_Script.Activate_Stun_Func(hero, 1);
            if (scene == "walking") TapField(game, Arena.At(-3, 2));
            // Read after the scene is set, so that only later damage counts as a strike.
            var health = dummy.HealthPoint;

            hero.ManaRegen_Func(1000);
            game.Tap("Skill1");
            // Read before the long wait, while the card is still playing its answer.
            var answer = UI_HeroSkillController_Manager.Instance.skillControllerClassArr[0].anim.Current?.Name;
            if (scene == "sent away") TapField(game, Arena.At(-3, 2));
            game.Wait(3);

            // Refusal is expected when nobody can be targeted, and for Red and Sigurd when the
            // enemy is far. Robin in the far scene must fire, hurt the dummy and spend the gauge;
            // Red must refuse, do no harm and stay full.
            var strikes = scene != "alone" && !(scene == "far" && type is Red or Sigurd);
            Assert.Equal((strikes ? "Fire" : "Refuse", strikes, !strikes), (answer, dummy.HealthPoint < health, hero.IsManaCharged_Func()));
        }));

    [Fact]
    public void AMeleeSkillWhoseEnemyFallsInTheWindUpDoesNotCrossTheField() => GameDriver.Play(Arena.Setup, game =>
    {
        var red = Arena.Pin(new Arena(game).Enter(1, Red), -2, -2);
        // The skill is cast with an enemy 1.5 away. Once that one dies, the other, nearly 8 away,
        // must lose no health.
        var (near, far) = (Arena.Dummy(-.5f, -2), Arena.Dummy(3, 4));
        var health = far.HealthPoint;
        Assert.True(Arena.Cast(red));
        near.OnDeath_Func(null);
        game.Wait(2);
        Assert.Equal(health, far.HealthPoint);
    });

    [Fact]
    public void ACardThatIsRefilledAndHammeredLosesNoCast() => GameDriver.Play(Arena.Setup, game =>
    {
        var red = Arena.Pin(new Arena(game).Enter(0, Red), 0, 0);
        var (dummy, casts, blows) = (Arena.Dummy(1, 0), 0, 0);
        Abnormal_Script.Activate_DmgEvtCtrl_Func(dummy, 0, new(isUnpushable: true));
        dummy.Subscribe_OnDamagedValue_Func(_ => blows++);
        for (var tap = 0; tap < 100; tap++)
        {
            // Refilled only between casts, so each full gauge belongs to one cast.
            if (!red.GetHeroActiveSkill_Func()!.IsRunning) red.ManaRegen_Func(1000);
            var wasFull = red.IsManaCharged_Func();
            game.Tap("Skill1");
            // A cast is a gauge that was full before the tap and is not afterwards.
            if (wasFull && !red.IsManaCharged_Func()) casts++;
        }

        game.Wait(2);
        // The lower bound matters: with no casts and no blows the equality below would hold for
        // nothing. The wait before it lets the last blow land.
        Assert.InRange(casts, 3, 10);
        Assert.Equal(casts, blows);
    });

    private static void TapField(GameDriver game, Vector2 point) => game.TapAt(CameraSystem_Manager.Instance.GetScreenPos_Func(point));
}
