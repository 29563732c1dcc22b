using System.Numerics;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>Turns a flat picture in the world about its upright axis, so that it is never seen from the side.</summary>
public sealed class Billboard : ScriptComponent
{
    protected override void EachFrame()
    {
        if (Camera.Main?.Transform.Forward is { } view && view.X * view.X + view.Z * view.Z > 0.01f)
            Transform.Rotation = Rotations.Looking(view with { Y = 0 }, Vector3.UnitY);
    }
}
