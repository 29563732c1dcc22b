using System;
using GameEngine;

namespace Tech.FMOD;

/// <summary>Thrown if the audio system cannot be initialised.</summary>
public sealed class SystemNotInitializedException(SoundResult result, string location) : Exception(
    string.Format("FMOD Studio initialization failed : {2} : {0} : {1}", result, result.Text(), location))
{
    public SoundResult Result { get; } = result;

    public string Location { get; } = location;
}
