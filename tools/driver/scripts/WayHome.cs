/*
 * Finds the lobby without knowing which screen is showing. Take repeatedly ranks the targets that
 * can be reached, taps the most promising one and waits a little, until IsHome holds or its
 * patience runs out.
 */
namespace Driftward.Driver;

/// <summary>Taps its way back to the lobby as a lost player would: by what looks like a way out, and now and then by anything.</summary>
public static class WayHome
{
    private const double Patience = 600, Pace = .4, SettlingSeconds = 3, StrayChance = .15;

    /// <summary>The best first.</summary>
    private static readonly string[] WaysOut =
    [
        "Focus", "Lobby", "Exit", "Okay", "Done", "Close", "Cancel", "Back", "Outside", "Continue", "Pause", "Surrender", "MainLobbyTab",
    ];

    public static bool IsInBattle => FieldSystem_Manager.Instance is { GetFieldType: FieldSystem_Script.FieldType.Stage };

    /// <summary>
    /// The lobby field alone is not enough: time must be running and the Adventure button must be
    /// open to a tap, not covered by something else.
    /// </summary>
    public static bool IsHome =>
        UI_Title_Manager.Instance is null
        && FieldSystem_Manager.Instance is { GetFieldType: FieldSystem_Script.FieldType.Lobby }
        && Time.Scale > 0
        && UI_Lobby_Manager.Instance.Node.Subtree(shownOnly: true)
            .Any(node => node.Name == "Adventure" && Sight.TapPoint(node) is not null);

    public static bool IsWayOut(Node button) => WaysOut.Contains(button.Name);

    /// <exception cref="HangException">Ten minutes of trying did not get there.</exception>
    public static void Take(GameDriver game)
    {
        // Seeded by the step count, so that the same run makes the same choices.
        var random = new Random((int)Time.StepCount);
        game.Resume();
        for (double end = Time.Real + Patience; Time.Real < end; game.Wait(Pace))
        {
            if (IsHome)
            {
                // Checked again after a pause, since something may still open over the lobby.
                game.Wait(SettlingSeconds);
                if (IsHome) return;
            }

            var reachable = Sight.Reachable.ToArray();
            if (reachable.Length == 0) continue;
            // MinBy takes the first of equals, so shuffling varies the choice among them, and
            // makes the first entry a random one for the stray tap. Such taps help when the
            // best-ranked button leads nowhere.
            random.Shuffle(reachable);
            game.TapAt((random.NextDouble() < StrayChance ? reachable[0] : reachable.MinBy(found => Rank(found.Target))).Point);
        }

        throw new HangException($"The lobby could not be reached in {Patience} s.");
    }

    /// <summary>
    /// Lower is better: "Focus" is 0, "MainLobbyTab" 12, another button 13 and any other target 14.
    /// </summary>
    private static int Rank(PointerTarget target) =>
        Array.IndexOf(WaysOut, target.Node.Name) is var rank and >= 0 ? rank : WaysOut.Length + (target is Button ? 0 : 1);
}
