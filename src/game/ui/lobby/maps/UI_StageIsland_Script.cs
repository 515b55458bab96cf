/*
 * Holds the number label of one island and is reused through a pool. SetData_Func must run before
 * Activate_Func and GetIslandPos_Func, since it stores the text that decides whether the label
 * shows and the island whose position is read.
 */
namespace Driftward.Game;

/// <summary>The number over one stage island. A cleared island has none.</summary>
public sealed class UI_StageIsland_Script : Component, IPooler
{
    public required Label stageIdTmp;

    private StageIsland_Script? stageIslandClass;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func()
    {
        stageIdTmp.Text = "";
        Node.SetScale_Func(1);
        Deactivate_Func();
    }

    public void SetData_Func(StageIsland_Script island)
    {
        stageIslandClass = island;
        // A StageID of 4 reads as 5.
        stageIdTmp.Text = island.IsCleared ? "" : (island.StageID + 1).ToString_Func();
    }

    public void Activate_Func() => Node.Shown = stageIdTmp.Text != "";

    public void HideUi_Func() => Node.Shown = false;

    public void Deactivate_Func()
    {
        stageIslandClass = null;
        HideUi_Func();
    }

    public Vector2 GetIslandPos_Func() => stageIslandClass!.Node.Position;
}
