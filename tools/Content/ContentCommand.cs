using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Builds the content pack and names every fault with file, place and reason.</summary>
public sealed class ContentCommand : ToolCommand
{
    private const string Sources = "content";
    private const string Output = "build/content";

    private static readonly TimeSpan ProgressInterval = TimeSpan.FromSeconds(4);

    public override string Name => "content";

    public override string Summary => "builds the content pack [--cores N] [--store FOLDER] [--quiet]; --rules lists the generated placeholders";

    public override int Run(string[] arguments)
    {
        if (arguments.Contains("--rules"))
            return ListRules();
        var quiet = arguments.Contains("--quiet");
        var started = Stopwatch.GetTimestamp();
        var report = Build(arguments);
        foreach (var (job, time) in quiet ? [] : report.Ran)
            Console.WriteLine($"{time.TotalMilliseconds,7:0} ms  {job}");
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        if (!quiet)
            Console.WriteLine($"{report.Ran.Count} jobs ran in {Stopwatch.GetElapsedTime(started).TotalSeconds:0.0} s, {report.Problems.Count} problems.");
        return report.IsGood && WriteEditions() ? 0 : 1;
    }

    internal static ContentOptions Options(params string[] arguments) => Options(arguments, progress: null);

    internal static ContentOptions Options(IEnumerable<IContentStep> steps) => new() { Sources = Sources, Output = Output, Steps = [.. steps] };

    /// <summary>Progress is for a person at a terminal; a log gets it only for the first build, which takes minutes.</summary>
    private static ContentReport Build(string[] arguments)
    {
        var isFirst = !File.Exists(Options(arguments).PackFile);
        using var progress = isFirst || !Console.IsErrorRedirected ? new BuildProgress(Console.Error, ProgressInterval) : null;
        if (isFirst)
            Console.Error.WriteLine("Building content: models, pictures, voices and music. The first time this takes about two minutes.");
        return ContentBuild.Run(Options(arguments, progress));
    }

    private static ContentOptions Options(string[] arguments, BuildProgress? progress) => new()
    {
        Progress = progress,
        Sources = Sources,
        Output = Output,
        Store = Value(arguments, "--store"),
        Cores = Value(arguments, "--cores") is { } cores ? int.Parse(cores, CultureInfo.InvariantCulture) : Environment.ProcessorCount,
        Steps = ContentSteps.All(),
    };

    /// <summary>Lists what nobody has made by hand yet; what the start of the program needs comes first.</summary>
    private static int ListRules()
    {
        var early = KeyTable.Parse(File.ReadAllText(Path.Combine(Sources, KeyTable.File))).PathsForStart;
        // The other steps of that stage convert hand-written sources, such as books and subtitles, so their files are no placeholders.
        var rules = ContentSteps.All().Where(static step => step.GetType().Namespace == typeof(RecipeCatalog).Namespace);
        var written = Directory.GetFiles(Path.Combine(Sources, "assets"), "*", SearchOption.AllDirectories);
        var paths = written.Select(static file => OwnCommand.AssetOf(Path.GetRelativePath(Sources, file))).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var digests = written.Select(static file => Digests.Of(File.ReadAllBytes(file))).ToHashSet(StringComparer.Ordinal);
        var files = ContentBuild.MadeByRule(Options(rules))
            .Where(static made => made.Key.StartsWith("assets/", StringComparison.Ordinal) && !IsDescribedByHand(made.Key))
            // A rule that reuses a hand-drawn picture makes no placeholder either.
            .Where(made => !paths.Contains(OwnCommand.AssetOf(made.Key)) && !digests.Contains(Digests.Of(made.Value)))
            .Select(static made => made.Key)
            .ToArray();
        foreach (var group in files.GroupBy(file => early.Contains(OwnCommand.AssetOf(file))).OrderByDescending(static group => group.Key))
        {
            Console.WriteLine(group.Key ? "The program needs these to start:" : "And these later:");
            foreach (var file in group.Order(StringComparer.Ordinal))
                Console.WriteLine("  " + file["assets/".Length..]);
        }

        Console.WriteLine($"{files.Length} files are generated. ./tool own KEY writes one out for editing.");
        return 0;
    }

    /// <summary>
    /// Area scenes come from <c>content/areas</c>, eyes and mouths from <c>content/animation/faces.json</c>, and clothes with their icons from
    /// <c>content/rules/clothes.tsv</c>.
    /// </summary>
    private static bool IsDescribedByHand(string file)
    {
        const string player = "assets/World/Physicals/Actors/Player/";
        if (file.StartsWith(player + "OutfitTextures/", StringComparison.Ordinal) || file.StartsWith(player + "Customization/", StringComparison.Ordinal))
            return true;

        const string areaScenes = "assets/Areas/";
        const string sceneEnding = ".scene.json";
        if (!file.StartsWith(areaScenes, StringComparison.Ordinal) || !file.EndsWith(sceneEnding, StringComparison.Ordinal))
            return file.EndsWith("Curves.asset.json", StringComparison.Ordinal);

        return File.Exists($"content/areas/{file[areaScenes.Length..^sceneEnding.Length]}.json");
    }

    private static bool WriteEditions()
    {
        try
        {
            EditionPacks.Write(Sources + "/editions", Output, File.GetLastWriteTime(Options().PackFile));
            return true;
        }
        catch (ContentException fault)
        {
            Console.Error.WriteLine($"{fault.File}: {fault.Message}");
            return false;
        }
    }

    private static string? Value(string[] arguments, string option)
    {
        var place = Array.IndexOf(arguments, option);
        return place >= 0 && place + 1 < arguments.Length ? arguments[place + 1] : null;
    }
}
