/*
 * Puts game data onto engine objects: skeletons, labels, particle emitters and store prices.
 * Overloads mostly narrow down to one that does the work: a hero or a type and grade become an
 * SdaData through FindSdaData, and its figure or clips then go to the skeleton. Label helpers get
 * their text from the localisation manager. A figure must be set with SetSDA_Func before
 * SetAni_Func can animate it. The only state held here is the table of prepared punches, which
 * SetRecyclePunchTwn_Func fills and OnPunch_Func replays.
 */
using System.Globalization;
using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;

namespace Driftward.Game;

/// <summary>Small helpers that know the game: localised labels, heroes in screens, punches, comparisons and prices.</summary>
public static class VKT_Library
{
    private static readonly Dictionary<Node, TweenSequence> punchTwnDic = [];

    /// <summary>
    /// Looked up on each use and not stored, so labels follow whichever manager is current.
    /// </summary>
    private static LocalizationSystem_Manager Texts => LocalizationSystem_Manager.Instance;

    /// <param name="isCatching">Keeps the punch for <see cref="OnPunch_Func"/>. A node keeps its first.</param>
    public static void SetRecyclePunchTwn_Func(this Node node, float power, float duration, bool isCatching = true) =>
        node.SetRecyclePunchTwn_Func(power, duration, out _, isCatching);

    public static void SetRecyclePunchTwn_Func(
        this Node node, float power, float duration, out TweenSequence sequence, bool isCatching = true)
    {
        // The rest scale is read here, while building, so the node must stand at its normal size
        // when this is called; each replay ends at that size. The way back takes half as long
        // again: a duration of 0.4 gives 0.4 of punch and 0.2 of return.
        sequence = new TweenSequence().Then(node.PunchScale(power, duration)).Then(node.ScaleTo(node.LocalScale, duration * 0.5f));
        // Paused, so preparing a punch moves nothing until the sequence is restarted, through
        // OnPunch_Func or by a caller that holds the out value.
        sequence.Kept().TiedTo(node).Pause();
        if (isCatching)
            punchTwnDic.Add_Func(node, sequence);
    }

    /// <summary>
    /// Restarts from the beginning, so a punch during a running one replaces it and does not add to
    /// it. Where the lookup yields null, nothing happens.
    /// </summary>
    public static void OnPunch_Func(this Node node) => punchTwnDic.GetValue_Func(node)?.Restart();

    /// <summary>Whether the measured <paramref name="targetValue"/> stands to the threshold as the type says.</summary>
    public static bool GetResult_Func(this CompareType compareType, float percentValue, float targetValue) => compareType switch
    {
        CompareType.Over => targetValue > percentValue,
        CompareType.Under => targetValue < percentValue,
        CompareType.EqualOrOver => targetValue >= percentValue,
        CompareType.EqualOrUnder => targetValue <= percentValue,
        _ => false,
    };

    /// <summary>
    /// This is the logical negation, not the mirror image, so equality changes sides: with 50
    /// measured against 50, Over fails and EqualOrUnder holds. None stays None, which
    /// GetResult_Func answers with false.
    /// </summary>
    public static CompareType GetOppositeType_Func(this CompareType compareType) => compareType switch
    {
        CompareType.Over => CompareType.EqualOrUnder,
        CompareType.Under => CompareType.EqualOrOver,
        CompareType.EqualOrOver => CompareType.Under,
        CompareType.EqualOrUnder => CompareType.Over,
        _ => CompareType.None,
    };

    /// <summary>
    /// A draw equal to the probability is a hit: at 0.25, a draw of 0.25 succeeds and 0.26 fails.
    /// </summary>
    public static bool CheckRandom_Func(this float probability) => probability >= Rng.Value;

    public static void SetAni_Func(this Skeleton skeleton, BaseHeroData hero, AnimationType aniType, int aniID = 0) =>
        skeleton.SetAni_Func(hero.heroType, hero.heroGrade, aniType, aniID);

    public static void SetAni_Func(this Skeleton skeleton, HeroType heroType, HeroGrade heroGrade, AnimationType aniType, int aniID = 0) =>
        skeleton.SetAni_Func(FindSdaData(heroType, heroGrade), aniType, aniID);

    /// <summary>Plays the animation once, or an idle one where the hero lacks it, and then idles.</summary>
    public static void SetAni_Func(this Skeleton skeleton, HeroData.SdaData? sdaData, AnimationType aniType, int aniID = 0)
    {
        // Null leaves the skeleton as it is, whereas SetSDA_Func given null empties it.
        if (sdaData is null)
            return;

        // The substitute idle keeps the requested number, but the idle queued after it is number
        // 0. A missing animation with aniID 2 thus plays idle 2 once and then loops idle 0.
        skeleton.Play(sdaData.GetSkeletalAni_Func(aniType, aniID) ?? sdaData.GetSkeletalAni_Func(AnimationType.Idle, aniID));
        skeleton.Enqueue(sdaData.GetSkeletalAni_Func(AnimationType.Idle, 0), loop: true);
    }

    public static void SetSDA_Func(this Skeleton skeleton, BaseHeroData hero) => skeleton.SetSDA_Func(hero.heroType, hero.heroGrade);

    public static void SetSDA_Func(this Skeleton skeleton, HeroType heroType, HeroGrade heroGrade) =>
        skeleton.SetSDA_Func(FindSdaData(heroType, heroGrade));

    public static void SetSDA_Func(this Skeleton skeleton, HeroData.SdaData? sdaData) => skeleton.SetSDA_Func(sdaData?.sda);

    /// <summary>Replaces the figure that the skeleton shows; it stands still until it is given an animation.</summary>
    public static void SetSDA_Func(this Skeleton skeleton, SkeletonData? sda)
    {
        // Clearing comes before the swap, so that nothing playing on the old figure carries over
        // to the new one. A null sda leaves no figure or skin and an empty clip list.
        skeleton.Clear();
        (skeleton.Figure, skeleton.Skin, skeleton.Clips) = (sda?.Figure, sda?.Skin, sda?.Clips ?? []);
    }

    public static void SetLcz_Func(this Label label, string lczKey, LanguageType languageType = LanguageType.None) =>
        label.Text = Texts.GetLcz_Func(lczKey, languageType);

    public static void SetLcz_Func(
        this Label label, LocalizationSystem_Manager.LczData lczData, LanguageType languageType = LanguageType.None) =>
        label.SetLcz_Func(lczData.GetLczKey, languageType);

    public static void SetLcz_Func(this Label label, TimeSpan span, bool isContainDay, LanguageType languageType = LanguageType.None) =>
        label.Text = Texts.GetLcz_Func(span, isContainDay, languageType);

    public static void SetLcz_Func(this Label label, DateTime time, bool isContainDay) =>
        label.Text = Texts.GetLcz_Func(time, isContainDay, LanguageType.None);

    /// <summary>The key's text with the value in place of {0}.</summary>
    public static void SetLcz_Func(this Label label, string lczKey, int value) =>
        label.Text = string.Format(Locale.Numbers, Texts.GetLcz_Func(lczKey, LanguageType.None), value);

    public static void Play_Func(this ParticleEmitter particles)
    {
        particles.Node.Shown = true;
        particles.Play();
    }

    public static void Stop_Func(this ParticleEmitter particles)
    {
        // The node is hidden as well as stopped; Play_Func shows it again, so the two belong
        // together.
        particles.Node.Shown = false;
        particles.Stop();
    }

    public static void Play_Func(this IEnumerable<ParticleEmitter> group)
    {
        foreach (var particles in group)
            particles.Play_Func();
    }

    public static void Stop_Func(this IEnumerable<ParticleEmitter> group)
    {
        foreach (var particles in group)
            particles.Stop_Func();
    }

    /// <summary>What the product would cost without its discount, to be shown struck through.</summary>
    public static string GetOriginPriceStr_Func(this StoreProduct? product, float discountRate, int digit = 2) => product is null
        ? "!99,000 KRW"
        : string.Create(Locale.Numbers, $"{Math.Round(product.Price / (decimal)(1 - discountRate), digit)} {product.CurrencyCode}");

    /// <summary>
    /// Every platform other than iOS gets the googleID.
    /// </summary>
    public static string GetInAppID_Func(this InAppRow row) => Services.IsIos ? row.appleID : row.googleID;

    /// <summary>
    /// The result may be null: SetAni_Func then does nothing, and SetSDA_Func clears the figure.
    /// </summary>
    private static HeroData.SdaData? FindSdaData(HeroType heroType, HeroGrade heroGrade) =>
        DataBase_Manager.Instance.hero.GetHeroData_Func(heroType).GetSdaData_Func(heroGrade);
}
