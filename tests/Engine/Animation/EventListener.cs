using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>Records the animation events that its scene object receives.</summary>
internal sealed class EventListener : ScriptComponent
{
    public List<string> Heard { get; } = [];

    public Action<string>? Then { get; set; }

    private void AnimationTriggerEvent(string text)
    {
        Heard.Add(text);
        Then?.Invoke(text);
    }
}
