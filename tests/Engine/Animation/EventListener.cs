using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>Records the animation events that its scene object receives.</summary>
internal sealed class EventListener : ScriptComponent
{
    public List<string> Events { get; } = [];

    public Action<string>? Then { get; set; }

    private void AnimationTriggerEvent(string text)
    {
        Events.Add(text);
        Then?.Invoke(text);
    }
}
