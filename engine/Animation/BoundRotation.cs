using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's local rotation.</summary>
internal sealed class BoundRotation(Transform transform) : BoundValue
{
    public override bool Exists => transform.Exists();

    protected override Vector4 Value
    {
        get => transform.LocalRotation.AsVector4();
        set => transform.LocalRotation = value.AsQuaternion();
    }
}
