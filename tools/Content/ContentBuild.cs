using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using GameEngine;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Content;

/// <summary>Builds the content pack from the sources in <c>content/</c>. Only jobs whose sources changed run again.</summary>
public sealed class ContentBuild
{
    /// <summary>The folder of the generated sources that contain the notes of jobs.</summary>
    internal const string NoteFolder = "notes/";

    private static readonly TimeSpan LockCheckInterval = TimeSpan.FromMilliseconds(50);

    private readonly ContentOptions _options;
    private readonly ResultStore _store;
    private readonly List<ContentProblem> _problems = [];
    private readonly List<(string Job, TimeSpan Time)> _jobTimes = [];
    private string[] _notes = [];

    private ContentBuild(ContentOptions options, bool checksStore)
    {
        _options = options;
        _store = new ResultStore(options.StoreFolder, checksStore);
    }

    /// <summary>Builds the pack. If the sources have any problem, the last good pack is kept.</summary>
    public static ContentReport Run(ContentOptions options)
    {
        using var buildLock = WaitForLock(options);
        try
        {
            return new ContentBuild(options, checksStore: false).Run();
        }
        catch (DamagedStoreException)
        {
            return new ContentBuild(options, checksStore: true).Run();
        }
    }

    /// <summary>Runs the stages up to and including <paramref name="last"/>, and returns all sources and assets without writing a pack.</summary>
    /// <remarks>Stored assets are checked during the build, because the caller could not repeat it if one turned out to be damaged later.</remarks>
    /// <param name="report">Is called with each problem of the sources.</param>
    internal static ContentView View(ContentOptions options, ContentStage last, Action<ContentProblem>? report = null)
    {
        using var buildLock = WaitForLock(options);
        var build = new ContentBuild(options, checksStore: true);
        var view = build.RunStages(build.FindSources(), last);
        foreach (var problem in build.Report().Problems)
            report?.Invoke(problem);
        return view;
    }

    private ContentReport Run()
    {
        var sources = FindSources();
        var steps = string.Join('\n', _options.Steps.Select(Describe));
        var state = Digests.Of($"{sources.Fingerprint}\n{ProgramTypes.Version}\n{steps}\n{AssetCompressor.Version}");
        var stateFile = Path.Combine(_options.Output, "state");
        var isComplete = Directory.Exists(_options.StreamingFolder) && CanOpen(_options.PackFile);
        if (isComplete && File.Exists(stateFile) && File.ReadAllLines(stateFile) is [var lastState, .. var lastNotes] && lastState == state)
        {
            _notes = lastNotes;
            return Report();
        }

        var blocks = new BlockStore(_options.StoreFolder);
        var view = RunStages(sources, last: ContentStage.Checks, blocks);
        sources.SaveDigests();
        _notes = [.. sources.List(NoteFolder).Select(note => Encoding.UTF8.GetString(sources.Read(note)))];
        if (_problems.Count > 0)
            return Report();
        // An interrupted build must not count as complete.
        File.Delete(stateFile);
        WritePack([.. view.Assets.Values], blocks);
        // The notes hold until something changes, so later builds repeat them.
        AtomicFile.Write(stateFile, string.Join('\n', [state, .. _notes]));
        StoreCleaner.CleanIfDue(_options.StoreFolder);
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

    private SourceTree FindSources() => new(_options.Sources, Path.Combine(_options.Output, "files"));

    /// <param name="blocks">Receives assets that are compressed while cores have no job; null if no pack is to be written.</param>
    private ContentView RunStages(SourceTree sources, ContentStage last, BlockStore? blocks = null)
    {
        var view = new ContentView(sources);
        foreach (var stage in _options.Steps.Where(step => step.Stage <= last).GroupBy(static step => step.Stage).OrderBy(static stage => stage.Key))
        {
            RunStage(stage, view, blocks);
            // There will be no pack, and most problems of later stages would only follow from these.
            if (blocks != null && _problems.Count > 0)
                break;
        }

        return view;
    }

    private void RunStage(IGrouping<ContentStage, IContentStep> stage, ContentView view, BlockStore? blocks)
    {
        var jobsByStep = Workers.Map([.. stage], step => JobsOf(step, view.Sources).ToArray(), _options.Cores);
        // A step with few jobs usually has long ones, such as all sounds in one. They start first, so that no core idles at the end of the stage.
        var longestFirst = jobsByStep.OrderBy(static ofStep => ofStep.Length).SelectMany(static ofStep => ofStep).ToArray();
        // Cores that find no more jobs compress the assets of earlier stages.
        var compression = blocks?.Uncompressed(view.Assets.Values).Select(asset => (Action)(() => blocks.BlocksOf(asset))).ToArray();
        var results = RunPhase(stage.Key.ToString().ToLowerInvariant(), longestFirst, job => ResultOf(job.Step, job.Job, job.Files, view), compression);
        var resultByJob = longestFirst.Zip(results).ToDictionary();

        // Results are added in a fixed order, not as they finish, so that equal sources give equal packs. Those of generated sources come last.
        foreach (var job in jobsByStep.SelectMany(static ofStep => ofStep).OrderBy(job => job.Files.All(view.Sources.IsGenerated)))
        {
            if (resultByJob[job] is { } result)
                AddResult(result, job.Files, view);
        }

        view.NextStage();
    }

    private void AddResult(ContentResult result, IReadOnlyList<string> files, ContentView view)
    {
        foreach (var source in result.Sources)
        {
            if (!view.Sources.Add(source))
                AddProblem(new ContentProblem(files[0], 0, source.File, "this file is generated twice"));
        }

        foreach (var asset in result.Assets)
        {
            if (!view.Add(asset, files))
                AddProblem(new ContentProblem(files[0], 0, asset.Path, $"there is another {asset.Type} at this path"));
        }
    }

    private TResult[] RunPhase<TItem, TResult>(string phase, IReadOnlyList<TItem> items, Func<TItem, TResult> work, IReadOnlyList<Action>? fillers = null)
    {
        _options.Progress?.Begin(phase, items.Count);
        return Workers.Map(items, WorkAndCount, _options.Cores, fillers);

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
            .Where(static entry => entry.Job != null)
            .GroupBy(static entry => entry.Job!, static entry => entry.File, StringComparer.Ordinal)
            .OrderBy(static job => job.Key, StringComparer.Ordinal)
            .Select(job => (step, job.Key, (IReadOnlyList<string>)job.ToArray()));

    /// <summary>The stored result of a job, or that of running it; null if the job has problems.</summary>
    private ContentResult? ResultOf(IContentStep step, string job, IReadOnlyList<string> files, ContentView view)
    {
        var name = $"{Describe(step)}\n{job}\n{string.Join('\n', files)}";
        if (_store.Find(name, view) is { } stored)
            return stored;

        var start = Stopwatch.GetTimestamp();
        var context = new ContentContext(view, job, files);
        Run(step, context);
        lock (_jobTimes)
            _jobTimes.Add(($"{step.Name}: {job}", Stopwatch.GetElapsedTime(start)));
        if (context.Problems.Count == 0)
        {
            _store.Save(name, context.Result);
            return context.Result;
        }

        foreach (var problem in context.Problems)
            AddProblem(problem);
        return null;
    }

    /// <summary>Runs a job. If it throws, the exception becomes one of its problems.</summary>
    private static void Run(IContentStep step, ContentContext context)
    {
        try
        {
            step.Run(context);
        }
        catch (ContentException fault)
        {
            context.Problem(fault.File ?? context.File, fault.Line, fault.Place, fault.Message);
        }
        catch (FormatException fault)
        {
            // Its message says what is wrong with a source, so nobody needs the step's stack trace.
            context.Problem(context.File, 0, "", fault.Message);
        }
        catch (Exception exception) when (exception is not DamagedStoreException)
        {
            context.Problem(context.File, 0, "", $"the step \"{step.Name}\" failed: {exception}");
        }
    }

    private void AddProblem(ContentProblem problem)
    {
        lock (_problems)
            _problems.Add(problem);
    }

    private ContentReport Report() => new()
    {
        Problems = [.. _problems.Distinct().Order()],
        Ran = [.. _jobTimes.OrderBy(static run => run.Job, StringComparer.Ordinal)],
        Notes = _notes,
    };

    private void WritePack(IReadOnlyList<BuiltAsset> assetsAndFiles, BlockStore blocks)
    {
        WriteLooseFiles(assetsAndFiles.Where(static asset => asset.Type == BuiltAsset.LooseFile));
        var assets = assetsAndFiles.Where(static asset => asset.Type != BuiltAsset.LooseFile).ToArray();
        RunPhase("compression", [.. blocks.Uncompressed(assets)], blocks.BlocksOf);
        using var pack = new PackWriter(_options.PackFile);
        foreach (var asset in assets)
            pack.Add(asset.Path, asset.Type, blocks.BlocksOf(asset));
        pack.Save();
    }

    /// <summary>Writes the files that are installed beside the pack, and deletes those of earlier builds.</summary>
    private void WriteLooseFiles(IEnumerable<BuiltAsset> files)
    {
        Directory.CreateDirectory(_options.StreamingFolder);
        var obsolete = Directory.EnumerateFiles(_options.StreamingFolder, "*", SearchOption.AllDirectories).ToHashSet(StringComparer.Ordinal);
        foreach (var file in files)
        {
            var path = Path.Combine(_options.StreamingFolder, file.Path);
            AtomicFile.Write(path, file.Bytes);
            obsolete.Remove(path);
        }

        foreach (var path in obsolete)
            File.Delete(path);
    }

    private static string Describe(IContentStep step) => $"{step.Name} {step.Version}";

    /// <summary>Waits until no other process builds into the same folder. Disposing the result lets the next one begin.</summary>
    private static FileStream WaitForLock(ContentOptions options)
    {
        Directory.CreateDirectory(options.Output);
        var file = Path.Combine(options.Output, "lock");
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                Thread.Sleep(LockCheckInterval);
            }
        }
    }
}
