using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures how fast ten minutes of a scene can be stepped, and checks that two such runs end alike.</summary>
public sealed class LongRunBenchmark : Benchmark
{
    private const int TenMinutesOfFrames = 10 * 60 * 60;

    public override string Area => "core";

    public override IEnumerable<Figure> Measure()
    {
        var (seconds, first) = Run();
        yield return new Figure("Ten minutes of a plaza without a window", seconds, 10, "s");
        var (_, second) = Run();
        var differences = first.Zip(second).Count(static pair => pair.First != pair.Second);
        yield return new Figure("Objects that stand elsewhere after a second run", differences, 0, "objects");
    }

    /// <summary>Runs the plaza, and returns the seconds that this took and the places of all its objects at the end.</summary>
    private static (double Seconds, Matrix4x4[] Places) Run()
    {
        var things = new List<SceneObject>();
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.Pack], Boot = () => BuildPlaza(things) });
        var milliseconds = Stopwatches.Milliseconds(() =>
        {
            for (var frame = 0; frame < TenMinutesOfFrames; frame++)
                host.Step();
        });
        return (milliseconds / 1000, [.. things.SelectMany(static thing => thing.GetBelow<Transform>(inactiveToo: true)).Select(static part => part.ToWorld)]);
    }

    private static void BuildPlaza(List<SceneObject> things)
    {
        new SceneObject("MainCamera") { Tag = "MainCamera" }.Add<Camera>();
        foreach (var path in (string[])["World/Scenery/Plaza", "World/Physicals/Actors/Kid", "World/Physicals/Actors/Squirrel"])
            things.Add(ContentPack.LoadOrPlaceholder<ObjectTemplate>(path).Instantiate());
    }
}
