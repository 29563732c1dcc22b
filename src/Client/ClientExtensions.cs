using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client;

/// <summary>Plays sequences of sounds for activities.</summary>
public static class ClientExtensions
{
    /// <summary>Plays clips one after another, and ends after the last one. The sounds end with the scope.</summary>
    public static IEnumerator PlayClips(IEnumerable<AudioClip> clips, Scope scope)
    {
        foreach (var clip in clips)
            yield return FMODEvent.PlayOneShotWithAudioClip(scope, clip);
    }
}
