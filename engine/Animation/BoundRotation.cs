using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's local rotation.</summary>
internal sealed class BoundRotation(Transform transform) : BoundValue
{
    public override bool Exists => transform.Exists();

    protected override Vector4 Value
    {
        get
        {
            var rotation = transform.LocalRotation;
            return new Vector4(rotation.X, rotation.Y, rotation.Z, rotation.W);
        }
        set => transform.LocalRotation = new Quaternion(value.X, value.Y, value.Z, value.W);
    }
}
