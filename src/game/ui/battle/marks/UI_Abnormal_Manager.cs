/*
 * Maps each target to its row of status icons. Both ActivateElem_Func overloads build an icon kind
 * and go through Add, which creates the row when it is needed; both DeactivateElem_Func overloads
 * go through Remove, which drops the row with its last icon. Rows of the dead are cleared by
 * DeactivateAll_Func.
 */
using static Driftward.Game.ScreenServices;
using IconKind = Driftward.Game.UI_AbnormalElem_Script.Kind;

namespace Driftward.Game;

/// <summary>The parent of the rows of status icons over characters. A status without a picture shows nothing.</summary>
public sealed class UI_Abnormal_Manager : Component
{
    private const PoolingType Pool = PoolingType.UI_Abnormal_ElemGroup;

    public static UI_Abnormal_Manager Instance = null!;

    /// <summary>
    /// A target has an entry only while its row holds an icon, and IsElemActivate_Func relies on
    /// this.
    /// </summary>
    private readonly Dictionary<IFieldSearchable, UI_AbnormalElemGroup_Script> elemGroupClassDic = [];

    private static DataBase_Manager.UI Looks => Data.ui;

    /// <summary>Removes the rows of all who are no longer alive.</summary>
    public static void DeactivateAll_Func()
    {
        // ToArray settles who is dead before the first removal, because DeactivateGroup_Func
        // changes the dictionary that is being searched.
        foreach (var target in Instance.elemGroupClassDic.Keys.Where(target => !target.IsAlive_Func()).ToArray())
            Instance.DeactivateGroup_Func(target);
    }

    public void Init_Func() => Instance = this;

    public bool IsElemActivate_Func(IFieldSearchable target) => elemGroupClassDic.ContainsKey(target);

    /// <summary>
    /// The stat is None here, while the overload for stats always uses StatChanger. A status must
    /// be removed with the same overload and values that added it, or its kind will not match.
    /// </summary>
    public void ActivateElem_Func(IFieldSearchable target, AbnormalFunctionType functionType, BuffType buffType) =>
        Add(target, new(functionType, CharStatType.None, buffType), Looks.GetAbnormalIcon_Func(functionType));

    public void ActivateElem_Func(IFieldSearchable target, CharStatType charStatType, BuffType buffType) =>
        Add(target, new(AbnormalFunctionType.StatChanger, charStatType, buffType), Looks.GetAbnormalIcon_Func(charStatType));

    public void DeactivateElem_Func(IFieldSearchable target, AbnormalFunctionType functionType, BuffType buffType) =>
        Remove(target, new(functionType, CharStatType.None, buffType));

    public void DeactivateElem_Func(IFieldSearchable target, CharStatType charStatType, BuffType buffType) =>
        Remove(target, new(AbnormalFunctionType.StatChanger, charStatType, buffType));

    private void Add(IFieldSearchable target, IconKind kind, Sprite? sprite)
    {
        // The sprite is tested before the row is made, so a status without a picture leaves no
        // empty row behind.
        if (sprite is not null) SpawnGroup_Func(target).AddElem_Func(kind, sprite);
    }

    private void Remove(IFieldSearchable target, IconKind kind)
    {
        // Finding no row is normal, for instance when the status had no picture.
        if (!elemGroupClassDic.TryGetValue(target, out var row)) return;
        row.RemoveElem_Func(kind);
        if (row.IsEmpty) DeactivateGroup_Func(target);
    }

    /// <summary>
    /// Returns the target's row, or takes one from the pool and binds it. The scale is set only on
    /// creation, so a later change of physique does not resize a row that is in use.
    /// </summary>
    private UI_AbnormalElemGroup_Script SpawnGroup_Func(IFieldSearchable target)
    {
        if (elemGroupClassDic.TryGetValue(target, out var row)) return row;
        row = elemGroupClassDic[target] = ScreenPool.Take<UI_AbnormalElemGroup_Script>(Pool, Node);
        row.Activate_Func(target);
        if (target is Character_Script character)
            row.Node.SetScale_Func(Looks.GetAbnormalIconScale_Func(character.GetPhysiqueGrade_Func()));
        return row;
    }

    /// <summary>
    /// The row is emptied before it is returned, so its next target starts without old icons.
    /// </summary>
    private void DeactivateGroup_Func(IFieldSearchable target)
    {
        if (!elemGroupClassDic.Remove(target, out var row)) return;
        row.DeactivateForced_Func();
        ScreenPool.Return(Pool, row);
    }
}
