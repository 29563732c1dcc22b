using System;
using System.Linq;

namespace WrenfoldTools.Bench;

/// <summary>Prints the figures of an area beside their limits, and fails when one is missed.</summary>
public sealed class BenchCommand : ToolCommand
{
    public override string Name => "bench";

    public override string Summary => "AREA: measures speed and memory against their limits";

    public override int Run(string[] arguments)
    {
        var benchmarks = typeof(BenchCommand).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
            .Select(static type => (Benchmark)Activator.CreateInstance(type)!)
            .ToLookup(static benchmark => benchmark.Area);
        if (arguments.Length != 1 || !benchmarks.Contains(arguments[0]))
        {
            Console.Error.WriteLine("Usage: ./tool bench AREA, with one of: " + string.Join(", ", benchmarks.Select(static area => area.Key).Order()));
            return 1;
        }

        var missed = false;
        foreach (var figure in benchmarks[arguments[0]].SelectMany(static benchmark => benchmark.Measure()))
        {
            missed |= figure.Verdict == Verdict.Missed;
            Console.WriteLine(figure);
        }

        return missed ? 1 : 0;
    }
}
