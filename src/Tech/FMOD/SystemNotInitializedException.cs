using System;
using GameEngine;

namespace Tech.FMOD;

/// <summary>The sound could not be started.</summary>
public sealed class SystemNotInitializedException(SoundResult result, string location) : Exception(
    string.Format("FMOD Studio initialization failed : {2} : {0} : {1}", result, result.Text(), location))
{
    public SoundResult Result { get; } = result;

    public string Location { get; } = location;
}
