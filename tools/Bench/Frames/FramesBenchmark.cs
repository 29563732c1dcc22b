using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text.Json;

namespace WrenfoldTools.Bench;

/// <summary>Frame times, waits and memory of the real program, on a tour of its views in a window and in real time.</summary>
/// <remarks>Each tour is a process of its own, because the program keeps static state and the graphics driver reads its cache folder only once.</remarks>
public sealed class FramesBenchmark : Benchmark
{
    /// <summary>A longer frame is visible as a freeze.</summary>
    internal const double LongestFrameLimitMilliseconds = 100;

    private const double OwnWorkLimitMilliseconds = 2;
    private const double WaitsLimitSeconds = 3;
    private const double FirstPictureLimitSeconds = 1;
    private const double MemoryLimitMegabytes = 560;

    public override string Area => "frames";

    public override IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            // The name of a view's case begins with that of the view. The other cases need the complete run.
            if (OnlyCase?.Split(':')[0] is { } view && MeasureView(folder, view) is { Count: > 0 } figures)
                return figures;

            // The first tour of each edition starts with an empty shader cache, and fills it for the measured one.
            var coldWorld = RunTour(folder, "cold-world", TourCommand.World, TourCommand.QuickOption);
            var coldClassroom = RunTour(folder, "cold-classroom", TourCommand.Classroom, TourCommand.QuickOption);
            var floorBefore = FrameFloor.MeasureMilliseconds();
            var world = RunTour(folder, "world", TourCommand.World);
            var classroom = RunTour(folder, "classroom", TourCommand.Classroom);
            var floor = Math.Min(floorBefore, FrameFloor.MeasureMilliseconds());

            Console.WriteLine($"The floor, one full-screen textured quad, takes {floor:0.00} ms.");
            return
            [
                .. world.Views.Concat(classroom.Views).SelectMany(view => FiguresOf(view, floor)),
                LongestFrame("World", coldWorld),
                LongestFrame("Teacher Platform", coldClassroom),
                new("Both waits for the world together", world.WaitSeconds.Sum(), WaitsLimitSeconds, "s", Join(world.WaitSeconds)),
                new("First picture", world.FirstPictureSeconds, FirstPictureLimitSeconds, "s"),
                new("Highest resident memory", Math.Max(world.PeakMegabytes, classroom.PeakMegabytes), MemoryLimitMegabytes, "MB"),
            ];
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static IReadOnlyList<Figure> MeasureView(string folder, string view)
    {
        foreach (var edition in new[] { TourCommand.World, TourCommand.Classroom })
        {
            // As in the complete run, a first tour fills the shader cache. It also shows which edition has the view.
            if (RunTour(folder, "cold", edition, TourCommand.QuickOption, TourCommand.OnlyOption, view).Views.Count == 0)
                continue;
            var floorBefore = FrameFloor.MeasureMilliseconds();
            var tour = RunTour(folder, edition, edition, TourCommand.OnlyOption, view);
            var floor = Math.Min(floorBefore, FrameFloor.MeasureMilliseconds());
            return [.. tour.Views.SelectMany(measured => FiguresOf(measured, floor))];
        }

        return [];
    }

    private static IEnumerable<Figure> FiguresOf(ViewResult view, double floor)
    {
        var (medianLimit, slowLimit) = view.Kind switch
        {
            ViewKind.Flat => (4.2, 6),
            ViewKind.Room => (5.5, 9.3),
            _ => (8, 12),
        };
        var load = $"{view.MedianMilliseconds:0.0} ms, {view.Draws} draws, {view.Triangles} triangles";
        var slow = $"{view.SlowMilliseconds:0.0} ms";
        yield return new Figure($"{view.Name}: median frame", view.MedianMilliseconds / floor, medianLimit, Figure.TimesFloor, load);
        yield return new Figure($"{view.Name}: 99th percentile", view.SlowMilliseconds / floor, slowLimit, Figure.TimesFloor, slow);
        yield return new Figure($"{view.Name}: own work", view.OwnMilliseconds, OwnWorkLimitMilliseconds, "ms");
        yield return new Figure($"{view.Name}: garbage of the median frame", view.GarbageBytes, 0, "bytes");
    }

    private static Figure LongestFrame(string edition, TourResult tour) =>
        new($"{edition}: longest frame, empty shader cache", tour.LongestFrameMilliseconds, LongestFrameLimitMilliseconds, "ms", tour.LongestFramePlace);

    private static string Join(IEnumerable<double> seconds) => string.Join(" + ", seconds.Select(static part => $"{part:0.0} s"));

    private static TourResult RunTour(string folder, string name, string edition, params string[] options)
    {
        var resultFile = Path.Combine(folder, name + ".json");
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["tour", edition, .. options, TourCommand.ResultOption, resultFile])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["MESA_SHADER_CACHE_DIR"] = Path.Combine(folder, "shaders-" + edition);
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0
            ? JsonSerializer.Deserialize<TourResult>(File.ReadAllText(resultFile))!
            : throw new InvalidOperationException($"The tour \"{name}\" failed:\n{errors.Result}");
    }
}
