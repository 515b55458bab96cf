using System.Globalization;
using System.Text;

namespace Driftward.Platform;

/// <summary>Reads the tags b, size=N, color=#RRGGBB and #RRGGBBAA, nested and in any letter case. Anything else is plain text.</summary>
public static class RichText
{
    /// <summary>Size and colour are null where no tag sets them.</summary>
    public readonly record struct Letter(int CodePoint, float? Size, Color? Color);

    public static void Parse(ReadOnlySpan<char> text, float baseSize, List<Letter> letters)
    {
        letters.Clear();
        Stack<float>? sizes = null;
        Stack<Color>? colors = null;
        while (!text.IsEmpty)
        {
            if (text[0] == '<' && text.IndexOf('>') is > 1 and var end && TryApply(text[1..end], baseSize, sizes ??= [], colors ??= []))
            {
                text = text[(end + 1)..];
                continue;
            }
            Rune.DecodeFromUtf16(text, out var rune, out int length);
            text = text[length..];
            if (rune.Value != '\r')
                letters.Add(new Letter(rune.Value, sizes?.Count > 0 ? sizes.Peek() : null, colors?.Count > 0 ? colors.Peek() : null));
        }
    }

    public static string Strip(string text)
    {
        List<Letter> letters = [];
        Parse(text, 1, letters);
        return string.Concat(letters.Select(letter => char.ConvertFromUtf32(letter.CodePoint)));
    }

    private static bool TryApply(ReadOnlySpan<char> tag, float baseSize, Stack<float> sizes, Stack<Color> colors)
    {
        const StringComparison AnyCase = StringComparison.OrdinalIgnoreCase;
        if (tag.Equals("/size", AnyCase)) sizes.TryPop(out _);
        else if (tag.Equals("/color", AnyCase)) colors.TryPop(out _);
        else if (Color.TryParse(tag.StartsWith("color=", AnyCase) ? tag[6..] : tag, out var color)) colors.Push(color);
        else if (tag.StartsWith("size=", AnyCase) && float.TryParse(tag[5..].TrimEnd('%'), CultureInfo.InvariantCulture, out float size))
            sizes.Push(tag[^1] == '%' ? baseSize * size / 100 : size);
        // The one typeface is already heavy, so bold is accepted and changes nothing.
        else return tag.Equals("b", AnyCase) || tag.Equals("/b", AnyCase);
        return true;
    }
}
