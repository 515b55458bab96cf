namespace Driftward.Game;

/// <summary>How a world theme looks from the lobby.</summary>
public sealed class DataTool_World_Script
{
    public required WorldType worldType;
    public required Color seaColor, seaWhiteColor;

    /// <summary>How many kinds of drifting island the theme has pools for.</summary>
    public required int islandNum;

    public Color islandSurfaceColor = Color.White;

    public Color GetSeaColor_Func() => seaColor;

    /// <summary>The colour of the sea's light layer.</summary>
    public Color GetSurfaceColor_Func() => seaWhiteColor;
}
