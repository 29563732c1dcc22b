using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures how fast ten minutes of a scene can be stepped, and checks that two such runs log the same.</summary>
public sealed class LongRunBenchmark : Benchmark
{
    private const int TenMinutesOfFrames = 10 * 60 * 60;

    public override string Area => "core";

    public override IEnumerable<Figure> Measure()
    {
        var first = new List<string>();
        var second = new List<string>();
        yield return new Figure("Ten minutes of a plaza without window", Run(first) / 1000, 10, "s");
        Run(second);
        yield return new Figure("Lines in which the logs of two such runs differ", first.Except(second).Concat(second.Except(first)).Count(), 0, "lines");
    }

    private static void BuildPlaza()
    {
        new SceneObject("MainCamera") { Tag = "MainCamera" }.Add<Camera>();
        foreach (var path in (string[])["World/Scenery/Plaza", "World/Physicals/Actors/Kid", "World/Physicals/Actors/Squirrel"])
            ContentPack.LoadOrPlaceholder<ObjectTemplate>(path).Instantiate();
    }

    private static double Run(List<string> log)
    {
        void Keep(string text, string stack, LogKind kind) => log.Add($"{Clock.FrameNumber} {kind} {text}");
        EngineLog.Message += Keep;
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.Pack], Boot = BuildPlaza });
        var time = Stopwatches.Milliseconds(() =>
        {
            for (var frame = 0; frame < TenMinutesOfFrames; frame++)
                host.Step();
        });
        EngineLog.Message -= Keep;
        return time;
    }
}
