using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays the states of a controller on its object and all below it.</summary>
/// <remarks>
/// Play calls take effect immediately, and an inactive animator ignores them. While a state runs it overwrites every property that its controller
/// animates, so animate a child if code moves the object. The properties are released once the state ends.
/// </remarks>
public sealed class Animator : Component
{
    private static readonly HashSet<string> Reported = [];
    private static readonly Pose Upper = new();

    private readonly Dictionary<string, float> _values = [];
    private readonly Pose _picture = new();
    private AnimatorAsset? _controller;
    private LayerPlayer[] _layers = [];
    private PoseWriter? _writer;
    private PoseBlend? _blend;
    private TrackPose? _track;
    private bool _hasNews;

    /// <summary>
    /// The controller; null releases all animated properties. A new one starts in its default state, and
    /// keeps the values of parameters with the same names.
    /// </summary>
    public AnimatorAsset? Controller
    {
        get => _controller;
        set
        {
            if (_controller == value || IsDestroyed)
                return;
            _controller = value;
            Bind();
        }
    }

    /// <summary>The playback speed of states and fades.</summary>
    public float Speed { get; set; } = 1;

    public int LayerCount => _layers.Length;

    /// <summary>A blend that overrides all states.</summary>
    internal PoseBlend? Blend
    {
        get => _blend;
        set
        {
            _blend = value;
            _hasNews = true;
        }
    }

    /// <summary>The pose that a timeline applies over the states.</summary>
    internal TrackPose? Track
    {
        get => _track;
        set
        {
            _track = value;
            _hasNews = true;
        }
    }

    /// <summary>The properties that are currently animated.</summary>
    internal ClipSet? ClipSet => _blend?.Set ?? _track?.SetFor(_controller) ?? _controller?.Set;

    /// <summary>Switches to a state instantly, restarting it if it is already playing.</summary>
    /// <param name="state">The state's name or path.</param>
    /// <param name="layer">The layer's index.</param>
    /// <param name="start">The start time, as a fraction of the state's length.</param>
    public void Play(string state, int layer = 0, float start = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Play(found, start);
    }

    /// <summary>Cross-fades to a state over a fraction of the current state's length.</summary>
    public void Fade(string state, int layer, float share, float start = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Fade(found, share * _layers[layer].Current.Length, start);
    }

    /// <summary>Cross-fades to a state, with the fade time and start time in seconds.</summary>
    public void FadeSeconds(string state, int layer, float seconds, float startSeconds = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Fade(found, seconds, startSeconds / Playhead.LengthOf(found, this));
    }

    /// <summary>Returns the current state, which during a fade is the one being left.</summary>
    public StateInfo State(int layer = 0) => HasState(layer) ? _layers[layer].Current.Info : default;

    /// <summary>Returns the state being faded to; it does not exist outside a fade.</summary>
    public StateInfo NextState(int layer = 0) => HasState(layer) ? _layers[layer].Next.Info : default;

    /// <summary>The next state, else the current one: what the last play call asked for.</summary>
    public StateInfo Target(int layer = 0) => NextState(layer) is { Exists: true } next ? next : State(layer);

    /// <summary>Whether the layer fades from one state to another.</summary>
    public bool IsFading(int layer = 0) => NextState(layer).Exists;

    /// <summary>Returns the current state's clips by descending weight. On layer 0, a timeline's clips take precedence.</summary>
    public IReadOnlyList<AnimationClip> Clips(int layer = 0)
    {
        if (layer == 0 && IsTrackShown)
            return _track!.Shown;
        return HasState(layer) ? _layers[layer].Current.Clips : [];
    }

    /// <summary>Returns the clips of the state being faded to, by descending weight.</summary>
    public IReadOnlyList<AnimationClip> NextClips(int layer = 0) => HasState(layer) ? _layers[layer].Next.Clips : [];

    /// <summary>Whether the controller has a parameter of that name.</summary>
    public bool Has(string parameter) => _values.ContainsKey(parameter);

    public float GetFloat(string parameter) => _values.GetValueOrDefault(parameter);

    public void SetFloat(string parameter, float value)
    {
        if (float.IsFinite(value) && _values.ContainsKey(parameter))
            _values[parameter] = value;
    }

    public int GetInt(string parameter) => (int)GetFloat(parameter);

    public void SetInt(string parameter, int value) => SetFloat(parameter, value);

    public bool GetBool(string parameter) => GetFloat(parameter) != 0;

    public void SetBool(string parameter, bool value) => SetFloat(parameter, value ? 1 : 0);

    /// <summary>Sets a trigger, which stays set until a transition consumes it.</summary>
    public void SetTrigger(string parameter) => SetFloat(parameter, 1);

    public void ResetTrigger(string parameter) => SetFloat(parameter, 0);

    /// <summary>Immediately resets to the default state, clears all triggers and restores the animated properties, even on an inactive object.</summary>
    public void Rebind()
    {
        Reset();
        _writer?.Restore();
        if (ClipSet is { } set)
            Writer.Use(set);
    }

    /// <summary>Advances all layers, raises the events that they pass, and then takes any transitions that are due.</summary>
    internal void Advance(float seconds, List<ClipEvent> passed)
    {
        if (_blend != null)
        {
            if (_blend.Runs)
                _blend.Advance(seconds * Speed);
            return;
        }

        passed.Clear();
        foreach (var layer in _layers)
            layer.Advance(seconds * (double)Speed, passed);
        if (_track != null)
            TakeTrackEvents(passed);
        var controller = _controller;
        for (var i = 0; i < passed.Count && IsLive; i++)
            ClipEvents.Raise(this, passed[i]);
        if (!IsLive || _blend != null || _controller != controller)
            return;
        foreach (var layer in _layers)
            layer.TakeTransition();
    }

    /// <summary>Applies the current pose, unless all states had already ended.</summary>
    internal void ApplyPose()
    {
        if (ClipSet is not { Values.Length: > 0 } set || (!_hasNews && _blend == null && _track == null && IsAtRest()))
            return;
        // The final pose of a finished state is applied once more, and then its properties are released.
        _hasNews = _blend == null && !IsAtRest();
        if (Writer.Set != set)
        {
            Writer.Use(set);
            _picture.Clear(0);
        }

        if (_blend != null)
        {
            _picture.Clear(set.Values.Length);
            _blend.Sample(_picture);
            _picture.Complete(Writer.Rest, set.RotationCount);
        }
        else
        {
            SampleStates(set);
        }

        Writer.Write(_picture);
    }

    /// <summary>Clears a trigger, and returns whether the parameter is a trigger.</summary>
    internal bool ConsumeTrigger(string parameter)
    {
        var parameters = _controller!.Parameters;
        for (var i = 0; i < parameters.Count; i++)
        {
            if (parameters[i].Kind != AnimatorParameterKind.Trigger || parameters[i].Name != parameter)
                continue;
            _values[parameter] = 0;
            return true;
        }

        return false;
    }

    internal override void OnCreated()
    {
        if (ClipSet is { } set)
            Writer.Use(set);
    }

    internal override void OnActivated()
    {
        _hasNews = true;
        AnimationModule.Current.Add(this);
    }

    internal override void OnDeactivated()
    {
        AnimationModule.Current.Remove(this);
        if (!SceneObject.ActiveInScene)
            Reset();
    }

    private PoseWriter Writer => _writer ??= new PoseWriter(SceneObject);

    private bool IsTrackShown => _blend == null && _track is { Weight: >= 0.5f };

    private bool HasState(int layer) => _blend == null && (uint)layer < (uint)_layers.Length;

    private void Bind()
    {
        var old = _values.Count > 0 ? new Dictionary<string, float>(_values) : null;
        _values.Clear();
        _layers = _controller == null ? [] : new LayerPlayer[_controller.Layers.Count];
        _hasNews = true;
        if (_controller == null)
            return;
        foreach (var parameter in _controller.Parameters)
            _values[parameter.Name] = old?.GetValueOrDefault(parameter.Name, parameter.Start) ?? parameter.Start;
        for (var i = 0; i < _layers.Length; i++)
            _layers[i] = new LayerPlayer(this, _controller.Layers[i]);
        if (_blend == null && SceneObject.ActiveInScene)
            Writer.Use(ClipSet!);
    }

    private AnimatorState? Find(string state, int layer)
    {
        if (!SceneObject.ActiveInScene || !HasState(layer))
            return null;
        var found = _controller!.Layers[layer].Find(state);
        if (found != null)
            _hasNews = true;
        else if (Reported.Add($"{_controller.Name}/{layer}/{state}"))
            EngineLog.Warning($"{_controller.Name} has no state \"{state}\" on layer {layer} (at {this}).");
        return found;
    }

    private void Reset()
    {
        foreach (var layer in _layers)
            layer.Reset();
        foreach (var parameter in _controller?.Parameters ?? [])
        {
            if (parameter.Kind == AnimatorParameterKind.Trigger)
                _values[parameter.Name] = 0;
        }

        _hasNews = true;
    }

    private bool IsAtRest()
    {
        foreach (var layer in _layers)
        {
            if (!layer.IsAtRest)
                return false;
        }

        return true;
    }

    // An invisible character must not play footstep sounds.
    private void TakeTrackEvents(List<ClipEvent> passed)
    {
        if (IsTrackShown)
            passed.Clear();
        passed.AddRange(_track!.Passed);
        _track.Passed.Clear();
    }

    private void SampleStates(ClipSet set)
    {
        // Without states, the last pose is held between a track's clips.
        if (_layers.Length > 0 || _picture.Values.Length == 0)
        {
            _picture.Clear(set.Values.Length);
            if (_layers.Length > 0)
                _layers[0].Sample(set, _picture);
            _picture.Complete(Writer.Rest, set.RotationCount);
        }
        else if (_track != null)
        {
            // Properties that the playing clips do not animate return to their rest values.
            _picture.BlendTowards(Writer.Rest, Math.Min(_track.Weight, 1), set.RotationCount);
        }

        for (var i = 1; i < _layers.Length; i++)
        {
            if (_layers[i].IsEmpty)
                continue;
            Upper.Clear(set.Values.Length);
            _layers[i].Sample(set, Upper);
            LayUpperOver(set);
        }

        if (_track == null)
            return;
        Upper.Clear(set.Values.Length);
        _track.Sample(set, Upper);
        LayUpperOver(set);
    }

    private void LayUpperOver(ClipSet set)
    {
        Upper.Complete(_picture.Values, set.RotationCount);
        _picture.CopyFrom(Upper);
    }
}
