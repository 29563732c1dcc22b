using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.GrowthMindset;

/// <summary>Estimates from the taps during an activity whether the child makes an effort. Its creator supplies the trackers. Not used at present.</summary>
/// <remarks>No activity creates one, so the tutor is always told that the child made no effort.</remarks>
public sealed class EffortTracker : Transient
{
    /// <summary>The period before a sample from which it takes the trackers' judgements.</summary>
    public const int IntervalMs = 10000;

    internal const int SampleMs = 1000;

    /// <summary>The factor that spreads the averaged confidence over its range from -1 to 1.</summary>
    private const float Gain = 1.5f;

    /// <param name="sequence">The activity sequence; the tracker is deleted with it.</param>
    public EffortTracker(Scope sequence)
    {
        Deleted += _ => Clean();
        DependsOn(sequence);
        NewService().Tick += HandleInput;
        TrackingFrom = Clock.Now;
        NewSchedule(SampleMs, Sample);
        CurrentEffortMeter = CommonUI.Instance == null ? null : SetDependant(new EffortMeter(sequence, this));
        // A scope that is still loading loads the meter together with its other physicals.
        if (!sequence.IsLoading)
            CurrentEffortMeter?.NewCoroutine(CurrentEffortMeter.Load);
    }

    /// <summary>The time at which the latest tracker was created.</summary>
    public static DateTime TrackingFrom { get; private set; }

    /// <summary>The meter of the latest tracker; null without a <see cref="CommonUI"/>.</summary>
    public static EffortMeter? CurrentEffortMeter { get => field is { IsDeleted: false } ? field : null; private set; }

    public List<ITracker> Trackers { get; set; } = [];

    /// <summary>The samples, one a second, from -1 (certainly no effort) to 1 (certainly effort).</summary>
    public List<Pair<DateTime, float>> AverageWeightedConfidence { get; } = [];

    /// <summary>Whether the child has made an effort so far. It is true until there is a sample.</summary>
    public bool OverallEffort => GetAverageConfidence() is null or > 0;

    public bool IsAbandoned => !Trackers.OfType<AbandonmentTracker>().First().DemonstratedEffort;

    public float? GetAverageConfidence() => AverageWeightedConfidence.Average(static sample => (float?)sample.B);

    public void HandleInput()
    {
        if (!VelmontInput.GetMouseButtonDown(0))
            return;
        var point = new TouchPoint(new Vector3(VelmontInput.mousePosition, 0), Clock.Now, Pointer.Touches.Count > 0);
        foreach (var tracker in Trackers)
            tracker.AddTouchPoint(point);
    }

    /// <summary>Stops all trackers and deletes the meter.</summary>
    public void Clean()
    {
        foreach (var tracker in Trackers)
            tracker.CleanUp();
        CurrentEffortMeter?.Delete();
        CurrentEffortMeter = null;
    }

    private static float? AverageConfidence(ITracker tracker, DateTime since) =>
        tracker.Intervals.Where(interval => interval.IntervalTime >= since).Average(static interval => (float?)interval.SignedConfidence);

    private void Sample()
    {
        var since = Clock.Now.AddMilliseconds(-IntervalMs);
        // A tracker without recent intervals yields null, which the average leaves out. Without any intervals, the child gets the benefit of the doubt.
        var confidence = Trackers.Average(tracker => tracker.Weight * AverageConfidence(tracker, since)) ?? 1;
        AverageWeightedConfidence.Add(new Pair<DateTime, float>(Clock.Now, Math.Clamp(confidence * Gain, -1, 1)));
    }
}
