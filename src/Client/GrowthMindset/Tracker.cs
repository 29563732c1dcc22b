using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>The base of trackers that judge the child's effort once a second, until their owner is deleted. Not used at present.</summary>
public abstract class Tracker : ITracker
{
    private readonly List<TouchPoint> _touches = [];
    private readonly Timer _sampling;

    protected Tracker(Transient owner) =>
        _sampling = owner.NewSchedule(EffortTracker.SampleMs, () => AddInterval(new EffortInterval(DemonstratedEffort, Confidence, Clock.Now)));

    public virtual float Weight => 0.45f;

    public abstract Color PointColor { get; }

    public List<EffortInterval> Intervals { get; } = [];

    public abstract bool DemonstratedEffort { get; }

    public float Confidence => Math.Clamp(Certainty, 0, 1);

    /// <summary>The confidence before it is clamped to the range from 0 to 1.</summary>
    protected abstract float Certainty { get; }

    public virtual void AddInterval(EffortInterval interval) => Intervals.Add(interval);

    public virtual void AddTouchPoint(TouchPoint point) => _touches.Add(point);

    public virtual void CleanUp() => _sampling.Delete();

    protected List<TouchPoint> TouchesOfTheLast(int seconds)
    {
        var since = Clock.Now.AddSeconds(-seconds);
        return _touches.FindAll(touch => touch.Time > since);
    }
}
