using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>Builds the content pack and names every fault with file, place and reason.</summary>
public sealed class ContentCommand : ToolCommand
{
    public override string Name => "content";

    public override string Summary => "builds the content pack [--cores N] [--store FOLDER] [--quiet]";

    public override int Run(string[] arguments)
    {
        var quiet = arguments.Contains("--quiet");
        var started = Stopwatch.GetTimestamp();
        var report = ContentBuild.Run(new ContentOptions
        {
            Sources = "content",
            Output = "build/content",
            Store = Value(arguments, "--store"),
            Cores = Value(arguments, "--cores") is { } cores ? int.Parse(cores, CultureInfo.InvariantCulture) : Environment.ProcessorCount,
            Steps = ContentSteps.All(),
        });
        foreach (var (job, time) in quiet ? [] : report.Ran)
            Console.WriteLine($"{time.TotalMilliseconds,7:0} ms  {job}");
        foreach (var problem in report.Problems)
            Console.Error.WriteLine(problem);
        if (!quiet)
            Console.WriteLine($"{report.Ran.Count} jobs ran in {Stopwatch.GetElapsedTime(started).TotalSeconds:0.0} s, {report.Problems.Count} problems.");
        return report.IsGood && WriteEditions() ? 0 : 1;
    }

    private static bool WriteEditions()
    {
        try
        {
            EditionPacks.Write("content/editions", "build/content", File.GetLastWriteTime("build/content/content.pack"));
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
