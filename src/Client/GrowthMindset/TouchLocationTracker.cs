using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>Notices that the child taps on one spot, whatever is there.</summary>
public sealed class TouchLocationTracker(Transient owner) : Tracker(owner)
{
    public const float TouchSpreadThreshold = 50;
    public const float ConfidenceFuzz = 100;

    public override Color PointColor => Color.White;

    /// <summary>How far the taps of the last ten seconds lie apart, in pixels.</summary>
    public float TouchSpread => TouchesOfTheLast(10) is { Count: > 0 } touches
        ? (Deviation(touches.ConvertAll(static touch => touch.Coordinate.X)) + Deviation(touches.ConvertAll(static touch => touch.Coordinate.Y))) / 2
        : TouchSpreadThreshold;

    public override bool DemonstratedEffort => TouchSpread > TouchSpreadThreshold;

    protected override float Certainty => Math.Abs(TouchSpreadThreshold - TouchSpread) / ConfidenceFuzz;

    private static float Deviation(List<float> values)
    {
        var mean = values.Average();
        return MathF.Sqrt(values.Average(value => (value - mean) * (value - mean)));
    }
}
