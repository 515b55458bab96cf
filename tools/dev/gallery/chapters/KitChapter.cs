/*
 * Pictures the widget sampler on a sheet that is disposed before the next ones begin, then draws
 * the .svg files of three art folders as icons captioned with their file names.
 */
namespace Driftward.Dev;

/// <summary>The widget kit, and every picture that is not a figure.</summary>
public sealed class KitChapter : IChapter
{
    public string Name => "kit";

    public void Show(Gallery gallery)
    {
        using (var sheet = new Sheet())
        {
            KitSampler.Build(sheet.Page);
            gallery.Shot("widgets");
        }
        foreach (string folder in (string[])["icons", "shop", "ui"])
        {
            gallery.Sheets(folder, 7, 11, Assets.List($"art/{folder}", ".svg"), Path.GetFileName,
                (cell, name) => Kit.Icon(cell, $"{folder}/{name}", 136));
        }
    }
}
