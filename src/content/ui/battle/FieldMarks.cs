/*
 * Builds the small marks that go with characters on the field, each a node with the script that
 * will run it. Sprites, fills and places are left to those scripts. The exclamation is made
 * through a pool entry, and its clip ends by calling its script's deactivate method.
 */
namespace Driftward.Content;

/// <summary>What follows characters about the field: health bars, status icons and emotion bubbles.</summary>
public static class FieldMarks
{
    /// <summary>
    /// Shared by the row and its icons, so that an icon fits the row's height.
    /// </summary>
    private const float StatusSize = 48;

    public static UI_CharEmotion_Manager Emotions(Node canvas) => canvas.AddChild("Emotions").Add(new UI_CharEmotion_Manager
    {
        poolingData_exclamation = PoolCatalogue.Entry(PoolingType.UI_CharEmotion_Exclamation, Exclamation),
    });

    /// <summary>Lies on its target's feet, which fits every size of body. Any lower, it would cross the face of one in front.</summary>
    public static Node HealthBar()
    {
        var root = new Node("HealthBar");
        // The health gauge spans -3 to 15 and the shield gauge -15 to -1, so they overlap by 2 and
        // read as one bar. The shield is made first and lies beneath.
        UI_FieldCharHpBar_Script.Gauge Bar(Color color, float y, float height)
        {
            var gauge = Kit.Gauge(root, color, 80, height).At(0, y);
            return new(gauge.Node, gauge.Fill);
        }

        return root.Add(
            new UI_FieldCharHpBar_Script { shieldGaugeClass = Bar(Palette.Ice, -8, 14), hpGaugeClass = Bar(Palette.Green, 6, 18) }).Node;
    }

    public static Node StatusRow()
    {
        var root = new Node("Statuses");
        return root.Add(new UI_AbnormalElemGroup_Script { groupTrf = Kit.Row(root, 0, StatusSize, 2).At(0, 28) }).Node;
    }

    /// <summary>
    /// Both images start empty. The arrow hangs 4 over the icon's corner.
    /// </summary>
    public static Node StatusIcon()
    {
        var root = new Node("Status").Sized(StatusSize, StatusSize);
        return root.Add(new UI_AbnormalElem_Script
        {
            iconImg = Kit.Icon(root, null, StatusSize), arrowImg = Kit.Icon(root, null, 28).BottomRight(-4, -4),
        }).Node;
    }

    private static Node Exclamation()
    {
        var root = new Node("Exclamation");
        var bubble = Kit.Icon(root, "ui/burst", 96).Node;
        Kit.Icon(bubble, "icons/symbols/exclamation", 60);
        var emotion =
            root.Add(new UI_CharEmotion_Script { charEmotionType = CharEmotionType.Exclamation, ani = root.Add(new ClipPlayer()) });
        // The bubble pops up to 1.3, rests at 1 until .85 s and shrinks to nothing before the
        // script is told to deactivate it. The player isn't set to play on show, so something must
        // start it each time.
        emotion.ani.Add(new Clip("Exclamation", 1)
            .Scale(bubble, Curve.Smooth((0, 0), (.12f, 1.3f), (.24f, 1), (.85f, 1), (1, 0)))
            .OnEnd(emotion.CallAni_Deactivate_Func));
        return root;
    }
}
