using System.Numerics;

namespace GameEngine;

/// <summary>Where something that sounds or listens is, and how it is turned; in world coordinates.</summary>
/// <remarks>The velocity is taken and not used.</remarks>
public readonly record struct SoundAttributes(Vector3 Position, Vector3 Velocity, Vector3 Forward, Vector3 Up)
{
    public SoundAttributes(Vector3 position) : this(position, Vector3.Zero, Vector3.UnitZ, Vector3.UnitY)
    {
    }
}
