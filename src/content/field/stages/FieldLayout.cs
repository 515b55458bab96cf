using ObjectType = Driftward.Game.FieldObject_Script.ObjectType;

namespace Driftward.Content;

/// <summary>Where things lie on a stage field, whatever world it is dressed for.</summary>
/// <param name="Island">The island's picture; null for a room.</param>
/// <param name="Water">
/// Clockwise outlines of the water and chasms that are painted into that picture. Feet keep less clear of a blunt corner than of a right
/// angle, so round a curve an outline lies a little outside the painted bank.
/// </param>
public sealed record FieldLayout(string Name, string? Island, Vector2[][] Water, params FieldLayout.Prop[] Props)
{
    public Template<Field_Stage_View_Script> View => new(() => Island is null ? FieldViews.Room(this) : FieldViews.Island(this));

    /// <summary>A slot for one of the world's objects.</summary>
    public sealed record Prop(ObjectType Type, float X, float Y);
}
