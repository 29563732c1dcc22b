using System;
using System.Collections.Generic;
using Client.Activities.Songs.Shows.Documents;
using Client.Activities.Songs.Shows.Scripts;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Songs.Shows;

/// <summary>The timeline of a song document, which restarts at each marker of the music and runs the groups of actions of that section.</summary>
/// <remarks>Its times have whole seconds before the point and sixtieths after it: 2.30 is 2.5 seconds.</remarks>
public sealed class SongsTimeline : Timer
{
    private const int PeriodMilliseconds = 1000;
    private const int SixtiethsPerSecond = 60;

    /// <summary>The amount by which a time grows within a second, because its fraction counts sixtieths: 2.00 grows to 2.60.</summary>
    private const float FractionPerSecond = 0.6f;

    private readonly Dictionary<string, List<SongsTimelineGroupNode>> _events;
    private string? _currentSection;
    private int _second;

    /// <param name="variables">The variables that the scripts of the groups read and change.</param>
    /// <param name="createEvent">Creates the action of a node.</param>
    public SongsTimeline(Sequence sequence, Dictionary<string, object?> variables, Func<SequenceNode, Action> createEvent)
        : base(PeriodMilliseconds, onGoing: true, "SongsTimeline")
    {
        try
        {
            _events = CreateEventDict(sequence, createEvent);
        }
        catch
        {
            // The timer already runs and has no owner yet.
            Delete();
            throw;
        }

        Tick += () => OnTick(variables);
        Elapsed += OnElapsed;
    }

    /// <summary>Converts seconds since a marker into the timeline's notation, rounded to the nearest sixtieth.</summary>
    public static float ToNotation(double seconds)
    {
        var (whole, sixtieths) = Math.DivRem((int)Math.Round(seconds * SixtiethsPerSecond), SixtiethsPerSecond);
        return (float)(whole + sixtieths / 100.0);
    }

    /// <param name="marker">The raw name of the marker that the music has reached.</param>
    public void OnSectionChanged(string marker)
    {
        _currentSection = FMODEvent.RawMarkerNameToSafe(marker);
        _second = 0;
        Reset();
        ResetEvents();
    }

    private static void Fire(SongsTimelineGroupNode group, Dictionary<string, object?> variables)
    {
        group.Fired = true;
        var script = MiniScript.Create(group.Script, out var error) ?? throw new InvalidOperationException("Invalid mini script: " + error);
        if (!script.Run(variables))
            return;
        foreach (var action in group.Actions)
            action();
    }

    private static Dictionary<string, List<SongsTimelineGroupNode>> CreateEventDict(Sequence sequence, Func<SequenceNode, Action> createEvent)
    {
        var events = new Dictionary<string, List<SongsTimelineGroupNode>>();
        foreach (var group in sequence.Groups)
        {
            var node = new SongsTimelineGroupNode(group.Timeline, group.Repeat, group.Script);
            node.Actions.AddRange(group.Nodes.ConvertAll(action => createEvent(action)));
            events.TryAdd(group.Section, []);
            events[group.Section].Add(node);
        }

        return events;
    }

    private void OnTick(Dictionary<string, object?> variables)
    {
        var time = _second + FractionPerSecond * ElapsedSeconds;
        if (_currentSection == null || !_events.TryGetValue(_currentSection, out var groups))
            return;
        foreach (var group in groups)
        {
            if (!group.Fired && group.Time <= time)
                Fire(group, variables);
        }
    }

    private void OnElapsed() => _second++;

    private void ResetEvents()
    {
        if (!_events.TryGetValue(_currentSection!, out var groups))
            return;
        foreach (var group in groups)
        {
            if (group.Repeat)
                group.Fired = false;
        }
    }
}
