/*
 * Times empty frames, matrix updates and the instantiation of a template, and counts the bytes
 * that steady frames allocate. Measure passes one method for each figure to InHost, and that
 * method prepares its scene before the measured part begins. MovingObjects and Garbage both build
 * on Crowd, which lines objects up in groups of five, a parent followed by its four children. The
 * loop that moves parents relies on this order.
 */
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures scene objects, templates and empty frames, without drawing.</summary>
public sealed class ObjectsBenchmark : Benchmark
{
    private const int Frames = 10_000;
    private const int Objects = 5_000;
    private const int TemplateObjects = 100;

    public override string Area => "core";

    public override IEnumerable<Figure> Measure()
    {
        yield return InHost($"{Frames:N0} empty frames without a window", 0.05, "s", EmptyFrames);
        yield return InHost($"{Objects:N0} objects, one in five moving: all matrices", 0.5, "ms", MovingObjects);
        yield return InHost($"Instantiating a template of {TemplateObjects} objects", 0.3, "ms", Instantiating);
        yield return InHost($"Garbage over {Stopwatches.AllocationCalls} steady frames", 0, "bytes", Garbage);
    }

    private static double EmptyFrames(EngineHost host)
    {
        // Each of the nine calls runs all 10,000 frames, and the division turns milliseconds into
        // seconds.
        return Stopwatches.MedianMilliseconds(() =>
        {
            for (var i = 0; i < Frames; i++)
                host.Step();
        }, calls: 9) / 1000;
    }

    private static double MovingObjects(EngineHost host)
    {
        var places = Crowd();
        var step = 0;
        return Stopwatches.MedianMilliseconds(() =>
        {
            // The height changes with each call, so the moved parents really get a new position
            // and no matrix from the last call fits.
            step++;
            // Every fifth object is a parent with four children, and every fifth parent moves.
            for (var i = 0; i < places.Length; i += 25)
                places[i].LocalPosition = new Vector3(i, step, 0);
            // M42 is the height, which children take over from their parent. 200 parents move, and
            // with their 800 children they add up to 1,000 in the first call, so the sum is
            // positive from the start.
            var sum = 0f;
            foreach (var place in places)
                sum += place.ToWorld.M42;
            // The sum is used, so that the loop cannot be optimised away.
            Trace.Assert(sum > 0);
        });
    }

    private static double Instantiating(EngineHost host)
    {
        // The root counts as an object, too, so 99 children make a template of 100.
        ContentPack.Put<ObjectTemplate>("Bench/Tree", JsonSerializer.Serialize(new
        {
            children = Enumerable.Range(1, TemplateObjects - 1).Select(static i => new
            {
                name = "Part" + i,
                position = new[] { i, 0, 0 },
                components = new[] { new { type = "MeshRenderer", sortingOrder = i } },
            }),
        }));
        var template = ContentPack.Load<ObjectTemplate>("Bench/Tree")!;
        // The first half only warms up the code.
        Stopwatches.Median(times: 1_000, MeasureOne);
        return Stopwatches.Median(times: 1_000, MeasureOne);

        // Only the instantiation is timed. Destroying the copy and stepping the host happen after
        // the clock has stopped.
        double MeasureOne()
        {
            SceneObject? made = null;
            var time = Stopwatches.Milliseconds(() => made = template.Instantiate());
            // Otherwise the memory that fills up would distort the times.
            made!.Destroy();
            host.Step();
            return time;
        }
    }

    private static double Garbage(EngineHost host)
    {
        // The first 500 of the 5,000 objects are 100 complete groups, so parents and children both
        // turn.
        foreach (var place in Crowd().Take(500))
            place.SceneObject.Add<Spinner>();
        return Stopwatches.AllocatedBytes(() => host.Step());
    }

    private static Transform[] Crowd()
    {
        var places = new Transform[Objects];
        for (var i = 0; i < places.Length; i++)
        {
            places[i] = new SceneObject("Thing").Transform;
            // Subtracting the remainder leads back to the start of the group: object 7 gets object
            // 5 as its parent. Parents come first in the array, so their slot is already filled.
            if (i % 5 != 0)
                places[i].SetParent(places[i - i % 5]);
        }

        return places;
    }

    private sealed class Spinner : ScriptComponent
    {
        protected override void EachFrame() => Transform.LocalEuler = new Vector3(0, (float)Clock.Game * 90, 0);
    }
}
