using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The ears of the program: which of the eight slots are heard from, and how near a place is to them.</summary>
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

    /// <summary>Once a frame: heard are those who sent their place since the last time, or else those heard before.</summary>
    public void Settle()
    {
        if (_sent != 0)
            _heard = _sent;
        _sent = 0;
    }

    /// <summary>The nearest listener decides; without one everything is in the middle and at full level.</summary>
    public Earshot Measure(Vector3 place, float minimum, float maximum)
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

        return nearest < 0 ? new Earshot(0, 1, 0) : Measure(_slots[nearest], place, MathF.Sqrt(least), minimum, maximum);
    }

    private static Earshot Measure(in SoundAttributes ears, Vector3 place, float distance, float minimum, float maximum)
    {
        var left = distance <= minimum ? 1 : distance >= maximum ? 0 : (maximum - distance) / (maximum - minimum);
        if (distance < 1e-4f)
            return new Earshot(distance, 1, 0);
        var right = Vector3.Cross(ears.Up, ears.Forward);
        var length = right.Length();
        // The side grows from nothing, so that nothing jumps when one walks past.
        var side = length < 1e-6f ? 0 : Vector3.Dot(right / length, place - ears.Position) / distance * Math.Min(1, distance / Math.Max(minimum, 0.01f));
        return new Earshot(distance, left * left, side);
    }
}
