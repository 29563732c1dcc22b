/*
 * Answers queries about one event by filling the out value first and returning Status second, so
 * once the event leaves the engine, callers still get its data, but with ERR_INVALID_HANDLE.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The engine's implementation of a sound event. It becomes invalid when no loaded bank contains the event any more.</summary>
internal sealed class SoundEvent(SoundEngine engine, LoadedEvent? loaded) : ISoundEvent
{
    public bool IsValid => loaded != null && engine.HasEvent(loaded);

    private SoundResult Status => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult CreateInstance(out ISoundInstance instance)
    {
        // An invalid event still yields an instance, but one without data, whose methods return
        // ERR_INVALID_HANDLE.
        instance = new SoundInstance(engine, this, IsValid ? loaded : null);
        return Status;
    }

    public SoundResult Is3D(out bool is3D)
    {
        is3D = loaded?.Data.Is3D ?? false;
        return Status;
    }

    public SoundResult GetBus(out BusKind bus)
    {
        bus = loaded?.Data.Bus ?? BusKind.Effects;
        return Status;
    }

    public SoundResult GetLength(out int milliseconds)
    {
        // The cast to long comes before the multiplication, because above 2,147,483 frames the
        // product with 1000 no longer fits an int.
        milliseconds = loaded == null ? 0 : (int)((long)loaded.Length * 1000 / BankFile.Frequency);
        return Status;
    }

    public SoundResult GetMaximumDistance(out float distance)
    {
        // A valid event that is not 3D gives 0 with OK, whatever distance its data holds.
        distance = loaded is { Data.Is3D: true } ? loaded.Data.MaximumDistance : 0;
        return Status;
    }

    public SoundResult GetParameters(out IReadOnlyList<SoundParameter> parameters)
    {
        parameters = loaded?.Data.Parameters ?? [];
        return Status;
    }
}
