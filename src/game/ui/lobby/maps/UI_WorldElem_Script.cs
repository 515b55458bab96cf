/*
 * Draws one world of the chart as cleared, current or locked, and plays the stamp and reveal clips
 * on it. UI_WorldMap_Manager calls Init_Func once to load the sprites and pose the clips, then
 * Activate_Func at each opening. After a world clear it also plays the clips through
 * PlayClearAni_Func and PlayFindAni_Func.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One world on the world map: its island, its boss and its name.</summary>
public sealed class UI_WorldElem_Script : Component
{
    public required Image islandImg, worldBossImg;
    public required Node unknownBossObj;
    public required Label titleTmp;
    public required ClipPlayer ani;
    public required Clip aniClip_Clear, aniClip_SetFind;

    private bool isInitialize;

    public enum ElemState { None = -1, Clear = 0, Current = 1, Lock = 2 }

    public void Init_Func(int worldOrder, bool isClear, bool isFindState)
    {
        isInitialize = true;
        var world = Data.world.GetWorldData_Func(worldOrder);
        islandImg.SetNativeSize_Func(Data.ui.GetWorldMapIslandSprite_Func(world.worldType));
        worldBossImg.SetNativeSize_Func(Data.monster.GetWorldBossData_Func(world.monsterType)!.monsterSprite);
        // Posing a clip at its full duration shows its end state without playing it, and posing it
        // at 0 shows its start.
        aniClip_Clear.Pose(isClear ? aniClip_Clear.Duration : 0);
        aniClip_SetFind.Pose(isFindState ? aniClip_SetFind.Duration : 0);
        Deactivate_Func();
    }

    public void Activate_Func(ElemState elemState, int worldOrder)
    {
        if (!isInitialize) return;
        titleTmp.Text = UI_StagePorgress_Manager.GetWorldStr_Func(Data.world.GetWorldData_Func(worldOrder));
        Node.Shown = true;
        if (elemState == ElemState.None) return;

        float level = UI_WorldMap_Manager.Instance.ClearElemBlackColorRate;
        // Only the current island keeps its full colour. Cleared and locked ones are both
        // darkened, to 0.4 of each channel at the manager's default rate.
        islandImg.Color = elemState == ElemState.Current ? Color.White : new Color(level, level, level);
        // A locked world's boss is made transparent and the unknown-boss node stands in its place.
        worldBossImg.Color = elemState == ElemState.Lock ? Color.Clear : islandImg.Color;
        unknownBossObj.Shown = elemState == ElemState.Lock;
        // The world may have been cleared since Init_Func posed this clip at its start.
        if (elemState == ElemState.Clear) aniClip_Clear.Pose(aniClip_Clear.Duration);
    }

    public void Deactivate_Func() => Node.Shown = false;

    public void PlayClearAni_Func() => ani.Play(aniClip_Clear);

    public void PlayFindAni_Func() => ani.Play(aniClip_SetFind);

    public void CallAni_Stamping_Func() => PlaySfx(SoundDataTable.SfxType.WorldClearStamp);
}
