using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays the states of a controller on its object and all below it.</summary>
/// <remarks>Play calls take effect inside the call; a hidden animator ignores them.</remarks>
public sealed class Animator : Component
{
    private static readonly HashSet<string> Reported = [];

    private readonly Dictionary<string, float> _values = [];
    private AnimatorAsset? _controller;
    private LayerPlayer[] _layers = [];

    /// <summary>Null lets go of everything. A new controller starts in its default state; parameters of the same name keep their values.</summary>
    public AnimatorAsset? Controller
    {
        get => _controller;
        set
        {
            if (_controller == value)
                return;
            _controller = value;
            Bind();
        }
    }

    /// <summary>How fast states and fades pass.</summary>
    public float Speed { get; set; } = 1;

    public int LayerCount => _layers.Length;

    internal PoseBlend? Blend { get; set; }

    /// <summary>Cuts to a state, also when it plays already.</summary>
    /// <param name="state">Its name or path.</param>
    /// <param name="layer">The number of the layer.</param>
    /// <param name="start">Where to begin, as a share of its length.</param>
    public void Play(string state, int layer = 0, float start = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Cut(found, start);
    }

    /// <summary>Fades to a state over a share of the current state's length.</summary>
    public void Fade(string state, int layer, float share, float start = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Fade(found, share * _layers[layer].Current.Length, start);
    }

    /// <summary>Fades to a state over some seconds, and begins so many seconds into it.</summary>
    public void FadeSeconds(string state, int layer, float seconds, float startSeconds = 0)
    {
        if (Find(state, layer) is { } found)
            _layers[layer].Fade(found, seconds, startSeconds / _layers[layer].LengthOf(found));
    }

    /// <summary>The state that plays, or that is being left.</summary>
    public StateInfo State(int layer = 0) => HasLayer(layer) ? _layers[layer].Current : default;

    /// <summary>The state that a fade leads to; there is none otherwise.</summary>
    public StateInfo NextState(int layer = 0) => HasLayer(layer) ? _layers[layer].Next : default;

    /// <summary>The next state, else the current one: what the last play call asked for.</summary>
    public StateInfo Target(int layer = 0) => NextState(layer) is { Exists: true } next ? next : State(layer);

    /// <summary>Whether the layer fades from one state to another.</summary>
    public bool IsFading(int layer = 0) => NextState(layer).Exists;

    /// <summary>The clips of the current state, heaviest first.</summary>
    public IReadOnlyList<AnimationClip> Clips(int layer = 0) => HasLayer(layer) ? _layers[layer].CurrentClips : [];

    /// <summary>The clips of the state that a fade leads to, heaviest first.</summary>
    public IReadOnlyList<AnimationClip> NextClips(int layer = 0) => HasLayer(layer) ? _layers[layer].NextClips : [];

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

    /// <summary>Sets a trigger, which stays until a way uses it.</summary>
    public void SetTrigger(string parameter) => SetFloat(parameter, 1);

    public void ResetTrigger(string parameter) => SetFloat(parameter, 0);

    /// <summary>Back to the default state, with no trigger set and all animated values as they were found; at once, and on hidden objects too.</summary>
    public void Rebind()
    {
        ClearTriggers();
        foreach (var layer in _layers)
            layer.Reset();
    }

    internal void Advance(float seconds)
    {
        if (Blend != null)
        {
            if (Blend.Runs)
                Blend.Advance(seconds);
            return;
        }

        foreach (var layer in _layers)
            layer.Advance(seconds * Speed);
    }

    internal override void CameAlive() => AnimationModule.Current.Add(this);

    internal override void WentDormant()
    {
        AnimationModule.Current.Remove(this);
        if (!SceneObject.ActiveInScene)
            Rebind();
    }

    private bool HasLayer(int layer) => (uint)layer < (uint)_layers.Length;

    private void Bind()
    {
        var old = new Dictionary<string, float>(_values);
        _values.Clear();
        _layers = _controller == null ? [] : new LayerPlayer[_controller.Layers.Count];
        if (_controller == null)
            return;
        foreach (var parameter in _controller.Parameters)
            _values[parameter.Name] = old.GetValueOrDefault(parameter.Name, parameter.Start);
        for (var i = 0; i < _layers.Length; i++)
            _layers[i] = new LayerPlayer(this, _controller.Layers[i]);
    }

    private AnimatorState? Find(string state, int layer)
    {
        if (!SceneObject.ActiveInScene || !HasLayer(layer) || Blend != null)
            return null;
        var found = _controller!.Layers[layer].Find(state);
        if (found == null && Reported.Add($"{_controller.Name}/{layer}/{state}"))
            EngineLog.Warning($"{_controller.Name} has no state \"{state}\" on layer {layer} (at {this}).");
        return found;
    }

    private void ClearTriggers()
    {
        if (_controller == null)
            return;
        foreach (var parameter in _controller.Parameters)
        {
            if (parameter.Kind == AnimatorParameterKind.Trigger)
                _values[parameter.Name] = 0;
        }
    }
}
