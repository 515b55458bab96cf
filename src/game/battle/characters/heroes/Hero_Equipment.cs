namespace Driftward.Game;

/// <summary>Brings the options of a hero's equipment into battle, for one life.</summary>
public sealed class Hero_Equipment : HeroComponent
{
    private Equipment_Script? equipmentClass;

    public void SpawnDone_Func(int userHeroKey)
    {
        if (UserSystem_Manager.Instance.hero.GetUserHeroData_Func(userHeroKey)!.TryGetUserEquipData_Func(out int userEquipKey))
            equipmentClass = Equipment_Script.Activate_Func(heroClass, userEquipKey);
    }

    public void OnDeath_Func()
    {
        equipmentClass?.Deactivate_Func(false);
        equipmentClass = null;
    }
}
