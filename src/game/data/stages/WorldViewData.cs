/*
 * Takes the look of a theme out of its tool data once, at construction, so that readers need only
 * this object.
 */
namespace Driftward.Game;

/// <summary>The sea and islands of a world theme.</summary>
public sealed class WorldViewData(DataTool_World_Script look)
{
    public readonly WorldType worldType = look.worldType;
    public readonly int islandNum = look.islandNum;
    public readonly Color seaColor = look.GetSeaColor_Func();
    public readonly Color seaWhiteColor = look.GetSurfaceColor_Func();
    public readonly Color islandColor_WhiteColor = look.islandSurfaceColor;
}
