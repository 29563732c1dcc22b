using System.Collections.Generic;

namespace WrenfoldTools.Bench;

/// <summary>All that moves by itself or is asked where it stands.</summary>
public sealed class MovementBenchmark : Benchmark
{
    public override string Area => "movement";

    public override IEnumerable<Figure> Measure() => [.. WalkingFigures.Measure()];
}
