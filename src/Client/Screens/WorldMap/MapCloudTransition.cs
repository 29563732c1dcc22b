using System;
using Tech.Engine;

namespace Client.Screens.WorldMap;

/// <summary>The cloud transition between the world and the world map.</summary>
public sealed class MapCloudTransition(Scope scope) : CloudTransition(scope)
{
    /// <summary>Raised when the clouds cover the world, so that the map can be created.</summary>
    public event Action? OnInstantiateMap;

    /// <summary>Raised when the clouds have cleared from the map.</summary>
    public event Action? OnDisableClouds;

    /// <summary>Raised when the clouds cover the map, so that the player can be moved.</summary>
    public event Action? OnLoadDestScene;

    /// <summary>Raised when the clouds have cleared from the world.</summary>
    public event Action? OnEnd;

    /// <summary>Pauses or resumes the animation of the clouds.</summary>
    public void Pause(bool pause) => Layout.Animator.Enabled = !pause;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var events = Layout.AnimationEventTrigger;
        events.AddEventTriggerListener("InstantiateMap", _ => OnInstantiateMap?.Invoke());
        events.AddEventTriggerListener("DisableClouds", _ => OnDisableClouds?.Invoke());
        events.AddEventTriggerListener("LoadDestScene", _ => OnLoadDestScene?.Invoke());
        events.AddEventTriggerListener("End", _ => OnEnd?.Invoke());
    }
}
