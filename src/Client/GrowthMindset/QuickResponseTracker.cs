using System.Collections.Generic;
using GameEngine;

namespace Client.GrowthMindset;

/// <summary>A tracker for quick responses, which does not judge them yet. Not used at present.</summary>
public sealed class QuickResponseTracker : ITracker
{
    public float Weight => 0.43f;

    public Color PointColor => new(0, 1, 0);

    public List<EffortInterval> Intervals { get; } = [];

    public void AddInterval(EffortInterval interval) => Intervals.Add(interval);

    public void AddTouchPoint(TouchPoint point)
    {
    }

    public void CleanUp()
    {
    }
}
