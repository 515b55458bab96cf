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

    public void Activate_Wealth_Func(Vector2 startPos, ItemType itemType, int value, Action? del = null, int elemNum = -1) =>
        Activate_Wealth_Func(startPos, CounterOf(itemType), itemType, value, del, elemNum);

    public void Activate_Wealth_Func(
        Vector2 startPos, Vector2 arrivePos, ItemType itemType, int value, Action? del = null, int elemNum = -1)
    {
        if (elemNum is -1 or > 0) Launch(startPos, arrivePos, User.ledger.Owe(itemType, value), del, elemNum);
    }

    /// <summary>Flies what has been owed since earlier.</summary>
    public void Activate_Wealth_Func(Vector2 startPos, Debt debt, int elemNum = -1) =>
        Launch(startPos, CounterOf(debt.ItemType), debt, null, elemNum);

    public int GetElemNum_Func(int value) => Data.ui.GetCurveElemNum_Func(value);

    public void Deactivate_Func(UI_Curve_Script curveIcon)
    {
        uiCurveClassList_Curving.Remove(curveIcon);
        PoolingSystem_Manager.Instance.Despawn_Func(curveIcon.GetPoolingType, curveIcon, isSetParent: false);
    }

    /// <summary>Earns all that is under way. The icons fly on empty.</summary>
    public void OnApplicationQuit_Func()
    {
        foreach (var icon in uiCurveClassList_Active.Concat(uiCurveClassList_Curving).ToArray()) icon.CurveArrive_Func(isForced: true);
    }

    /// <summary>The item's counter on the top bar, or the inventory button when it has none.</summary>
    private static Vector2 CounterOf(ItemType itemType) => UI_Top_Manager.Instance.IsTopItemType_Func(itemType)
        ? UI_Top_Manager.Instance.GetIconPos_Func(itemType)
        : UI_InventoryBtn_Manager.Instance.GetIconPos_Func();

    /// <param name="del">Runs when the last icon lands.</param>
    /// <param name="elemNum">How many icons share the debt; -1 for the usual number.</param>
    private void Launch(Vector2 startPos, Vector2 arrivePos, Debt debt, Action? del, int elemNum)
    {
        int value = debt.Quantity;
        if (elemNum == -1) elemNum = GetElemNum_Func(value);
        if (elemNum <= 0) return;
        int share = value / elemNum;
        for (int i = 1; i <= elemNum; i++)
        {
            bool isLast = i == elemNum;
            var icon = PoolingSystem_Manager.Instance.Spawn_Func<UI_Curve_Resource_Script>(PoolingType.UI_Curve_Resource)!;
            icon.SetData_Func(startPos, arrivePos, debt, isLast ? value - share * (elemNum - 1) : share, isLast ? del : null);
            uiCurveClassList_Active.Enqueue(icon);
        }

        if (debt.ItemType == ItemType.Exp) UI_UserLvUp_Manager.Instance.OnCurveElem_Func(debt.Unpaid, elemNum);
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
