/*
 * Passes an animated vector to a transform's local scale or local position, whichever the
 * constructor's flag selects.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's local position or scale.</summary>
internal sealed class BoundPositionOrScale(Transform transform, bool scale) : BoundValue
{
    public override bool Exists => transform.Exists();

    protected override Vector4 Value
    {
        // W reads as 0 whatever was written, since the transform takes only three components.
        get => new(scale ? transform.LocalScale : transform.LocalPosition, 0);
        set
        {
            var vector = value.AsVector3();
            if (scale)
                transform.LocalScale = vector;
            else
                transform.LocalPosition = vector;
        }
    }
}
