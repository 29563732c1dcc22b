using System;
using Tech.Engine;

namespace Client.Screens.WorldMap;

/// <summary>The clouds behind which the world map comes and goes.</summary>
public sealed class MapCloudTransition(Scope scope) : CloudTransition(scope)
{
    /// <summary>Raised when they cover the world.</summary>
    public event Action? OnInstantiateMap;

    /// <summary>Raised when they have left the map free.</summary>
    public event Action? OnDisableClouds;

    /// <summary>Raised when they cover the map.</summary>
    public event Action? OnLoadDestScene;

    /// <summary>Raised when they have left the world free.</summary>
    public event Action? OnEnd;

    /// <summary>Holds the clouds where they are, or lets them go on.</summary>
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
