using System.Collections.Generic;
using GameEngine;

namespace Client.GrowthMindset;

/// <summary>Watches one sign of effort in the child's taps. Not used at present.</summary>
public interface ITracker
{
    float Weight { get; }

    /// <summary>The colour of the tracker's points in the graph of the effort meter.</summary>
    Color PointColor { get; }

    List<EffortInterval> Intervals { get; }

    void AddInterval(EffortInterval interval);

    void AddTouchPoint(TouchPoint point);

    void CleanUp();
}
