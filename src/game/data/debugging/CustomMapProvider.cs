namespace Driftward.Game;

/// <summary>For trying out path finding: gives the current field a square map with a square obstacle in its middle.</summary>
public sealed class CustomMapProvider : Component
{
    protected override void OnShown()
    {
        Vector2[] outline = [new(-10, -10), new(10, -10), new(10, 10), new(-10, 10)];
        Vector2[] obstacle = [new(-5, -5), new(-5, 5), new(5, 5), new(5, -5)];
        var map = new NavMap2D_Script.PolyMap(outline, [new NavMap2D_Script.Polygon(obstacle)]);
        FieldSystem_Manager.Instance.GetNavMapClass_Func().SetCustomMap(map);
    }
}
