using System;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Client.GrowthMindset;

/// <summary>Notices that the child taps on one spot, whatever is there. Not used at present.</summary>
public sealed class TouchLocationTracker(Transient owner) : Tracker(owner)
{
    /// <summary>The spread in pixels up to which the taps count as being on one spot.</summary>
    public const float TouchSpreadThreshold = 50;

    /// <summary>The distance in pixels from the threshold at which the tracker is certain.</summary>
    public const float ConfidenceFuzz = 100;

    private const int RecentSeconds = 10;

    public override Color PointColor => Color.White;

    /// <summary>The standard deviation of the taps of the last ten seconds, averaged over both axes, in pixels.</summary>
    /// <remarks>Without taps it is the threshold, at which the tracker has no confidence in its judgement.</remarks>
    public float TouchSpread
    {
        get
        {
            var touches = TouchesOfTheLast(RecentSeconds);
            if (touches.Count == 0)
                return TouchSpreadThreshold;
            var horizontal = touches.Select(static touch => touch.Coordinate.X).StandardDeviation();
            var vertical = touches.Select(static touch => touch.Coordinate.Y).StandardDeviation();
            return (float)(horizontal + vertical) / 2;
        }
    }

    public override bool DemonstratedEffort => TouchSpread > TouchSpreadThreshold;

    protected override float Certainty => Math.Abs(TouchSpreadThreshold - TouchSpread) / ConfidenceFuzz;
}
