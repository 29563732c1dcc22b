using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's active flag.</summary>
internal sealed class BoundActiveFlag(SceneObject sceneObject) : BoundValue
{
    public override bool Exists => sceneObject.Exists();

    protected override Vector4 Value
    {
        get => new(sceneObject.Active ? 1 : 0);
        set => sceneObject.Active = value.X >= 0.5f;
    }
}
