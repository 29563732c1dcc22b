/*
 * Starts 500 tweens of four kinds on separate objects, then measures Glidex.UpdateAll by itself,
 * without the rest of an engine frame. The host stays open until the enumeration ends, since the
 * tweens run in it.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures the frame time and the garbage of running tweens.</summary>
public sealed class TweenBenchmark : Benchmark
{
    private const int Tweens = 500;
    private const int BoxedNumberBytes = 24;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions());
        for (var i = 0; i < Tweens; i++)
            StartTween(i, new SceneObject());
        host.Step();
        yield return new Figure($"{Tweens} running tweens", Stopwatches.MedianMilliseconds(Update, calls: 1000), 0.3, "ms");
        // AllocatedBytes returns the sum over 600 calls, so this is the mean per update. The cast
        // keeps fractions that integer division would drop. The limit is 500 / 4 * 24 = 3,000
        // bytes.
        var garbage = Stopwatches.AllocatedBytes(Update) / (double)Stopwatches.AllocationCalls;
        // A value tween boxes its value in each frame.
        yield return new Figure($"Garbage of {Tweens} tweens, a quarter of them value tweens", garbage, Tweens / 4 * BoxedNumberBytes, "bytes");
    }

    private static void Update() => Glidex.UpdateAll(fixedUpdate: false);

    private static void StartTween(int i, SceneObject sceneObject)
    {
        // About eleven and a half days, so no tween ends while it is measured.
        const float Seconds = 1e6f;
        // The remainder shares the tweens out evenly, 125 to each kind; remainder 3 falls to the
        // value tween.
        switch (i % 4)
        {
            case 0:
                Glidex.MoveTo(sceneObject, Vector3.One, Seconds, Glidex.EaseType.easeInOutCubic);
                break;
            case 1:
                Glidex.ScaleTo(sceneObject, new Vector3(2), Seconds, Glidex.EaseType.easeOutElastic);
                break;
            case 2:
                Glidex.RotateTo(sceneObject, new Vector3(0, 90, 0), Seconds, Glidex.EaseType.easeOutBounce);
                break;
            default:
                Action<object?> update = static _ => { };
                Glidex.ValueTo(sceneObject, Glidex.Hash("from", 0, "to", 1, "time", Seconds, "onupdate", update));
                break;
        }
    }
}
