using System.Collections.Concurrent;
using System.Xml.Linq;

namespace Driftward.Platform;

/// <summary>A cut-out rig in an SVG file: parts that turn about pivots, cumulative skins, named bones and a portrait.</summary>
public sealed class Figure
{
    /// <summary>Pivots are in pixels from the feet, Y up. The parent is an index into <see cref="Parts"/>, or -1.</summary>
    public sealed record Part(string Name, Vector2 Pivot, int Parent);

    public sealed record Bone(Vector2 Point, int Part);

    /// <summary>Where every figure stands in its file, in pixels from the bottom left.</summary>
    public static readonly Vector2 Feet = new(128, 22);

    private const float FileHeight = 256;
    private static readonly string[][] SkinLadders = [["rare", "epic", "legend", "myth"], ["elite", "boss"]];
    private static readonly (string Bone, string Attribute)[] BoneAttributes =
        [("Fire_Pos", "data-fire"), ("Overhead_Pos", "data-overhead"), ("Hitted_Pos", "data-hit")];
    private static readonly ConcurrentDictionary<string, Figure> Named = [];

    private readonly ConcurrentDictionary<(string? Skin, string? Part, Rect? Crop), Sprite> cuts = [];
    private readonly Lazy<Rig> rig;

    private Figure(string name)
    {
        Name = name;
        rig = new Lazy<Rig>(() => Assets.Read($"art/{name}.svg", file => ReadRig(XElement.Load(file))));
    }

    /// <summary>Every figure that has been asked for.</summary>
    public static IEnumerable<Figure> Requested => Named.Values;

    /// <summary>The path under assets/art, without the extension.</summary>
    public string Name { get; }

    /// <summary>In drawing order.</summary>
    public IReadOnlyList<Part> Parts => rig.Value.Parts;

    public IReadOnlyDictionary<string, Bone> Bones => rig.Value.Bones;

    public static Figure Get(string name) => Named.GetOrAdd(name, static key => new Figure(key));

    public static Figure Get(string folder, Enum value) => Get($"{folder}/{AssetName.Of(value)}");

    /// <summary>The skin and those below it, whose groups all show together.</summary>
    public static string[] SkinsShownBy(string? skin) =>
        SkinLadders.FirstOrDefault(ladder => ladder.Contains(skin)) is { } found ? found[..(Array.IndexOf(found, skin) + 1)] : [];

    /// <summary>A "data-" attribute of the file's root, such as "plan" or "weapon".</summary>
    public string? Trait(string name) => rig.Value.Traits.GetValueOrDefault("data-" + name);

    /// <summary>The whole figure, standing still.</summary>
    public Sprite Still(string? skin = null) => Cut(skin, null, null);

    /// <summary>Head and shoulders.</summary>
    public Sprite Portrait(string? skin = null) => Cut(skin, null, rig.Value.Portrait);

    internal Sprite Cut(string? skin, string? part, Rect? crop) =>
        cuts.GetOrAdd((skin, part, crop), static (key, name) => new Sprite(name, key.Skin, key.Part, key.Crop), Name);

    private static Rig ReadRig(XElement root)
    {
        var groups = root.Elements().Where(element => element.Name.LocalName == "g" && element.Attribute("id") is not null).ToList();
        int IndexOf(string? id) => groups.FindIndex(group => (string?)group.Attribute("id") == id);
        Vector2 Point(string text) =>
            Sprite.Numbers(Sprite.Words(text).Take(2)) is [var x, var y] ? new Vector2(x, FileHeight - y) - Feet : Vector2.Zero;

        var parts = groups.Select(group => new Part(
            (string)group.Attribute("id")!,
            Point((string?)group.Attribute("data-pivot") ?? ""),
            IndexOf((string?)group.Attribute("data-parent"))));
        var traits = root.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value);
        var bones = new Dictionary<string, Bone>();
        foreach (var (bone, attribute) in BoneAttributes)
            if (traits.TryGetValue(attribute, out string? text)) bones[bone] = new Bone(Point(text), IndexOf(Sprite.Words(text)[^1]));
        var box = Sprite.Numbers(Sprite.Words(traits.GetValueOrDefault("data-portrait", "48 24 160 160")));
        return new Rig([.. parts], bones, traits, new Rect(box[0], box[1], box[2], box[3]));
    }

    private sealed record Rig(Part[] Parts, Dictionary<string, Bone> Bones, Dictionary<string, string> Traits, Rect Portrait);
}
