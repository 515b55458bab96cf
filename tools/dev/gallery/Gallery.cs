using Driftward.Desktop;

namespace Driftward.Dev;

/// <summary>Takes a chapter's pictures, and notes every label in them that does not fit, runs into another or lacks a glyph.</summary>
public sealed class Gallery(GameDriver game, string pathPrefix, List<string> problems)
{
    public GameDriver Game => game;

    /// <summary>Lets the screen settle, then saves it.</summary>
    public void Shot(string name, double settleSeconds = .6)
    {
        game.Wait(settleSeconds);
        game.Shot($"{pathPrefix}-{name}.png");
        NoteOverlaps();
        NoteCovers();
        foreach (var label in Sight.Labels)
        {
            string text = RichText.Strip(label.Text).ReplaceLineEndings(" ");
            if (label.Overflows) Note(label, $"does not fit {label.Node.Size.X:0} x {label.Node.Size.Y:0}: \"{text}\"");

            // Combat numbers grow and shrink as they fly.
            float height = label.SmallestLetter * Math.Abs(label.Node.Scale.Y);
            if (height < Kit.SmallestText - .5f && label.Node.GetAbove<Canvas>()!.Order > CanvasOrder.FieldMarks)
                Note(label, $"is only {height:0} pixels high: \"{text}\"");
            if (text.EnumerateRunes().Any(rune => !Glyph.IsSpace(rune.Value) && !Typefaces.Installed.Has(rune.Value)))
                Note(label, $"lacks a glyph: \"{text}\"");
        }
    }

    /// <summary>Taps its way to a screen, takes its picture, and taps on if a way is given.</summary>
    public void Visit(string way, string name, string? wayOn = null)
    {
        game.Tap(way);
        Shot(name);
        if (wayOn is not null) game.Tap(wayOn);
    }

    /// <summary>Fills as many contact sheets as the items need, a cell each.</summary>
    public void Sheets<T>(
        string name, int columns, int rows, IEnumerable<T> items, Func<T, string> caption, Action<Node, T> build,
        double settleSeconds = 0, Color? ground = null)
    {
        foreach (var (index, page) in items.Chunk(columns * rows).Index())
        {
            using var sheet = new Sheet(columns, rows, ground);
            foreach (var item in page) build(sheet.Add(caption(item)), item);
            game.Wait(settleSeconds);
            game.Shot($"{pathPrefix}-{name}-{index + 1}.png");
        }
    }

    public void Strip(string name, Strip strip) => strip.Save(game, $"{pathPrefix}-{name}.png");

    /// <summary>The part of a label's box that its letters fill, less the air above and below them.</summary>
    private static Rect InkOf(Label label)
    {
        var (box, size) = (label.Node.WorldRect, label.TextSize * Vector2.Abs(label.Node.Scale));
        var corner = box.Min + (box.Size - size) * label.Align;
        float air = Math.Min(size.Y, label.Size * Math.Abs(label.Node.Scale.Y)) * .15f;
        return new Rect(corner.X, corner.Y + air, size.X, size.Y - 2 * air);
    }

    /// <summary>Only among the labels of one widget, as a screen may well lie over another.</summary>
    private void NoteOverlaps()
    {
        foreach (var siblings in Sight.Labels.GroupBy(label => label.Node.Parent))
        {
            foreach (var (index, label) in siblings.Index())
            {
                if (siblings.Skip(index + 1).FirstOrDefault(other => InkOf(other).Overlaps(InkOf(label))) is { } hit)
                    Note(label, $"runs into \"{RichText.Strip(hit.Text)}\": \"{RichText.Strip(label.Text)}\"");
            }
        }
    }

    /// <summary>Reports the words of which a button or a ribbon of the same screen leaves only a part.</summary>
    private void NoteCovers()
    {
        var nodes = Sight.Nodes.ToList();
        foreach (var label in Sight.Labels)
        {
            var (ink, screen) = (Seen(label.Node, InkOf(label)), ScreenOf(label.Node));
            var cover = nodes.Skip(nodes.IndexOf(label.Node)).FirstOrDefault(node =>
                (node.Name.StartsWith("ribbon-", StringComparison.Ordinal)
                    || node.Name.StartsWith("button-", StringComparison.Ordinal) && node.Parent!.Name == "face")
                && !label.Node.IsUnder(node.Parent!) && ScreenOf(node) == screen
                && Seen(node, node.WorldRect).Intersect(ink) is { Width: > 1, Height: > 1 } hidden
                && Vector2.Distance(hidden.Size, ink.Size) > 1);
            if (cover is not null) Note(label, $"is partly under {Sight.NameOf(cover)}: \"{RichText.Strip(label.Text)}\"");
        }

        static Rect Seen(Node node, Rect rect) =>
            node.Parent?.GetAbove<Clipper>() is { } clipper ? rect.Intersect(clipper.Node.WorldRect) : rect;

        static Node? ScreenOf(Node node)
        {
            var screen = node;
            while (screen is not null && screen.Parent?.Name != screen.Name + "Root") screen = screen.Parent;
            return screen;
        }
    }

    private void Note(Label label, string problem)
    {
        string line = $"{Sight.NameOf(label.Node.Parent!)} {problem}";
        if (!problems.Contains(line)) problems.Add(line);
    }
}
