namespace Driftward.Driver;

/// <summary>Does as the tutorial says.</summary>
public static class Following
{
    private static readonly string[] Prompts = ["Spotlight/Focus", "Tutorial/Dialogue"];

    /// <summary>What leads through a presentation of new heroes, the frontmost first.</summary>
    private static readonly string[] Presentation = ["Welcome", "RevealAll", "Gacha/Back"];

    extension(GameDriver game)
    {
        /// <summary>From the first step of a first launch, through the notice and the prologue.</summary>
        public void PassOpening()
        {
            game.Until("Privacy");
            game.Tap("Agree");
            game.Until("Prologue");
            for (int page = 0; page < 4; page++) game.Tap("NextPage");
        }

        /// <summary>Waits for start-up to hand over to the ship.</summary>
        public void UntilAboard() => game.Until(() => Records.Live is not null && UI_Title_Manager.Instance is null, 60, "the ship");

        /// <summary>Taps the speech or the frame that the tutorial shows, and says whether there was one.</summary>
        public bool TryFollowTutorial() => UI_TutorialSystem_Manager.Instance.IsTutorialing && game.TryTap(Prompts);

        /// <summary>Makes the next tap that turns drawn cards over and leaves them, and says whether there was one to make.</summary>
        public bool TryWelcomeHeroes() => game.TryTap(Presentation);

        /// <summary>Taps the first of the targets that can be tapped right now.</summary>
        public bool TryTap(params string[] targets)
        {
            if (targets.FirstOrDefault(game.CanTap) is not { } target) return false;
            game.Tap(target);
            return true;
        }
    }
}
