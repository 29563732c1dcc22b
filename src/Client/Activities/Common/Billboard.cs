using System.Numerics;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>Turns a flat picture in the world towards the camera, so that it is never seen from the side.</summary>
public sealed class Billboard : ScriptComponent
{
    private const float ShortestDirectionSquared = 0.01f;

    // Set by templates. An upright picture turns about its vertical axis only. Any other one stays parallel to the screen, so that a circle looks round.
    private bool _upright = true;

    protected override void EachFrame()
    {
        if (Camera.Main?.Transform is not { } view)
            return;
        if (!_upright)
        {
            Transform.Rotation = view.Rotation;
            return;
        }

        // A camera that looks straight up or down has no horizontal direction to face.
        var horizontal = view.Forward with { Y = 0 };
        if (horizontal.LengthSquared() > ShortestDirectionSquared)
            Transform.Rotation = Rotations.Looking(horizontal, Vector3.UnitY);
    }
}
