using System;
using GameEngine;

namespace Client.FMOD;

/// <summary>Obsolete: throws if a template still uses it to play a sound. <see cref="WorldUISound"/> has replaced it. Not used at present.</summary>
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
