using Brumwick.CurveSystem;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Flies earned items to their counters, a few icons a step. Each icon's share is earned when it lands.</summary>
public sealed class UI_Curve_Manager : CurveSystem_Class
{
    private const int PointsPerStep = 100;

    public static UI_Curve_Manager Instance = null!;

    public required PoolingData poolingData_Resource;
    public required float curveTime_min, curveTime_max, pushPower_min, pushPower_max;

    private readonly Queue<UI_Curve_Script> uiCurveClassList_Active = [];
    private readonly List<UI_Curve_Script> uiCurveClassList_Curving = [];

    public override float CurveTime_min => curveTime_min;

    public override float CurveTime_max => curveTime_max;

    public override float PushPower_min => pushPower_min;

    public override float PushPower_max => pushPower_max;

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            Init_Func();
            StartRoutine(Release_Cor());
        }
        else if (layer == 1)
        {
            PoolingSystem_Manager.Instance.GeneratePool_Func<IPooler>(poolingData_Resource, Node);
        }
    }

    /// <summary>Flies to the item's counter on the top bar, or to the inventory button when it has none.</summary>
    public void Activate_Wealth_Func(Vector2 startPos, ItemType itemType, int value, Action? del = null, int elemNum = -1)
    {
        var top = UI_Top_Manager.Instance;
        var arrivePos =
            top.IsTopItemType_Func(itemType) ? top.GetIconPos_Func(itemType) : UI_InventoryBtn_Manager.Instance.GetIconPos_Func();
        Activate_Wealth_Func(startPos, arrivePos, itemType, value, del, elemNum);
    }

    /// <param name="del">Runs when the last icon lands.</param>
    /// <param name="elemNum">How many icons share the value; -1 for the usual number.</param>
    public void Activate_Wealth_Func(
        Vector2 startPos, Vector2 arrivePos, ItemType itemType, int value, Action? del = null, int elemNum = -1)
    {
        if (elemNum == -1) elemNum = GetElemNum_Func(value);
        if (elemNum <= 0) return;
        int share = value / elemNum;
        for (int i = 1; i <= elemNum; i++)
        {
            bool isLast = i == elemNum;
            var icon = PoolingSystem_Manager.Instance.Spawn_Func<UI_Curve_Resource_Script>(PoolingType.UI_Curve_Resource)!;
            icon.SetData_Func(startPos, arrivePos, itemType, isLast ? value - share * (elemNum - 1) : share, isLast ? del : null);
            uiCurveClassList_Active.Enqueue(icon);
        }

        if (itemType == ItemType.Exp) UI_UserLvUp_Manager.Instance.OnCurveElem_Func(value, elemNum);
    }

    public int GetElemNum_Func(int value) => Data.ui.GetCurveElemNum_Func(value);

    public void Deactivate_Func(UI_Curve_Script curveIcon)
    {
        uiCurveClassList_Curving.Remove(curveIcon);
        PoolingSystem_Manager.Instance.Despawn_Func(curveIcon.GetPoolingType, curveIcon, isSetParent: false);
    }

    /// <summary>Earns all that is under way, in case the game never comes back. If it does, the icons fly on empty.</summary>
    public void OnApplicationQuit_Func()
    {
        foreach (var icon in uiCurveClassList_Active.Concat(uiCurveClassList_Curving).ToArray()) icon.CurveArrive_Func(isForced: true);
    }

    private IEnumerator Release_Cor()
    {
        while (true)
        {
            int points = 0;
            while (uiCurveClassList_Active.TryDequeue(out var icon))
            {
                uiCurveClassList_Curving.Add(icon);
                icon.Activate_Func();
                // The longer the queue, the less of a step each icon takes up.
                points += uiCurveClassList_Active.Count switch { <= 10 => 100, <= 20 => 50, <= 30 => 34, _ => 25 };
                if (points < PointsPerStep) continue;
                points -= PointsPerStep;
                yield return null;
            }

            yield return null;
        }
    }
}
