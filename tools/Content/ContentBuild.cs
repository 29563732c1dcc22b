using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using GameEngine;

namespace WrenfoldTools.Content;

/// <summary>Turns the sources in <c>content/</c> into a pack, and does only what changed.</summary>
public sealed class ContentBuild
{
    private readonly ContentOptions _options;
    private readonly ResultStore _store;
    private readonly List<ContentProblem> _problems = [];
    private readonly List<(string Job, TimeSpan Time)> _ran = [];

    private ContentBuild(ContentOptions options)
    {
        _options = options;
        _store = new ResultStore(options.StoreFolder);
    }

    /// <summary>Builds the pack. When anything is wrong with the sources, the last good pack stays in place.</summary>
    public static ContentReport Run(ContentOptions options)
    {
        Directory.CreateDirectory(options.Output);
        using var alone = WaitForOthers(Path.Combine(options.Output, "lock"));
        return new ContentBuild(options).Run();
    }

    /// <summary>The sources that steps write because nobody has written them by hand, by file name.</summary>
    /// <param name="options">What is built.</param>
    /// <param name="last">The last stage to look at.</param>
    public static IReadOnlyDictionary<string, byte[]> MadeByRule(ContentOptions options, ContentStage last = ContentStage.Recipes)
    {
        Directory.CreateDirectory(options.Output);
        using var alone = WaitForOthers(Path.Combine(options.Output, "lock"));
        var sources = new SourceTree(options.Sources, Path.Combine(options.Output, "files"));
        var build = new ContentBuild(options);
        var view = new ContentView(sources);
        foreach (var stage in options.Steps.Where(step => step.Stage <= last).GroupBy(static step => step.Stage).OrderBy(static stage => stage.Key))
            build.RunStage(stage, view);
        return sources.Made;
    }

    private ContentReport Run()
    {
        var sources = new SourceTree(_options.Sources, Path.Combine(_options.Output, "files"));
        var state = Digests.Of(sources.Fingerprint + "\n" + ProgramTypes.Version + "\n" + string.Join('\n', _options.Steps.Select(Describe)));
        var stateFile = Path.Combine(_options.Output, "state");
        if (File.Exists(_options.PackFile) && File.Exists(stateFile) && File.ReadAllText(stateFile) == state)
            return Report();

        var view = new ContentView(sources);
        foreach (var stage in _options.Steps.GroupBy(static step => step.Stage).OrderBy(static stage => stage.Key))
            RunStage(stage, view);

        sources.WriteNotes();
        if (_problems.Count > 0)
            return Report();
        WritePack(view.Pieces.Values);
        AtomicFile.Write(stateFile, state);
        return Report();
    }

    private void RunStage(IEnumerable<IContentStep> steps, ContentView view)
    {
        var jobs = steps.SelectMany(step => JobsOf(step, view.Sources)).ToArray();
        var results = new ContentResult?[jobs.Length];
        Parallel.For(0, jobs.Length, new ParallelOptions { MaxDegreeOfParallelism = _options.Cores }, index =>
            results[index] = Finish(jobs[index].Step, jobs[index].Job, jobs[index].Files, view));

        // In the order of the jobs, not of their ends: the same sources give the same pack. What is made by rule comes last and gives way.
        bool IsMade(int job) => jobs[job].Files.All(view.Sources.IsMade);
        foreach (var i in Enumerable.Range(0, jobs.Length).OrderBy(IsMade))
        {
            if (results[i] is not { } result)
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
        catch (Exception exception)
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

    private void WritePack(IEnumerable<ContentPiece> pieces)
    {
        using var pack = new PackWriter(_options.PackFile);
        foreach (var piece in pieces)
        {
            if (piece.Type == ContentPiece.LooseFile)
                AtomicFile.Write(Path.Combine(_options.StreamingFolder, piece.Path), piece.Bytes);
            else
                pack.Add(piece.Path, piece.Type, piece.Bytes);
        }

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
