using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays a timeline on the objects of its scene.</summary>
public sealed class TimelineDirector : Component
{
    private readonly Dictionary<string, EngineObject> _references = [];
    private readonly List<TimelineOutput> _outputs = [];
    private Timeline? _timeline;
    private double _time;

    public event Action<TimelineDirector>? Played;

    public event Action<TimelineDirector>? Paused;

    public event Action<TimelineDirector>? Stopped;

    public Timeline? Timeline
    {
        get => _timeline;
        set
        {
            if (_timeline == value)
                return;
            Stop();
            _timeline = value;
            _outputs.Clear();
            foreach (var track in value?.Tracks ?? [])
                _outputs.Add(new TimelineOutput(track));
        }
    }

    /// <summary>In seconds. A time set here is where the next evaluation begins.</summary>
    public double Time
    {
        get => Graph?.Root.Time ?? _time;
        set
        {
            if (!double.IsFinite(value))
                return;
            _time = value;
            if (Graph != null)
                Graph.Root.Time = value;
        }
    }

    public TimelineEnd AtEnd { get; set; }

    public DirectorState State { get; private set; }

    /// <summary>There from <see cref="Play"/> to the end.</summary>
    public TimelineGraph? Graph { get; private set; }

    /// <summary>One for each root track, in the order of the tracks and groups included.</summary>
    public IReadOnlyList<TimelineOutput> Outputs => _outputs;

    /// <summary>Plays from the present time; a paused timeline goes on.</summary>
    public void Play()
    {
        if (State == DirectorState.Playing || _timeline == null)
            return;
        Graph ??= new TimelineGraph(this) { Root = { Time = _time } };
        State = DirectorState.Playing;
        Played?.Invoke(this);
    }

    public void Pause()
    {
        if (State != DirectorState.Playing)
            return;
        State = DirectorState.Paused;
        Paused?.Invoke(this);
    }

    public void Resume()
    {
        if (State == DirectorState.Paused)
            Play();
    }

    /// <summary>Ends the graph; the next <see cref="Play"/> begins at the start.</summary>
    public void Stop()
    {
        if (State == DirectorState.Stopped)
            return;
        State = DirectorState.Stopped;
        Graph!.IsValid = false;
        Graph = null;
        _time = 0;
        Stopped?.Invoke(this);
    }

    /// <summary>The object of the scene that a clip means by that name, or null.</summary>
    public EngineObject? Resolve(string reference) => _references.GetValueOrDefault(reference);

    /// <summary>Says which object of the scene clips mean by a name.</summary>
    public void SetReference(string reference, EngineObject thing) => _references[reference] = thing;

    internal void Advance(float seconds)
    {
        if (State != DirectorState.Playing || Graph!.Root.IsPaused)
            return;
        Time += seconds;
        if (Time < _timeline!.Duration && !Graph.IsDone)
            return;
        if (AtEnd == TimelineEnd.Loop)
            Time = 0;
        else if (AtEnd == TimelineEnd.Stop)
            Stop();
    }

    internal override void CameAlive() => TimelinesModule.Current.Add(this);

    internal override void WentDormant() => TimelinesModule.Current.Remove(this);
}
