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

/// <summary>Guesses from the taps during an activity whether the child is trying. Whoever makes it adds the trackers.</summary>
public sealed class EffortTracker : Transient
{
    /// <summary>How far a sample looks back.</summary>
    public const int IntervalMs = 10000;

    internal const int SampleMs = 1000;

    private const float Gain = 1.5f;

    /// <param name="sequence">The run of the activity, with which the tracker ends.</param>
    public EffortTracker(Scope sequence)
    {
        Deleted += _ => Clean();
        DependsOn(sequence);
        NewService().Tick += HandleInput;
        TrackingFrom = Clock.Now;
        NewSchedule(SampleMs, Sample);
        CurrentEffortMeter = CommonUI.Instance == null ? null : SetDependant(new EffortMeter(sequence, this));
        if (!sequence.IsLoading)
            CurrentEffortMeter?.NewCoroutine(CurrentEffortMeter.Load);
    }

    /// <summary>When the latest tracker was made.</summary>
    public static DateTime TrackingFrom { get; private set; }

    /// <summary>The latest tracker's meter; null if there are no controls to show it over.</summary>
    public static EffortMeter? CurrentEffortMeter { get => field is { IsDeleted: false } ? field : null; private set; }

    public List<ITracker> Trackers { get; set; } = [];

    /// <summary>One sample a second, from -1 (surely no effort) to 1.</summary>
    public List<Pair<DateTime, float>> AverageWeightedConfidence { get; } = [];

    /// <summary>In doubt, the child has tried.</summary>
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

    /// <summary>Stops all trackers and takes the meter away.</summary>
    public void Clean()
    {
        foreach (var tracker in Trackers)
            tracker.CleanUp();
        CurrentEffortMeter?.Delete();
        CurrentEffortMeter = null;
    }

    private void Sample()
    {
        var since = Clock.Now.AddMilliseconds(-IntervalMs);
        // A tracker without a recent opinion is null here, and so does not water down the others.
        var opinion = Trackers.Average(tracker => tracker.Weight
            * tracker.Intervals.Where(interval => interval.IntervalTime >= since).Average(static interval => (float?)interval.SignedConfidence));
        AverageWeightedConfidence.Add(new Pair<DateTime, float>(Clock.Now, Math.Clamp((opinion ?? 1) * Gain, -1, 1)));
    }
}
