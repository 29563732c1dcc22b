using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The description of an event, from which instances are made.</summary>
public interface ISoundEvent
{
    bool IsValid { get; }

    SoundResult GetId(out Guid id);

    SoundResult GetPath(out string path);

    SoundResult CreateInstance(out ISoundInstance instance);

    SoundResult Is3D(out bool is3D);

    /// <summary>Milliseconds of all parts in a row, without repeats; 0 for supplied sounds.</summary>
    SoundResult GetLength(out int milliseconds);

    SoundResult GetMinimumDistance(out float distance);

    SoundResult GetMaximumDistance(out float distance);

    SoundResult GetParameters(out IReadOnlyList<SoundParameter> parameters);
}
