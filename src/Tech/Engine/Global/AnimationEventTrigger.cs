using System;
using System.Collections.Generic;
using GameEngine;

/// <summary>Passes the events of the animations on its object to whoever listens to their keys.</summary>
public sealed class AnimationEventTrigger : ScriptComponent
{
    public Dictionary<string, List<Action<string>>> OnTriggers { get; } = [];

    /// <summary>Called by the animations.</summary>
    public void AnimationTriggerEvent(string key)
    {
        if (!OnTriggers.TryGetValue(key, out var handlers))
            return;
        // A copy: handlers remove themselves.
        foreach (var handler in handlers.ToArray())
            handler(key);
    }

    public void AddEventTriggerListener(string key, Action<string> handler)
    {
        if (!OnTriggers.TryGetValue(key, out var handlers))
            OnTriggers[key] = handlers = [];
        handlers.Add(handler);
    }

    /// <param name="handler">The one to remove; null removes all of the key.</param>
    public void RemoveEventTriggerListener(string key, Action<string>? handler = null)
    {
        if (handler == null)
            OnTriggers.Remove(key);
        else if (OnTriggers.TryGetValue(key, out var handlers))
            handlers.Remove(handler);
    }

    public void ClearEventTriggerListener() => OnTriggers.Clear();
}
