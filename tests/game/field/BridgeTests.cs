/*
 * Scatters the four heroes, clears the stage and watches each step of their walk to the next
 * island, so that neither a jump nor a hero out of view goes unnoticed.
 */
using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public sealed class BridgeTests
{
    [Fact]
    public void AScatteredPartyCrossesOnFootAndInView() => GameDriver.Play(At(1, 1), game =>
    {
        game.Fight("Normal_01", "Normal_01");
        Battlefield.CallOffWaves();
        Vector2[] places = [new(0, 4.5f), new(.3f, 4.3f), new(-.3f, 4.3f), new(3, -3)];
        foreach (var (hero, place) in Heroes.Zip(places)) hero.Node.Position = place;
        game.Stepped += _ =>
        {
            foreach (var (i, hero) in Heroes.Index())
            {
                // Since places is overwritten at each step, .25 limits a single step, not the
                // whole way; afterwards it holds the final positions.
                Assert.InRange(Vector2.Distance(places[i], hero.GetPos_Func()), 0, .25f);
                places[i] = hero.GetPos_Func();

                // Above the cards, and with its head below the banner.
                Assert.InRange(Camera.Main!.WorldToCanvas(places[i]).Y, 320, 1530);
            }
        };

        Stage.StageFieldClear_Func();
        game.Wait(5.1);

        Assert.All(places, place => Assert.InRange(place.Y, 10, 15));
    });
}
