/*
 * Checks that the parser keeps the sung lines of a subtitle script with their syllable times, and
 * that the postprocessor keeps a text copy beside each script. Script holds one line that
 * qualifies among several that must be skipped, so a single event is expected from it.
 */
using System;
using System.IO;
using System.Linq;
using Tech.ASS;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class AssDocumentTests : FlowTestBase
{
    /// <summary>
    /// The comment line, the dialogue without a \k tag and the one after the blank line are left
    /// out. In the sung line, text before the first tag and text behind tags other than a plain \k
    /// with a number is dropped. The comma after "Five" belongs to the text, which is the last
    /// column.
    /// </summary>
    private const string Script = """
        [Script Info]
        Title: Ducks

        [Events]
        Format: Layer, Start, End, Style, Name, MarginL, MarginR, MarginV, Effect, Text
        Comment: 0,0:00:00.00,0:00:01.00,Default,,0,0,0,,{\k9}no
        Dialogue: 2,0:01:02.50,0:01:04.00,Default,Ann,0.5,0,0,,lost {\k20}Five, {\k30\i1}no{\k30}little {\kf10}no{\k50}ducks
        Dialogue: 0,0:01:05.00,0:01:06.00,Default,,0,0,0,,spoken

        Dialogue: 0,0:01:07.00,0:01:08.00,Default,,0,0,0,,{\k9}beyond the end
        """;

    [Fact]
    public void AssDocumentReadsTheSungLines()
    {
        var line = Assert.Single(AssDocument.Parse(Script).Events);
        // Times are in hundredths of a second: 0:01:02.50 is 62.5 s, or 6250.
        Assert.Equal(
            "Format=Dialogue, Layer=2, Start=6250, End=6400, Style=Default, Name=Ann, MarginL=0.5, MarginR=0, MarginV=0, Effect=, "
                + "Texts=Five, (20) little (30) ducks(50)",
            line.ToString());
        // The times are running totals of the syllable lengths: 20, 20 + 30 and 20 + 30 + 50.
        Assert.Equal([("Five, ", 20), ("little ", 50), ("ducks", 100)], AssDocument.CreateTextAndTimeList(line).Select(static part => (part.A, part.B)));
    }

    [Theory]
    [InlineData("Format: Layer\nDialogue: 0,0,0", "ASS data is corrupted!")]
    [InlineData("Format: Layer, Start\nDialogue: 0,0:00:01,,,,,,,,{", "Given content is format invalid! expected: 0:00:09.38")]
    public void AssDocumentRefusesABrokenScript(string events, string message) =>
        Assert.Equal(message, Assert.Throws<InvalidCastException>(() => AssDocument.Parse("[Events]\n" + events)).Message);

    [Fact]
    public void AssDocumentPostprocessorKeepsOneTextFileForEachScript()
    {
        var folder = Own(new TemporaryFolder()).Path;
        var before = Path.Combine(folder, "ducks.ass");
        var after = Path.Combine(folder, "five.ass");
        File.WriteAllText(before, Script);
        AssDocumentPostprocessor.OnPostprocessAllAssets([before, "other.png"], [], [], []);
        File.Move(before, after);
        // The arguments are the imported, deleted, moved-to and moved-from paths. The script
        // itself has already been renamed on disk, and the call must let the text file follow,
        // leaving no ducks.txt.
        AssDocumentPostprocessor.OnPostprocessAllAssets([], [], [after], [before]);
        Assert.Equal(["five.ass", "five.txt"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        Assert.Equal(Script, File.ReadAllText(Path.Combine(folder, "five.txt")));
        File.Delete(after);
        AssDocumentPostprocessor.OnPostprocessAllAssets([], [after], [], []);
        Assert.Empty(Directory.GetFiles(folder));
    }
}
