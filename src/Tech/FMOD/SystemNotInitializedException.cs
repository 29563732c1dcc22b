using System;
using GameEngine;

namespace Tech.FMOD;

/// <summary>Thrown if the audio system cannot be initialised, or only without sound output.</summary>
public sealed class SystemNotInitializedException(SoundResult result, string location) : Exception(
    $"FMOD Studio initialization failed : {location} : {result} : {result.Text()}")
{
    public SoundResult Result { get; } = result;

    public string Location { get; } = location;
}
