/*
 * Evolves one hero by hand, from the altar to the result, and then opens the automatic kind. The
 * record adds the heroes this needs, and Show picks them by their ids.
 */
namespace Driftward.Dev;

/// <summary>An evolution from the choice to the celebration, and the automatic kind.</summary>
public sealed class EvolutionChapter : IChapter
{
    private int target;

    public string Name => "evolution";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            // Kiba and Heimdall must be added right after this hero, because Show taps them as
            // target + 1 and target + 2. A hero added in between would shift both choices.
            target = record.AddHero(HeroType.Sigurd, HeroGrade.Epic_Plus, 130);
            record.AddHero(HeroType.Kiba, HeroGrade.Epic);
            record.AddHero(HeroType.Heimdall, HeroGrade.Epic);
            foreach (var type in Every.Value<HeroType>()) record.AddHero(type, HeroGrade.Normal);
            record.AddHero(HeroType.Anubis, HeroGrade.Rare);
        },
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        gallery.Visit("EvolutionTab", "altar");
        gallery.Visit("AboutEvolution", "help", "EvolutionInfo/Close");

        game.TapHero(target);
        game.TapHero(target + 1);
        gallery.Shot("choosing");
        game.TapHero(target + 2);
        gallery.Visit("Evolution/Evolve", "preview");
        game.Tap("ConfirmEvolution");
        gallery.Shot("result", 1.3);
        game.Tap("EvolutionDone");

        game.Tap("AutoEvolve");
        game.Wait(.5);
        gallery.Visit("Pair", "automatic");
    }
}
