/*
 * Builds three parts of the main scene under the parent node they are given: the field's router
 * with its stage, lobby and item managers, the camera with its darkness and shakes, and the
 * player's order control with its touch marker. Each builder adds the child nodes first and
 * attaches the manager last, so the manager starts out with its references set.
 */
using static Driftward.Content.FieldArt;
using static Driftward.Game.CameraSystem_Manager;

namespace Driftward.Content;

/// <summary>The field's managers in the main scene.</summary>
public static class FieldScene
{
    public static FieldSystem_Manager BuildRouter(Node parent)
    {
        var node = parent.AddChild("Field");
        return node.Add(new FieldSystem_Manager
        {
            stageSystemManager = node.AddChild("Stage").Add(new StageSystem_Manager()),
            field_Lobby_Manager = LobbyField.Build(node),
            fieldItemControl_Manager = FieldItems.Build(node),
        });
    }

    public static CameraSystem_Manager BuildCamera(Node parent)
    {
        // The darkness hangs under the camera's node and so moves with it. Its offset of 15 is
        // half its height of 30; change the two together.
        var node = parent.AddChild("Camera");
        return node.Add(new CameraSystem_Manager
        {
            thisCamera = node.Add(new Camera()),

            // It covers the ground and the stage map's idle islands, and leaves everybody who stands on the field lit.
            blackBgSRder = node.AddChild("Darkness", 0, 15).Add(new TiledView
            {
                Size = new Vector2(20, 30), Color = Color.Hex(0x1A1230), Order = 0,
            }),
            black_startFade = .38f,
            black_delayTime = .5f,
            black_fadeTime = .3f,
            followTime = 2.6f,
            shakePresetDic = new()
            {
                [ShakeType.Small] = new ShakePreset(.06f, .18f),
                [ShakeType.Medium] = new ShakePreset(.13f, .28f),
                [ShakeType.Large] = new ShakePreset(.24f, .42f),
            },
        });
    }

    public static UserControl_Manager BuildOrders(Node parent)
    {
        const float Seconds = 1.3f;
        var node = parent.AddChild("Orders");
        var pivot = node.AddChild("Marker");
        var ground = pivot.AddChild("Ground");
        // Flattens the ring into an ellipse that seems to lie on the ground. The pin hangs under
        // the pivot instead, so it keeps its shape.
        ground.LocalScale = new Vector2(1, .55f);
        var ring = ground.AddChild("Ring").Add(new RingSector { InnerRadius = .62f, OuterRadius = .76f, Order = OrderAt(0) });
        var pin = Draw(pivot, "icons/symbols/pin", DrawLayer.Main, OrderAt(0) + 1);
        // Dividing the picture by its own height makes the pin one unit tall, whatever the size of
        // the file.
        pin.PixelsPerUnit = pin.Sprite!.Size.Y;

        var player = pivot.Add(new ClipPlayer());
        // The player comes before the marker, which holds it, and the clip comes after, since its
        // end calls back into the marker.
        var marker = node.Add(new UserFieldTouch_Script { ani = player, spriteRenderArr = [ring, pin], pivotTrf = pivot });
        // The pin falls from 1.4 to .45 in .14 seconds, bounces to .75 and settles at .48. The
        // fade fills the last .3 seconds, from 1.0 to 1.3, so it follows if Seconds changes.
        player.Add(new Clip("Mark", Seconds)
            .Move(pin.Node, 0, Curve.Smooth((0, 1.4f), (.14f, .45f), (.3f, .75f), (.46f, .48f)))
            .Scale(ring.Node, Curve.Smooth((0, .2f), (.3f, 1.1f), (Seconds, .9f)))
            .Fade(pivot, Curve.Linear((Seconds - .3f, 1), (Seconds, 0)))
            .OnEnd(marker.CallAni_Func));
        return node.Add(new UserControl_Manager { userFieldTouchClass = marker });
    }
}
