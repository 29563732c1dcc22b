using System.Collections.Generic;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>The base class of mixers for tracks that control a component of a certain type. Not used at present.</summary>
public abstract class ImprovedTimelineMixer<tBinding, tBehaviour, tPlayable> : TimelineBehaviour
    where tBinding : Component
    where tBehaviour : ImprovedTimelineBehaviour
    where tPlayable : ImprovedPlayable
{
    private readonly List<BehaviourInput<tBehaviour>> _inputs = [];
    private TimelineDirector? _director;

    public tBinding? Binding { get; private set; }

    public SceneObject? BindingSceneObject { get; private set; }

    public bool BindingAvailable => BindingSceneObject.Exists() && Binding.Exists();

    public override void Created(Playable playable)
    {
        _director = playable.GetDirector();
        _director.Stopped += Stop;
        _director.Paused += OnPaused;
        _director.Played += OnPlayed;
    }

    public void InitializeBinding(tBinding? binding)
    {
        Binding = binding;
        BindingSceneObject = binding?.SceneObject;
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if (BindingAvailable && playable.IsValid)
            Update(playable, info, GetAllBehaviourInputs(playable));
    }

    /// <summary>Returns the behaviours of all clips in the order of the track. The next call refills the same list.</summary>
    public List<BehaviourInput<tBehaviour>> GetAllBehaviourInputs(Playable playable)
    {
        _inputs.Clear();
        for (var i = 0; i < playable.InputCount; i++)
            _inputs.Add(new BehaviourInput<tBehaviour>(playable.InputWeight(i), (tBehaviour)playable.Input(i)!.Behaviour));
        return _inputs;
    }

    public abstract void InternalInitialize(IReadOnlyList<tPlayable?> playables);

    protected abstract void Update(Playable playable, FrameInfo info, List<BehaviourInput<tBehaviour>> inputs);

    protected virtual void OnStopped(TimelineDirector director)
    {
    }

    protected virtual void OnPaused(TimelineDirector director)
    {
    }

    protected virtual void OnPlayed(TimelineDirector director)
    {
    }

    // Each playback has its own mixer, so this one no longer needs the events.
    private void Stop(TimelineDirector director)
    {
        OnStopped(director);
        _director!.Stopped -= Stop;
        _director.Paused -= OnPaused;
        _director.Played -= OnPlayed;
    }
}
