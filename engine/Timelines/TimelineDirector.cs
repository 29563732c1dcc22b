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

    /// <summary>What the tracks act on at first, by their names. Setting it binds the <see cref="Outputs"/> anew.</summary>
    public Dictionary<string, EngineObject?> Targets
    {
        get => _targets;
        set
        {
            _targets = value;
            BindTargets();
        }
    }

    /// <summary>The objects of the scene that clips mean by a name; see <see cref="Resolve"/>.</summary>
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

    /// <summary>There from <see cref="Play"/> to the end; a timeline that holds its last picture keeps it.</summary>
    public TimelineGraph? Graph { get; private set; }

    /// <summary>One for each root track, in the order of the tracks and groups included; behind them those of the tracks in groups.</summary>
    public IReadOnlyList<TimelineOutput> Outputs => _outputs;

    /// <summary>
    /// Plays from the present time; a paused timeline goes on. The graph stands at once, but clips begin with the next evaluation.
    /// </summary>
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

    /// <summary>Shows the present time at once, without letting any pass. Inside a callback of the timeline the next frame does so.</summary>
    public void Evaluate()
    {
        if (Graph != null && !_isEvaluating)
            Show(Time, Time, isLast: false);
    }

    /// <summary>The object of the scene that a clip means by that name, or null.</summary>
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
        // Hidden things make no sound; shown again they go on.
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

    // The last picture has been shown for one frame by now, in which an end notice could still jump back.
    private void Finish(TimelineGraph graph)
    {
        switch (AtEnd)
        {
            case TimelineEnd.Hold:
                // The graph stays, and with it the picture.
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
