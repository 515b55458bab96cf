/*
 * Announces a stage with two lines of text and holds back play until the animation has run.
 * Activate_Func fills in the lines and starts the clip after a second. The clip's event then calls
 * CallAni_Func, which reports the entry as done to the stage system and hides the banner.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The banner that names the stage. Play starts when it is through.</summary>
public sealed class UI_ChapterEnter_Manager : Component
{
    private const float CurtainSeconds = 1;

    public static UI_ChapterEnter_Manager Instance = null!;

    public required Node groupObj;
    public required Label topTmp, bottomTmp;

    /// <summary>Its clip must raise <see cref="CallAni_Func"/>.</summary>
    public required ClipPlayer anim;

    public void Activate_Func(string stageDataKey, StageType stageType)
    {
        groupObj.Shown = true;
        (topTmp.Text, bottomTmp.Text) = GetLines(stageDataKey, stageType);
        // Puts the clip back to its start, so that the banner does not show the end of the
        // previous run during the wait.
        anim.Rewind();
        StartRoutine(Coroutine_C.Invoke_Cor(() => anim.Play_Func(), CurtainSeconds));
    }

    public void Deactivate_Func()
    {
        // Cancels a start that is still waiting, so a banner closed within the first second does
        // not play.
        StopRoutines();
        groupObj.Shown = false;
    }

    public void CallAni_Func()
    {
        StageSystem_Manager.Instance.StageEnterDone_Func();
        Deactivate_Func();
    }

    private static (string Top, string Bottom) GetLines(string stageDataKey, StageType stageType)
    {
        var stages = Data.stage;
        switch (stageType)
        {
            case StageType.EquipDungeon:
                int floorID = stages.GetEquipDungeonData_Func(stageDataKey).floorID;
                return (Lcz.Text(GameDataKeys.Localize_UIDungeonName4), UI_Dungeon_Manager.GetFloorStr_Func(stageType, floorID));
            case StageType.InfiniteTower:
                var floor = stages.GetTowerData_Func(stageDataKey);
                string tower = Texts.GetLcz_InfiniteTowerName_Func(floor.GetElementalType_Func());
                return (tower, UI_Dungeon_Manager.GetFloorStr_Tower_Func(floor));
            default:
                var world = User.stage.GetCurrentWorldData_Func();
                // The index counts from 0 and players count from 1, so index 0 is shown as 1. The
                // key is looked up in the current world, which it has to belong to.
                int number = world.GetStageDataID_Func(stageDataKey) + 1;
                return ($"{Lcz.Text(GameDataKeys.Localize_UIStage)} {number}", world.GetWorldName_Func());
        }
    }
}
