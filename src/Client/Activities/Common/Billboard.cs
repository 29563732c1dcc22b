using System.Numerics;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>Turns a flat picture in the world towards the camera, so that it is never seen from the side.</summary>
public sealed class Billboard : ScriptComponent
{
    // Templates set this. An upright picture turns about its vertical axis only; any other stays parallel to the view, where a circle always looks round.
    private bool _upright = true;

    protected override void EachFrame()
    {
        if (Camera.Main?.Transform is not { } view)
            return;
        if (!_upright)
            Transform.Rotation = view.Rotation;
        else if (view.Forward.X * view.Forward.X + view.Forward.Z * view.Forward.Z > 0.01f)
            Transform.Rotation = Rotations.Looking(view.Forward with { Y = 0 }, Vector3.UnitY);
    }
}
