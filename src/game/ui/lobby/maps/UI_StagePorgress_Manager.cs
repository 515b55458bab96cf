/*
 * Writes the current world's numbered name and explored share into the banner. SetLanguage_Func
 * does all the drawing and reads the stage state afresh on each call, so the banner changes only
 * when it is called. GetWorldStr_Func also names the worlds on the world map.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The banner that names the current world and says how much of it is explored.</summary>
public sealed class UI_StagePorgress_Manager : Component
{
    public static UI_StagePorgress_Manager Instance = null!;

    public required Node groupObj;
    public required Label titleTmp, progressTmp;
    public required Image gaugeImg;

    public static string GetWorldStr_Func(WorldData worldData, LanguageType languageType = LanguageType.None) =>
        $"{Data.world.GetWorldOrder_Func(worldData) + 1}. {worldData.GetWorldName_Func(languageType)}";

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        SetLanguage_Func();
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        var stage = User.stage;
        var world = stage.GetCurrentWorldData_Func();
        float onArrival = Tuning.Value(GameDataKeys.Define_STAGE_EXPLORATORYRATE);
        // Arrival alone grants a base share, and the won stages fill the rest evenly. With a base
        // of 0.1 and 10 of 20 stages won, this gives 0.1 + 0.9 / 20 * 10 = 0.55, and 20 wins give
        // 1.
        float explored = onArrival + (1 - onArrival) / world.StageNum * stage.GetWonStageNum_Func();
        titleTmp.Text = GetWorldStr_Func(world, languageType);
        progressTmp.Text = $"{Lcz.Text(GameDataKeys.Localize_UIStagePrgress)} {(explored * 100).ToString_Func()}%";
        gaugeImg.Fill = explored;
    }
}
