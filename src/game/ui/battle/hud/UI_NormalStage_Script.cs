/*
 * Builds the strip from the stage data by taking one pooled marker per field, and gives the
 * markers back when it closes. Between those two calls, SetElemState_Func passes state changes on
 * to single markers.
 */
using static Driftward.Game.ScreenServices;
using ElemState = Driftward.Game.UI_NormalStage_Elem_Script.ElemState;

namespace Driftward.Game;

/// <summary>A normal stage's name over a strip with one node for each of its fields.</summary>
public sealed class UI_NormalStage_Script : Component
{
    private const PoolingType Pool = PoolingType.UI_NormalStage_FieldElem;

    public required Node groupObj, elemGroupTrf;
    public required Label nameTmp;

    /// <summary>
    /// A marker's index is its field's order. Activate_Func only appends, so the strip must be
    /// closed before another stage is opened, or the indexes would no longer match.
    /// </summary>
    private readonly List<UI_NormalStage_Elem_Script> elemClassList = [];

    public void Activate_Func(string stageDataKey)
    {
        groupObj.Shown = true;
        var world = User.stage.GetCurrentWorldData_Func();
        nameTmp.Text = world.GetStageTitle_Func(world.GetStageDataID_Func(stageDataKey));

        var stage = Data.stage.GetStageData_Func(stageDataKey);
        for (int order = 0; order < stage.FieldNum; order++)
        {
            var elem = ScreenPool.Take<UI_NormalStage_Elem_Script>(Pool, elemGroupTrf);
            // Each order below FieldNum must have main level data.
            elem.Activate_Func(stage.GetMainLdData_Func(order)!.stageType, isFirstElem: order == 0);
            elemClassList.Add(elem);
        }
    }

    /// <summary>
    /// An order outside the strip is ignored, such as 3 on a strip of three fields, or any order
    /// while the strip is closed.
    /// </summary>
    public void SetElemState_Func(int fieldOrder, ElemState elemState) =>
        elemClassList.ElementAtOrDefault(fieldOrder)?.SetState_Func(elemState);

    public void Deactivate_Func()
    {
        elemClassList.CloseAll(elem => ScreenPool.Return(Pool, elem));
        groupObj.Shown = false;
    }
}
