using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's active flag.</summary>
internal sealed class BoundActiveFlag(SceneObject thing) : BoundValue
{
    public override bool Exists => thing.Exists();

    protected override Vector4 Value
    {
        get => new(thing.Active ? 1 : 0);
        set => thing.Active = value.X >= 0.5f;
    }
}
