/*
 * Takes a pooled number label for each island it is given and keeps the labels over their islands
 * as the camera moves. ActivateStageIsland_Func fills the list, EnterStageMap_Func shows the
 * labels and starts the follow routine, and ExitStageMap_Func hides them and stops it but keeps
 * the list. Deactivate_Func gives the labels back to the pool.
 */
namespace Driftward.Game;

/// <summary>Keeps a stage number over each stage island of the lobby field.</summary>
public sealed class UI_StageMap_Manager : Component
{
    public static UI_StageMap_Manager Instance = null!;

    public required Node groupObj;

    /// <summary>From an island to its label, in world units.</summary>
    public Vector2 uiOffset;

    private readonly List<UI_StageIsland_Script> uiStageIslandClassList = [];
    private Routine? onFollowCor;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    public void Activate_Func() => groupObj.Shown = true;

    public void ActivateStageIsland_Func(StageIsland_Script island)
    {
        var label = PoolingSystem_Manager.Instance.Spawn_Func<UI_StageIsland_Script>(PoolingType.UI_StageIsland_Elem)!;
        label.Node.SetParent(groupObj, keepWorld: false);
        // This only fills the label in. Showing it is left to the next EnterStageMap_Func.
        label.SetData_Func(island);
        uiStageIslandClassList.Add(label);
    }

    public void EnterStageMap_Func()
    {
        foreach (var label in uiStageIslandClassList) label.Activate_Func();
        // Entering twice keeps the one running routine.
        onFollowCor ??= Coroutine_C.StartCoroutine_Func(OnFollowUi_Cor());
    }

    public void ExitStageMap_Func()
    {
        foreach (var label in uiStageIslandClassList) label.HideUi_Func();
        onFollowCor?.Stop();
        onFollowCor = null;
    }

    public void Deactivate_Func()
    {
        // Following has to stop before the labels are deactivated, because that clears their
        // islands and GetIslandPos_Func needs one.
        ExitStageMap_Func();
        foreach (var label in Enumerable.Reverse(uiStageIslandClassList))
        {
            label.Deactivate_Func();
            PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.UI_StageIsland_Elem, label);
        }

        uiStageIslandClassList.Clear();
        groupObj.Shown = false;
    }

    private IEnumerator OnFollowUi_Cor()
    {
        while (true)
        {
            foreach (var label in uiStageIslandClassList)
                label.Node.Position = CameraSystem_Manager.Instance.GetScreenPos_Func(label.GetIslandPos_Func() + uiOffset);
            yield return null;
        }
    }
}
