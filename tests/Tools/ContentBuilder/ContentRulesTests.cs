/*
 * Checks the rules for subtitle scripts and tables, and that a script reaches the assets as text.
 * Each test writes files below a temporary "content" folder and runs the subtitle, table and asset
 * steps together on them.
 */
using System.IO;
using System.Linq;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>What the content builder asks of subtitle scripts and tables.</summary>
public sealed class ContentRulesTests : FlowTestBase
{
    private readonly string _folder = Directory.CreateTempSubdirectory("rules").FullName;

    public override void Dispose()
    {
        // The folder goes first, then the base class cleans up its own things.
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void NamesWhatTheProgramWouldLose()
    {
        Write("good.ass", "[Events]\nFormat: Layer\n");
        Write("windows.ass", "[Events]\r\nFormat: Layer\r\n");
        Write("broken.ass", "[Events]\nDialogue: 0,0\n");
        Write("texts.csv", "# a remark\na,\"two\nlines\"\nb,number #1\n");
        Assert.Equal(
            [
                "content/broken.ass: the events can't be read: ASS data is corrupted!",
                "content/texts.csv(4): a \"#\" drops the whole row",
                "content/windows.ass: the line ends must be LF alone, or the program reads beyond the events",
            ],
            Build().Problems.Select(static problem => problem.ToString()));
    }

    [Fact]
    public void AScriptComesAsText()
    {
        Write("assets/songs/ducks.ass", "[Events]\n");
        // Two jobs come from one file: the subtitle step generates ducks.txt from the script, and
        // the asset step then takes up that text.
        Assert.Equal(["assets: assets/songs/ducks.txt", "subtitles: assets/songs/ducks.ass"], Build().Ran.Select(static run => run.Job));
    }

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private ContentReport Build() => ContentBuild.Run(new ContentOptions
    {
        Sources = Path.Combine(_folder, "content"),
        Output = Path.Combine(_folder, "out"),
        Steps = [new SubtitleStep(), new TableStep(), new AssetStep()],
    });
}
