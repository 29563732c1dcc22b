/*
 * Copies the real songs, and the sounds, tables, animations and backdrops they need, into a
 * temporary content folder, changes one text there and builds it. Some tests expect a problem with
 * its file, line or reason; the others expect a clean build and follow a word into the assets.
 * Change has to come before Build, and the probe has its values only after Build has run. The
 * tests depend on the wording of the real sheets, so an edit to those may require new search texts
 * here.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Songs;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Songs;

/// <summary>Tests builds of the real song sheets in which one text has been changed.</summary>
public sealed class SongSheetTests : IDisposable
{
    /// <summary>
    /// Paths below the content folder, which may name a file or a whole folder. A song step that
    /// begins to read another source needs it listed here.
    /// </summary>
    private static readonly string[] Sources =
    [
        "songs", "sounds/songs", "sounds/cast.json", "tables/audio.json", "animation", "assets/Activities/Common/Stage/Backdrops",
    ];

    private readonly ContentFolder _content = new();
    private readonly Probe _probe = new();

    public SongSheetTests()
    {
        var content = ProjectFolder.PathOf("content");
        // The relative path is kept, so problems name files just as they would in the real
        // content.
        foreach (var file in Sources.Select(source => Path.Combine(content, source)).SelectMany(FilesAt))
            _content.Write(Path.GetRelativePath(content, file), File.ReadAllBytes(file));
    }

    public void Dispose() => _content.Dispose();

    /// <summary>
    /// The columns are the file, the text to replace, its replacement and a part of the expected
    /// reason. Spaces in the search texts must match the sheets exactly. In the YesNo case a line
    /// is added below "list", yet the problem is expected at the line of "list" itself.
    /// </summary>
    [Theory]
    [InlineData("songs/Numbers.txt", "item      apples", "item      appels", "there is no picture for \"appels\"")]
    [InlineData("songs/Numbers.txt", "Strawberry", "Lemon", "a board needs six different pictures")]
    [InlineData("songs/Numbers.txt", "item      six ", "item      sicks ", "\"sicks\" is not in the list \"Number\"")]
    [InlineData("songs/Numbers.txt", "*[7-12]", "*[7-13]", "greater than the amount of options")]
    [InlineData("songs/Numbers.txt", "song  Plurals", "song  Fruit", "no member of SongStyleSelection")]
    [InlineData("songs/Question.txt", "Town", "Tow", "there is no backdrop \"Tow\"")]
    [InlineData("songs/Question.txt", "Far    PointAway", "Far    Wink", "\"asker\" has no gesture \"Wink\"")]
    [InlineData("songs/OldMac.txt", "StudentOldMacSong", "StudentOldSong", "there is no \"Client.Assets.World.Physicals.Actors_.Player.StudentOldSong")]
    [InlineData("songs/YesNo.txt", "list  YN_YesNo", "list  YN_YesNo\n    Maybe.  Nod", "the music's parameter ends at 2")]
    [InlineData("sounds/songs/Numbers.song", "then choose when ChosenBool = 0", "", "the waiting part needs")]
    [InlineData("sounds/songs/Numbers.song", "then enter when IsOver = 0", "then enter when IsOver != 1", "only follow conditions with \"=\"")]
    public void SongSheetMistakeIsReportedWithItsFileAndLine(string file, string right, string wrong, string reason)
    {
        var line = Change(file, right, wrong);
        // One wrong word can cause several problems, so the first with the expected reason is
        // taken, not the only one.
        var problem = Build().First(problem => problem.Reason.Contains(reason, StringComparison.Ordinal));
        Assert.Equal(file, problem.File);
        Assert.Equal(line, problem.Line);
    }

    /// <summary>
    /// At tempo 90 a beat lasts 0.67 s in place of 0.56 s, so what is sung comes a fifth later than
    /// before. In the second case "Enter" moves one column to the left and comes too soon after
    /// "RunThrough".
    /// </summary>
    [Theory]
    [InlineData("tempo 108", "tempo 90", "must begin before 12 s and end between 12.5 and 14 s")]
    [InlineData("stage:item       - Enter - -", "stage:item       Enter - - -", "at least 0.5 s after \"RunThrough\"")]
    public void SongScoreThatTheAnimationCannotFollowIsReported(string right, string wrong, string reason)
    {
        Change("sounds/songs/Question.song", right, wrong);
        // Unlike the test above, this one allows no second problem.
        Assert.Contains(reason, Assert.Single(Build()).Reason);
    }

    [Fact]
    public void SongSheetWordChangesTheSingingTheBoardAndTheStage()
    {
        // The tests below follow this one word to three places: the words that are sung, the row
        // of the board with its text and picture, and the item on the stage.
        Change("songs/Numbers.txt", "item      apples", "item      oranges");
        Assert.Empty(Build());

        Assert.Contains("oranges", new SongWords(SoundSources.In(_content.Sources)).Of(new Song { Path = "Numbers" }, "Noun"));
        // The row joins the text and the name of its picture with a bar, and the two differ:
        // "oranges" is shown by "Orange".
        Assert.Contains("Noun,Item,oranges|Orange,", _probe.SongsSheet);
        Assert.Contains("Pictures/Orange", _probe.FirstPluralsItem);
    }

    [Fact]
    public void SongThatDoesNotCountShowsThePictureOfThePlural()
    {
        // The sheets are unchanged here, so this also shows that the copied sources are complete
        // and build without a problem.
        Assert.Empty(Build());
        // Here the picture is "Hats" and not the singular, in contrast to "Orange" for the counted
        // noun above.
        Assert.Contains("They're hats.|Hats,", _probe.SongsSheet);
    }

    /// <summary>
    /// A path that is neither a file nor a folder makes GetDirectories' sibling GetFiles throw, so
    /// a source that was moved fails the test at once.
    /// </summary>
    private static IEnumerable<string> FilesAt(string path) => File.Exists(path) ? [path] : Directory.GetFiles(path, "*", SearchOption.AllDirectories);

    /// <returns>The line of the first match, which is the one that is changed.</returns>
    private int Change(string file, string from, string to)
    {
        var path = Path.Combine(_content.Sources, file);
        var text = File.ReadAllText(path);
        var index = text.IndexOf(from, StringComparison.Ordinal);
        // Only the first match is replaced. If the text is not found, the index is -1 and the
        // slice throws, so an outdated search text can't pass unnoticed as an unchanged sheet.
        File.WriteAllText(path, text[..index] + to + text[(index + from.Length)..]);
        // The line breaks before the match, plus one, give a line number that counts from 1 like
        // those in the problems.
        return text[..index].Count(static letter => letter == '\n') + 1;
    }

    /// <summary>
    /// The probe is built together with the song steps because it reads their assets from the same
    /// build.
    /// </summary>
    private IReadOnlyList<ContentProblem> Build() => _content.Build(new SongDataStep(), new SongDocumentStep(), new BakedSongStep(), _probe).Problems;

    /// <summary>Records two of the assets that the song steps make.</summary>
    private sealed class Probe : IContentStep
    {
        public string Name => "probe";

        public int Version => 1;

        /// <summary>
        /// The probe belongs to the stage of checks, as it makes nothing and only reads what other
        /// steps made.
        /// </summary>
        public ContentStage Stage => ContentStage.Checks;

        public string SongsSheet { get; private set; } = "";

        public string FirstPluralsItem { get; private set; } = "";

        /// <summary>
        /// A single file yields a job, and null leaves the others out.
        /// </summary>
        public string? JobOf(string file) => file == "songs/Numbers.txt" ? file : null;

        public void Run(ContentContext context)
        {
            // A missing asset becomes an empty text, so the test fails at its own comparison and
            // not with an exception inside the build.
            SongsSheet = Encoding.UTF8.GetString(context.Asset("Activities/Songs_New/Data/SongsData", "TextAsset") ?? []);
            FirstPluralsItem = Encoding.UTF8.GetString(context.Asset("Activities/Songs_New/Items/NumbersPluralsItem1A", "ObjectTemplate") ?? []);
        }
    }
}
