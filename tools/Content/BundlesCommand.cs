/*
 * Runs the normal content build, then splits its pack into files installed with the program and
 * bundles for a file server. The steps depend on each other: the split reads the finished pack,
 * and the manifest of the editions needs the versions and assignments that the split returns.
 * Loose streaming files are copied last, beside the installed bundles.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Content;

/// <summary>Builds the content for a program that downloads most of it.</summary>
public sealed class BundlesCommand : ToolCommand
{
    private const string ProgramFolder = "build/bundles";
    private const string DefaultAddress = "http://127.0.0.1:8000";

    /// <summary>The folders of assets that the program loads by path before it has downloaded all bundles.</summary>
    private static readonly string[] EarlyFolders = ["BuildInfo/", "Fonts/", "FontData/", "Localisation/", "Curriculum/"];

    public override string Name => "bundles";

    public override string Summary => "OUT [ADDRESS]: writes the bundles for a file server; ./play --bundles then starts from that";

    public override int Run(string[] arguments)
    {
        if (arguments.Length is not (1 or 2))
        {
            Console.Error.WriteLine("Usage: ./tool bundles OUT [ADDRESS], where ADDRESS is that of the server for the folder OUT");
            return 1;
        }

        var options = ContentCommand.Options();
        var report = ContentBuild.Run(options);
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        // Problems are printed even if the build counts as good; a bad build ends here, before any
        // bundle is written.
        if (!report.IsGood)
            return 1;

        var address = arguments.ElementAtOrDefault(1) ?? DefaultAddress;
        var pathsForStart = KeyTable.Parse(File.ReadAllText(Path.Combine("content", KeyTable.File))).PathsForStart;
        var platform = AssetBundles.Utility.GetPlatformName();
        var build = BundleBuild.Write(options.PackFile, entry => IsEarly(entry, pathsForStart), platform, server: arguments[0], ProgramFolder);
        EditionPacks.Write("content/editions", ProgramFolder, File.GetLastWriteTime(options.PackFile), manifest =>
        {
            manifest.UseAssetBundles = true;
            // An address with or without slashes at its end gets exactly one.
            manifest.AssetBundleServer = address.TrimEnd('/') + "/";
            manifest.AssetBundleVersions = [.. build.Versions];
            manifest.CustomAssetBundleAssets = build.Assignments;
        });
        CopyFiles(options.StreamingFolder, Path.Combine(ProgramFolder, "streaming"));
        // The sizes are those of the compressed files. The shift divides by 1,048,576 and rounds
        // down, so 5.5 MB prints as 5 and less than 1 MB as 0.
        var megabytes = build.Downloads.Sum(static bundle => bundle.Size) >> 20;
        Console.WriteLine($"{build.Downloads.Count} bundles, {megabytes} MB. The program expects them at {address}.");
        return 0;
    }

    private static void CopyFiles(string from, string to)
    {
        // A missing source folder counts as empty. Files that exist only in the target stay there.
        foreach (var file in Directory.Exists(from) ? Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories) : [])
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    /// <summary>
    /// Matches are only the starting set, to which BundleBuild adds everything they refer to. A
    /// path without a slash is early, as is "fonts/Title", because the case of the folder is
    /// ignored; "Areas/Mill" is early only if the key table lists it.
    /// </summary>
    private static bool IsEarly(PackEntry entry, IReadOnlySet<string> pathsForStart) =>
        pathsForStart.Contains(entry.Path)
            || !entry.Path.Contains('/')
            || EarlyFolders.Any(folder => entry.Path.StartsWith(folder, StringComparison.OrdinalIgnoreCase));
}
