using System;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>Notices that the child has stopped tapping.</summary>
public sealed class AbandonmentTracker(Transient owner) : Tracker(owner)
{
    /// <summary>In milliseconds.</summary>
    public const int AbandonedThreshold = 5000;

    public DateTime TimeOfLastTouch { get; private set; } = Clock.Now;

    public override float Weight => DemonstratedEffort ? base.Weight : 0.85f;

    public override Color PointColor => new(1, 0, 0);

    public override bool DemonstratedEffort => SecondsLeft > 0;

    protected override float Certainty => SecondsLeft * SecondsLeft * (DemonstratedEffort ? 1 : 0.01f);

    private float SecondsLeft => (float)(TimeOfLastTouch.AddMilliseconds(AbandonedThreshold) - Clock.Now).TotalSeconds;

    public override void AddTouchPoint(TouchPoint point) => TimeOfLastTouch = point.Time;
}
