/*
 * Wraps an equipment icon in a pooled list row with a selection mark. The icon holds the piece's
 * key, type and worn state, and the row only reads them from it, so these properties need a row
 * made by Activate_Func.
 */
namespace Driftward.Game;

/// <summary>A piece in the list of a hero's equipment screen.</summary>
public sealed class UI_EquipElem_Script : Component, IPooler, IWhichOne
{
    private const float IconScale = .87715f;

    public required Node iconGroupTrf, selectedObj;

    private UI_ItemElem_Equip_Script icon = null!;

    public int GetUserEquipKey => icon.GetUserEquipKey;
    public EquipmentType GetEquipmentType => icon.GetEquipType;
    public bool IsArmed => icon.IsArmed;

    public static UI_EquipElem_Script Activate_Func(int userEquipKey, Node parentTrf, Action<UI_EquipElem_Script> del)
    {
        var elem = ScreenPool.Take<UI_EquipElem_Script>(PoolingType.UI_EquipElem, parentTrf);
        // The callback drops the icon's own argument and gives the list this row instead.
        elem.icon = UI_ItemElem_Equip_Script.Activate_AutoArmedCheck_Func(userEquipKey, elem.iconGroupTrf, IconScale, _ => del(elem));
        // A row from the pool may still carry the mark of its last use.
        elem.SelectCancel_Func();
        return elem;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    /// <summary>
    /// Picking the same row again takes the mark away.
    /// </summary>
    public void Selected_Func(bool repeat) => selectedObj.Shown = !repeat;

    public void SelectCancel_Func() => selectedObj.Shown = false;

    /// <summary>Reads the piece again.</summary>
    public void SetData_Func() => icon.SetData_Func(GetUserEquipKey, IsArmed, isAniPlay: false);

    public void SetArmed_Func(bool isOn) => icon.SetArmed_Func(isOn);

    public void SetLv_Func(int lv) => icon.SetLv_Func(lv);

    public void Deactivate_Func()
    {
        // The icon is closed before the row goes back, since the next use overwrites the field and
        // would lose hold of it.
        icon.Deactivate_Func();
        ScreenPool.Return(PoolingType.UI_EquipElem, this);
    }
}
