using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using GameEngine;

namespace Client.GrowthMindset;

/// <summary>Notices that the child answers too quickly to have thought. Nothing records its responses yet. Not used at present.</summary>
public sealed class QuickResponseTracker : ITracker
{
    /// <summary>The number of slow responses that outweigh a quick one.</summary>
    private const int QuickResponseMultiplier = 5;

    /// <summary>The number of responses from which on the tracker is certain.</summary>
    private const float ResponsesForCertainty = 5;

    /// <summary>For each response, whether it was quick.</summary>
    private readonly List<bool> _responses = [];

    private readonly ActivityManager? _activities = ActivityManager.Instance;
    private DateTime _roundStart;
    private TouchPoint _firstTouch;

    public QuickResponseTracker()
    {
        if (_activities != null)
            _activities.NextRoundVisible += OnRoundStarted;
    }

    public float Weight => 0.43f;

    public Color PointColor => new(0, 1, 0);

    public List<EffortInterval> Intervals { get; } = [];

    public bool DemonstratedEffort
    {
        get
        {
            if (ActivityManager.Instance?.Current == null || _responses.Count == 0)
                return true;
            var quick = _responses.Count(static isQuick => isQuick);
            return quick * QuickResponseMultiplier < _responses.Count - quick;
        }
    }

    public float Confidence => Math.Clamp(_responses.Count / ResponsesForCertainty, 0, 1);

    public void AddInterval(EffortInterval interval) => Intervals.Add(interval);

    /// <summary>Keeps the first tap of each round.</summary>
    public void AddTouchPoint(TouchPoint point)
    {
        if (_firstTouch.Time < _roundStart)
            _firstTouch = point;
    }

    public void CleanUp()
    {
        if (_activities != null)
            _activities.NextRoundVisible -= OnRoundStarted;
    }

    private void OnRoundStarted() => _roundStart = Clock.Now;
}
