/*
 * Tests the build engine itself: which jobs run again, what the store keeps, what the pack
 * contains and how problems affect it. Small steps nested in the class stand for real ones, and
 * their stages make recipes generate sources, then assets come from sources, then compositions
 * read assets. A test usually builds once to fill the store, changes sources or output files,
 * builds again and looks at the jobs that ran or at the bytes of the pack. Builds with the same
 * output name share a store, and a different name starts with an empty one.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

public sealed class ContentBuildTests : IDisposable
{
    private readonly ContentFolder _content = new();

    /// <summary>
    /// These sources give three jobs with the default steps: one for each word and one for the
    /// list. No step here reads the text of lists/all.list; the file only causes a job.
    /// </summary>
    public ContentBuildTests()
    {
        _content.Write("words/a.word", "apple");
        _content.Write("words/b.word", "bear");
        _content.Write("lists/all.list", "words");
    }

    public void Dispose() => _content.Dispose();

    [Fact]
    public void ContentBuildRunsOnlyJobsWhoseSourcesHaveChanged()
    {
        // The names are in alphabetical order, not in running order: the list job comes first
        // here, although its stage is later than that of the words.
        Assert.Equal(["list: lists/all.list", "word: words/a.word", "word: words/b.word"], Jobs(Build()));
        Assert.Empty(Jobs(Build()));

        _content.Write("words/b.word", "bee");
        // The list job runs again although its own file is unchanged, because it has read the
        // asset made from words/b.word. The job for words/a.word is left alone.
        Assert.Equal(["list: lists/all.list", "word: words/b.word"], Jobs(Build()));

        // The result for the earlier text is still in the store.
        _content.Write("words/b.word", "bear");
        Assert.Empty(Jobs(Build()));

        // A new word adds a text asset, so the job that lists all text assets runs again, too.
        _content.Write("words/c.word", "cat");
        Assert.Equal(["list: lists/all.list", "word: words/c.word"], Jobs(Build()));
    }

    [Theory]
    [InlineData("""{ "palette": "Farm", "size": 2 }""", false)]
    [InlineData("""{ "palette": "Town", "size": 1 }""", true)]
    [InlineData("""{ "size": 1 }""", true)]
    [InlineData("""{ "palette": """, true)]
    public void ContentBuildRunsAJobAgainOnlyIfTheMemberItReadsHasChanged(string changed, bool runsAgain)
    {
        _content.Write("cow.json", """{ "palette": "Farm", "size": 1 }""");
        // Fills the store, so that the second build shows whether the change affects the job.
        Build(steps: [new MemberStep()]);
        _content.Write("cow.json", changed);
        // A new size leaves the job alone. A changed palette, a missing one and JSON that breaks
        // off each make it run again. Jobs also asserts that there are no problems, so even the
        // broken JSON must not cause one here.
        Assert.Equal(runsAgain, Jobs(Build(steps: [new MemberStep()])).Length > 0);
    }

    [Fact]
    public void ContentBuildWritesTheSamePackOnAnyNumberOfCores()
    {
        // Separate output folders give each build its own store. With a shared one, the second
        // build could reuse the results of the first and prove nothing about the cores.
        Build(cores: 1, output: "one");
        Build(cores: 8, output: "two");
        Assert.Equal(PackBytes("one"), PackBytes("two"));
    }

    [Fact]
    public void ContentBuildDeletesResultsThatNobodyHasUsedForAMonth()
    {
        Build();
        var store = Path.Combine(_content.Output, "store");
        // The time of the last write tells the build how long a file has been unused, so 40 days
        // back is beyond the month.
        foreach (var file in Directory.GetFiles(store, "*", SearchOption.AllDirectories))
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-40));
        // The word must be gone before the next build, or that build would use its result again
        // and so keep it.
        File.Delete(Path.Combine(_content.Sources, "words/a.word"));
        Build();

        _content.Write("words/a.word", "apple");
        // The word has its old text again, but its result has been deleted, so its job must run.
        // The list job took part in the build between and needs no new run.
        Assert.Equal(["word: words/a.word"], Jobs(Build()));
    }

    [Fact]
    public void ContentBuildDeletesTheBlocksOfAnEarlierCompressor()
    {
        Build();
        var store = Path.Combine(_content.Output, "store");
        var block = Directory.GetFiles(Path.Combine(store, "blocks"), "*", SearchOption.AllDirectories)[0];
        // The part after the last hyphen marks the compressor, so a block name ending in "-3"
        // would become the same name ending in "-0".
        var outdatedBlock = block[..block.LastIndexOf('-')] + "-0";
        File.Copy(block, outdatedBlock);
        // The copy already exists, so both blocks get the same age and differ only in their names.
        // Ten days are less than the month after which unused results go, so age alone does not
        // explain the deletion.
        foreach (var file in Directory.GetFiles(store, "*", SearchOption.AllDirectories))
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-10));
        _content.Write("words/c.word", "cat");
        Build();
        Assert.True(File.Exists(block));
        Assert.False(File.Exists(outdatedBlock));
    }

    [Fact]
    public void ContentBuildReportsTwoStepsThatGenerateTheSameSource()
    {
        // A placeholder gives way to a real source of the same path without a problem. Two real
        // sources of one path are a conflict.
        var report = Build(steps: [new SourceStep("one", isPlaceholder: false), new SourceStep("two", isPlaceholder: true)]);
        Assert.Empty(report.Problems);
        report = Build(steps: [new SourceStep("one", isPlaceholder: false), new SourceStep("two", isPlaceholder: false)]);
        Assert.Equal("this file is generated twice", Assert.Single(report.Problems).Reason);
    }

    [Fact]
    public void ContentBuildWithProblemsKeepsTheLastGoodPack()
    {
        Build();
        var good = PackBytes("out");
        // The two faults take different ways through WordStep: a blank is reported with a line and
        // the job goes on, while an empty file throws and ends the job, so its problem has no
        // line.
        _content.Write("words/a.word", "apple pie");
        _content.Write("words/d.word", "");
        var report = Build();
        Assert.Equal(
            ["content/words/a.word(1): a word holds no blank", "content/words/d.word: there is no word"],
            report.Problems.Select(static problem => problem.ToString()));
        // Later stages would report only what follows from these problems.
        Assert.DoesNotContain("list: lists/all.list", report.Ran.Select(static run => run.Job));
        Assert.Equal(good, PackBytes("out"));
        // Problems are not stored as results, so each build reports them until they are fixed.
        Assert.Equal(2, Build().Problems.Count);
    }

    [Fact]
    public void ContentBuildReplacesADamagedStore()
    {
        Build();
        var good = PackBytes("out");
        // Files with "jobs" in their path stay intact, so the records of the jobs survive while
        // the results they lead to are ruined.
        foreach (var blob in Directory.EnumerateFiles(Path.Combine(_content.Output, "store"), "*", SearchOption.AllDirectories))
        {
            if (!blob.Contains("jobs", StringComparison.Ordinal))
                File.WriteAllText(blob, "?");
        }

        File.Delete(Path.Combine(_content.Output, "state"));
        // All three jobs run again instead of passing the ruined results on, and the pack comes
        // out the same byte for byte.
        Assert.Equal(3, Jobs(Build()).Length);
        Assert.Equal(good, PackBytes("out"));
    }

    [Fact]
    public void ContentBuildReplacesADamagedPack()
    {
        Build();
        var good = PackBytes("out");
        // Cuts the last ten bytes off the pack. The store is intact, so the next build restores
        // the pack without running a job.
        File.WriteAllBytes(Path.Combine(_content.Output, "content.pack"), good[..^10]);
        Assert.Empty(Jobs(Build()));
        Assert.Equal(good, PackBytes("out"));
    }

    [Fact]
    public void ContentBuildPrefersAuthoredSourcesToGeneratedOnes()
    {
        // The rule generates ant, cow and dog, each with the text "made". The dog also has a
        // written word file and the cow a drawing, and both win over the generated text. Only the
        // ant keeps "made".
        _content.Write("all.rule", "ant cow dog");
        _content.Write("words/dog.word", "written");
        _content.Write("drawings/cow.drawing", "drawn");
        Assert.Empty(Build(steps: [new RuleStep(), new WordStep(), new DrawingStep()]).Problems);
        // The pack is closed at the end of the method, before Dispose deletes the folder, as some
        // systems refuse to delete an open file.
        using var pack = new PackFile(Path.Combine(_content.Output, "content.pack"));
        Assert.Equal(
            ["words/a apple", "words/ant made", "words/b bear", "words/cow drawn", "words/dog written"],
            pack.Entries.Select(entry => $"{entry.Path} {Encoding.UTF8.GetString(pack.Read(entry))}").Order());
    }

    /// <summary>
    /// Also asserts that the build had no problems, so tests that expect problems must read the
    /// report themselves.
    /// </summary>
    private static string[] Jobs(ContentReport report)
    {
        Assert.Empty(report.Problems);
        return [.. report.Ran.Select(static run => run.Job)];
    }

    /// <summary>
    /// The list step may stand before the word step, because the stages decide which runs first.
    /// </summary>
    private ContentReport Build(int cores = 4, string output = "out", IReadOnlyList<IContentStep>? steps = null) => ContentBuild.Run(new ContentOptions
    {
        Sources = _content.Sources,
        Output = OutputFolder(output),
        Cores = cores,
        Steps = steps ?? [new ListStep(), new WordStep()],
    });

    /// <summary>
    /// The folder lies beside the default output, inside the temporary folder. The name "out" gives
    /// the default output itself.
    /// </summary>
    private string OutputFolder(string name) => Path.Combine(Path.GetDirectoryName(_content.Output)!, name);

    private byte[] PackBytes(string output) => File.ReadAllBytes(Path.Combine(OutputFolder(output), "content.pack"));

    /// <summary>Reads one member of a JSON file.</summary>
    private sealed class MemberStep : IContentStep
    {
        public string Name => "member";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Assets;

        /// <summary>
        /// Returning null means that a file causes no job. This step has a single job, and cow.json
        /// matters only through what Run asks of it.
        /// </summary>
        public string? JobOf(string file) => file == "lists/all.list" ? file : null;

        /// <summary>
        /// The context sees which facts the job asks for: here that the file exists and what its
        /// palette is, but not its size.
        /// </summary>
        public void Run(ContentContext context) =>
            context.Add("cow", "TextAsset", Encoding.UTF8.GetBytes($"{context.Exists("cow.json")} {context.Member("cow.json", "palette")}"));
    }

    /// <summary>Turns each word file into a text asset.</summary>
    private sealed class WordStep : IContentStep
    {
        public string Name => "word";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Assets;

        public string? JobOf(string file) => file.EndsWith(".word", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context)
        {
            var word = context.ReadText(context.File);
            if (word.Length == 0)
                throw new ContentException("there is no word");
            if (word.Contains(' '))
                context.Problem(context.File, 1, "", "a word holds no blank");
            // Removes the five characters of ".word", which JobOf guarantees: "words/a.word"
            // becomes the asset "words/a".
            context.Add(context.File[..^5], "TextAsset", Encoding.UTF8.GetBytes(word));
        }
    }

    /// <summary>Lists all words in one text asset.</summary>
    private sealed class ListStep : IContentStep
    {
        public string Name => "list";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Compositions;

        public string? JobOf(string file) => file.EndsWith(".list", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context)
        {
            // Asking the context for the paths and the assets makes the job depend on both, so a
            // new word as well as a changed one runs it again.
            var words = context.PathsOf("TextAsset").Select(path => Encoding.UTF8.GetString(context.Asset(path, "TextAsset")!));
            context.Add("lists/all", "TextAsset", Encoding.UTF8.GetBytes(string.Join(", ", words)));
        }
    }

    /// <summary>Generates the source of a word for each name.</summary>
    private sealed class RuleStep : IContentStep
    {
        public string Name => "rule";

        public int Version => 1;

        /// <summary>
        /// The stage comes before that of WordStep, which can then turn the generated word files
        /// into assets like written ones.
        /// </summary>
        public ContentStage Stage => ContentStage.Recipes;

        public string? JobOf(string file) => file.EndsWith(".rule", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context)
        {
            foreach (var name in context.ReadText(context.File).Split(' '))
                context.AddSource($"words/{name}.word", "made"u8.ToArray());
        }
    }

    /// <summary>Generates a source that other steps generate, too.</summary>
    private sealed class SourceStep(string word, bool isPlaceholder) : IContentStep
    {
        /// <summary>
        /// Both arguments are in the name, because the steps share the same file and version. The
        /// step "two" thus differs between the two builds of its test.
        /// </summary>
        public string Name => $"{word} {isPlaceholder}";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Recipes;

        public string? JobOf(string file) => file == "lists/all.list" ? file : null;

        public void Run(ContentContext context)
        {
            if (isPlaceholder)
                context.AddPlaceholder("words/made.word", Encoding.UTF8.GetBytes(word));
            else
                context.AddSource("words/made.word", Encoding.UTF8.GetBytes(word));
        }
    }

    /// <summary>Makes a word from another kind of source, in a later stage.</summary>
    private sealed class DrawingStep : IContentStep
    {
        public string Name => "drawing";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Compositions;

        public string? JobOf(string file) => file.EndsWith(".drawing", StringComparison.Ordinal) ? file : null;

        /// <summary>
        /// Adds the asset directly, without a word file: "drawings/cow.drawing" becomes
        /// "words/cow", the same path that WordStep gives to words/cow.word.
        /// </summary>
        public void Run(ContentContext context) =>
            context.Add($"words/{Path.GetFileNameWithoutExtension(context.File)}", "TextAsset", context.Read(context.File));
    }
}
