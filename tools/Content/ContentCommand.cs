/*
 * Checks the arguments of the content command, then builds the pack or lists generated
 * placeholders. For a build, Run turns the report of ContentBuild.Run into console output and an
 * exit code, and writes edition packs only if there were no problems. For --rules,
 * ListPlaceholders gets its data from ContentBuild.View, which writes no pack. Both use the same
 * source and output folders, and so wait for the same build lock.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>Builds the content pack, and prints the time of each job and all problems of the sources.</summary>
public sealed class ContentCommand : ToolCommand
{
    /// <summary>
    /// Relative to the current directory, so the command must start in the folder that holds it.
    /// </summary>
    private const string Sources = "content";

    private static readonly TimeSpan ProgressInterval = TimeSpan.FromSeconds(4);

    public override string Name => "content";

    public override string Summary => "builds the content pack [--quiet]; --rules lists the generated placeholders";

    public override int Run(string[] arguments)
    {
        if (!Array.TrueForAll(arguments, static option => option is "--rules" or "--quiet"))
        {
            Console.Error.WriteLine($"Usage: ./tool {Name}: {Summary}");
            return 1;
        }

        if (arguments.Contains("--rules"))
            return ListPlaceholders();
        var quiet = arguments.Contains("--quiet");
        // The measured time includes any wait for another process that holds the build lock.
        var start = Stopwatch.GetTimestamp();
        var report = Build();
        foreach (var (job, time) in quiet ? [] : report.Ran)
            Console.WriteLine($"{time.TotalMilliseconds,7:0} ms  {job}");
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        // Notes appear even with --quiet, and a build that finds nothing changed repeats those of
        // the last one.
        foreach (var note in report.Notes)
            Console.Error.WriteLine(note);
        if (!quiet)
            Console.WriteLine($"{report.Ran.Count} jobs ran in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s, {report.Problems.Count} problems.");
        if (!report.IsGood)
            return 1;
        EditionPacks.Write(Sources + "/editions", BuiltContent.Folder, File.GetLastWriteTime(Options().PackFile));
        return 0;
    }

    /// <summary>
    /// The argument's name selects the overload; a bare null would fit the one for steps too.
    /// </summary>
    internal static ContentOptions Options() => Options(progress: null);

    internal static ContentOptions Options(IEnumerable<IContentStep> steps) => new() { Sources = Sources, Output = BuiltContent.Folder, Steps = [.. steps] };

    private static ContentReport Build()
    {
        // Must be determined before the build, which creates this file.
        var isFirst = !File.Exists(Options().PackFile);
        // Progress is meant for a terminal. A log gets it only for the first build, which takes minutes.
        using var progress = isFirst || !Console.IsErrorRedirected ? new BuildProgress(Console.Error, ProgressInterval) : null;
        if (isFirst)
            Console.Error.WriteLine("Building content: models, pictures, voices and music. The first time this takes about two minutes.");
        return ContentBuild.Run(Options(progress));
    }

    private static ContentOptions Options(BuildProgress? progress) => new()
    {
        Progress = progress,
        Sources = Sources,
        Output = BuiltContent.Folder,
        Steps = ContentSteps.All(),
    };

    /// <summary>Lists all generated placeholders, beginning with those that the program needs at its start.</summary>
    private static int ListPlaceholders()
    {
        // Replacements are recorded as assets are added, so the stages have to run before a
        // placeholder can be ruled out because another source supplies its asset.
        var view = ContentBuild.View(Options(), ContentStage.Compositions);
        var placeholders = view.Sources.Generated.Keys
            .Where(file => view.Sources.KindOf(file) == SourceKind.Placeholder && !view.Replacements.ContainsKey(file)).ToArray();
        var pathsForStart = KeyTable.Parse(File.ReadAllText(Path.Combine(Sources, KeyTable.File))).PathsForStart;
        // False sorts before true, so descending order puts the start group first. A group without
        // files gets no heading.
        foreach (var group in placeholders.GroupBy(file => pathsForStart.Contains(OwnCommand.AssetOf(file))).OrderByDescending(static group => group.Key))
        {
            Console.WriteLine(group.Key ? "The program needs these to start:" : "And these later:");
            foreach (var file in group.Order(StringComparer.Ordinal))
                Console.WriteLine("  " + file[AssetFiles.Folder.Length..]);
        }

        Console.WriteLine($"{placeholders.Length} files are generated. ./tool own KEY writes one out for editing.");
        return 0;
    }
}
