using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>Records the animation events that its scene object receives.</summary>
internal sealed class EventListener : ScriptComponent
{
    public List<string> Events { get; } = [];

    /// <summary>Runs after each event has been recorded, with its text.</summary>
    public Action<string>? Then { get; set; }

    // The animator finds this method by its name, ClipEvent.DefaultMethod.
    private void AnimationTriggerEvent(string text)
    {
        Events.Add(text);
        Then?.Invoke(text);
    }
}
