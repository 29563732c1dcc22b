/*
 * Displays effort estimates from an EffortTracker as a traffic light with an optional scatter
 * plot. The meter instantiates itself once loaded, but its creator has to start the load. It
 * begins hidden, and ToggleEffortMeter switches the tracker's current meter on or off. Each tick
 * recolours the light from the newest weighted sample, whereas the plot is built only when it is
 * opened and does not move on while open.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.GrowthMindset;
using Client.Layouts.Screens.Common.EffortMeter;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>A debug display of the child's estimated effort: a traffic light, which opens a plot over time when clicked. Not used at present.</summary>
public sealed class EffortMeter : Physical
{
    /// <summary>The shortest time span that the plot shows, in seconds.</summary>
    public const int HistoryLength = 90;

    private static readonly Color WeightedColour = new(1, 0.75f, 0.25f);

    private readonly EffortTracker _effort;
    private EffortMeterLayout _layout = null!;

    public EffortMeter(Scope sequence, EffortTracker effort) : base(sequence)
    {
        _effort = effort;
        Loaded += () =>
        {
            Instantiate();
            // Checked only once, at the end of loading: if the common UI is not instantiated by
            // then, the meter keeps the parent it has.
            if (CommonUI.Instance is { IsInstatiated: true } controls)
                SetParent(controls);
        };
    }

    public override object PrefabKey => Assets.Screens.Common.EffortMeter;

    public override bool CanvasObject => true;

    public override bool CanvasMainContainer => false;

    public static void ToggleEffortMeter()
    {
        if (EffortTracker.CurrentEffortMeter is { } meter)
            meter.SetActive(!meter.IsActive);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new EffortMeterLayout(SceneObject);
        _layout.TrafficLightConfidenceButton.Clicked += TogglePlot;
        _layout.ScatterPlot.Active = false;
        SetActive(false);
        Tick += UpdateTrafficLight;
    }

    private void UpdateTrafficLight()
    {
        // Matches only a list with at least one element and takes the last one. With no samples
        // yet, the light stays as it is.
        if (_effort.AverageWeightedConfidence is not [.., { B: var value }])
            return;
        _layout.TrafficLightEffortSceneObject.Active = value > 0;
        _layout.TrafficLightNoEffortSceneObject.Active = value <= 0;
        // The sign has already chosen the light, so only the distance from 0 sets the colour: 0
        // gives red, -0.25 gives (1, 0.5, 0), 0.5 gives yellow and 1 gives green.
        var certainty = Math.Abs(value);
        // The colour changes from red over yellow to green.
        _layout.TrafficLightConfidenceImage.Color = new Color(Math.Min(1, 2 - 2 * certainty), Math.Min(1, 2 * certainty), 0);
    }

    private void TogglePlot()
    {
        _layout.ScatterPlot.Active = !_layout.ScatterPlot.Active;
        if (!_layout.ScatterPlot.Active)
            return;

        // Covers the whole tracking time but at least HistoryLength: 40 s of tracking give a span
        // of 90, 200 s give 200. The minimum also keeps the division in Point away from zero.
        var span = Math.Max(HistoryLength, (int)(Clock.Now - EffortTracker.TrackingFrom).TotalSeconds);
        var start = Clock.Now.AddSeconds(-span);
        var plot = _layout.ScatterPlot.Get<ScatterPlot>()!;
        // Removes the series of the previous opening, which would otherwise be added again.
        plot.Clear();
        foreach (var tracker in _effort.Trackers)
        {
            var points = tracker.Intervals.Select(interval => Point(interval.IntervalTime, interval.SignedConfidence));
            plot.AddSeries(tracker.GetType().Name, tracker.PointColor, points, joined: false);
        }

        plot.AddSeries("Weighted Effort", WeightedColour, _effort.AverageWeightedConfidence.Select(sample => Point(sample.A, sample.B)), joined: true);

        // Scales a sample to the unit square, with time from start to now and values from -1 to 1.
        // For a span of 90, a value of 0 taken 45 s after start lands at (0.5, 0.5).
        Vector2 Point(DateTime time, float value) => new((float)(time - start).TotalSeconds / span, (value + 1) / 2);
    }
}
