/*
 * Keeps two views of the party in step: the plates, and the list rows held in elemClassDic by
 * userHeroKey. Activate_Func builds the rows, and only then can a hero be deployed by key.
 * Deploying empties the chosen plate, fills it and marks the rows of that hero's type; disbanding
 * undoes both sides. The bonus icons and the presets are not touched here, so
 * UI_BattlePrepare_Manager wraps the row-based calls and refreshes those afterwards.
 */
using static Driftward.Game.ScreenServices;
using HeroListElem = Driftward.Game.UI_BattlePrepare_HeroListElem_Script;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

/// <summary>The four plates of the party, and the list of owned heroes that fills them. A party holds one hero of a type at most.</summary>
public sealed class UI_BattlePrepare_DeployHero_Script : Component
{
    private const int FirstFreePlate = -1;

    public required UI_DeployHero_PlateElem_Script[] deployPlateArr;
    public required ScrollView heroListScroll;

    private readonly OrderedDictionary<int, HeroListElem> elemClassDic = [];

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func()
    {
        // Without this, opening the screen twice would add the same userHeroKey again, and Add
        // throws on a duplicate key.
        Deactivate_Func();
        Node.Shown = true;
        foreach (var hero in User.hero.GetUserHeroDataAll_Func())
            elemClassDic.Add(hero.userHeroKey, HeroListElem.Activate_Func(hero.userHeroKey, heroListScroll.Content));
        heroListScroll.ShowFromTop();
    }

    public void Deactivate_Func()
    {
        foreach (var elem in elemClassDic.Values) elem.Deactivate_Func();
        foreach (var plate in deployPlateArr) plate.Disband_Func();
        elemClassDic.Clear();
        Node.Shown = false;
    }

    /// <summary>A key that names no owned hero leaves the plate as it is.</summary>
    public void OnDeployHero_Func(int userHeroKey, int plateID)
    {
        if (elemClassDic.TryGetValue(userHeroKey, out var elem)) OnDeployHero_Func(elem, plateID);
    }

    public void OnDeployHero_Func(HeroListElem elemClass, int plateID = FirstFreePlate)
    {
        // FindIndex also gives -1 when no plate is free, so the test below must come after the
        // search.
        if (plateID == FirstFreePlate) plateID = Array.FindIndex(deployPlateArr, plate => plate.isWaitDeploying);
        if (plateID < 0)
        {
            Toast(UI_Toast_Manager.ToastType.FullDeploiedHeroes);
            return;
        }

        // The hero who stands here leaves first, which also unlocks the other rows of that type.
        // Otherwise they would stay locked with no plate holding their hero.
        OnDisbandHero_Func(plateID);
        deployPlateArr[plateID].Deploy_Func(elemClass);
        // OfSameType includes elemClass itself, so it is locked here too. Deployment_Func must
        // come last to turn that one row from locked to deployed.
        foreach (var twin in OfSameType(elemClass)) twin.SetLock_Func(true);
        elemClass.Deployment_Func();
    }

    public void OnDisbandHero_Func(int plateID)
    {
        if (deployPlateArr[plateID].ElemClass is { } elem) OnDisbandHero_Func(elem, deployPlateArr[plateID]);
    }

    /// <summary>
    /// Without a plateClass the plate is found by its row. If none holds the row, the marks of its
    /// type are still cleared.
    /// </summary>
    public void OnDisbandHero_Func(HeroListElem elemClass, UI_DeployHero_PlateElem_Script? plateClass)
    {
        (plateClass ?? Array.Find(deployPlateArr, plate => plate.ElemClass == elemClass))?.Disband_Func();
        foreach (var twin in OfSameType(elemClass)) twin.Disband_Func();
    }

    public Party GetDeploiedHeroIdArr_Func(out bool isDeployedAnyOne)
    {
        var party = Party.Initialize();
        // An empty plate is skipped, so its slot keeps the value that Party.Initialize gave it.
        foreach (var (slot, plate) in deployPlateArr.Index())
            if (plate.TryGetDeployHeroType_Func(out int userHeroKey)) party[slot] = userHeroKey;
        isDeployedAnyOne = deployPlateArr.Any(plate => !plate.isWaitDeploying);
        return party;
    }

    public UI_DeployHero_PlateElem_Script? GetPlateElem_Func(HeroType heroType, HeroGrade heroGrade) =>
        Array.Find(deployPlateArr, plate => plate.ElemClass?.Shows(heroType, heroGrade) == true);

    public HeroListElem? GetHeroListElem_Func(HeroType heroType, HeroGrade heroGrade) =>
        elemClassDic.Values.FirstOrDefault(elem => elem.Shows(heroType, heroGrade));

    public void CallBtn_StageEnter_Func()
    {
        var party = GetDeploiedHeroIdArr_Func(out bool isDeployedAnyOne);
        if (isDeployedAnyOne) UI_BattlePrepare_Manager.Instance.StageEnter_Func(party);
        else Toast(UI_Toast_Manager.ToastType.NotDeploiedHeroes);
    }

    private IEnumerable<HeroListElem> OfSameType(HeroListElem elemClass) =>
        elemClassDic.Values.Where(other => other.GetHeroType_Func() == elemClass.GetHeroType_Func());
}
