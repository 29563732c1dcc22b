using Client.Cinecameras;
using Client.Enums;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences;

/// <summary>Replaces the preview camera in a template by a virtual camera with the same view. Not used at present.</summary>
internal static class CameraStand
{
    /// <summary>Creates a camera in place of the preview camera. It follows the preview's parent, and is deleted with its owner.</summary>
    public static Cinecamera Replace(Camera preview, Physical owner, string name)
    {
        var parent = preview.Transform.Parent!;
        var camera = owner.SetDependant(new Cinecamera(owner.Scope, name, parent.Position, parent.Rotation, LerpMode.Snap));
        camera.SetParentAndReset(parent);
        camera.FieldOfView = preview.FieldOfView;
        preview.SceneObject.Destroy();
        return camera;
    }
}
