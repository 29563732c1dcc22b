/*
 * Describes one playable sound with fixed answers for its length, bus, distance and parameters,
 * and creates the instances that play it. New instances are also registered with the system, which
 * is how a test gets hold of them.
 */
using System.Collections.Generic;
using GameEngine;

namespace Tests.Support;

/// <summary>An event of <see cref="FakeSoundSystem"/>.</summary>
public sealed class FakeSoundEvent(FakeSoundSystem sound, SoundEventInfo info, bool is3D, int milliseconds) : ISoundEvent
{
    private const float MaximumDistance = 30;

    public SoundEventInfo Info { get; } = info;

    /// <summary>
    /// True only while the system lists this very object: false for the placeholder that
    /// GetEventById returns for an unknown id, and for an event replaced under the same id.
    /// </summary>
    public bool IsValid => sound.Events.ContainsValue(this);

    public SoundResult CreateInstance(out ISoundInstance instance)
    {
        var made = new FakeSoundInstance(sound, this);
        // Happens before the result is known, so an instance is listed even when the scripted
        // result is an error.
        sound.Instances.Add(made);
        instance = made;
        return sound.Record("Event.CreateInstance", Info.Id);
    }

    public SoundResult Is3D(out bool answer)
    {
        answer = is3D;
        return sound.Record("Event.Is3D");
    }

    public SoundResult GetBus(out BusKind bus)
    {
        bus = BusKind.Effects;
        return sound.Record("Event.GetBus");
    }

    public SoundResult GetLength(out int length)
    {
        length = milliseconds;
        return sound.Record("Event.GetLength");
    }

    public SoundResult GetMaximumDistance(out float distance)
    {
        distance = MaximumDistance;
        return sound.Record("Event.GetMaximumDistance");
    }

    public SoundResult GetParameters(out IReadOnlyList<SoundParameter> parameters)
    {
        parameters = Info.Parameters;
        return sound.Record("Event.GetParameters");
    }
}
