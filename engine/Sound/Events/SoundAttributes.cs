using System.Numerics;

namespace GameEngine;

/// <summary>The world position and orientation of a sound or listener.</summary>
/// <remarks>The engine ignores the velocity, and the orientation of a sound.</remarks>
public readonly record struct SoundAttributes(Vector3 Position, Vector3 Velocity, Vector3 Forward, Vector3 Up)
{
    public SoundAttributes(Vector3 position) : this(position, Vector3.Zero, Vector3.UnitZ, Vector3.UnitY)
    {
    }
}
