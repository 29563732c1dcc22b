using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays a timeline on the objects of its scene.</summary>
public sealed class TimelineDirector : Component
{
    private readonly List<TimelineOutput> _outputs = [];
    private Dictionary<string, EngineObject?> _targets = [];
    private Timeline? _timeline;
    private double _time;
    private double _secondsPastEnd;
    private bool _isAtEnd;
    private bool _evaluatesAgain;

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
                AddOutputsInside(track);
            BindTargets();
        }
    }

    /// <summary>The initial targets of the tracks by track name. Setting this assigns them to the <see cref="Outputs"/>.</summary>
    public Dictionary<string, EngineObject?> Targets
    {
        get => _targets;
        set
        {
            _targets = value;
            BindTargets();
        }
    }

    /// <summary>The objects that clips can find by name with <see cref="Resolve"/>.</summary>
    public Dictionary<string, EngineObject?> References { get; set; } = [];

    /// <summary>The current time on the timeline in seconds. Setting it seeks: the next evaluation begins there.</summary>
    [NotCopied]
    public double Time
    {
        get => Graph?.Root.Time ?? _time;
        set
        {
            if (Graph != null)
                Graph.Root.Time = value;
            // The next playback starts there, with a new graph.
            if (State == DirectorState.Stopped && double.IsFinite(value))
                _time = Math.Max(value, 0);
        }
    }

    public TimelineEnd AtEnd { get; set; }

    public DirectorState State { get; private set; }

    /// <summary>The graph of the timeline that is playing, or null. A timeline that holds its last frame keeps its graph.</summary>
    public TimelineGraph? Graph { get; private set; }

    /// <summary>The outputs of all tracks: first those of the root tracks, including groups, and then those inside the groups.</summary>
    public IReadOnlyList<TimelineOutput> Outputs => _outputs;

    /// <summary>Starts or resumes the timeline at the current time. A finished one starts again at 0, or at the time that was set since.</summary>
    /// <remarks>The graph is built immediately, but the clips start at the next evaluation.</remarks>
    public void Play()
    {
        if (State == DirectorState.Playing || IsDestroyed)
            return;
        if (Graph is { IsDone: true } finished)
            finished.End();
        if (Graph is not { IsValid: true })
        {
            Graph = new TimelineGraph(this);
            Graph.Root.Time = _time;
            _isAtEnd = false;
            Graph.Build(_outputs);
        }

        State = DirectorState.Playing;
        SafeEvents.Raise(Played, this, this);
    }

    public void Pause()
    {
        if (State != DirectorState.Playing)
            return;
        State = DirectorState.Paused;
        Graph!.PauseClips();
        SafeEvents.Raise(Paused, this, this);
    }

    public void Resume()
    {
        if (State == DirectorState.Paused)
            Play();
    }

    /// <summary>Stops the timeline and goes back to its start.</summary>
    public void Stop()
    {
        var wasStopped = State == DirectorState.Stopped;
        var graph = Graph;
        State = DirectorState.Stopped;
        Graph = null;
        _time = 0;
        graph?.End();
        if (!wasStopped)
            SafeEvents.Raise(Stopped, this, this);
    }

    /// <summary>Lets a callback that has set the time have the timeline evaluated there in the same frame, right after the current evaluation.</summary>
    public void EvaluateAgain() => _evaluatesAgain = true;

    /// <summary>Returns the object with a name in <see cref="References"/>, or null.</summary>
    public EngineObject? Resolve(string reference) =>
        References.TryGetValue(reference, out var resolved) && resolved.Exists() ? resolved : null;

    internal void Advance(float seconds)
    {
        if (State != DirectorState.Playing || Graph!.Root.IsPaused)
            return;
        var graph = Graph;
        var duration = _timeline?.Duration ?? 0;
        if (graph.IsDone || (_isAtEnd && !graph.Root.HasJumped))
        {
            Finish(graph, seconds);
            return;
        }

        var from = Time;
        var to = Math.Min(from + seconds, duration);
        _isAtEnd = to >= duration;
        _secondsPastEnd = from + seconds - duration;
        graph.Root.MoveTo(to);
        graph.Evaluate(Math.Min(from, duration), to, _isAtEnd);
        if (!_evaluatesAgain)
            return;
        _evaluatesAgain = false;
        Advance(0);
    }

    internal override void OnActivated() => TimelinesModule.Current.Add(this);

    internal override void OnDeactivated()
    {
        TimelinesModule.Current.Remove(this);
        // The clips pause while the director is inactive, and resume when it is activated again.
        if (State == DirectorState.Playing)
            Graph!.PauseClips();
    }

    internal override void OnDestroyed() => Stop();

    // This runs one frame after the last one was evaluated, so that a clip's end callback could still seek back.
    private void Finish(TimelineGraph graph, float seconds)
    {
        switch (AtEnd)
        {
            case TimelineEnd.Hold:
                // Keep the graph, which holds the last pose.
                graph.Root.IsDone = true;
                State = DirectorState.Stopped;
                _time = 0;
                SafeEvents.Raise(Stopped, this, this);
                break;
            case TimelineEnd.Loop when !graph.IsDone && _timeline is { Duration: > 0 }:
                // Start exactly at 0, so that the new round also sends the signals at its start.
                graph.Root.Time = 0;
                Advance((float)(_secondsPastEnd % _timeline.Duration) + seconds);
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

    private void AddOutputsInside(TimelineTrack track)
    {
        if (track is not GroupTrack group)
            return;
        foreach (var innerTrack in group.Tracks)
        {
            _outputs.Add(new TimelineOutput(innerTrack));
            AddOutputsInside(innerTrack);
        }
    }
}
