namespace Driftward.Game;

/// <summary>Short access to what the screens read and call all the time.</summary>
internal static class ScreenServices
{
    public static DataBase_Manager Data => DataBase_Manager.Instance;
    public static UserSystem_Manager User => UserSystem_Manager.Instance;
    public static LocalizationSystem_Manager Texts => LocalizationSystem_Manager.Instance;

    public static UserData_Hero OwnedHero(int userHeroKey) => User.hero.GetUserHeroData_Func(userHeroKey);

    public static UserData_Equipment OwnedEquip(int userEquipKey) => User.equipment.GetUserEquipData_Func(userEquipKey);

    public static int MaxLvOf(HeroGrade heroGrade) => Data.hero.GetHeroGradeData_Func(heroGrade).maxLv;

    public static void Toast(UI_Toast_Manager.ToastType toastType, string? value = null) =>
        UI_Toast_Manager.Instance.OnToast_Func(toastType, value);

    public static void PlaySfx(SoundDataTable.SfxType sfxType) => SoundSystem_Manager.Instance.PlaySfx_Func(sfxType);

    /// <summary>Opens the reward pop-up with these items, which are owed until it has closed.</summary>
    public static void PayOut(UI_RewardPopUp_Manager.ActiveType title, params IEnumerable<DataBase_Manager.Item.BaseItemData> items)
    {
        foreach (var item in items) UI_RewardPopUp_Manager.Instace.AddElem_Func(item);
        UI_RewardPopUp_Manager.Instace.Activate_Func(title);
    }

    /// <summary>Closes every element, from the last to the first, and empties the list.</summary>
    public static void CloseAll<T>(this List<T> elems, Action<T> close)
    {
        for (int i = elems.Count - 1; i >= 0; i--) close(elems[i]);
        elems.Clear();
    }

    /// <summary>Lays a freshly filled list out and scrolls to its top.</summary>
    public static void ShowFromTop(this ScrollView scroll)
    {
        scroll.Content.Get<Layout>()?.Arrange();
        scroll.Position = 1;
    }

    /// <summary>Shows a hero that plays one animation and then idles.</summary>
    public static void ShowHero(this Skeleton body, HeroType heroType, HeroGrade heroGrade, AnimationType aniType = AnimationType.Idle)
    {
        body.SetSDA_Func(heroType, heroGrade);
        body.SetAni_Func(heroType, heroGrade, aniType);
    }
}
