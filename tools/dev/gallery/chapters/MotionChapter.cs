/*
 * Records moving scenes in one continuous game: each is staged until the action is about to begin,
 * then gallery.Strip takes its frames. The scenes build on one another, so their order matters.
 * The four heroes of the melee are the ones that cross the bridge, each arena.Enter clears the
 * fight before it, and the boss needs the arena left first, since it is met on a real stage with
 * the party read at the start.
 */
namespace Driftward.Dev;

/// <summary>Strips of frames of what a still cannot show: the deck, the bridge, a melee, a turn, a leap under a shield and a boss's death.</summary>
public sealed class MotionChapter : IChapter
{
    private static readonly MonsterType[] Pack =
        [MonsterType.Goblin, MonsterType.PinkSlime, MonsterType.Bear, MonsterType.Goblin, MonsterType.Mushroom, MonsterType.Bore];

    public string Name => "motion";

    public GameSetup Setup => Arena.Setup;

    public void Show(Gallery gallery)
    {
        var (game, arena) = (gallery.Game, new Arena(gallery.Game));
        var party = game.Record.userAdventureData.deploiedHeroData_normalStage;
        game.Wait(10);
        gallery.Strip("deck", new(Around(Vector2.Zero, 8, 9), Steps: 75));

        arena.Enter(1, HeroType.Red, HeroType.Thebe, HeroType.Sigurd, HeroType.Robin);
        Arena.Heroes.ForEach(Arena.MakeUnkillable);
        // Lays the six out in two rows of three: x runs -1, 0, 1 and y is 2, then 3, so the fifth
        // (i = 4) stands at 0, 3.
        foreach (var (i, type) in Pack.Index()) Arena.MakeUnkillable(Arena.Spawn(i % 3 - 1, 2 + i / 3, type));
        gallery.Strip("melee", new(Around(Arena.At(0, 0), 9, 10), Steps: 30));

        // Spreads the party over a diagonal, from (2, 4.5) for the first hero to (-1, -3.9) for
        // the fourth, so that they start the crossing apart.
        foreach (var (i, hero) in Arena.Heroes.Index()) Arena.Pin(hero, 2 - i, 4.5f - 2.8f * i);
        Battlefield.CallOffWaves();
        StageSystem_Manager.Instance.StageFieldClear_Func();
        // Clearing the field does not set the heroes walking at once, so the strip waits for the
        // first one's order to move.
        game.Until(() => Arena.Heroes[0].orderClass.IsFieldMove);
        gallery.Strip("bridge", new(Canvas.Bounds, Steps: 12, Columns: 8));

        var red = Arena.Pin(arena.Enter(1, HeroType.Red), 0, 0);
        game.Wait(2);
        red.SetDirection_Func(!red.GetLookDir_Func(), isImmediateChange: true);
        gallery.Strip("turn", new(Around(Arena.At(0, .9f), 2.4f, 2.6f), Steps: 1, Columns: 10, Rows: 1));

        var leaper = Arena.Pin(arena.Enter(1, HeroType.Brunhild), -2, -1.5f);
        Arena.Dummy(1.5f, 1, MonsterType.Goblin);
        Effect_Script.Activate_Func(EffectType.Abnormal_ProtectShield, leaper);
        // Cast is tried again on each check until the skill fires; the second wait then holds the
        // strip back until the hero has left the ground.
        game.Until(() => Arena.Cast(leaper));
        game.Until(() => leaper.BodyHeight > 0);
        gallery.Strip("leap", new(Around(Arena.At(0, .5f), 7, 7), Steps: 5));

        arena.Leave();
        var lair = Trial.Stages.Last(place => place.World == 0);
        game.Record.StandAt(lair.World, lair.Stage);
        StageSystem_Manager.Instance.EnterStage_Func(lair.Key, party, lair.Type);
        // The pattern asks for exactly one monster, and that a world boss, so ordinary monsters on
        // the field keep the wait going.
        game.Until(() => Battlefield.IsFighting && Arena.Monsters is [WorldBoss_Script], 120);
        var boss = Arena.Monsters[0];
        // Keeps the heroes from finishing the boss during the wait; the death is then called
        // directly, whatever its health.
        Arena.MakeUnkillable(boss);
        game.Wait(5);
        boss.OnDeath_Func(Arena.Heroes[0]);
        gallery.Strip("boss-death", new(Around(Arena.At(0, 0), 10, 13), Steps: 12));
    }

    /// <summary>A piece of the field, as it lies on the canvas now.</summary>
    private static Rect Around(Vector2 centre, float width, float height) =>
        Rect.Around(Camera.Main!.WorldToCanvas(centre), new Vector2(width, height) * Camera.Main.PixelsPerUnit);
}
