using System;
using Client.Animations.Screens.Common.Internals.Animations.CloudTransition;
using Client.Layouts.Screens.Common.CloudTransition;
using Tech.Engine;

namespace Client.Screens.WorldMap;

/// <summary>The clouds behind which the map comes and goes. They begin to close as soon as they are there.</summary>
public sealed class MapCloudTransition(Scope scope) : Physical(scope)
{
    private CloudTransitionLayout _layout = null!;

    /// <summary>Raised when they cover the world.</summary>
    public event Action? OnInstantiateMap;

    /// <summary>Raised when they have left the map free.</summary>
    public event Action? OnDisableClouds;

    /// <summary>Raised when they cover the map.</summary>
    public event Action? OnLoadDestScene;

    /// <summary>Raised when they have left the world free.</summary>
    public event Action? OnEnd;

    public override object PrefabKey => Assets.Screens.Common.CloudTransition;

    public override bool CanvasObject => true;

    public void Enter() => _layout.Animator.Play(CloudTransitionAnimations.CloudTransitionEnter.Name);

    public void Exit() => _layout.Animator.Play(CloudTransitionAnimations.CloudTransitionExit.Name);

    public void Pause(bool pause) => _layout.Animator.Speed = pause ? 0 : 1;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CloudTransitionLayout(SceneObject);
        var events = _layout.AnimationEventTrigger;
        events.AddEventTriggerListener("InstantiateMap", _ => OnInstantiateMap?.Invoke());
        events.AddEventTriggerListener("DisableClouds", _ => OnDisableClouds?.Invoke());
        events.AddEventTriggerListener("LoadDestScene", _ => OnLoadDestScene?.Invoke());
        events.AddEventTriggerListener("End", _ => OnEnd?.Invoke());
    }
}
