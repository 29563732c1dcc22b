using System;
using System.Collections.Generic;
using GameEngine;

/// <summary>Passes the events of the animations on its object to whoever listens to their keys.</summary>
public sealed class AnimationEventTrigger : ScriptComponent
{
    /// <summary>A list is replaced and never changed: handlers remove themselves, and a copy for each footstep would be garbage.</summary>
    public Dictionary<string, List<Action<string>>> OnTriggers { get; } = [];

    /// <summary>Called by the animations.</summary>
    public void AnimationTriggerEvent(string key)
    {
        if (!OnTriggers.TryGetValue(key, out var handlers))
            return;
        foreach (var handler in handlers)
            handler(key);
    }

    public void AddEventTriggerListener(string key, Action<string> handler) =>
        OnTriggers[key] = [.. OnTriggers.GetValueOrDefault(key) ?? [], handler];

    /// <param name="handler">The one to remove; null removes all of the key.</param>
    public void RemoveEventTriggerListener(string key, Action<string>? handler = null)
    {
        if (handler == null)
            OnTriggers.Remove(key);
        else if (OnTriggers.TryGetValue(key, out var handlers))
            (OnTriggers[key] = [.. handlers]).Remove(handler);
    }

    public void ClearEventTriggerListener() => OnTriggers.Clear();
}
