using System.Collections.Generic;

namespace WrenfoldTools.Bench;

/// <summary>The speed figures of one area; every class derived from this is found by itself.</summary>
public abstract class Benchmark
{
    /// <summary>The name on the command line: "./tool bench AREA". Several classes can share one.</summary>
    public abstract string Area { get; }

    /// <summary>Part of the names of the only cases that are wanted; null for all. A benchmark may use it to save time.</summary>
    public string? OnlyCase { get; set; }

    /// <summary>Measures case after case. Figures are medians; the limits are those of a quiet machine.</summary>
    public abstract IEnumerable<Figure> Measure();
}
