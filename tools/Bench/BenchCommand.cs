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
            .ToDictionary(static benchmark => benchmark.Area);
        if (arguments.Length != 1 || !benchmarks.TryGetValue(arguments[0], out var chosen))
        {
            Console.Error.WriteLine("Usage: ./tool bench AREA, with one of: " + string.Join(", ", benchmarks.Keys.Order()));
            return 1;
        }

        var missed = false;
        foreach (var figure in chosen.Measure())
        {
            missed |= figure.IsMissed;
            Console.WriteLine($"{(figure.IsMissed ? "MISSED" : "ok"),-7}{figure.Case,-70}{figure.Value,12:0.###} of {figure.Limit:0.###} {figure.Unit}");
        }

        return missed ? 1 : 0;
    }
}
