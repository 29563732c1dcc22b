using System;
using System.Collections.Generic;
using GameEngine;

/// <summary>Passes the trigger events of the collider on its object to the handlers in its lists.</summary>
public sealed class ColliderListener : ScriptComponent, IContacts<Collider>
{
    public List<Action<Collider>> OnTriggerEnters { get; } = [];

    /// <summary>Not used at present.</summary>
    public List<Action<Collider>> OnTriggerStays { get; } = [];

    public List<Action<Collider>> OnTriggerExits { get; } = [];

    public void TriggerEntered(Collider other) => Call(OnTriggerEnters, other);

    public void TriggerStays(Collider other) => Call(OnTriggerStays, other);

    public void TriggerLeft(Collider other) => Call(OnTriggerExits, other);

    // Iterates over a copy, because handlers may remove themselves.
    private static void Call(List<Action<Collider>> handlers, Collider other)
    {
        foreach (var handler in handlers.ToArray())
            handler(other);
    }
}
