using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays the states of an animator controller on its object and everything below it.</summary>
/// <remarks>
/// Calls such as <see cref="Play"/> take effect immediately, but are ignored while its object is inactive. A running state overwrites every
/// property that its controller animates: if code moves the object, animate a child instead. The properties are released when the state ends.
/// </remarks>
public sealed class Animator : Component
{
    private static readonly HashSet<string> ReportedStates = [];
    private static readonly Pose UpperLayerPose = new();

    private readonly Dictionary<string, float> _parameters = [];
    private readonly Pose _pose = new();
    private AnimatorAsset? _controller;
    private LayerPlayer[] _layers = [];
    private PoseWriter? _writer;
    private PoseBlend? _blend;
    private TrackPose? _track;
    private bool _needsUpdate;

    /// <summary>
    /// The controller. A new one starts in its default state, and takes over the values of parameters with the same names.
    /// Null releases all animated properties.
    /// </summary>
    public AnimatorAsset? Controller
    {
        get => _controller;
        set
        {
            if (_controller == value || IsDestroyed)
                return;
            _controller = value;
            StartController();
        }
    }

    /// <summary>The speed of states and fades; 1 is normal.</summary>
    public float Speed { get; set; } = 1;

    public int LayerCount => _layers.Length;

    /// <summary>The blend that overrides all states, or null.</summary>
    internal PoseBlend? Blend
    {
        get => _blend;
        set
        {
            _blend = value;
            _needsUpdate = true;
        }
    }

    /// <summary>The pose that a timeline blends over the states, or null.</summary>
    internal TrackPose? Track
    {
        get => _track;
        set
        {
            _track = value;
            _needsUpdate = true;
        }
    }

    /// <summary>The properties that are currently animated.</summary>
    internal ClipSet? ClipSet => _blend?.Set ?? _track?.SetFor(_controller) ?? _controller?.Set;

    private PoseWriter Writer => _writer ??= new PoseWriter(SceneObject);

    /// <summary>Whether the timeline's pose outweighs the states, and so hides their clips and events.</summary>
    private bool IsTrackShown => _blend == null && _track is { Weight: >= 0.5f };

    /// <summary>Switches to a state instantly, restarting it if it is already playing.</summary>
    /// <param name="state">The state's name or path.</param>
    /// <param name="layer">The layer's index.</param>
    /// <param name="start">The start time, as a fraction of the state's length.</param>
    public void Play(string state, int layer = 0, float start = 0)
    {
        if (PrepareState(state, layer) is { } found)
            _layers[layer].Play(found, start);
    }

    /// <summary>Cross-fades to a state over a fraction of the current state's length.</summary>
    public void Fade(string state, int layer, float share, float start = 0)
    {
        if (PrepareState(state, layer) is { } found)
            _layers[layer].Fade(found, share * _layers[layer].Current.Length, start);
    }

    /// <summary>Cross-fades to a state, with the fade time and start time in seconds.</summary>
    public void FadeSeconds(string state, int layer, float seconds, float startSeconds = 0)
    {
        if (PrepareState(state, layer) is { } found)
            _layers[layer].Fade(found, seconds, startSeconds / Playhead.LengthOf(found, this));
    }

    /// <summary>Returns the current state, which during a fade is the one being left.</summary>
    public StateInfo State(int layer = 0) => HasState(layer) ? _layers[layer].Current.Info : default;

    /// <summary>Returns the state being faded to; it does not exist outside a fade.</summary>
    public StateInfo NextState(int layer = 0) => HasState(layer) ? _layers[layer].Next.Info : default;

    /// <summary>Returns the state that the first layer is fading to, or the current one outside a fade.</summary>
    public StateInfo Target() => NextState() is { Exists: true } next ? next : State();

    /// <summary>Whether the layer is fading from one state to another.</summary>
    public bool IsFading(int layer = 0) => NextState(layer).Exists;

    /// <summary>Returns the current state's clips by descending weight. On layer 0, a timeline replaces them if its weight is at least 0.5.</summary>
    public IReadOnlyList<AnimationClip> Clips(int layer = 0)
    {
        if (layer == 0 && IsTrackShown)
            return _track!.Clips;
        return HasState(layer) ? _layers[layer].Current.Clips : [];
    }

    /// <summary>Returns the clips of the state being faded to, by descending weight.</summary>
    public IReadOnlyList<AnimationClip> NextClips(int layer = 0) => HasState(layer) ? _layers[layer].Next.Clips : [];

    /// <summary>Whether the controller has a parameter of that name.</summary>
    public bool Has(string parameter) => _parameters.ContainsKey(parameter);

    public float GetFloat(string parameter) => _parameters.GetValueOrDefault(parameter);

    public void SetFloat(string parameter, float value)
    {
        if (float.IsFinite(value) && _parameters.ContainsKey(parameter))
            _parameters[parameter] = value;
    }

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
            Writer.Bind(set);
    }

    /// <summary>Advances all layers, raises the events that they pass, and then starts the transitions that are due.</summary>
    /// <param name="seconds">The time to advance.</param>
    /// <param name="passedEvents">A list that is used for the events, to avoid allocating one.</param>
    internal void Advance(float seconds, List<ClipEvent> passedEvents)
    {
        if (_blend != null)
        {
            _blend.Advance(seconds * Speed);
            return;
        }

        passedEvents.Clear();
        foreach (var layer in _layers)
            layer.Advance(seconds * (double)Speed, passedEvents);
        if (_track != null)
            AddTrackEvents(passedEvents);
        var controller = _controller;
        for (var i = 0; i < passedEvents.Count && IsLive; i++)
            ClipEvents.Raise(this, passedEvents[i]);
        if (!IsLive || _blend != null || _controller != controller)
            return;
        foreach (var layer in _layers)
            layer.TakeTransition();
    }

    /// <summary>Applies the current pose, unless all states had already ended.</summary>
    internal void ApplyPose()
    {
        if (ClipSet is not { Values.Length: > 0 } set || (!_needsUpdate && _blend == null && _track == null && AreLayersAtRest()))
            return;
        // The final pose of a finished state is applied once more, and then its properties are released.
        _needsUpdate = _blend == null && !AreLayersAtRest();
        if (Writer.Set != set)
        {
            Writer.Bind(set);
            _pose.Clear(0);
        }

        if (_blend != null)
        {
            _pose.Clear(set.Values.Length);
            _blend.Sample(_pose);
            _pose.Complete(Writer.Rest, set.RotationCount);
        }
        else
        {
            SamplePose(set);
        }

        Writer.Write(_pose);
    }

    /// <summary>Clears a trigger. Returns false if the parameter is not a trigger.</summary>
    internal bool ConsumeTrigger(string parameter)
    {
        var parameters = _controller!.Parameters;
        for (var i = 0; i < parameters.Count; i++)
        {
            if (parameters[i].Kind != AnimatorParameterKind.Trigger || parameters[i].Name != parameter)
                continue;
            _parameters[parameter] = 0;
            return true;
        }

        return false;
    }

    internal override void OnCreated()
    {
        if (ClipSet is { } set)
            Writer.Bind(set);
    }

    internal override void OnActivated()
    {
        _needsUpdate = true;
        AnimationModule.Current.Add(this);
    }

    internal override void OnDeactivated()
    {
        AnimationModule.Current.Remove(this);
        if (!SceneObject.ActiveInScene)
            Reset();
    }

    private bool HasState(int layer) => _blend == null && (uint)layer < (uint)_layers.Length;

    private void StartController()
    {
        var previousValues = _parameters.Count > 0 ? new Dictionary<string, float>(_parameters) : null;
        _parameters.Clear();
        _layers = _controller == null ? [] : new LayerPlayer[_controller.Layers.Count];
        _needsUpdate = true;
        if (_controller == null)
            return;
        foreach (var parameter in _controller.Parameters)
            _parameters[parameter.Name] = previousValues?.GetValueOrDefault(parameter.Name) ?? 0;
        for (var i = 0; i < _layers.Length; i++)
            _layers[i] = new LayerPlayer(this, _controller.Layers[i]);
        if (_blend == null && SceneObject.ActiveInScene)
            Writer.Bind(ClipSet!);
    }

    /// <summary>Returns a state that is about to play, and makes sure that its pose is applied even if it ends at once.</summary>
    /// <returns>Null, with one warning, if the layer has no such state.</returns>
    private AnimatorState? PrepareState(string state, int layer)
    {
        if (!SceneObject.ActiveInScene || !HasState(layer))
            return null;
        var found = _controller!.Layers[layer].Find(state);
        if (found != null)
            _needsUpdate = true;
        else if (ReportedStates.Add($"{_controller.Name}/{layer}/{state}"))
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
                _parameters[parameter.Name] = 0;
        }

        _needsUpdate = true;
    }

    private bool AreLayersAtRest()
    {
        foreach (var layer in _layers)
        {
            if (!layer.IsAtRest)
                return false;
        }

        return true;
    }

    // If the timeline hides the states, their events must not be raised: a character that does not walk must not make footsteps.
    private void AddTrackEvents(List<ClipEvent> passedEvents)
    {
        if (IsTrackShown)
            passedEvents.Clear();
        passedEvents.AddRange(_track!.PassedEvents);
        _track.PassedEvents.Clear();
    }

    private void SamplePose(ClipSet set)
    {
        // Without a controller, the last pose is held between the timeline's clips.
        if (_layers.Length > 0 || _pose.Values.Length == 0)
        {
            _pose.Clear(set.Values.Length);
            if (_layers.Length > 0)
                _layers[0].Sample(set, _pose);
            _pose.Complete(Writer.Rest, set.RotationCount);
        }
        else if (_track != null)
        {
            // Properties that the current clips do not animate return to their rest values.
            _pose.BlendTowards(Writer.Rest, Math.Min(_track.Weight, 1), set);
        }

        for (var i = 1; i < _layers.Length; i++)
        {
            if (_layers[i].IsEmpty)
                continue;
            UpperLayerPose.Clear(set.Values.Length);
            _layers[i].Sample(set, UpperLayerPose);
            BlendUpperLayer(set);
        }

        if (_track == null)
            return;
        UpperLayerPose.Clear(set.Values.Length);
        _track.Sample(set, UpperLayerPose);
        BlendUpperLayer(set);
    }

    private void BlendUpperLayer(ClipSet set)
    {
        UpperLayerPose.Complete(_pose.Values, set.RotationCount);
        _pose.CopyFrom(UpperLayerPose);
    }
}
