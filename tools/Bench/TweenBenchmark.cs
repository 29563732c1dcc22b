using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>One frame's share of all things that move, grow, turn or change a value.</summary>
public sealed class TweenBenchmark : Benchmark
{
    private const int Tweens = 500;
    private const int BytesOfABoxedNumber = 24;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions());
        for (var i = 0; i < Tweens; i++)
            Launch(i, new SceneObject());
        host.Step();
        yield return new Figure($"{Tweens} running tweens", Stopwatches.MedianMilliseconds(Pass, 1000), 0.3, "ms");
        var garbage = Stopwatches.AllocatedBytes(Pass, 600) / 600.0;
        yield return new Figure("Garbage of such a pass, a quarter of them value tweens", garbage, Tweens / 4 * BytesOfABoxedNumber, "bytes");
    }

    private static void Pass() => Glidex.UpdateAll(fixedUpdate: false);

    private static void Launch(int i, SceneObject thing)
    {
        const float Long = 1e6f;
        switch (i % 4)
        {
            case 0:
                Glidex.MoveTo(thing, Vector3.One, Long, Glidex.EaseType.easeInOutCubic);
                break;
            case 1:
                Glidex.ScaleTo(thing, new Vector3(2), Long, Glidex.EaseType.easeOutElastic);
                break;
            case 2:
                Glidex.RotateTo(thing, new Vector3(0, 90, 0), Long, Glidex.EaseType.easeOutBounce);
                break;
            default:
                Action<object?> update = static _ => { };
                Glidex.ValueTo(thing, Glidex.Hash("from", 0, "to", 1, "time", Long, "onupdate", update));
                break;
        }
    }
}
