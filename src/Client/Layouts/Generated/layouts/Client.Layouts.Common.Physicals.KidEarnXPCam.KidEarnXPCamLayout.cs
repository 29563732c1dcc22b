///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.KidEarnXPCam.KidEarnXPCamLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.KidEarnXPCam;

public class KidEarnXPCamLayout
{
	public KidEarnXPCamLayout(global::GameEngine.SceneObject root)
	{
		CameraContainerTransform = root.Find("CameraContainer")!.Transform;
		PreviewCameraSceneObject = root.Find("CameraContainer/Camera")!;
		PreviewCamera = root.Find("CameraContainer/Camera")!.Get<global::GameEngine.Camera>()!;
	}
	
	public global::GameEngine.Transform CameraContainerTransform { get; private set; }
	
	public global::GameEngine.SceneObject PreviewCameraSceneObject { get; private set; }
	
	public global::GameEngine.Camera PreviewCamera { get; private set; }
}
