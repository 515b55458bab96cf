using System.Xml.Linq;
using Svg.Skia;

namespace Driftward.Desktop;

/// <summary>Paints sprites from their SVG files. Safe on any thread.</summary>
internal static class SvgArt
{
    public static Raster Paint(Sprite sprite, float scale)
    {
        // Made out here, a missing library is not taken for a broken picture.
        using var svg = new SKSvg();
        return Assets.Read(sprite.File, file =>
        {
            var picture = svg.FromSvg(Select(XElement.Load(file), sprite).ToString(SaveOptions.DisableFormatting))
                ?? throw new FormatException("it is not an SVG picture");
            return Raster.Paint(sprite.Size, scale, trim: sprite.Part is not null, canvas =>
            {
                if (sprite.Crop is { } crop) canvas.Translate(-crop.X, -crop.Y);
                canvas.DrawPicture(picture);
            });
        });
    }

    /// <summary>The file as the sprite shows it: one part or all, in its skin, a unit of the view box to a pixel.</summary>
    private static XElement Select(XElement root, Sprite sprite)
    {
        string[] box = ((string?)root.Attribute("viewBox"))?.Split(' ') ?? throw new FormatException("the viewBox is missing");
        root.SetAttributeValue("width", box[2]);
        root.SetAttributeValue("height", box[3]);

        string[] skins = Figure.SkinsShownBy(sprite.Skin);
        foreach (var group in root.Descendants().Where(element => skins.Contains((string?)element.Attribute("class"))))
            group.SetAttributeValue("display", null);

        var unseen = root.Descendants().Where(element => (string?)element.Attribute("display") == "none")
            .Concat(root.Elements().Where(element => sprite.Part is not null && IsPart(element) && IdOf(element) != sprite.Part));
        string shown = string.Concat(
            root.Descendants().Except(unseen.DescendantsAndSelf()).Attributes().Select(attribute => attribute.Value));
        foreach (var element in unseen.ToList())
        {
            // Parsing is most of the cost, so what is not shown goes, unless something that is shown borrows a shape from it.
            bool isBorrowedFrom = element.Descendants().Any(inner => IdOf(inner) is { } id && shown.Contains('#' + id));
            if (isBorrowedFrom) element.SetAttributeValue("display", "none");
            else element.Remove();
        }
        return root;
    }

    private static bool IsPart(XElement element) => element.Name.LocalName == "g" && IdOf(element) is not null;

    private static string? IdOf(XElement element) => (string?)element.Attribute("id");
}
