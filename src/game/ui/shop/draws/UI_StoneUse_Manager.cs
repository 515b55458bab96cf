/*
 * Plays the opening of a hero stone whose heroes were settled beforehand. Activate_Func gives each
 * grade up to the best a random number of taps; CallBtn_Touch_Func counts them down, and BreakTier
 * moves touchIdPivot to the next grade with a burst of rays. When no grade is left, a white-out
 * runs and Deactivate_Func hands the heroes to the reward pop-up and the new-hero screen.
 * needTouchArr and touchIdPivot together hold the progress.
 */
using static Driftward.Game.ScreenServices;
using SfxType = Driftward.Game.SoundDataTable.SfxType;

namespace Driftward.Game;

/// <summary>A hero stone that the player taps open, one grade after another, up to the best hero in it.</summary>
public sealed class UI_StoneUse_Manager : Component
{
    /// <summary>
    /// Unreached has to be negative, because IsRevealed takes a negative count as the end.
    /// </summary>
    private const int Unreached = -1, FewestRays = 5;
    private const float NewHeroDelay = 1;

    public static UI_StoneUse_Manager Instance = null!;

    public required Node groupObj;
    public required Label descTmp;
    public required ClipPlayer stoneAnim;
    public required Clip idleClip, hitClip;
    /// <summary>At least nine.</summary>
    public required ShineElem[] shineElemArr;
    public required ParticleEmitter shinePs, hitPs, crushPs, whiteOutPs;
    /// <summary>How far a ray may stray, as a fraction of the angle between two.</summary>
    public float angleRandRange = .25f;

    private readonly List<GachaSystem_Manager.GachaResult_Hero> baseHeroDataList = [];
    // For each grade, the taps that it survives.
    private readonly int[] needTouchArr = new int[DataBase_Manager.Hero.MaxGradeID + 1];
    /// <summary>
    /// Index of the grade being tapped, which is also the number of grades broken so far.
    /// </summary>
    private int touchIdPivot;

    /// <summary>The best grade that has broken out so far, or None.</summary>
    public HeroGrade RevealedGrade => touchIdPivot == 0 ? HeroGrade.None : EnumChange.GetHeroGrade_Func(touchIdPivot - 1);

    /// <summary>
    /// True once the pivot has passed the best grade, either onto an Unreached entry or, if the
    /// best is the highest grade, off the end of the array.
    /// </summary>
    private bool IsRevealed => touchIdPivot >= needTouchArr.Length || needTouchArr[touchIdPivot] < 0;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func(isInit: true);
    }

    /// <param name="results">Heroes that are the player's already, the best first.</param>
    public void Activate_Func(IReadOnlyList<GachaSystem_Manager.GachaResult_Hero> results)
    {
        groupObj.Shown = true;
        baseHeroDataList.AddRange(results);
        // Needs at least one result. The grade's ID serves as its index in needTouchArr, and
        // grades above the best are marked Unreached.
        int best = EnumChange.GetEnumID_Func(results[0].baseHeroData.heroGrade);
        for (int tier = 0; tier < needTouchArr.Length; tier++)
            needTouchArr[tier] = tier > best ? Unreached : Random_C.Random_Func(1, Data.ui.heroStoneTouchCnt);
        touchIdPivot = 0;

        UI_BottomMenu_Manager.Instance.SetUi_Func(false);
        foreach (var ray in shineElemArr) ray.Deactivate_Func();
        stoneAnim.Play(idleClip);
        descTmp.SetLcz_Func(GameDataKeys.Localize_UIHeroStoneUse);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            // Has to run before baseHeroDataList is cleared below. At setup there are no heroes
            // and the menu was not hidden, so both steps are skipped.
            ShowHeroes();
            UI_BottomMenu_Manager.Instance.SetUi_Func(true);
        }

        Array.Clear(needTouchArr);
        touchIdPivot = 0;
        baseHeroDataList.Clear();
        new[] { crushPs, hitPs, shinePs, whiteOutPs }.Stop_Func();
        groupObj.Shown = false;
    }

    public void CallBtn_Touch_Func()
    {
        // Ignores taps during the white-out, so the closing is scheduled only once.
        if (IsRevealed) return;

        PlaySfx(SfxType.HeroStone_Touch);
        // A count of 2 goes to 1, then 0, then -1, so the third tap breaks the grade.
        if (--needTouchArr[touchIdPivot] < 0)
        {
            BreakTier();
            return;
        }

        stoneAnim.Play(hitClip);
        hitPs.Play_Func();
        shinePs.Play_Func();
    }

    public void CallAni_HitDone_Func() => stoneAnim.Play(idleClip);

    private void BreakTier()
    {
        // The pivot is read for the count and then raised, so RevealedGrade below already gives
        // the grade just broken. Index 0 throws 5 rays and index 4 throws 9.
        int rayCount = FewestRays + touchIdPivot++;
        var color = Data.ui.GetHeroGradeColor_Func(RevealedGrade);
        // Rays are spread evenly from a random start, each with its own stray. Five rays stand 72
        // degrees apart and stray up to 18 either way at the default range, so neighbours keep at
        // least 36 between them. A range of .5 or more could let them meet.
        float start = Random_C.Random_Func(0f, 360f), step = 360f / rayCount;
        for (int i = 0; i < rayCount; i++)
            shineElemArr[i].Activate_Func(color, start + step * (i + 1 + Random_C.Random_Func(1 - angleRandRange, 1 + angleRandRange)));

        if (IsRevealed)
        {
            whiteOutPs.Play_Func();
            // The screen stays up for the white-out; the heroes are shown only when it closes.
            Coroutine_C.Invoke_Func(CallDel_StoneUseDone_Func, DataBase_Manager.Define.WhiteOutTime);
            PlaySfx(SfxType.WhiteOut);
        }

        crushPs.Play_Func();
        PlaySfx(SfxType.HeroStone_UpTier);
    }

    private void CallDel_StoneUseDone_Func() => Deactivate_Func();

    private void ShowHeroes()
    {
        if (baseHeroDataList.Count == 0) return;

        var (heroInfo, rewards) = (UI_HeroInfo_Manager.Instance, UI_RewardPopUp_Manager.Instace);
        foreach (var ((heroType, heroGrade), isNewHero) in baseHeroDataList)
        {
            // New heroes go to both screens, known ones to the rewards alone. isGranted is true
            // because the player owns them already.
            if (isNewHero) heroInfo.Add_NewHero_Func(heroType, heroGrade);
            rewards.AddElem_Func(heroType, heroGrade, isGranted: true);
        }

        // The new-hero screen follows after a delay, and only if there is someone to present.
        if (baseHeroDataList.Exists(result => result.isNewHero)) Coroutine_C.Invoke_Func(heroInfo.Activate_NewHero_Func, NewHeroDelay);
        rewards.Activate_Func(UI_RewardPopUp_Manager.ActiveType.Reward, isSetSibling: false);
        UI_Lobby_Manager.Instance.SetPopUpSibling_Func(UI_Lobby_Manager.LayerType.Back, rewards.Node, heroInfo.Node);
    }

    /// <summary>One ray out of the stone. Its clip begins with the ray unseen.</summary>
    public sealed class ShineElem
    {
        public required Image image;
        public required ClipPlayer shineAnim;

        public void Activate_Func(Color color, float angle)
        {
            (image.Color, image.Node.LocalRotation) = (color, angle);
            shineAnim.Play_Func();
        }

        /// <summary>
        /// Hides the ray by rewinding its clip to the unseen start; the node itself stays shown.
        /// </summary>
        public void Deactivate_Func() => shineAnim.Play_Func(isRewind: true, isImmediatly: true);
    }
}
