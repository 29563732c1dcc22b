using System;

namespace GameEngine;

/// <summary>The run-time instance of a clip, a mixer or a whole timeline within a <see cref="TimelineGraph"/>.</summary>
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

    /// <summary>Whether its graph still lives.</summary>
    public bool IsValid => Graph.IsValid;

    /// <summary>Seconds since the clip's start; for the root the time of the timeline, where the next evaluation begins.</summary>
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

    /// <summary>Whether the playable is paused. Pausing the root stops time without any callbacks.</summary>
    public bool IsPaused { get; set; }

    /// <summary>A root marked done ends the timeline.</summary>
    public bool IsDone { get; set; }

    public int InputCount => _inputs.Length;

    /// <summary>Whether the time has been set since the last evaluation began.</summary>
    internal bool HasJumped { get; private set; }

    /// <summary>Creates a playable from a copy of <paramref name="template"/>.</summary>
    public static Playable Create(TimelineGraph graph, TimelineBehaviour template, int inputCount = 0)
    {
        var playable = new Playable(graph, template.Copy(), inputCount);
        graph.Call(playable, static (made, _, _) => made.Behaviour.Created(made));
        return playable;
    }

    /// <summary>Creates a playable with a new behaviour.</summary>
    public static Playable Create<T>(TimelineGraph graph, int inputCount = 0) where T : TimelineBehaviour, new() =>
        Create(graph, new T(), inputCount);

    public Playable? Input(int index) => _inputs[index];

    public float InputWeight(int index) => _weights[index];

    internal void SetInput(int index, Playable? input) => _inputs[index] = input;

    internal void SetInputWeight(int index, float weight) => _weights[index] = weight;

    /// <summary>Advances the time without counting it as a seek.</summary>
    internal void MoveTo(double time)
    {
        _time = time;
        HasJumped = false;
    }
}
