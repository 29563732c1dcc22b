using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;

namespace WrenfoldTools.Bench;

/// <summary>Prints the measurements of all areas, or of one, beside their limits, and fails if the verdict of one is <see cref="Verdict.Missed"/>.</summary>
public sealed class BenchCommand : ToolCommand
{
    /// <summary>The exit code after a missed limit.</summary>
    /// <remarks>For a single area, it differs from that of every error, so that a failed area is not taken for a measured one.</remarks>
    private const int MissedExitCode = 3;

    public override string Name => "bench";

    public override string Summary => "[AREA [CASE]]: measures speed and memory against their limits, of all cases or of those whose names contain CASE";

    public override int Run(string[] arguments)
    {
        var benchmarks = typeof(BenchCommand).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
            .Select(static type => (Benchmark)Activator.CreateInstance(type)!)
            .ToLookup(static benchmark => benchmark.Area);
        var areas = benchmarks.Select(static area => area.Key).Order().ToArray();
        if (arguments.Length == 0)
            return MeasureAll(areas);
        if (arguments.Length <= 2 && benchmarks.Contains(arguments[0]))
            return MeasureArea(benchmarks[arguments[0]], arguments.ElementAtOrDefault(1));
        Console.Error.WriteLine("Usage: ./tool bench [AREA [CASE]], with one of: " + string.Join(", ", areas));
        return 1;
    }

    /// <summary>Measures each area in a process of its own, because the program keeps static state.</summary>
    private int MeasureAll(string[] areas)
    {
        var lines = 0;
        var linesOver = 0;
        var exitCode = 0;
        foreach (var area in areas)
        {
            using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Name, area])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var log = process.StandardError.ReadToEndAsync();
            while (process.StandardOutput.ReadLine() is { } line)
            {
                Console.WriteLine(line);
                lines++;
                if (!Figure.IsOk(line))
                    linesOver++;
            }

            process.WaitForExit();
            if (process.ExitCode == 0)
                continue;
            exitCode = MissedExitCode;
            if (process.ExitCode == MissedExitCode)
                continue;
            // For example, the sounds cannot be measured without a sound device.
            Console.WriteLine($"FAILED {area}");
            Console.Error.WriteLine(log.Result);
            lines++;
            linesOver++;
        }

        Console.WriteLine($"{linesOver} of {lines} lines are over.");
        return exitCode;
    }

    private static int MeasureArea(IEnumerable<Benchmark> area, string? onlyCase)
    {
        // The log of the measured program would hide the figures.
        var output = Console.Out;
        Console.SetOut(Console.Error);
        var exitCode = 0;
        var measured = 0;
        foreach (var figure in area.SelectMany(benchmark => Measure(benchmark, onlyCase)))
        {
            measured++;
            output.WriteLine(figure);
            if (figure.Verdict == Verdict.Missed)
                exitCode = MissedExitCode;
        }

        if (measured > 0)
            return exitCode;
        Console.Error.WriteLine($"No case of this area has \"{onlyCase}\" in its name. Without a name, all cases are measured and listed.");
        return 1;
    }

    private static IEnumerable<Figure> Measure(Benchmark benchmark, string? onlyCase)
    {
        benchmark.OnlyCase = onlyCase;
        var figures = benchmark.Measure();
        return onlyCase == null ? figures : figures.Where(figure => figure.Case.Contains(onlyCase, StringComparison.OrdinalIgnoreCase));
    }
}
