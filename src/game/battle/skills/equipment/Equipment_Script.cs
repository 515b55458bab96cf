/*
 * Puts an item under its wearer and starts one Equipment_Option_Script for each option in the
 * user's data. The list holds the running options until Deactivate_Func shuts them down, empties
 * it and returns the item to its pool.
 */
namespace Driftward.Game;

/// <summary>The item that a hero wears into battle, with a small running skill for each of its options.</summary>
public sealed class Equipment_Script : Component, IPooler
{
    private readonly List<Equipment_Option_Script> optionClassList = [];

    public static Equipment_Script Activate_Func(Character_Script subscribeCharClass, int userEquipKey)
    {
        var equipment = FieldPool.Take<Equipment_Script>(PoolingType.Equipment);
        equipment.Node.SetParent(subscribeCharClass.GetTrf_Func());
        // The key must belong to an item of the user, since its level is read straight away.
        equipment.Actiavte_Func(subscribeCharClass, UserSystem_Manager.Instance.equipment.GetUserEquipData_Func(userEquipKey)!);
        return equipment;
    }

    public void InitializedByPoolingSystem() => Deactivate_Func(isInit: true);

    public void Actiavte_Func(Character_Script subscribeCharClass, UserData_Equipment userEquipData)
    {
        Node.Shown = true;
        // Depends on the item's level alone, so it is worked out once and shared by the options.
        var skillStat = EquipData.GetCalcSkillStat_Func(userEquipData.equipLv);
        foreach (var option in userEquipData.optionDataArr)
            optionClassList.Add(
                Equipment_Option_Script.Activate_Func(option.optionKey, option.bonusValue, subscribeCharClass, Node, skillStat));
    }

    public void Deactivate_Func(bool isInit = false)
    {
        foreach (var option in optionClassList) option.Deactivate_Func();
        // Emptied so that the next wearer does not start with options that are already back in
        // their pool.
        optionClassList.Clear();
        Node.Shown = false;
        // During set-up the pool is still preparing the item, so it is only hidden.
        if (!isInit) FieldPool.Return(PoolingType.Equipment, this);
    }
}
