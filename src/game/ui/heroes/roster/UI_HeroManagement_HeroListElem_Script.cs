/*
 * Ties a pooled card to one owned hero by its key. ActivateSpawn_Func takes an entry from the
 * pool, sets the key and subscribes to the hero's level; Deactivate_Func undoes this in reverse
 * and returns the entry. Between the two, Hero looks the hero up by key at each read, and a press
 * opens the info screen on this entry.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>An owned hero in the roster. Its card follows the hero's level.</summary>
public sealed class UI_HeroManagement_HeroListElem_Script : Component, IPooler, UI_HeroInfo_Manager.IHeroInfo
{
    private const PoolingType Pool = PoolingType.UI_HeroManagement_HeroListElem;

    public required UI_HeroCard_Script heroCardClass;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    public int GetUserHeroKey { get; private set; } = -1;
    public UI_HeroInfo_Manager.HeroInfoType GetHeroInfoType => UI_HeroInfo_Manager.HeroInfoType.HeroInfo;
    public UserData_Hero Hero => OwnedHero(GetUserHeroKey);

    public static UI_HeroManagement_HeroListElem_Script ActivateSpawn_Func(int userHeroKey, Node parentTrf)
    {
        var entry = ScreenPool.Take<UI_HeroManagement_HeroListElem_Script>(Pool, parentTrf);
        entry.GetUserHeroKey = userHeroKey;
        entry.heroCardClass.Activate_Func(userHeroKey);
        User.hero.Subscribe_Level_Func(userHeroKey, entry.CallDel_LevelChanged_Func);
        return entry;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        // Needs the key under which the entry subscribed, so it runs before the key becomes -1; a
        // subscription left behind would let a returned card go on following its old hero.
        User.hero.Unsubscribe_Level_Func(GetUserHeroKey, CallDel_LevelChanged_Func);
        GetUserHeroKey = -1;
        ScreenPool.Return(Pool, this);
    }

    public void CallBtn_Selected_Func() => UI_HeroInfo_Manager.Instance.Activate_Func(this);

    private void CallDel_LevelChanged_Func(int lv) => heroCardClass.SetLevel_Func(lv);
}
