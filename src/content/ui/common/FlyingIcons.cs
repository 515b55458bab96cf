/*
 * Sets up the manager of the flying icons with their pool entry and its ranges of flight time and
 * push.
 */
namespace Driftward.Content;

/// <summary>The layer on which earned items fly to their counters.</summary>
public static class FlyingIcons
{
    public static UI_Curve_Manager Build(Node canvas) => canvas.Add(new UI_Curve_Manager
    {
        poolingData_Resource = PoolCatalogue.Entry(PoolingType.UI_Curve_Resource, Template, preload: 20),
        curveTime_min = .55f, curveTime_max = .85f, pushPower_min = 220, pushPower_max = 440,
    });

    /// <summary>
    /// Add returns the script, and its Node leads back to the root that the pool needs.
    /// </summary>
    private static Node Template()
    {
        var root = new Node("FlyingIcon");
        return root.Add(new UI_Curve_Resource_Script { resourceImg = Kit.Icon(root, null, 88) }).Node;
    }
}
