using System;
using System.Collections.Generic;
using GameEngine;

/// <summary>Dispatches the animation events of its object to listeners, by key.</summary>
public sealed class AnimationEventTrigger : ScriptComponent
{
    /// <summary>The listeners by key. Lists are copied on write, so that handlers can remove themselves without an allocation for every event.</summary>
    public Dictionary<string, List<Action<string>>> OnTriggers { get; } = [];

    /// <summary>The method that animation events call.</summary>
    public void AnimationTriggerEvent(string key)
    {
        if (!OnTriggers.TryGetValue(key, out var handlers))
            return;
        foreach (var handler in handlers)
            handler(key);
    }

    public void AddEventTriggerListener(string key, Action<string> handler) =>
        OnTriggers[key] = [.. OnTriggers.GetValueOrDefault(key) ?? [], handler];

    /// <param name="handler">The handler to remove; null removes all of the key's handlers.</param>
    public void RemoveEventTriggerListener(string key, Action<string>? handler = null)
    {
        if (handler == null)
        {
            OnTriggers.Remove(key);
            return;
        }

        if (!OnTriggers.TryGetValue(key, out var handlers))
            return;
        List<Action<string>> remaining = [.. handlers];
        remaining.Remove(handler);
        OnTriggers[key] = remaining;
    }

    public void ClearEventTriggerListener() => OnTriggers.Clear();
}
