/*
 * Tests how Settings loads its file, how EventFile limits its size and which addresses Services
 * accepts as links. The settings and event tests work on real files in a temporary folder that is
 * deleted afterwards. Loading has a side effect they depend on: it writes the defaults out when
 * the file is missing or empty, so a second load reads what the first wrote.
 */
using System.Text.Json;
using Driftward.Desktop;

namespace Driftward.Tests;

public sealed class SettingsAndEventsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("driftward-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheDefaultsAreWrittenOutAndAPartialFileKeepsTheRest(bool wasLeftEmpty)
    {
        if (wasLeftEmpty) File.WriteAllText(Path.Combine(folder, Settings.FileName), "");
        var defaults = Settings.Load(folder).Services;
        Assert.Equal(StoreFlavour.Android, Settings.Load(folder).Services.Flavour);

        // Only the flavour is given, so the advertisement unit compared below has to come from the
        // defaults.
        File.WriteAllText(Path.Combine(folder, Settings.FileName), """{ "services": { "flavour": "ios" } }""");

        Assert.Equal(defaults.IosAdUnit, Settings.Load(folder).Services.AdUnit);
    }

    /// <summary>
    /// The cases are cut-off text, an unknown flavour, a null section and a null document. The word
    /// SECRET sits where a parser's own message might repeat it.
    /// </summary>
    [Theory]
    [InlineData("""{ "services": { "adSdkKey": "SECRET }""")]
    [InlineData("""{ "services": { "flavour": "SECRET" } }""")]
    [InlineData("""{ "services": null }""")]
    [InlineData("null")]
    public void ABrokenFileIsNamedWithoutQuotingIt(string text)
    {
        File.WriteAllText(Path.Combine(folder, Settings.FileName), text);

        var message = Assert.Throws<StartupException>(() => Settings.Load(folder)).Message;

        Assert.Contains(Settings.FileName, message);
        Assert.DoesNotContain("SECRET", message);
    }

    [Fact]
    public void TheEventFileStaysBoundedAndKeepsItsNewestLinesWhole()
    {
        var path = Path.Combine(folder, EventFile.FileName);
        var events = new EventFile(path, TimeProvider.System, maxBytes: 2000);

        for (var i = 0; i < 100; i++)
            events.Append("analytics", "Tick", [new("Number", i)]);

        var numbers = File.ReadLines(path)
            .Select(line => JsonElement.Parse(line).GetProperty("parameters").GetProperty("Number").GetInt32());
        // The lower bound shows that making room does not empty the file.
        Assert.InRange(new FileInfo(path).Length, 500, 2000);
        // What remains must be an unbroken run that ends at 99. A line cut in half would already
        // have failed to parse.
        Assert.Equal(Enumerable.Range(0, 100).TakeLast(numbers.Count()), numbers);
    }

    [Theory]
    [InlineData("https://example.org/privacy", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("--version", false)]
    [InlineData("", false)]
    public void OnlyWebAddressesAreLinks(string address, bool isLink) => Assert.Equal(isLink, Services.IsLink(address));
}
