using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Content;

/// <summary>Builds the content pack, and prints the time of each job and all problems of the sources.</summary>
public sealed class ContentCommand : ToolCommand
{
    private const string Sources = "content";

    private static readonly TimeSpan ProgressInterval = TimeSpan.FromSeconds(4);

    public override string Name => "content";

    public override string Summary => "builds the content pack [--cores N] [--store FOLDER] [--quiet]; --rules lists the generated placeholders";

    public override int Run(string[] arguments)
    {
        if (!AreKnown(arguments))
        {
            Console.Error.WriteLine($"Usage: ./tool {Name}: {Summary}");
            return 1;
        }

        if (arguments.Contains("--rules"))
            return ListPlaceholders();
        var quiet = arguments.Contains("--quiet");
        var start = Stopwatch.GetTimestamp();
        var report = Build(arguments);
        foreach (var (job, time) in quiet ? [] : report.Ran)
            Console.WriteLine($"{time.TotalMilliseconds,7:0} ms  {job}");
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        if (!quiet)
            Console.WriteLine($"{report.Ran.Count} jobs ran in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s, {report.Problems.Count} problems.");
        if (!report.IsGood)
            return 1;
        EditionPacks.Write(Sources + "/editions", BuiltContent.Folder, File.GetLastWriteTime(Options().PackFile));
        return 0;
    }

    internal static ContentOptions Options(params string[] arguments) => Options(arguments, progress: null);

    internal static ContentOptions Options(IEnumerable<IContentStep> steps) => new() { Sources = Sources, Output = BuiltContent.Folder, Steps = [.. steps] };

    private static bool AreKnown(string[] arguments) => arguments switch
    {
        [] => true,
        ["--rules" or "--quiet", .. var others] => AreKnown(others),
        ["--store", _, .. var others] => AreKnown(others),
        ["--cores", var cores, .. var others] => int.TryParse(cores, CultureInfo.InvariantCulture, out var count) && count > 0 && AreKnown(others),
        _ => false,
    };

    private static ContentReport Build(string[] arguments)
    {
        var isFirst = !File.Exists(Options(arguments).PackFile);
        // Progress is meant for a terminal. A log gets it only for the first build, which takes minutes.
        using var progress = isFirst || !Console.IsErrorRedirected ? new BuildProgress(Console.Error, ProgressInterval) : null;
        if (isFirst)
            Console.Error.WriteLine("Building content: models, pictures, voices and music. The first time this takes about two minutes.");
        return ContentBuild.Run(Options(arguments, progress));
    }

    private static ContentOptions Options(string[] arguments, BuildProgress? progress) => new()
    {
        Progress = progress,
        Sources = Sources,
        Output = BuiltContent.Folder,
        Store = ValueOf(arguments, "--store"),
        Cores = ValueOf(arguments, "--cores") is { } cores ? int.Parse(cores, CultureInfo.InvariantCulture) : Environment.ProcessorCount,
        Steps = ContentSteps.All(),
    };

    /// <summary>Lists all generated placeholders, beginning with those that the program needs at its start.</summary>
    private static int ListPlaceholders()
    {
        var placeholders = FindPlaceholders();
        var pathsForStart = KeyTable.Parse(File.ReadAllText(Path.Combine(Sources, KeyTable.File))).PathsForStart;
        foreach (var group in placeholders.GroupBy(file => pathsForStart.Contains(OwnCommand.AssetOf(file))).OrderByDescending(static group => group.Key))
        {
            Console.WriteLine(group.Key ? "The program needs these to start:" : "And these later:");
            foreach (var file in group.Order(StringComparer.Ordinal))
                Console.WriteLine("  " + file["assets/".Length..]);
        }

        Console.WriteLine($"{placeholders.Length} files are generated. ./tool own KEY writes one out for editing.");
        return 0;
    }

    private static string[] FindPlaceholders()
    {
        // The other steps of this stage convert hand-written sources, such as books and subtitles, so their files are not placeholders.
        var recipes = ContentSteps.All().Where(static step => step.GetType().Namespace == typeof(RecipeCatalog).Namespace);
        var handWritten = Directory.GetFiles(Path.Combine(Sources, "assets"), "*", SearchOption.AllDirectories);
        var paths = handWritten.Select(static file => OwnCommand.AssetOf(Path.GetRelativePath(Sources, file))).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var digests = handWritten.Select(static file => Digests.Of(File.ReadAllBytes(file))).ToHashSet(StringComparer.Ordinal);
        return ContentBuild.GenerateSources(Options(recipes))
            .Where(static source => source.Key.StartsWith("assets/", StringComparison.Ordinal) && !IsDescribedByHand(source.Key))
            // A copy of a hand-drawn picture is not a placeholder either.
            .Where(source => !paths.Contains(OwnCommand.AssetOf(source.Key)) && !digests.Contains(Digests.Of(source.Value)))
            .Select(static source => source.Key)
            .ToArray();
    }

    /// <summary>Whether a generated file comes from a hand-written description, and therefore is not a placeholder.</summary>
    private static bool IsDescribedByHand(string file)
    {
        // Clothes and their icons come from content/rules/clothes.tsv.
        const string Player = "assets/World/Physicals/Actors/Player/";
        if (file.StartsWith(Player + "OutfitTextures/", StringComparison.Ordinal) || file.StartsWith(Player + "Customization/", StringComparison.Ordinal))
            return true;

        // Eyes and mouths come from content/animation/faces.json.
        if (file.EndsWith("Curves.asset.json", StringComparison.Ordinal))
            return true;

        const string AreaScenes = "assets/Areas/";
        const string SceneEnding = ".scene.json";
        var isAreaScene = file.StartsWith(AreaScenes, StringComparison.Ordinal) && file.EndsWith(SceneEnding, StringComparison.Ordinal);
        return isAreaScene && File.Exists($"content/areas/{file[AreaScenes.Length..^SceneEnding.Length]}.json");
    }
}
