using System;
using GameEngine;

namespace Client.FMOD;

/// <summary>Replaced by <see cref="WorldUISound"/>; old templates that still ask for a sound say so.</summary>
public sealed class PlaySound : ScriptComponent
{
    public bool PlayOnAwake { get; set; }

    public bool Mute { get; set; }

    public void Play(bool isOn)
    {
        if (isOn && !Mute)
            throw new InvalidOperationException("Obsoleted, please use WorldUISound instead!");
    }

    protected override void Begin()
    {
        if (PlayOnAwake)
            Play(true);
    }
}
