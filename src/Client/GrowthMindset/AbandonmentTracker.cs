using System;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>Notices that the child has stopped tapping. Not used at present.</summary>
public sealed class AbandonmentTracker(Transient owner) : Tracker(owner)
{
    /// <summary>The milliseconds without a tap after which the activity counts as abandoned.</summary>
    public const int AbandonedThreshold = 5000;

    private const float AbandonedWeight = 0.85f;

    /// <summary>Makes the certainty grow slowly once the activity counts as abandoned.</summary>
    private const float AbandonedCertaintyScale = 0.01f;

    public DateTime TimeOfLastTouch { get; private set; } = Clock.Now;

    public override float Weight => DemonstratedEffort ? base.Weight : AbandonedWeight;

    public override Color PointColor => new(1, 0, 0);

    public override bool DemonstratedEffort => SecondsLeft > 0;

    protected override float Certainty => SecondsLeft * SecondsLeft * (DemonstratedEffort ? 1 : AbandonedCertaintyScale);

    /// <summary>The seconds until the activity counts as abandoned; negative afterwards.</summary>
    private float SecondsLeft => (float)(TimeOfLastTouch.AddMilliseconds(AbandonedThreshold) - Clock.Now).TotalSeconds;

    public override void AddTouchPoint(TouchPoint point) => TimeOfLastTouch = point.Time;
}
