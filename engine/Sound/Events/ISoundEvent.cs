using System.Collections.Generic;

namespace GameEngine;

/// <summary>A handle to a sound event, from which instances are created.</summary>
public interface ISoundEvent
{
    bool IsValid { get; }

    SoundResult CreateInstance(out ISoundInstance instance);

    SoundResult Is3D(out bool is3D);

    SoundResult GetBus(out BusKind bus);

    /// <summary>Returns the length of the timeline without repeats; 0 if the program supplies the sound.</summary>
    SoundResult GetLength(out int milliseconds);

    SoundResult GetMaximumDistance(out float distance);

    SoundResult GetParameters(out IReadOnlyList<SoundParameter> parameters);
}
