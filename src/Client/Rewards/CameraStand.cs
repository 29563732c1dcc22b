using Client.Cinecameras;
using Client.Enums;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences;

/// <summary>Turns the camera with which a template was framed into the view of the game.</summary>
internal static class CameraStand
{
    /// <returns>A camera that moves with the stand on which the preview stood, and ends with its owner.</returns>
    public static Cinecamera Replace(Camera preview, Physical owner, string name)
    {
        var stand = preview.Transform.Parent!;
        var camera = owner.SetDependant(new Cinecamera(owner.Scope, name, stand.Position, stand.Rotation, LerpMode.Snap));
        camera.SetParentAndReset(stand);
        camera.FieldOfView = preview.FieldOfView;
        preview.SceneObject.Destroy();
        return camera;
    }
}
