using System.Collections.Concurrent;
using System.Globalization;
using System.Xml;

namespace Driftward.Platform;

/// <summary>An SVG file under assets/art, or a cut from a <see cref="Figure"/>. The file is not touched until it is needed.</summary>
public sealed class Sprite : Picture
{
    private static readonly ConcurrentDictionary<string, Sprite> Named = [];
    private readonly Lazy<Header> header;

    internal Sprite(string name, string? skin = null, string? part = null, Rect? crop = null)
    {
        (Name, Skin, Part, Crop) = (name, skin, part, crop);
        header = new Lazy<Header>(ReadHeader);
    }

    /// <summary>Every whole-file sprite that has been asked for.</summary>
    public static IEnumerable<Sprite> Requested => Named.Values;

    /// <summary>The path under assets/art, without the extension.</summary>
    public string Name { get; }

    public string File => $"art/{Name}.svg";

    /// <summary>The figure's skin to show, with all the skins below it.</summary>
    public string? Skin { get; }

    /// <summary>The one rig part to show.</summary>
    public string? Part { get; }

    /// <summary>The region to show, in the file's own coordinates (Y down).</summary>
    public Rect? Crop { get; }

    public override Vector2 Size => Crop?.Size ?? header.Value.Size;

    /// <summary>The point that stands on the node, in pixels from the bottom left.</summary>
    public Vector2 Pivot => Crop is null ? header.Value.Pivot : Size / 2;

    /// <summary>The nine-slice borders: left, top, right, bottom.</summary>
    public Vector4 Borders => header.Value.Borders;

    public static Sprite Get(string name) => Named.GetOrAdd(name, static key => new Sprite(key));

    /// <summary>The picture in a folder that is named after an enumeration value.</summary>
    public static Sprite Get(string folder, Enum value) => Get($"{folder}/{AssetName.Of(value)}");

    public override string ToString() => Name;

    internal static float[] Numbers(IEnumerable<string> words) =>
        [.. words.Select(word => float.Parse(word, CultureInfo.InvariantCulture))];

    internal static string[] Words(string text) => text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);

    private Header ReadHeader()
    {
        try
        {
            return Assets.Read(File, file =>
            {
                using var reader = XmlReader.Create(file);
                reader.MoveToContent();
                float[]? Attribute(string name) => reader.GetAttribute(name) is { } text ? Numbers(Words(text)) : null;
                var box = Attribute("viewBox") ?? throw new FormatException("the viewBox is missing");
                var size = new Vector2(box[2], box[3]);
                var pivot = Attribute("data-pivot") is [var x, var y] ? new Vector2(x, size.Y - y) : size / 2;
                return new Header(size, pivot, Attribute("data-slice") is { } borders ? new Vector4(borders) : default);
            });
        }
        catch (AssetException exception)
        {
            Log.Error(exception.Message);
            return new Header(Vector2.One, Vector2.Zero, default);
        }
    }

    private sealed record Header(Vector2 Size, Vector2 Pivot, Vector4 Borders);
}
