using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Bench;

/// <summary>Prints the measurements of an area beside their limits, and fails if one is far beyond its limit.</summary>
public sealed class BenchCommand : ToolCommand
{
    public override string Name => "bench";

    public override string Summary => "AREA [CASE]: measures speed and memory against their limits, of all cases or of those whose names contain CASE";

    public override int Run(string[] arguments)
    {
        var benchmarks = typeof(BenchCommand).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
            .Select(static type => (Benchmark)Activator.CreateInstance(type)!)
            .ToLookup(static benchmark => benchmark.Area);
        if (arguments.Length is not (1 or 2) || !benchmarks.Contains(arguments[0]))
        {
            Console.Error.WriteLine("Usage: ./tool bench AREA [CASE], with one of: " + string.Join(", ", benchmarks.Select(static area => area.Key).Order()));
            return 1;
        }

        var missed = false;
        var onlyCase = arguments.ElementAtOrDefault(1);
        foreach (var figure in benchmarks[arguments[0]].SelectMany(benchmark => Measure(benchmark, onlyCase)))
        {
            missed |= figure.Verdict == Verdict.Missed;
            Console.WriteLine(figure);
        }

        return missed ? 1 : 0;
    }

    private static IEnumerable<Figure> Measure(Benchmark benchmark, string? onlyCase)
    {
        benchmark.OnlyCase = onlyCase;
        var figures = benchmark.Measure();
        return onlyCase == null ? figures : figures.Where(figure => figure.Case.Contains(onlyCase, StringComparison.OrdinalIgnoreCase));
    }
}
