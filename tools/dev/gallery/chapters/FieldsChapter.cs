/*
 * Builds field views far from the running game and photographs them a page at a time. Show sorts
 * the distinct layouts into islands and rooms, and Grid lays out, frames and then destroys one
 * page.
 */
namespace Driftward.Dev;

/// <summary>Every layout, dressed for each kind of world, and the rooms of the towers and the dungeon.</summary>
public sealed class FieldsChapter : IChapter
{
    /// <summary>
    /// Far enough to the side that the game's own field stays out of the picture.
    /// </summary>
    private static readonly Vector2 Elsewhere = new(-200, 0);

    public string Name => "fields";

    public void Show(Gallery gallery)
    {
        foreach (var canvas in Canvas.All) canvas.Node.Opacity = 0;
        // Several designs may share a view, so they are told apart by the name of its sample node.
        // True holds the islands, false the rooms.
        var layouts = LevelDesigns.All.DistinctBy(design => design.viewClass.Sample.Node.Name).Select(design => design.viewClass)
            .ToLookup(view => view.Sample is Field_Stage_Island_View_Script);

        foreach (var (index, theme) in FieldTheme.All.Index())
            Grid(gallery, AssetName.Of(theme.World), 3, new Vector2(12, 15),
                layouts[true].Select(view => (view, theme.World, StageType.Normal, index % 3)));

        (WorldType World, StageType Type)[] rooms =
        [
            (WorldType.Volcano, StageType.InfiniteTower), (WorldType.Snow, StageType.InfiniteTower),
            (WorldType.Grass, StageType.InfiniteTower), (WorldType.Grass, StageType.EquipDungeon),
        ];
        // For the four rooms i % 3 % 2 gives 0, 1, 0, 0, so two room layouts must exist.
        Grid(gallery, "rooms", 2, new Vector2(11.2f, 19.9f),
            rooms.Select((room, i) => (layouts[false].ElementAt(i % 3 % 2), room.World, room.Type, 0)));
    }

    private static void Grid(
        Gallery gallery, string name, int side, Vector2 cell,
        IEnumerable<(Template<Field_Stage_View_Script> View, WorldType World, StageType Type, int Grade)> fields)
    {
        var page = Node.Create("Fields");
        foreach (var (i, field) in fields.Index())
        {
            var view = page.AddChild(field.View.Build()).Get<Field_Stage_View_Script>()!;
            // Centres the grid: with a side of 3, field 5 has column 2 and row 1, less (1, 1), so
            // it stands one cell beside the middle.
            view.Node.Position = Elsewhere + cell * (new Vector2(i % side, i / side) - new Vector2((side - 1) / 2f));
            view.SetData_Func(field.World, field.Type, field.Grade);
        }
        CameraSystem_Manager.Instance.SetCameraPosImmediately_Func(Elsewhere);
        Camera.Main!.HalfHeight = side * cell.X / 2 * Canvas.Size.Y / Canvas.Size.X;
        gallery.Shot(name);
        // The next page is built at the same place.
        page.Destroy();
    }
}
