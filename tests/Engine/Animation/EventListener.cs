using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>Notes the animation events that reach it.</summary>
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
