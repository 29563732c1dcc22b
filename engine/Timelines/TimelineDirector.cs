using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays a timeline on the objects of its scene.</summary>
public sealed class TimelineDirector : Component
{
    private Dictionary<string, EngineObject?> _targets = [];
    private readonly List<TimelineOutput> _outputs = [];
    private Timeline? _timeline;
    private double _time;
    private double _beyondEnd;
    private bool _isAtEnd;
    private bool _isEvaluating;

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
            if (value == null)
                return;
            foreach (var track in value.Tracks)
                _outputs.Add(new TimelineOutput(track));
            foreach (var track in value.Tracks)
                AddInner(track);
            BindTargets();
        }
    }

    /// <summary>The initial targets of the tracks, by track name. Setting this rebinds the <see cref="Outputs"/>.</summary>
    public Dictionary<string, EngineObject?> Targets
    {
        get => _targets;
        set
        {
            _targets = value;
            BindTargets();
        }
    }

    /// <summary>The scene objects that clips refer to by name; see <see cref="Resolve"/>.</summary>
    public Dictionary<string, EngineObject?> References { get; set; } = [];

    /// <summary>In seconds of game time. A time set here is where the next evaluation begins.</summary>
    [NotCopied]
    public double Time
    {
        get => Graph?.Root.Time ?? _time;
        set
        {
            if (Graph != null)
                Graph.Root.Time = value;
            else if (double.IsFinite(value))
                _time = Math.Max(value, 0);
        }
    }

    public TimelineEnd AtEnd { get; set; }

    public DirectorState State { get; private set; }

    /// <summary>The running graph, from <see cref="Play"/> to the end. A timeline that holds its last frame keeps it.</summary>
    public TimelineGraph? Graph { get; private set; }

    /// <summary>The outputs of the root tracks in order, including groups, followed by those of the tracks inside groups.</summary>
    public IReadOnlyList<TimelineOutput> Outputs => _outputs;

    /// <summary>Plays or resumes from the current time. The graph is built immediately, but clips begin at the next evaluation.</summary>
    public void Play()
    {
        if (State == DirectorState.Playing || IsDestroyed)
            return;
        if (Graph is { IsDone: true } held)
            held.End();
        if (Graph is not { IsValid: true })
        {
            Graph = new TimelineGraph(this);
            Graph.Root.Time = _time;
            _isAtEnd = false;
            Graph.Build(_outputs);
        }

        State = DirectorState.Playing;
        Played?.Invoke(this);
    }

    public void Pause()
    {
        if (State != DirectorState.Playing)
            return;
        State = DirectorState.Paused;
        Graph!.Interrupt();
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
        var wasStopped = State == DirectorState.Stopped;
        var graph = Graph;
        State = DirectorState.Stopped;
        Graph = null;
        _time = 0;
        graph?.End();
        if (!wasStopped)
            Stopped?.Invoke(this);
    }

    /// <summary>Applies the current time immediately, without advancing it. Inside a timeline callback this is deferred to the next frame.</summary>
    public void Evaluate()
    {
        if (Graph != null && !_isEvaluating)
            Show(Time, Time, isLast: false);
    }

    /// <summary>Returns the scene object that a clip refers to by this name, or null.</summary>
    public EngineObject? Resolve(string reference) =>
        References.TryGetValue(reference, out var thing) && thing.Exists() ? thing : null;

    internal void Advance(float seconds)
    {
        if (State != DirectorState.Playing || Graph!.Root.IsPaused)
            return;
        var graph = Graph;
        var duration = _timeline?.Duration ?? 0;
        if (graph.IsDone || (_isAtEnd && !graph.Root.HasJumped))
        {
            Finish(graph);
            return;
        }

        var from = Time;
        var to = Math.Min(from + seconds, duration);
        _isAtEnd = to >= duration;
        _beyondEnd = from + seconds - duration;
        Show(Math.Min(from, duration), to, _isAtEnd);
    }

    internal override void OnActivated() => TimelinesModule.Current.Add(this);

    internal override void OnDeactivated()
    {
        TimelinesModule.Current.Remove(this);
        // An inactive director is silent, and resumes when it is activated again.
        if (State == DirectorState.Playing)
            Graph!.Interrupt();
    }

    internal override void OnDestroyed() => Stop();

    private void Show(double from, double to, bool isLast)
    {
        _isEvaluating = true;
        Graph!.Root.MoveTo(to);
        Graph.Evaluate(from, to, isLast);
        _isEvaluating = false;
    }

    // The last frame has been shown once by now, which gave an end callback the chance to seek back.
    private void Finish(TimelineGraph graph)
    {
        switch (AtEnd)
        {
            case TimelineEnd.Hold:
                // Keep the graph, which holds the last pose.
                graph.Root.IsDone = true;
                State = DirectorState.Stopped;
                _time = 0;
                Stopped?.Invoke(this);
                break;
            case TimelineEnd.Loop when !graph.IsDone && _timeline is { Duration: > 0 }:
                graph.Root.Time = _beyondEnd % _timeline.Duration;
                Advance(Clock.Delta);
                break;
            default:
                Stop();
                break;
        }
    }

    private void BindTargets()
    {
        foreach (var output in _outputs)
        {
            if (_targets.TryGetValue(output.Track.Name, out var target))
                output.Target = target;
        }
    }

    private void AddInner(TimelineTrack track)
    {
        if (track is not GroupTrack group)
            return;
        foreach (var inner in group.Tracks)
        {
            _outputs.Add(new TimelineOutput(inner));
            AddInner(inner);
        }
    }
}
