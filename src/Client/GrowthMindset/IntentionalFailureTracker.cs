using System;
using GameEngine;
using Tech.Flow;

namespace Client.GrowthMindset;

/// <summary>Notices that the child taps too fast to be thinking about its answers. Not used at present.</summary>
public sealed class IntentionalFailureTracker(Transient owner) : Tracker(owner)
{
    /// <summary>The average time between two taps up to which the child counts as guessing.</summary>
    private const int HastyMs = 340;

    private const int RecentSeconds = 10;

    public override Color PointColor => new(1, 1, 0);

    /// <summary>The average time in milliseconds between the taps of the last ten seconds.</summary>
    public int AverageTimeDelta => RecentSeconds * 1000 / Math.Max(TouchesOfTheLast(RecentSeconds).Count, 1);

    public override bool DemonstratedEffort => AverageTimeDelta > HastyMs;

    /// <summary>The taps of the last ten seconds, as a share of those of the last twenty; 1 if there are none.</summary>
    protected override float Certainty
    {
        get
        {
            var recentTaps = TouchesOfTheLast(RecentSeconds).Count;
            return recentTaps == 0 ? 1 : (float)recentTaps / TouchesOfTheLast(2 * RecentSeconds).Count;
        }
    }
}
