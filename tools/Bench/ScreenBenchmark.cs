/*
 * Counts the frames that a screen needs until it has loaded, and times the creation of a pool of
 * 190 list rows. Measure first stores the row template under the key that Row returns as its
 * PrefabKey, so this has to happen before a screen is opened. Open then drives the engine until
 * the screen is ready, and MakePool uses it to get a list whose row serves as the model for the
 * pool.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;

namespace WrenfoldTools.Bench;

/// <summary>Measures how many frames a screen takes to appear, and how long a pool of list rows takes to create.</summary>
public sealed class ScreenBenchmark : Benchmark
{
    private const int Rows = 190;
    private const int RowObjects = 30;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions());
        ContentPack.Put<ObjectTemplate>("Bench/Row", JsonSerializer.Serialize(new
        {
            children = Enumerable.Range(1, RowObjects - 1).Select(static i => new { name = "Part" + i }),
        }));
        // The first opening fills the caches and its count is thrown away. Only the second one
        // shows a cached screen.
        Open(host, out _).Delete();
        Open(host, out var frames).Delete();
        yield return new Figure("Cached screen, from construction to its first picture", frames, 5, "frames");

        yield return new Figure($"Pool of {Rows} rows, {RowObjects} objects each", Stopwatches.Median(times: 15, () => MakePool(host)), 25, "ms");
    }

    private static double MakePool(EngineHost host)
    {
        var list = Open(host, out _);
        // Opening and deleting the list stay outside the timed part. The pool stands for 190 × 30
        // = 5,700 objects.
        var time = Stopwatches.Milliseconds(() => new PhysicalPool<Row>(list, list.Row, Rows));
        list.Delete();
        return time;
    }

    private static RowList Open(EngineHost host, out int frames)
    {
        var list = new RowList();
        var count = 0;
        // One step of the host and one of the transients count together as a frame. Both are
        // advanced here because nothing else drives them.
        RunUntil(() => !list.InLoadingPhase, () =>
        {
            host.Step();
            Transient.StepAll();
            count++;
        });
        frames = count;
        return list;
    }

    private sealed class RowList : Screen
    {
        /// <summary>
        /// This is null until CreatePhysicals has run, so it may be read only once Open has
        /// returned the list.
        /// </summary>
        public Row Row { get; private set; } = null!;

        public override bool ManagerCheck => false;

        protected override void CreatePhysicals() => Row = new Row(this);
    }

    private sealed class Row(Scope scope) : Physical(scope), IPoolable
    {
        public override object PrefabKey => "Bench/Row";

        public void ReleasedFromPool()
        {
        }

        public void ReturnedToPool()
        {
        }
    }
}
