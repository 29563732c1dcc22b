/*
 * Builds artificial figures, controllers and clips in code, and measures what a frame costs while
 * they move. Each measurement runs through InHost with an engine host, creates its objects first,
 * and then steps the host many times. MedianStep times the frames, Garbage counts the bytes they
 * allocate, and Memory instead loads the controllers of the built content pack. Figures and clips
 * fit together only by the joint names, which Add and Clip must form alike.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures animators and timelines.</summary>
public sealed class AnimationBenchmark : Benchmark
{
    private const int Characters = 25;
    private const int Joints = 60;
    private const int IdleFigures = 300;
    private const int TimelineTracks = 12;
    private const int FadeIntervalFrames = 30;

    public override string Area => "movement";

    public override IEnumerable<Figure> Measure()
    {
        yield return InHost($"{Characters} characters of {Joints} joints, all fading", 0.6, "ms", FadingCharacters);
        yield return InHost($"{IdleFigures} small animators, idle", 0.15, "ms", IdleAnimators);
        yield return InHost($"Timeline of {TimelineTracks} tracks", 0.1, "ms", Tracks);
        yield return InHost($"Garbage over {Stopwatches.AllocationCalls} frames of animators", 0, "bytes", Garbage);
        yield return InHost("Clips of all controllers in memory", 30, "MB", Memory);
    }

    private static double FadingCharacters(EngineHost host)
    {
        var figures = AddCharacters();
        // At 60 frames a second, a new fade is due every 0.5 seconds. A fade of one second is then
        // still running when the next one starts, so the figures never stop blending.
        return MedianStep(host, frame => FadeAtIntervals(figures, frame, seconds: 1));
    }

    private static double IdleAnimators(EngineHost host)
    {
        var controller = Controller(1, "Idle");
        for (var i = 0; i < IdleFigures; i++)
            Add(controller, 1);
        return MedianStep(host, static _ => { });
    }

    private static double Tracks(EngineHost host)
    {
        const int JointsOfTrack = 12;
        var clip = Clip("Move", JointsOfTrack);
        var tracks = new TimelineTrack[TimelineTracks];
        for (var i = 0; i < tracks.Length; i++)
        {
            // The 30 clips of a track start at 0, 2, 4 and so on up to 58, and last 2.5 each, so
            // every clip overlaps the next by 0.5.
            tracks[i] = new AnimationTrack();
            for (var start = 0; start < 60; start += 2)
                tracks[i].AddClip(new AnimationClipAsset(clip), start, 2.5);
        }

        var director = new SceneObject("director").Add<TimelineDirector>();
        director.Timeline = new Timeline("show", tracks);
        director.AtEnd = TimelineEnd.Loop;
        // The output with a track's index gets a figure of its own. It has no controller, so only
        // the timeline moves it.
        for (var i = 0; i < tracks.Length; i++)
            director.Outputs[i].Target = Add(null, JointsOfTrack);
        director.Play();
        return MedianStep(host, static _ => { });
    }

    private static double Garbage(EngineHost host)
    {
        var figures = AddCharacters();
        var frame = 0;
        return Stopwatches.AllocatedBytes(
            () =>
            {
                // At 60 frames a second, this fade ends after 18 of the 30 frames between two
                // fades, so the count covers blending frames, settled ones and the change between
                // them.
                FadeAtIntervals(figures, frame, seconds: 0.3f);
                frame++;
                host.Step();
            },
            warmUp: 300);
    }

    private static Animator[] AddCharacters()
    {
        // All figures share one controller, and with it the clips.
        var controller = Controller(Joints, "Walk", "Wave");
        return [.. Enumerable.Range(0, Characters).Select(_ => Add(controller, Joints))];
    }

    /// <summary>Starts a cross-fade to the other state, if one is due in this frame.</summary>
    private static void FadeAtIntervals(Animator[] figures, int frame, float seconds)
    {
        if (frame % FadeIntervalFrames != 0)
            return;
        // Frame 0 gives "Walk", frame 30 "Wave" and frame 60 "Walk" again.
        var state = frame / FadeIntervalFrames % 2 == 0 ? "Walk" : "Wave";
        foreach (var figure in figures)
            figure.FadeSeconds(state, 0, seconds);
    }

    /// <summary>
    /// Measures the managed memory that the loaded controllers hold, in millions of bytes. The host
    /// is not needed here, but InHost passes one.
    /// </summary>
    private static double Memory(EngineHost host)
    {
        using var pack = new PackFile(BuiltContent.Pack);
        // Both readings collect garbage first, so that the difference counts only objects still in
        // use, not what reading the files left behind.
        var before = GC.GetTotalMemory(forceFullCollection: true);
        // ToArray makes the lazy query read all controllers now, between the two readings.
        var controllers = pack.Entries.Where(static entry => entry.Type == nameof(AnimatorAsset))
            .Select(entry => AnimatorFormat.ReadController(entry.Path, pack.Read(entry))).ToArray();
        var after = GC.GetTotalMemory(forceFullCollection: true);
        // Without this, the controllers could be collected before the second reading, as nothing
        // uses them afterwards.
        GC.KeepAlive(controllers);
        return (after - before) / 1e6;
    }

    /// <summary>
    /// Times the given action together with the step. As a fade starts in only one frame of 30, the
    /// cost of starting it hardly affects the median.
    /// </summary>
    private static double MedianStep(EngineHost host, Action<int> before)
    {
        var frame = 0;
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                before(frame);
                frame++;
                host.Step();
            },
            calls: 600);
    }

    /// <summary>
    /// Hangs all joints directly below the figure, before the animator is added.
    /// </summary>
    private static Animator Add(AnimatorAsset? controller, int joints)
    {
        var figure = new SceneObject("figure");
        for (var i = 0; i < joints; i++)
            new SceneObject("joint" + i).Transform.SetParent(figure.Transform);
        var animator = figure.Add<Animator>();
        animator.Controller = controller;
        return animator;
    }

    /// <summary>
    /// Each state gets a clip of its own, and the first name is also passed to the layer.
    /// </summary>
    private static AnimatorAsset Controller(int joints, params string[] names)
    {
        var states = names.Select(name => new AnimatorState(name, new AnimatorMotion(Clip(name, joints))));
        return new AnimatorAsset("Controller", [new AnimatorLayer("Base", [.. states], names[0])]);
    }

    private static AnimationClip Clip(string name, int joints)
    {
        const int Keys = 8;
        // The fixed seed gives the same clip in each run, so that results can be compared.
        var random = new Random(1);
        var targets = Enumerable.Range(0, joints).Select(static i => new AnimatedValue("joint" + i, AnimatedValue.Rotation)).ToArray();
        var values = new Vector4[joints * Keys];
        // With 2 as the last part, the vector is never too short to normalise. That part stays
        // above 0.75, so each rotation is below about 82 degrees.
        for (var i = 0; i < values.Length; i++)
            values[i] = Vector4.Normalize(new Vector4(random.NextSingle(), random.NextSingle(), random.NextSingle(), 2));
        // Eight keys at the times 0 to 7 make a clip of length 7.
        return new AnimationClip(name, Keys - 1, loops: true)
        {
            Values = [new KeyedValues(targets, [.. Enumerable.Range(0, Keys).Select(static key => (float)key)], values, new Vector4[values.Length])],
        };
    }
}
