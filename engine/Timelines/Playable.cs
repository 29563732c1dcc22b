using System;

namespace GameEngine;

/// <summary>An instance of a clip, a track's mixer or the whole timeline in a <see cref="TimelineGraph"/>.</summary>
public sealed class Playable
{
    private readonly Playable?[] _inputs;
    private readonly float[] _weights;
    private double _time;

    private Playable(TimelineGraph graph, TimelineBehaviour behaviour, int inputCount)
    {
        Graph = graph;
        Behaviour = behaviour;
        _inputs = new Playable?[inputCount];
        _weights = new float[inputCount];
    }

    public TimelineGraph Graph { get; }

    public TimelineBehaviour Behaviour { get; }

    /// <summary>Whether the graph still exists.</summary>
    public bool IsValid => Graph.IsValid;

    /// <summary>The time in seconds since the start of the clip. For the root, it is the timeline's time, and setting it seeks.</summary>
    public double Time
    {
        get => _time;
        set
        {
            if (!double.IsFinite(value))
                return;
            _time = Math.Max(value, 0);
            HasJumped = true;
        }
    }

    /// <summary>Whether the timeline is paused. Only the value of the root has an effect, and setting it calls no behaviour.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Whether the timeline holds its last frame, or has been ended by setting this. Only the value of the root has an effect.</summary>
    public bool IsDone { get; set; }

    public int InputCount => _inputs.Length;

    /// <summary>Whether code has set the time since the last evaluation began.</summary>
    internal bool HasJumped { get; private set; }

    /// <summary>Creates a playable from a copy of <paramref name="template"/>.</summary>
    public static Playable Create(TimelineGraph graph, TimelineBehaviour template, int inputCount = 0)
    {
        var playable = new Playable(graph, template.Copy(), inputCount);
        graph.Call(playable, static (playable, _, _) => playable.Behaviour.Created(playable));
        return playable;
    }

    /// <summary>Creates a playable with a new behaviour.</summary>
    public static Playable Create<T>(TimelineGraph graph, int inputCount = 0) where T : TimelineBehaviour, new() =>
        Create(graph, new T(), inputCount);

    public Playable? Input(int index) => _inputs[index];

    public float InputWeight(int index) => _weights[index];

    internal void SetInput(int index, Playable? input) => _inputs[index] = input;

    internal void SetInputWeight(int index, float weight) => _weights[index] = weight;

    /// <summary>Sets the time without counting it as a seek.</summary>
    internal void MoveTo(double time)
    {
        _time = time;
        HasJumped = false;
    }
}
