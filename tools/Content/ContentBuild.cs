using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using GameEngine;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Content;

/// <summary>Turns the sources in <c>content/</c> into a pack, and does only what changed.</summary>
public sealed class ContentBuild
{
    private readonly ContentOptions _options;
    private readonly ResultStore _store;
    private readonly List<ContentProblem> _problems = [];
    private readonly List<(string Job, TimeSpan Time)> _ran = [];

    private ContentBuild(ContentOptions options, bool checksStore)
    {
        _options = options;
        _store = new ResultStore(options.StoreFolder, checksStore);
    }

    /// <summary>Builds the pack. When anything is wrong with the sources, the last good pack stays in place.</summary>
    public static ContentReport Run(ContentOptions options)
    {
        Directory.CreateDirectory(options.Output);
        using var alone = WaitForOthers(Path.Combine(options.Output, "lock"));
        try
        {
            return new ContentBuild(options, checksStore: false).Run();
        }
        catch (DamagedStoreException)
        {
            return new ContentBuild(options, checksStore: true).Run();
        }
    }

    /// <summary>The sources that steps write because nobody has written them by hand, by file name.</summary>
    /// <param name="options">What is built.</param>
    /// <param name="last">The last stage to look at.</param>
    public static IReadOnlyDictionary<string, byte[]> MadeByRule(ContentOptions options, ContentStage last = ContentStage.Recipes) =>
        View(options, last, checksStore: true).Sources.Made;

    /// <summary>All sources and assets after a stage, without a pack.</summary>
    internal static ContentView View(ContentOptions options, ContentStage last, bool checksStore = false)
    {
        Directory.CreateDirectory(options.Output);
        using var alone = WaitForOthers(Path.Combine(options.Output, "lock"));
        var build = new ContentBuild(options, checksStore);
        var view = new ContentView(new SourceTree(options.Sources, Path.Combine(options.Output, "files")));
        foreach (var stage in options.Steps.Where(step => step.Stage <= last).GroupBy(static step => step.Stage).OrderBy(static stage => stage.Key))
            build.RunStage(stage, view);
        return view;
    }

    private ContentReport Run()
    {
        var sources = new SourceTree(_options.Sources, Path.Combine(_options.Output, "files"));
        var steps = string.Join('\n', _options.Steps.Select(Describe));
        var state = Digests.Of($"{sources.Fingerprint}\n{ProgramTypes.Version}\n{steps}\n{AssetCompressor.Version}");
        var stateFile = Path.Combine(_options.Output, "state");
        if (File.Exists(stateFile) && File.ReadAllText(stateFile) == state && CanOpen(_options.PackFile))
            return Report();

        var view = new ContentView(sources);
        foreach (var stage in _options.Steps.GroupBy(static step => step.Stage).OrderBy(static stage => stage.Key))
            RunStage(stage, view);

        sources.WriteNotes();
        if (_problems.Count > 0)
            return Report();
        WritePack([.. view.Pieces.Values]);
        AtomicFile.Write(stateFile, state);
        return Report();
    }

    private static bool CanOpen(string pack)
    {
        try
        {
            new PackFile(pack).Dispose();
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            return false;
        }
    }

    private void RunStage(IGrouping<ContentStage, IContentStep> stage, ContentView view)
    {
        var jobsByStep = Workers.Map([.. stage], step => JobsOf(step, view.Sources).ToArray(), _options.Cores);
        var jobs = jobsByStep.SelectMany(static ofStep => ofStep).ToArray();
        // A step with few jobs has long ones, such as all sounds in one. Those start first, so that no core idles at the end of the stage.
        var longestFirst = jobsByStep.OrderBy(static ofStep => ofStep.Length).SelectMany(static ofStep => ofStep).ToArray();
        var finished = RunPhase(stage.Key.ToString().ToLowerInvariant(), longestFirst, job => Finish(job.Step, job.Job, job.Files, view));
        var resultOf = longestFirst.Zip(finished).ToDictionary();

        // In the order of the jobs, not of their ends: the same sources give the same pack. What is generated comes last and gives way.
        bool IsMade(int job) => jobs[job].Files.All(view.Sources.IsMade);
        foreach (var i in Enumerable.Range(0, jobs.Length).OrderBy(IsMade))
        {
            if (resultOf[jobs[i]] is not { } result)
                continue;
            view.Sources.Add(result.Sources.Select(static made => KeyValuePair.Create(made.File, made.Bytes)));
            foreach (var piece in result.Pieces)
            {
                if (!view.Add(piece, IsMade(i)))
                    AddProblem(new ContentProblem(jobs[i].Files[0], 0, piece.Path, $"there is another {piece.Type} at this path"));
            }
        }

        view.NextStage();
    }

    private TResult[] RunPhase<TItem, TResult>(string phase, IReadOnlyList<TItem> items, Func<TItem, TResult> work)
    {
        _options.Progress?.Begin(phase, items.Count);
        return Workers.Map(items, WorkAndCount, _options.Cores);

        TResult WorkAndCount(TItem item)
        {
            var result = work(item);
            _options.Progress?.Advance();
            return result;
        }
    }

    private static IEnumerable<(IContentStep Step, string Job, IReadOnlyList<string> Files)> JobsOf(IContentStep step, SourceTree sources) =>
        sources.Files
            .Select(file => (File: file, Job: step.JobOf(file)))
            .Where(static taken => taken.Job != null)
            .GroupBy(static taken => taken.Job!, static taken => taken.File, StringComparer.Ordinal)
            .OrderBy(static job => job.Key, StringComparer.Ordinal)
            .Select(job => (step, job.Key, (IReadOnlyList<string>)job.ToArray()));

    private ContentResult? Finish(IContentStep step, string job, IReadOnlyList<string> files, ContentView view)
    {
        var name = $"{Describe(step)}\n{job}\n{string.Join('\n', files)}";
        if (_store.Find(name, view) is { } stored)
            return stored;

        var started = Stopwatch.GetTimestamp();
        var context = new ContentContext(view, job, files);
        try
        {
            step.Run(context);
        }
        catch (ContentException fault)
        {
            context.Problem(fault.File ?? context.File, fault.Line, fault.Place, fault.Message);
        }
        catch (Exception exception) when (exception is not DamagedStoreException)
        {
            context.Problem(context.File, 0, "", $"the step \"{step.Name}\" failed: {exception}");
        }

        lock (_ran)
            _ran.Add(($"{step.Name}: {job}", Stopwatch.GetElapsedTime(started)));
        if (context.Problems.Count == 0)
        {
            _store.Keep(name, context.Result);
            return context.Result;
        }

        foreach (var problem in context.Problems)
            AddProblem(problem);
        return null;
    }

    private void AddProblem(ContentProblem problem)
    {
        lock (_problems)
            _problems.Add(problem);
    }

    private ContentReport Report() => new()
    {
        Problems = [.. _problems.Distinct().Order()],
        Ran = [.. _ran.OrderBy(static run => run.Job, StringComparer.Ordinal)],
    };

    private void WritePack(IReadOnlyList<ContentPiece> pieces)
    {
        foreach (var file in pieces.Where(static piece => piece.Type == ContentPiece.LooseFile))
            AtomicFile.Write(Path.Combine(_options.StreamingFolder, file.Path), file.Bytes);

        var assets = pieces.Where(static piece => piece.Type != ContentPiece.LooseFile).ToArray();
        var distinct = assets.DistinctBy(static asset => (asset.Type, asset.Digest)).ToArray();
        var compressed = RunPhase("compression", distinct, new BlockStore(_options.StoreFolder).BlocksOf);
        var blocksOf = distinct.Select(static asset => (asset.Type, asset.Digest)).Zip(compressed).ToDictionary();
        using var pack = new PackWriter(_options.PackFile);
        foreach (var asset in assets)
            pack.Add(asset.Path, asset.Type, blocksOf[(asset.Type, asset.Digest)]);
        pack.Save();
    }

    private static string Describe(IContentStep step) => $"{step.Name} {step.Version}";

    private static FileStream WaitForOthers(string file)
    {
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                Thread.Sleep(50);
            }
        }
    }
}
