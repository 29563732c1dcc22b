using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A handle to an event description, which becomes invalid when no loaded bank contains the event.</summary>
internal sealed class SoundEvent(SoundEngine engine, LoadedEvent? loaded) : ISoundEvent
{
    public bool IsValid => loaded != null && engine.HasEvent(loaded);

    private SoundResult Alive => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult GetId(out Guid id)
    {
        id = loaded?.Data.Id ?? default;
        return Alive;
    }

    public SoundResult GetPath(out string path)
    {
        path = loaded?.Data.Path ?? "";
        return Alive;
    }

    public SoundResult CreateInstance(out ISoundInstance instance)
    {
        instance = new SoundInstance(engine, this, IsValid ? loaded : null);
        return Alive;
    }

    public SoundResult Is3D(out bool is3D)
    {
        is3D = loaded?.Data.Is3D ?? false;
        return Alive;
    }

    public SoundResult GetLength(out int milliseconds)
    {
        milliseconds = loaded == null ? 0 : (int)((long)loaded.Length * 1000 / BankFile.Frequency);
        return Alive;
    }

    public SoundResult GetMinimumDistance(out float distance)
    {
        distance = loaded is { Data.Is3D: true } ? loaded.Data.MinimumDistance : 0;
        return Alive;
    }

    public SoundResult GetMaximumDistance(out float distance)
    {
        distance = loaded is { Data.Is3D: true } ? loaded.Data.MaximumDistance : 0;
        return Alive;
    }

    public SoundResult GetParameters(out IReadOnlyList<SoundParameter> parameters)
    {
        parameters = loaded?.Data.Parameters ?? [];
        return Alive;
    }
}
