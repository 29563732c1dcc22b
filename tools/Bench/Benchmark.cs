using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Client;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace WrenfoldTools.Bench;

/// <summary>A group of measurements. "./tool bench" finds all derived classes by reflection.</summary>
public abstract class Benchmark
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    /// <summary>The name on the command line: "./tool bench AREA". Several classes can share one.</summary>
    public abstract string Area { get; }

    /// <summary>The text that the names of the wanted cases contain; null for all cases. A benchmark may use it to save time.</summary>
    public string? OnlyCase { get; set; }

    /// <summary>Measures case after case. The limits of times are meant for an otherwise idle machine.</summary>
    public abstract IEnumerable<Figure> Measure();

    /// <summary>Runs a measurement in a new engine without a window or content.</summary>
    protected static Figure InHost(string name, double limit, string unit, Func<EngineHost, double> measure)
    {
        using var host = new EngineHost(new EngineOptions());
        return new Figure(name, measure(host), limit, unit);
    }

    /// <summary>Repeats a step, which usually runs one frame, until the condition holds.</summary>
    /// <exception cref="TimeoutException">This takes longer than a minute.</exception>
    protected static void RunUntil(Func<bool> condition, Action step, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > LongestWait)
                throw new TimeoutException($"The program is {WrenfoldApp.State} with {ScreenManager.Current} on top, and still waits for: {what}");
            step();
        }
    }

    /// <summary>Runs the program until the work ends, and returns the number of frames that this took.</summary>
    protected static int Wait(EngineHost host, Transient work)
    {
        var frames = 0;
        RunUntil(() => work.IsDeleted, () =>
        {
            host.Step();
            frames++;
        });
        return frames;
    }
}
