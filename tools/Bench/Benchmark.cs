using System;
using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>A group of measurements. "./tool bench" finds all derived classes by reflection.</summary>
public abstract class Benchmark
{
    /// <summary>The name on the command line: "./tool bench AREA". Several classes can share one.</summary>
    public abstract string Area { get; }

    /// <summary>Part of the names of the only cases that are wanted; null for all. A benchmark may use it to save time.</summary>
    public string? OnlyCase { get; set; }

    /// <summary>Measures case after case. Times are medians, and their limits are meant for an otherwise idle machine.</summary>
    public abstract IEnumerable<Figure> Measure();

    /// <summary>Runs a measurement in a new engine without a window or content.</summary>
    protected static Figure InHost(string name, double limit, string unit, Func<EngineHost, double> measure)
    {
        using var host = new EngineHost(new EngineOptions());
        return new Figure(name, measure(host), limit, unit);
    }
}
