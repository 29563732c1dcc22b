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
    private readonly string _folder = Directory.CreateTempSubdirectory("wrenfold-content-").FullName;

    public ContentBuildTests()
    {
        Write("words/a.word", "apple");
        Write("words/b.word", "bear");
        Write("lists/all.list", "words");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void OnlyWhatChangedRunsAgain()
    {
        Assert.Equal(["list: lists/all.list", "word: words/a.word", "word: words/b.word"], Jobs(Build()));
        Assert.Empty(Jobs(Build()));

        Write("words/b.word", "bee");
        Assert.Equal(["list: lists/all.list", "word: words/b.word"], Jobs(Build()));

        // Back to what was there before: that result is still in the store.
        Write("words/b.word", "bear");
        Assert.Empty(Jobs(Build()));

        // A new file wakes whoever listed its folder.
        Write("words/c.word", "cat");
        Assert.Equal(["list: lists/all.list", "word: words/c.word"], Jobs(Build()));
    }

    [Theory]
    [InlineData("""{ "palette": "Farm", "size": 2 }""", false)]
    [InlineData("""{ "palette": "Town", "size": 1 }""", true)]
    [InlineData("""{ "size": 1 }""", true)]
    [InlineData("""{ "palette": """, true)]
    public void WhoLooksAtOneMemberOfAFileWakesForThatAlone(string changed, bool wakes)
    {
        Write("cow.json", """{ "palette": "Farm", "size": 1 }""");
        Build(steps: [new GlanceStep()]);
        Write("cow.json", changed);
        Assert.Equal(wakes, Jobs(Build(steps: [new GlanceStep()])).Length > 0);
    }

    [Fact]
    public void SameSourcesGiveTheSamePackAnywhere()
    {
        Build(cores: 1, output: "one");
        Build(cores: 8, output: "two");
        Assert.Equal(PackBytes("one"), PackBytes("two"));
    }

    [Fact]
    public void AFaultNamesItsPlaceAndKeepsTheLastGoodPack()
    {
        Build();
        var good = PackBytes("out");
        Write("words/a.word", "apple pie");
        Write("words/d.word", "");
        var report = Build();
        Assert.Equal(
            ["content/words/a.word(1): a word holds no blank", "content/words/d.word: there is no word"],
            report.Problems.Select(static problem => problem.ToString()));
        Assert.Equal(good, PackBytes("out"));
        // Faults are not stored as results: they are reported again and again until they are mended.
        Assert.Equal(2, Build().Problems.Count);
    }

    [Fact]
    public void ADamagedStoreIsMadeAgain()
    {
        Build();
        var good = PackBytes("out");
        foreach (var blob in Directory.EnumerateFiles(Path.Combine(_folder, "out", "store"), "*", SearchOption.AllDirectories))
        {
            if (!blob.Contains("jobs", StringComparison.Ordinal))
                File.WriteAllText(blob, "?");
        }

        File.Delete(Path.Combine(_folder, "out", "state"));
        Assert.Equal(3, Jobs(Build()).Length);
        Assert.Equal(good, PackBytes("out"));
    }

    [Fact]
    public void ADamagedPackIsWrittenAgain()
    {
        Build();
        var good = PackBytes("out");
        File.WriteAllBytes(Path.Combine(_folder, "out", "content.pack"), good[..^10]);
        Assert.Empty(Jobs(Build()));
        Assert.Equal(good, PackBytes("out"));
    }

    [Fact]
    public void WhatIsMadeByRuleGivesWayToWhatAnybodyMade()
    {
        Write("all.rule", "ant cow dog");
        Write("words/dog.word", "written");
        Write("drawings/cow.drawing", "drawn");
        Assert.Empty(Build(steps: [new RuleStep(), new WordStep(), new DrawingStep()]).Problems);
        using var pack = new PackFile(Path.Combine(_folder, "out", "content.pack"));
        Assert.Equal(
            ["words/a apple", "words/ant made", "words/b bear", "words/cow drawn", "words/dog written"],
            pack.Entries.Select(entry => $"{entry.Path} {Encoding.UTF8.GetString(pack.Read(entry))}").Order());
    }

    private static string[] Jobs(ContentReport report)
    {
        Assert.Empty(report.Problems);
        return [.. report.Ran.Select(static run => run.Job)];
    }

    private ContentReport Build(int cores = 4, string output = "out", IReadOnlyList<IContentStep>? steps = null) => ContentBuild.Run(new ContentOptions
    {
        Sources = Path.Combine(_folder, "content"),
        Output = Path.Combine(_folder, output),
        Cores = cores,
        Steps = steps ?? [new ListStep(), new WordStep()],
    });

    private byte[] PackBytes(string output) => File.ReadAllBytes(Path.Combine(_folder, output, "content.pack"));

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private sealed class GlanceStep : IContentStep
    {
        public string Name => "glance";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Assets;

        public string? JobOf(string file) => file == "lists/all.list" ? file : null;

        public void Run(ContentContext context) =>
            context.Add("cow", "TextAsset", Encoding.UTF8.GetBytes($"{context.Exists("cow.json")} {context.Member("cow.json", "palette")}"));
    }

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
            context.Add(context.File[..^5], "TextAsset", Encoding.UTF8.GetBytes(word));
        }
    }

    private sealed class ListStep : IContentStep
    {
        public string Name => "list";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Compositions;

        public string? JobOf(string file) => file.EndsWith(".list", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context)
        {
            var words = context.PiecesOf("TextAsset").Select(path => Encoding.UTF8.GetString(context.Piece(path, "TextAsset")!));
            context.Add("lists/all", "TextAsset", Encoding.UTF8.GetBytes(string.Join(", ", words)));
        }
    }

    /// <summary>Writes a word for every name, if nobody else does.</summary>
    private sealed class RuleStep : IContentStep
    {
        public string Name => "rule";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Recipes;

        public string? JobOf(string file) => file.EndsWith(".rule", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context)
        {
            foreach (var name in context.ReadText(context.File).Split(' '))
                context.AddSource($"words/{name}.word", "made"u8.ToArray());
        }
    }

    /// <summary>Makes a word in another way, and later.</summary>
    private sealed class DrawingStep : IContentStep
    {
        public string Name => "drawing";

        public int Version => 1;

        public ContentStage Stage => ContentStage.Compositions;

        public string? JobOf(string file) => file.EndsWith(".drawing", StringComparison.Ordinal) ? file : null;

        public void Run(ContentContext context) =>
            context.Add($"words/{Path.GetFileNameWithoutExtension(context.File)}", "TextAsset", context.Read(context.File));
    }
}
