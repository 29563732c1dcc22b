using System;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>Notices that the child taps faster than it could think.</summary>
public sealed class IntentionalFailureTracker(Transient owner) : Tracker(owner)
{
    private const int HastyMs = 340;

    public override Color PointColor => new(1, 1, 0);

    /// <summary>The milliseconds between the taps of the last ten seconds.</summary>
    public int AverageTimeDelta => 10000 / Math.Max(TouchesOfTheLast(10).Count, 1);

    public override bool DemonstratedEffort => AverageTimeDelta > HastyMs;

    protected override float Certainty => TouchesOfTheLast(10).Count is > 0 and var recent ? (float)recent / TouchesOfTheLast(20).Count : 1;
}
