using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The listeners, and the spatialisation of sounds for the nearest one.</summary>
internal sealed class SoundListeners
{
    public const int SlotCount = 8;

    private readonly SoundAttributes[] _slots = new SoundAttributes[SlotCount];

    // Bit masks of the slots.
    private int _positioned;
    private int _active;

    public void Set(int slot, in SoundAttributes attributes)
    {
        _slots[slot] = attributes;
        _positioned |= 1 << slot;
    }

    /// <summary>Activates only those listeners that were positioned since the last call. If none was, it changes nothing. It runs once per frame.</summary>
    public void ActivatePositioned()
    {
        if (_positioned != 0)
            _active = _positioned;
        _positioned = 0;
    }

    /// <summary>Computes the spatialisation for the nearest active listener. Without one, the sound is centred and has its full volume.</summary>
    public Spatialisation Spatialise(Vector3 position, float minimumDistance, float maximumDistance)
    {
        var nearest = -1;
        var nearestSquared = float.MaxValue;
        for (var slot = 0; slot < SlotCount; slot++)
        {
            if ((_active & (1 << slot)) == 0)
                continue;
            var squared = Vector3.DistanceSquared(position, _slots[slot].Position);
            if (squared >= nearestSquared)
                continue;
            nearestSquared = squared;
            nearest = slot;
        }

        return nearest < 0 ? new Spatialisation(0, 1, 0) : Spatialise(_slots[nearest], position, MathF.Sqrt(nearestSquared), minimumDistance, maximumDistance);
    }

    private static Spatialisation Spatialise(in SoundAttributes listener, Vector3 position, float distance, float minimumDistance, float maximumDistance)
    {
        if (distance < 1e-4f)
            return new Spatialisation(distance, 1, 0);
        var level = LevelAt(distance, minimumDistance, maximumDistance);
        var right = Vector3.Cross(listener.Up, listener.Forward);
        var length = right.Length();
        if (length < 1e-6f)
            return new Spatialisation(distance, level, 0);
        var pan = Vector3.Dot(right / length, position - listener.Position) / distance;
        // A near sound is less panned, so that it does not jump from one side to the other when the listener passes it.
        var panStrength = Math.Min(1, distance / Math.Max(minimumDistance, 0.01f));
        return new Spatialisation(distance, level, pan * panStrength);
    }

    private static float LevelAt(float distance, float minimumDistance, float maximumDistance)
    {
        if (distance <= minimumDistance)
            return 1;
        if (distance >= maximumDistance)
            return 0;
        var level = (maximumDistance - distance) / (maximumDistance - minimumDistance);
        return level * level;
    }
}
