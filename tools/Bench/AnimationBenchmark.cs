using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>The figures of animators and timelines.</summary>
public sealed class AnimationBenchmark : Benchmark
{
    private const string Pack = "build/content/content.pack";

    public override string Area => "movement";

    public override IEnumerable<Figure> Measure()
    {
        yield return InHost("25 characters of 60 joints, all fading", 0.6, "ms", Characters);
        yield return InHost("300 small animators, idle", 0.15, "ms", SmallThings);
        yield return InHost("Timeline of 12 tracks", 0.1, "ms", Tracks);
        yield return InHost("Garbage over 600 frames of animators", 0, "bytes", Garbage);
        if (File.Exists(Pack))
            yield return InHost("Clips of all controllers in memory", 30, "MB", Memory);
    }

    private static Figure InHost(string name, double limit, string unit, Func<EngineHost, double> measure)
    {
        using var host = new EngineHost(new EngineOptions());
        return new Figure(name, measure(host), limit, unit);
    }

    private static double Characters(EngineHost host)
    {
        var controller = Controller(60, "Walk", "Wave");
        var figures = Enumerable.Range(0, 25).Select(_ => Add(controller, 60)).ToArray();
        return MedianStep(host, frame =>
        {
            if (frame % 30 != 0)
                return;
            foreach (var figure in figures)
                figure.FadeSeconds(frame % 60 == 0 ? "Walk" : "Wave", 0, 1);
        });
    }

    private static double SmallThings(EngineHost host)
    {
        var controller = Controller(1, "Idle");
        for (var i = 0; i < 300; i++)
            Add(controller, 1);
        return MedianStep(host, static _ => { });
    }

    private static double Tracks(EngineHost host)
    {
        var clip = Clip("Move", 12);
        var tracks = new TimelineTrack[12];
        for (var i = 0; i < tracks.Length; i++)
        {
            tracks[i] = new AnimationTrack();
            for (var start = 0; start < 60; start += 2)
                tracks[i].AddClip(new AnimationClipAsset(clip), start, 2.5);
        }

        var director = new SceneObject("director").Add<TimelineDirector>();
        director.Timeline = new Timeline("show", tracks);
        director.AtEnd = TimelineEnd.Loop;
        for (var i = 0; i < tracks.Length; i++)
            director.Outputs[i].Target = Add(null, 12);
        director.Play();
        return MedianStep(host, static _ => { });
    }

    private static double Garbage(EngineHost host)
    {
        var controller = Controller(60, "Walk", "Wave");
        var figures = Enumerable.Range(0, 25).Select(_ => Add(controller, 60)).ToArray();
        var frame = 0;
        return Stopwatches.AllocatedBytes(
            () =>
            {
                if (frame++ % 30 == 0)
                {
                    foreach (var figure in figures)
                        figure.FadeSeconds(frame % 60 == 1 ? "Walk" : "Wave", 0, 0.3f);
                }

                host.Step();
            },
            warmUp: 300);
    }

    private static double Memory(EngineHost host)
    {
        using var pack = new PackFile(Pack);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var controllers = pack.Entries.Where(static entry => entry.Type == nameof(AnimatorAsset))
            .Select(entry => AnimatorFormat.ReadController(entry.Path, pack.Read(entry))).ToArray();
        var after = GC.GetTotalMemory(forceFullCollection: true);
        GC.KeepAlive(controllers);
        return (after - before) / 1e6;
    }

    private static double MedianStep(EngineHost host, Action<int> before)
    {
        var frame = 0;
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                before(frame++);
                host.Step();
            },
            calls: 600);
    }

    private static Animator Add(AnimatorAsset? controller, int joints)
    {
        var figure = new SceneObject("figure");
        for (var i = 0; i < joints; i++)
            new SceneObject("joint" + i).Transform.SetParent(figure.Transform);
        var animator = figure.Add<Animator>();
        animator.Controller = controller;
        return animator;
    }

    private static AnimatorAsset Controller(int joints, params string[] states) =>
        new("Controller", [new AnimatorLayer("Base", [.. states.Select(state => new AnimatorState(state, new Motion(Clip(state, joints))))], states[0])]);

    private static AnimationClip Clip(string name, int joints)
    {
        const int Keys = 8;
        var random = new Random(1);
        var targets = Enumerable.Range(0, joints).Select(static i => new AnimatedValue("joint" + i, AnimatedValue.Rotation)).ToArray();
        var values = new Vector4[joints * Keys];
        for (var i = 0; i < values.Length; i++)
            values[i] = Vector4.Normalize(new Vector4(random.NextSingle(), random.NextSingle(), random.NextSingle(), 2));
        return new AnimationClip(name, Keys - 1, loops: true)
        {
            Values = [new KeyedValues(targets, [.. Enumerable.Range(0, Keys).Select(static key => (float)key)], values, new Vector4[values.Length])],
        };
    }
}
