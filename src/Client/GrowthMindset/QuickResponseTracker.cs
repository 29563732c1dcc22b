using System;
using System.Collections.Generic;
using Client.Activities;
using GameEngine;

namespace Client.GrowthMindset;

/// <summary>Records the first tap of each round. It adds no intervals, so it does not influence the estimated effort.</summary>
public sealed class QuickResponseTracker : ITracker
{
    private readonly ActivityManager? _activities = ActivityManager.Instance;
    private DateTime _roundStart;

    /// <summary>The first tap of the current round, or of an earlier one until the child taps.</summary>
    private TouchPoint _firstTouch;

    public QuickResponseTracker() => _activities?.NextRoundVisible += OnNextRound;

    public float Weight => 0.43f;

    public Color PointColor => new(0, 1, 0);

    public List<EffortInterval> Intervals { get; } = [];

    public void AddInterval(EffortInterval interval) => Intervals.Add(interval);

    public void AddTouchPoint(TouchPoint point)
    {
        if (_firstTouch.Time < _roundStart)
            _firstTouch = point;
    }

    public void CleanUp() => _activities?.NextRoundVisible -= OnNextRound;

    private void OnNextRound() => _roundStart = Clock.Now;
}
