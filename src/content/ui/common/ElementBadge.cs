/*
 * Builds an element badge of a requested size and hands its two images to a script.
 */
namespace Driftward.Content;

/// <summary>An element's icon in a halo of its colour.</summary>
public static class ElementBadge
{
    private const float IconSize = 128;

    public static UI_ElementalInfo_Script Build(Node parent, float size)
    {
        var badge = Kit.Box(parent, "element", size, size);
        var halo = Kit.Icon(badge, "ui/glow", size * 1.3f);
        // A size of 200 scales the icon by 200 / 128 = 1.5625, with a halo of 260.
        var icon = Kit.Icon(badge, null, IconSize).Scaled(size / IconSize);
        return badge.Add(new UI_ElementalInfo_Script { elementalImg = icon, elementalBgImg = halo });
    }
}
