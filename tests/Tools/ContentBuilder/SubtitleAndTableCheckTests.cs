/*
 * Writes small subtitle scripts and tables into a temporary content folder and builds it with the
 * subtitle, table and asset steps together. Two tests compare the reported problems, and the third
 * reads the converted script back from the pack.
 */
using System.IO;
using System.Linq;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests the content builder's checks of subtitle scripts and CSV tables, and the conversion of the scripts.</summary>
public sealed class SubtitleAndTableCheckTests : FlowTestBase
{
    private readonly ContentFolder _content;

    public SubtitleAndTableCheckTests() => _content = Own(new ContentFolder());

    [Fact]
    public void ContentBuildReportsSubtitlesThatTheProgramCannotReadCompletely()
    {
        _content.Write("good.ass", "[Events]\nFormat: Layer\n");
        _content.Write("windows.ass", "[Events]\r\nFormat: Layer\r\n");
        _content.Write("broken.ass", "[Events]\nDialogue: 0,0\n");
        // The correct script must cause no problem. The problems are expected in the order of the
        // paths, not in that of writing.
        Assert.Equal(
            [
                "content/broken.ass: the events can't be read: ASS data is corrupted!",
                "content/windows.ass: the line ends must be LF alone, or the program reads beyond the events",
            ],
            Build().Problems.Select(static problem => problem.ToString()));
    }

    [Fact]
    public void ContentBuildReportsATableThatTheProgramCannotReadCompletely()
    {
        _content.Write("texts.csv", "# a 5\" screen\na,\"two\nlines\"\nb,number #1\n");
        Assert.Equal("content/texts.csv(4): a \"#\" drops the whole row", Build().Problems.Single().ToString());
    }

    [Fact]
    public void SubtitleScriptBecomesATextAsset()
    {
        _content.Write("assets/songs/ducks.ass", "[Events]\n");
        Assert.Empty(Build().Problems);
        using var pack = new PackFile(Path.Combine(_content.Output, "content.pack"));
        // The asset's path has neither the "assets/" folder nor the extension.
        var script = pack.Find("songs/ducks", nameof(TextAsset))!.Value;
        Assert.Equal("[Events]\n"u8, pack.Read(script));
    }

    private ContentReport Build() => _content.Build(new SubtitleStep(), new TableStep(), new AssetStep());
}
