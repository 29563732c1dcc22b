///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.KidEarnXPCam.KidEarnXPCamLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.KidEarnXPCam;

/// <summary>
/// Binds a preview camera and the container around it, looked up once from the given root.
/// </summary>
public class KidEarnXPCamLayout
{
	public KidEarnXPCamLayout(global::GameEngine.SceneObject root)
	{
		// The container is the camera's parent, so moving or rotating this transform carries the
		// camera along.
		CameraContainerTransform = root.Require("CameraContainer").Transform;
		PreviewCameraSceneObject = root.Require("CameraContainer/Camera");
		// Same object as PreviewCameraSceneObject, exposed as its Camera component.
		PreviewCamera = root.Require("CameraContainer/Camera").Get<global::GameEngine.Camera>()!;
	}
	
	public global::GameEngine.Transform CameraContainerTransform { get; private set; }
	
	public global::GameEngine.SceneObject PreviewCameraSceneObject { get; private set; }
	
	public global::GameEngine.Camera PreviewCamera { get; private set; }
}
