/*
 * Builds the chest with its gold piles, opening clip, obstacle and hand-in area. The closed and
 * open chests are two pictures on one node, and the clip swaps them while it squashes that node.
 * Storage_View_Script holds the piles and the player, and Storage_Script holds that view together
 * with the areas.
 */
using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The chest at the stern, between its growing piles of gold.</summary>
public static class StorageBox
{
    /// <summary>
    /// The pictures are numbered from 0, so this needs gold-pile-0 to gold-pile-4.
    /// </summary>
    private const int PileNum = 5;
    /// <summary>
    /// Y sets both the chest's place and its draw order. The piles take one order less and so lie
    /// behind it.
    /// </summary>
    private const float Y = -4.45f, Opens = .22f;

    public static Storage_Script Build(Node parent)
    {
        var node = parent.AddChild("Storage", 0, Y);
        var view = node.AddChild("View");
        var chest = view.AddChild("Chest");
        var closed = Draw(chest, "lobby/storage-box-closed", DrawLayer.Main, OrderAt(Y));
        var open = Draw(chest, "lobby/storage-box-open", DrawLayer.Main, OrderAt(Y));
        var player = view.Add(new ClipPlayer());
        var look = view.Add(new Storage_View_Script
        {
            goldGroupObjArr =
            [
                .. Enumerable.Range(0, PileNum).Select(step => Draw(view, $"lobby/gold-pile-{step}", DrawLayer.Main, OrderAt(Y) - 1).Node),
            ],
            boxAnim = player,
        });
        // Both pictures swap and the event fires at Opens, between the squash at .16 and the
        // stretch at .3, so the motion hides the change. The view script must exist by now, as the
        // event calls it.
        player.Add(new Clip("Open", .6f)
            .Show(closed.Node, 0, Opens)
            .Show(open.Node, Opens)
            .Scale(chest, Curve.Smooth((0, 1), (.16f, 1.14f), (.3f, .93f), (.6f, 1)),
                Curve.Smooth((0, 1), (.16f, .82f), (.3f, 1.16f), (.6f, 1)))
            .Event(Opens, look.CallAni_BoxOpen_Func));

        return node.Add(new Storage_Script
        {
            viewClass = look,
            navObstacleClass = Obstacle(node, Box(-.8f, 0, .8f, 1.15f)),
            boxCol = Area(node, "HandIn", Rect.Between(new(-.9f, 0), new(.9f, 1.5f))),
        });
    }
}
