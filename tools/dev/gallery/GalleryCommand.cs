/*
 * Finds the chapters by reflection, plays the chosen ones in order of name, and saves their
 * pictures under the given directory. One list of problems passes through Show into each Gallery,
 * and whether it is empty at the end decides between exit code 0 and 1.
 */
namespace Driftward.Dev;

/// <summary>Draws every chapter with the real renderer.</summary>
public static class GalleryCommand
{
    public static int Run(string directory, LanguageType language, string? only)
    {
        var chapters = typeof(IChapter).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IChapter)))
            .Select(type => (IChapter)Activator.CreateInstance(type)!).OrderBy(chapter => chapter.Name).ToList();
        // The filter is a prefix that heeds case, and null chooses every chapter.
        var chosen = chapters.FindAll(chapter => chapter.Name.StartsWith(only ?? "", StringComparison.Ordinal));
        // When nothing matches, the list of names is itself a problem, so it is printed and the
        // run returns 1.
        List<string> problems = chosen.Count > 0
            ? []
            : [$"The chapters are: {string.Join(", ", chapters.Select(chapter => chapter.Name))}."];
        foreach (var chapter in chosen)
        {
            Console.WriteLine(chapter.Name);
            // A failing chapter keeps the problems it has already noted, and the next one still
            // runs. Only a StartupException ends the whole run.
            try { Show(chapter, Path.Combine(directory, chapter.Name), language, problems); }
            catch (Exception failure) when (failure is not StartupException) { problems.Add($"{chapter.Name}: {failure}"); }
        }
        problems.ForEach(Console.Error.WriteLine);
        return problems.Count == 0 ? 0 : 1;
    }

    private static void Show(IChapter chapter, string pathPrefix, LanguageType language, List<string> problems) => Fresh.Run(() =>
    {
        var setup = chapter.Setup;
        // The language asked for replaces whatever the chapter's own setup holds.
        GameDriver.PlayHere(setup with { Language = language }, game => chapter.Show(new Gallery(game, pathPrefix, problems)));
    });
}
