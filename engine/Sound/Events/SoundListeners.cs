using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The eight listener slots, and the spatialisation of sounds relative to the active ones.</summary>
internal sealed class SoundListeners
{
    public const int Slots = 8;

    private readonly SoundAttributes[] _slots = new SoundAttributes[Slots];
    private int _sent;
    private int _heard;

    public void Set(int slot, in SoundAttributes attributes)
    {
        _slots[slot] = attributes;
        _sent |= 1 << slot;
    }

    /// <summary>Activates the listeners that were positioned since the last call, or keeps the previous set if none was. Runs once per frame.</summary>
    public void ActivatePositioned()
    {
        if (_sent != 0)
            _heard = _sent;
        _sent = 0;
    }

    /// <summary>Spatialises a position for the nearest listener. Without one, sounds are centred and at full level.</summary>
    public Spatialisation Spatialise(Vector3 place, float minimum, float maximum)
    {
        var nearest = -1;
        var least = float.MaxValue;
        for (var slot = 0; slot < Slots; slot++)
        {
            if ((_heard & (1 << slot)) == 0)
                continue;
            var squared = Vector3.DistanceSquared(place, _slots[slot].Position);
            if (squared >= least)
                continue;
            least = squared;
            nearest = slot;
        }

        return nearest < 0 ? new Spatialisation(0, 1, 0) : Spatialise(_slots[nearest], place, MathF.Sqrt(least), minimum, maximum);
    }

    private static Spatialisation Spatialise(in SoundAttributes ears, Vector3 place, float distance, float minimum, float maximum)
    {
        var left = distance <= minimum ? 1 : distance >= maximum ? 0 : (maximum - distance) / (maximum - minimum);
        if (distance < 1e-4f)
            return new Spatialisation(distance, 1, 0);
        var right = Vector3.Cross(ears.Up, ears.Forward);
        var length = right.Length();
        // Fade the pan in with distance, so that it does not jump when the listener passes the source.
        var side = length < 1e-6f ? 0 : Vector3.Dot(right / length, place - ears.Position) / distance * Math.Min(1, distance / Math.Max(minimum, 0.01f));
        return new Spatialisation(distance, left * left, side);
    }
}
